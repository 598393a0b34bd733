// Whom the service may show to a member, and in which order.
import { createHash } from "node:crypto";
import type { SearchConditionSortTypeEnum } from "~/api/generated";
import { isInUse } from "../joining/accounts";
import type { Member } from "../members/member";
import { viewOf } from "../members/views";
import { pageAfter } from "../paging";
import { isReachable, matchBetween } from "./relations";
import type { MemberVisit, World } from "../world";
import { meetsCondition } from "./condition";

/** Whether a list of `me` may hold this member. Whoever takes a break is out of every list. */
export const isListed = (world: World, me: Member, member: Member | undefined): member is Member =>
  isReachable(world, me, member) && isInUse(member);

/** An order that looks random and stays the same for one occasion. */
export function shuffledFor(occasion: string, members: Member[]) {
  const lots = new Map(members.map(({ id }) => [id, createHash("sha1").update(`${occasion} ${id}`).digest("hex")]));
  return members.toSorted((one, other) => lots.get(one.id)!.localeCompare(lots.get(other.id)!));
}

/** Members of the other gender with whom `me` has no match. */
export const candidatesFor = (world: World, me: Member) =>
  [...world.members.values()].filter(
    (member) =>
      member.gender !== me.gender &&
      isListed(world, me, member) &&
      matchBetween(world, me, member)?.status !== "Accepted",
  );

export const hasApproached = (world: World, me: Member, member: Member) =>
  matchBetween(world, me, member)?.userId === me.id;

/** Those who let the search and the recommendations show them, in the service's own order. */
export const searchableFor = (world: World, me: Member) =>
  shuffledFor(
    `search ${me.id}`,
    candidatesFor(world, me).filter((member) => !member.userSetting.isSearchAndRecommendHidden),
  );

const orders: Record<SearchConditionSortTypeEnum, (one: Member, other: Member) => number> = {
  Recommend: () => 0,
  RecentLogin: (one, other) => (other.lastAccessedAt ?? "").localeCompare(one.lastAccessedAt ?? ""),
  RecentStart: (one, other) => Number(!!other.isNewUser) - Number(!!one.isNewUser) || other.id - one.id,
};

export function searchResultsOf(world: World, me: Member) {
  const { searchCondition, sortCondition } = me.userSettingPreference;
  return searchableFor(world, me)
    .filter((member) => meetsCondition(member, searchCondition))
    .slice(0, world.settings.searchResultLimit ?? undefined)
    .filter((member) => searchCondition?.shouldShowApproachedUsers !== false || !hasApproached(world, me, member))
    .sort(orders[sortCondition ?? "Recommend"]);
}

export function memberPage(visit: MemberVisit, all: Member[], cursor: string | null | undefined, size?: number) {
  const { items, pageInfo } = pageAfter(all, cursor, size);
  return { users: items.map((member) => viewOf(visit, member)), pageInfo };
}
