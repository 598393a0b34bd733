// What follows a press in the viewer: overlay, page turn, and the lock that lets one action run at a time.
// The timers are never cleared, because a like may be waiting for its page turn when the viewer is closed.
import type { OtherUser } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { sleepByPromise } from "~/core/sleep";
import type { LikeKind } from "~/features/send-like/model/approachTypes";
import type { LikeRequest } from "~/features/send-like/model/likeRequests";
import type { OverlayAction } from "../actions/ActionOverlay";
import type { SentLike } from "./likeRules";

type Viewer = {
  isInView(page: number): boolean;
  playOverlay(page: number, action: OverlayAction): void;
  turnTo(page: number): void;
  showAsSent(like: SentLike): void;
  takeBack(like: SentLike): void;
  readAgain(userId: number): void;
};

/** The member on screen at the press. All that follows belongs to them, wherever the viewer is by then. */
export type Target = { page: number; user: OtherUser };

type Handler = (request: LikeRequest) => Promise<void>;

const overlays: Record<LikeKind, OverlayAction> = {
  NormalLike: "like",
  SuperLike: "superLike",
  HyperLike: "hyperLike",
  UltraLike: "ultraLike",
  MessageLike: "messageLike",
};

const beforeTurnMs = 500;
const afterTurnMs = (action: OverlayAction) => (action === "like" || action === "skip" ? 400 : 300);

export function createSequences(viewer: Viewer) {
  // Each holder frees only its own hold, so a late answer cannot unlock the action that came after it.
  const holds = new Set<object>();
  const isLocked = () => holds.size > 0;

  function lock() {
    const hold = {};
    holds.add(hold);
    return () => void holds.delete(hold);
  }

  /** Keeps the lock until the next page has come to rest. */
  function moveOn(page: number, action: OverlayAction) {
    const unlock = lock();
    const turn = sleepByPromise(beforeTurnMs).then(() => viewer.turnTo(page + 1));
    const rest = turn.then(() => sleepByPromise(afterTurnMs(action))).then(unlock);
    return { turn, rest };
  }

  async function send({ page, user }: Target, kind: LikeKind, handler: Handler, unlockPress = () => {}) {
    let sent: SentLike | undefined;
    let rest: Promise<void> | undefined;

    /** Once for each like: with its answer, and not while the pages are moving. */
    async function readAgain() {
      await rest;
      viewer.readAgain(user.id);
    }

    const startOf = (startedKind: LikeKind) => () => {
      unlockPress();
      sent = { userId: user.id, kind: startedKind };
      viewer.showAsSent(sent);
      viewer.playOverlay(page, overlays[startedKind]);
      const move = moveOn(page, overlays[startedKind]);
      rest = move.rest;
      return move.turn;
    };

    function onError() {
      unlockPress();
      if (!sent) return;
      viewer.takeBack(sent);
      // It may be only the answer that was lost.
      void readAgain();
    }

    try {
      await handler({
        user,
        isInView: () => viewer.isInView(page),
        onBeforeStart: startOf(kind),
        onBeforeSuperLikeStart: startOf("SuperLike"),
        onBeforeMessageLikeStart: startOf("MessageLike"),
        onCancel: unlockPress,
        onSuccess: readAgain,
        onError,
      });
    } catch (error) {
      reportError(error);
      onError();
    }
    unlockPress();
  }

  return {
    isLocked,

    async skip(page: number, onSkip?: () => Promise<void>) {
      if (isLocked()) return;
      const unlock = lock();
      viewer.playOverlay(page, "skip");
      try {
        await onSkip?.();
        moveOn(page, "skip");
      } catch (error) {
        reportError(error);
      }
      unlock();
    },

    async like(target: Target, onLike: Handler) {
      if (!isLocked()) await send(target, "NormalLike", onLike, lock());
    },

    /** A choice in the higher-like sheet. It holds the lock only from its start on. */
    sendChosen: (target: Target, kind: LikeKind, handler: Handler) => send(target, kind, handler),
  };
}

export type Sequences = ReturnType<typeof createSequences>;
