/*
 * Members search a shared list of tags, attach up to ten to themselves and propose new ones.
 * Everything lives in world.hobbyTags, where the status decides who meets a tag: search and
 * attaching see only "Passed" ones, while a proposal enters as "Screening" under its proposer's
 * id. Refusals are thrown before anything is changed.
 */
import type { CreateHobbyTagInput } from "~/api/generated";
import { hobbyTagCategories } from "../master/hobbyTags";
import type { Member } from "../members/member";
import { checkInput, refusal } from "../refusal";
import type { World } from "../world";

const mostTags = 10;

export const publishedTags = (world: World) => world.hobbyTags.filter(({ status }) => status === "Passed");

export const waitingTagsOf = (world: World, { id }: Member) =>
  world.hobbyTags.filter(({ status, proposedBy }) => status === "Screening" && proposedBy === id);

/** Letters of any width and case, and both kinds of kana, find each other. */
const folded = (text: string) =>
  text
    .normalize("NFKC")
    .toLowerCase()
    .replace(/[ァ-ヶ]/g, (katakana) => String.fromCharCode(katakana.charCodeAt(0) - 0x60));

export function searchTags(world: World, keyword: string) {
  // Both sides are folded alike: "ｶﾌｪ" becomes "カフェ" by NFKC and then "かふぇ", so it finds a tag
  // written in either kana. A blank keyword gives nothing, because every name includes the empty
  // string.
  const word = folded(keyword.trim());
  return word ? publishedTags(world).filter(({ name }) => folded(name).includes(word)) : [];
}

export function attachTag(world: World, member: Member, hobbyTagId: number) {
  // Stands before the limit, so attaching a tag again is quietly accepted even with ten tags.
  if (member.userHobbyTags.some(({ hobbyTag }) => hobbyTag.id === hobbyTagId)) return;
  const hobbyTag = publishedTags(world).find(({ id }) => id === hobbyTagId);
  if (!hobbyTag) throw refusal("CreateUserHobbyTagUsecaseError:NotFound", "タグが見つかりません");
  if (member.userHobbyTags.length >= mostTags) {
    throw refusal("CreateUserHobbyTagUsecaseError:TooMany", "趣味・興味タグが上限に達しました。");
  }
  // This is the very object from world.hobbyTags, so a later change to the tag shows on the member
  // too.
  member.userHobbyTags.push({ hobbyTag });
}

/**
 * Counts on from the highest id, so gaps and order do not matter. The list must not be empty, as
 * Math.max of nothing is -Infinity.
 */
export const nextTagId = (world: World) => Math.max(...world.hobbyTags.map(({ id }) => id)) + 1;

/** A name that was turned down may be proposed again. */
export function proposeTag(world: World, member: Member, { hobbyTagCategoryId, ...input }: CreateHobbyTagInput) {
  const name = input.name.trim();
  const isKnownCategory = hobbyTagCategories.some(({ id }) => id === hobbyTagCategoryId);
  checkInput(name !== "" && name.length <= 15 && isKnownCategory, "CreateHobbyTag");

  // The name is compared exactly after trimming, without the folding that search uses. A waiting
  // namesake blocks the proposal whoever made it.
  const namesake = world.hobbyTags.find((tag) => tag.name === name && tag.status !== "Failed");
  if (namesake?.status === "Passed")
    throw refusal("CreateHobbyTagUsecaseError:AlreadyExists", "すでに登録されています");
  if (namesake) throw refusal("CreateHobbyTagUsecaseError:Screening", "該当のタグは現在審査中です");
  world.hobbyTags.push({ id: nextTagId(world), name, hobbyTagCategoryId, status: "Screening", proposedBy: member.id });
}
