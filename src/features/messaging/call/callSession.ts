// The course of one call: its half hour, its record on the server, and its one end.
import { makeVar, useReactiveVar } from "@apollo/client";
import { EndVideoCallDocument, StartVideoCallDocument, type StartVideoCallMutation } from "~/api/generated";
import { Constants } from "~/core/settings/constants";
import type { Client } from "~/member/current/serverReads";
import { showAlertDialog, showFailureAlert } from "~/ui/overlays/alerts";

const LIMIT_MS = Constants.VIDEO_CALL_DURATION_MINUTES * 60_000;

/** `endsAt` is there from the moment the partner has joined. */
export type CallState = { phase: "active" | "ending" | "closed"; endsAt?: number };

type Call = { client: Pick<Client, "mutate">; matchId: number; onChange(state: CallState): void };

/** Ends the running call. Nothing while there is none. */
const endRunningCallVar = makeVar<(() => unknown) | undefined>(undefined);

/** For what would cover a call: its member could neither mute it nor hang up. */
export const useIsCallRunning = () => !!useReactiveVar(endRunningCallVar);

export function onceNoCallRuns(action: () => void) {
  if (!endRunningCallVar()) return action();
  endRunningCallVar.onNextChange(() => onceNoCallRuns(action));
}

export function createCallSession({ client, matchId, onChange }: Call) {
  let state: CallState = { phase: "active" };
  let limitTimer: ReturnType<typeof setTimeout> | undefined;
  let recordId: number | undefined;

  function change(next: Partial<CallState>) {
    state = { ...state, ...next };
    onChange(state);
  }

  const closeRecord = (videoCallId: number) =>
    client.mutate({ mutation: EndVideoCallDocument, variables: { videoCallId } }).catch(() => {});

  async function openRecord(onOpened: () => void) {
    try {
      const { data } = await client.mutate<StartVideoCallMutation>({
        mutation: StartVideoCallDocument,
        variables: { matchId },
      });
      recordId = data?.startVideoCall.id;
    } catch (error) {
      if (state.phase === "active") showFailureAlert(error, "通話を正常に開始できませんでした");
      return;
    }
    if (state.phase === "active") onOpened();
    else if (recordId !== undefined) await closeRecord(recordId);
  }

  /** Only the first call counts, whichever of hang-up, partner, timer and the screen's removal makes it. */
  async function end(notice?: string) {
    if (state.phase !== "active") return;
    clearTimeout(limitTimer);
    change({ phase: "ending" });
    if (endRunningCallVar() === end) endRunningCallVar(undefined);
    if (notice) showAlertDialog(notice);
    if (recordId !== undefined) await closeRecord(recordId);
    change({ phase: "closed" });
  }

  /** Also for a return to the foreground: timers rest while the app is away. */
  function watchLimit() {
    if (state.phase !== "active" || state.endsAt === undefined) return;
    clearTimeout(limitTimer);
    const leftMs = state.endsAt - Date.now();
    const timeIsUp = () => end("通話時間が終了しました");
    if (leftMs > 0) limitTimer = setTimeout(timeIsUp, leftMs);
    else timeIsUp();
  }

  /** Of the two sides, only one keeps the server's record. */
  function partnerJoined({ keepsRecord, onRecorded }: { keepsRecord: boolean; onRecorded(): void }) {
    if (state.phase !== "active" || state.endsAt !== undefined) return;
    change({ endsAt: Date.now() + LIMIT_MS });
    watchLimit();
    if (keepsRecord) openRecord(onRecorded);
  }

  function partnerLeft() {
    watchLimit();
    end("お相手が通話を終了しました");
  }

  /** A link can open another room over a running call, and the phone has only one engine. */
  function begin() {
    const endFormerCall = endRunningCallVar();
    endRunningCallVar(end);
    if (endFormerCall !== end) endFormerCall?.();
  }

  return { begin, partnerJoined, partnerLeft, watchLimit, end };
}
