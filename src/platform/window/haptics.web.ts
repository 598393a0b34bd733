/**
 * Does nothing for either tap in the browser, so shared code can call both without asking for the
 * platform.
 */
export const tick: typeof import("./haptics").tick = () => {};
export const thud: typeof import("./haptics").thud = () => {};
