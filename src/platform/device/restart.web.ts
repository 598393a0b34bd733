/**
 * Restarts by reloading the page, which drops the state held in memory.
 */
export const restartApp: typeof import("./restart").restartApp = async () => window.location.reload();
