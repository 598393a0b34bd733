// One cached record stands for a match in the room and in both lists.
import { useFragment } from "@apollo/client";
import {
  MatchWithOpponentUserDocument,
  MatchWithOpponentUserFragmentDoc,
  type MatchWithOpponentUserQuery,
} from "~/api/generated";
import type { MatchWithOpponentUser } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { type Client, overtakeMatchLists, readAfterChange } from "~/member/current/serverReads";

const recordOf = (id: number) => ({ __typename: "MatchWithOpponentUser", id });

export function useHeldMatch(matchId: number) {
  const held = useFragment<MatchWithOpponentUser>({
    fragment: MatchWithOpponentUserFragmentDoc,
    fragmentName: "matchWithOpponentUser",
    from: recordOf(matchId),
  });
  return held.complete ? held.data : undefined;
}

/** Gives nothing for a match that is not the member's. */
export async function readMatch(client: Client, matchId: number) {
  const answer = await readAfterChange<MatchWithOpponentUserQuery>(client, MatchWithOpponentUserDocument, { matchId });
  return answer.matchWithOpponentUser ?? undefined;
}

export const refreshMatch = (client: Client, matchId: number) => void readMatch(client, matchId).catch(reportError);

/** For a match that the member has changed, or perhaps has: the lists hold its record too. */
export function readChangedMatch(client: Client, matchId: number) {
  overtakeMatchLists(client);
  return readMatch(client, matchId);
}

type Change = Partial<
  Pick<MatchWithOpponentUser, "isFavorited" | "assignedNickname" | "timeLimitStatus" | "reMatchedAt">
>;

/** Shows at once what the server has accepted. The readings that follow keep older ones from undoing it. */
export function changeHeldMatch(client: Client, matchId: number, change: Change) {
  const fields = Object.fromEntries(Object.entries(change).map(([field, value]) => [field, () => value]));
  client.cache.modify({ id: client.cache.identify(recordOf(matchId)), fields });
  readChangedMatch(client, matchId).catch(reportError);
}
