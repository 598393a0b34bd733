import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useWhenDue } from "~/core/useWhenDue";
import { useNews } from "~/features/news/queue/useNews";
import { useNewsHandler } from "~/features/news/queue/useNewsHandler";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useIsScreenCovered } from "~/ui/overlays/screenCovered";
import type { PickupNotice } from "./model/pickupNotices";

const pauseMs = 300;

/** How to open each notice. The news queue opens its own. */
type NoticeOpeners = Partial<Record<Exclude<PickupNotice, "ActionNews">, () => void>>;

/** Opens the notice that is due once the screen is in front and no modal or alert is up, and then looks again. */
export function useNoticeTurn(due: PickupNotice | undefined, openers: NoticeOpeners) {
  const isFocused = useIsFocused();
  const isCovered = useIsScreenCovered();
  const { hasCheckedConsents } = useCurrentUser();
  const next = isFocused && !isCovered && hasCheckedConsents ? due : undefined;

  useWhenDue(next !== "ActionNews" && next, pauseMs, (notice) => openers[notice]?.());

  const { clearTargetNews, fetchAndQueueUnreadActionNews } = useNews();
  useOnFocus(() => {
    clearTargetNews();
    void fetchAndQueueUnreadActionNews();
  });
  // After every drawing: the handler draws the screen again whenever a news could be shown.
  const { handleNextNews } = useNewsHandler();
  useEffect(() => {
    if (next === "ActionNews") handleNextNews();
  });
}
