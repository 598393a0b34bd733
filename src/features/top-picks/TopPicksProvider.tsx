import { useReactiveVar } from "@apollo/client";
import { createContext, type ReactNode, useContext } from "react";
import { SelectTopPicksDocument, useSelectTopPicksQuery } from "~/api/generated";
import type { User } from "~/api/records";
import { DateUtils, isToday } from "~/core/dates/dates";
import { memberVar } from "~/core/signIn/memberVar";
import { useBlockedIds } from "~/member/blocking/blockedIds";
import { type Client, readAgain } from "~/member/current/serverReads";
import { useLatestClient } from "~/member/current/useLatestClient";

const hasReadingFailedVar = memberVar(false);
/** When the held set was asked for. */
const askedAtVar = memberVar<Date | undefined>(undefined);

async function readTopPicks(client: Client) {
  const askedAt = DateUtils.now();
  hasReadingFailedVar(false);
  try {
    await readAgain(client, SelectTopPicksDocument);
    askedAtVar(askedAt);
  } catch {
    hasReadingFailedVar(true);
  }
}

async function readTodaysTopPicks(client: Client) {
  if (!isToday(askedAtVar())) await readTopPicks(client);
}

const TopPicksContext = createContext({
  topPicksUsers: [] as User[],
  hasLoadedTopPicks: false,
  /** The last reading failed, and nothing is held. */
  failed: false,
  /** Asks only when today's set is not held. Never rejects: see `failed`. */
  fetchTopPicks: async () => {},
  /** Always asks. Never rejects either, and a failure leaves the held set. */
  refetchTopPicks: async () => {},
});

/** Asks for nothing by itself and keeps no copy: the set lies in the member's cache, and leaves with it. */
export function TopPicksProvider({ children }: { children: ReactNode }) {
  const client = useLatestClient();
  const held = useSelectTopPicksQuery({ fetchPolicy: "cache-only" }).data;
  const hasReadingFailed = useReactiveVar(hasReadingFailedVar);
  const blockedIds = useBlockedIds();

  const picks = held?.selectTopPicks?.unSwipedEnablePickupUsers ?? [];
  const value = {
    topPicksUsers: picks.map(({ targetUser }) => targetUser).filter(({ id }) => !blockedIds.includes(id)),
    hasLoadedTopPicks: !!held,
    failed: !held && hasReadingFailed,
    fetchTopPicks: () => readTodaysTopPicks(client()),
    refetchTopPicks: () => readTopPicks(client()),
  };
  return <TopPicksContext value={value}>{children}</TopPicksContext>;
}

export const useTopPicks = () => useContext(TopPicksContext);
