import type { MatchWithOpponentUser } from "~/api/records";
import { getLastMatchedAt, timeOf } from "~/features/messaging/model/matches";

type Dated = Pick<MatchWithOpponentUser, "reMatchedAt" | "firstJudgedAt"> & {
  latestMessage?: { createdAt?: string | null } | null;
};

const lastActivityOf = (match: Dated) => timeOf(match.latestMessage?.createdAt) ?? getLastMatchedAt(match) ?? 0;

/** A copy is sorted: the list itself belongs to the GraphQL cache. */
export const latestActivityFirst = <Match extends Dated>(matches: readonly Match[]) =>
  [...matches].sort((one, other) => lastActivityOf(other) - lastActivityOf(one));
