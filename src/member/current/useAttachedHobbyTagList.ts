import { useReactiveVar } from "@apollo/client";
import { useEffect } from "react";
import { CreateUserHobbyTagDocument, DeleteUserHobbyTagDocument } from "~/api/generated";
import type { CurrentUser, HobbyTag } from "~/api/records";
import { isIos } from "~/core/settings/phone";
import { memberVar } from "~/core/signIn/memberVar";
import { tick } from "~/platform/window/haptics";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { showToast } from "~/ui/overlays/toasts";
import { type Client, heldMember, readChangedCurrentUser } from "./serverReads";

export const MAX_ATTACHABLE_TAG_COUNT = 10;

const ways = {
  attach: {
    mutation: CreateUserHobbyTagDocument,
    done: "を趣味・興味タグに追加しました",
    failed: "趣味・興味タグの追加に失敗しました。通信環境をご確認の上、再度お試しください。",
  },
  detach: {
    mutation: DeleteUserHobbyTagDocument,
    done: "を趣味・興味タグから削除しました",
    failed: "趣味・興味タグの削除に失敗しました。通信環境をご確認の上、再度お試しください。",
  },
};

type Change = { tag: HobbyTag; way: keyof typeof ways; isAnswered: boolean };

// Changes rather than a second list: a refused one is dropped, and whatever was done meanwhile stays.
const changesVar = memberVar<readonly Change[]>([]);

type Entries = CurrentUser["userHobbyTags"] | undefined;

const tagsOf = (entries: Entries) => entries?.map((entry) => entry.hobbyTag) ?? [];

const holds = (tags: HobbyTag[], tag: HobbyTag) => tags.some(({ id }) => id === tag.id);

function withChanges(recorded: HobbyTag[], changes: readonly Change[]) {
  return changes.reduce((tags, { tag, way }) => {
    if (way === "detach") return tags.filter(({ id }) => id !== tag.id);
    return holds(tags, tag) ? tags : [...tags, tag];
  }, recorded);
}

/** Asks the latest state, not the drawn one: two taps can fall into one drawing. */
function isPossible(client: Client, { tag, way }: Change) {
  const changes = changesVar();
  if (changes.some((change) => change.tag.id === tag.id && !change.isAnswered)) return false;

  const tags = withChanges(tagsOf(heldMember(client)?.userHobbyTags), changes);
  return way === "detach" ? holds(tags, tag) : !holds(tags, tag) && tags.length < MAX_ATTACHABLE_TAG_COUNT;
}

async function changeTag(client: Client, way: Change["way"], tag: HobbyTag) {
  const change = { tag, way, isAnswered: false };
  if (!isPossible(client, change)) return;

  const { mutation, done, failed } = ways[way];
  changesVar([...changesVar(), change]);
  if (isIos) tick();
  showToast({ type: "base", text1: tag.name + done });

  try {
    await client.mutate({ mutation, variables: { hobbyTagId: tag.id } });
  } catch (error) {
    dropChanges((other) => other === change);
    // It may have been carried out and only the answer lost.
    readChangedCurrentUser(client).catch(() => {});
    return showFailureAlert(error, "通信エラー", failed);
  }

  const answered = { ...change, isAnswered: true };
  changesVar(changesVar().flatMap((other) => (other === change ? answered : other.tag.id === tag.id ? [] : other)));
  // Only a reading begun from now on knows of the change.
  await readChangedCurrentUser(client).then(
    () => dropChanges((other) => other === answered),
    () => {},
  );
}

function dropChanges(isOver: (change: Change) => boolean) {
  if (changesVar().some(isOver)) changesVar(changesVar().filter((change) => !isOver(change)));
}

const isRecorded = (tags: HobbyTag[], { tag, way }: Change) => holds(tags, tag) === (way === "attach");

/** The member's tags. A change shows at once, before the server has answered. */
export function useAttachedHobbyTagList(entries: Entries, latestClient: () => Client) {
  const changes = useReactiveVar(changesVar);
  const attachedHobbyTagList = withChanges(tagsOf(entries), changes);

  // For a change whose own reading has failed.
  useEffect(() => dropChanges((change) => change.isAnswered && isRecorded(tagsOf(entries), change)), [entries]);

  return {
    attachedHobbyTagList,
    isMaxHobbyTagAttached: attachedHobbyTagList.length >= MAX_ATTACHABLE_TAG_COUNT,
    attachHobbyTag: (tag: HobbyTag) => changeTag(latestClient(), "attach", tag),
    detachHobbyTag: (tag: HobbyTag) => changeTag(latestClient(), "detach", tag),
  };
}
