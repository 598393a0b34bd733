import { impactAsync, ImpactFeedbackStyle } from "expo-haptics";

/** A light tap under the finger. The phone may refuse it, so nobody waits for it. */
export const tick = (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
