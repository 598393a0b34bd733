// What stands in a room's composer is that match's draft, whether the room is open or not.
import { useReactiveVar } from "@apollo/client";
import { memberVar } from "~/core/signIn/memberVar";

const draftsVar = memberVar<Partial<Record<number, string>>>({});

export const getDraftMessage = (matchId: number) => draftsVar()[matchId] ?? "";

export const updateDraftMessage = (matchId: number, text: string) =>
  void draftsVar({ ...draftsVar(), [matchId]: text });

/** For the composer alone: whoever calls this is drawn again at every letter. */
export const useDraftMessage = (matchId: number) => useReactiveVar(draftsVar)[matchId] ?? "";

/** For a text that could not be sent. It stands before whatever has been typed since. */
export function returnToDraft(matchId: number, body: string) {
  const typedSince = getDraftMessage(matchId);
  updateDraftMessage(matchId, typedSince ? `${body}\n${typedSince}` : body);
}

/** What was typed behind a returned text. Nothing when the draft no longer begins with that text. */
export const restAfter = (returned: string, draft: string) =>
  draft === returned || draft.startsWith(`${returned}\n`) ? draft.slice(returned.length + 1) : undefined;

/** For a returned text that has arrived after all. One that the member has changed stays. */
export function takeOutOfDraft(matchId: number, body: string) {
  const rest = restAfter(body, getDraftMessage(matchId));
  if (rest !== undefined) updateDraftMessage(matchId, rest);
}
