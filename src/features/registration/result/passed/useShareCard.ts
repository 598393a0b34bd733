/*
 * Captures the card as a picture and passes it to the share sheet with a message. The ref must sit
 * on the mounted card, and the lock keeps a second press from starting another capture.
 */
import { useRef, useState } from "react";
import type { View } from "react-native";
import { settings } from "~/core/settings/environment";
import { useShare } from "~/member/analytics/useShare";
import { captureView } from "~/platform/pictures/viewPicture";
import { useOneAtATime } from "~/ui/press/useOneAtATime";

const message = `マッチングアプリ「ヴェルモリア」の審査通過しました！\n${settings.passedShareUrl}`;

export function useShareCard() {
  const { share } = useShare();
  const cardRef = useRef<View>(null);
  const [isCardLoaded, setCardLoaded] = useState(false);

  const sharing = useOneAtATime(async () => {
    const url = await captureView(cardRef);
    // Without a picture nothing is shared, not even the message.
    if (url) await share({ message, url, eventName: "SharePassedScreeningScreen", screenName: "Passed" });
  });

  return {
    cardRef,
    canShare: isCardLoaded,
    // Kept as state, not in a ref, so that the link is drawn again as enabled.
    onCardLoaded: () => setCardLoaded(true),
    /** A failure is not worth an alert at this moment: the link can be pressed again. */
    shareCard: () => sharing.run().catch(() => {}),
  };
}
