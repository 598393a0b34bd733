import { isAlertShownNow, useIsAlertShown } from "./alerts";
import { isModalShownNow, useModal } from "./modal/modalHost";

// For a modal that comes by itself: a second modal would be dropped, and on Android the younger window lies on top
// and would hide an alert.

export const isScreenCoveredNow = () => isModalShownNow() || isAlertShownNow();

export function useIsScreenCovered() {
  const { isModalShown } = useModal();
  const isAlertShown = useIsAlertShown();
  return isModalShown || isAlertShown;
}
