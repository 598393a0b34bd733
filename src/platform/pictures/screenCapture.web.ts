// A page can neither block a screenshot nor learn of one.
export const blockScreenCapture: typeof import("./screenCapture").blockScreenCapture = () => () => {};

export const onScreenshot: typeof import("./screenCapture").onScreenshot = () => () => {};
