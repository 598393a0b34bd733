import { impactAsync, ImpactFeedbackStyle } from "expo-haptics";

/** A light tap under the finger. The phone may refuse it, so nobody waits for it. */
export const tick = (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {});

/** A firmer one, for a point past which letting go does something. */
export const thud = (): void => void impactAsync(ImpactFeedbackStyle.Medium).catch(() => {});
