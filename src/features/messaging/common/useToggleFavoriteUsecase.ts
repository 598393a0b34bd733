import { useApolloClient, useReactiveVar } from "@apollo/client";
import { ToggleFavoriteMatchDocument } from "~/api/generated";
import type { MatchWithOpponentUser } from "~/api/records";
import { isRefusal } from "~/core/serverErrors";
import { memberVar } from "~/core/signIn/memberVar";
import { sleepByPromise } from "~/core/sleep";
import type { Client } from "~/member/current/serverReads";
import { changeHeldMatch, readChangedMatch } from "./heldMatch";

/** By match: what a press asks for, until the server has answered. No list that arrives meanwhile can undo it. */
const askedVar = memberVar<Partial<Record<number, boolean>>>({});

const ask = (matchId: number, isFavorited: boolean | undefined) => askedVar({ ...askedVar(), [matchId]: isFavorited });

/** The server flips whatever it holds, so a match takes one press at a time. */
async function toggle(client: Client, { id: matchId, isFavorited }: MatchWithOpponentUser) {
  if (askedVar()[matchId] !== undefined) return;
  ask(matchId, !isFavorited);
  try {
    await client.mutate({ mutation: ToggleFavoriteMatchDocument, variables: { matchId } });
    changeHeldMatch(client, matchId, { isFavorited: !isFavorited });
    // The lists hear of it one turn later. Until then, the pin would fall back and come again.
    await sleepByPromise(0);
  } catch (error) {
    // Perhaps only the answer was lost.
    if (!isRefusal(error)) await readChangedMatch(client, matchId).catch(() => {});
  } finally {
    ask(matchId, undefined);
  }
}

/** The pin of the list and the favourite of the room's menu. */
export function useToggleFavoriteUsecase() {
  const client = useApolloClient();
  const asked = useReactiveVar(askedVar);
  return {
    toggleFavorite: (match: MatchWithOpponentUser) => toggle(client, match),
    /** The match as it is to be shown. */
    withAskedPin(match: MatchWithOpponentUser) {
      const isFavorited = asked[match.id] ?? match.isFavorited;
      return isFavorited === match.isFavorited ? match : { ...match, isFavorited };
    },
  };
}
