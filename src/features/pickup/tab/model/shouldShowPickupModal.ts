type Circumstances = {
  isNotSelectedYet: boolean;
  isSelectFailed: boolean;
  isInitial: boolean;
  unreadPickupCount: number;
};

/** Whether the pickup opens by itself: for a new set, and once at the app's start for cards that are left. */
export function shouldShowPickupModal({
  isNotSelectedYet,
  isSelectFailed,
  isInitial,
  unreadPickupCount,
}: Circumstances) {
  return isNotSelectedYet ? !isSelectFailed : isInitial && unreadPickupCount > 0;
}
