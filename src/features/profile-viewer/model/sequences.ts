// What follows a press in the viewer: overlay, page turn, and the lock that lets one action run at a time.
// The timers are never cleared, because a like may be waiting for its page turn when the viewer is closed.
import type { OtherUser } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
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

  /** Resolves at the turn, and keeps the lock until the next page has come to rest. */
  async function moveOn(page: number, action: OverlayAction, onEnd?: () => void) {
    const unlock = lock();
    await new Promise((resolve) => setTimeout(resolve, beforeTurnMs));
    viewer.turnTo(page + 1);
    setTimeout(() => {
      unlock();
      onEnd?.();
    }, afterTurnMs(action));
  }

  async function send({ page, user }: Target, kind: LikeKind, handler: Handler, unlockPress = () => {}) {
    let sent: SentLike | undefined;
    const readAgain = () => viewer.readAgain(user.id);

    const startOf = (startedKind: LikeKind) => () => {
      unlockPress();
      sent = { userId: user.id, kind: startedKind };
      viewer.showAsSent(sent);
      viewer.playOverlay(page, overlays[startedKind]);
      return moveOn(page, overlays[startedKind], readAgain);
    };

    function onError() {
      unlockPress();
      if (!sent) return;
      viewer.takeBack(sent);
      // It may be only the answer that was lost.
      readAgain();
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
        void moveOn(page, "skip");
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
