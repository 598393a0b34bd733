/**
 * The server is whatever origin served the page, port included.
 */
export const localServerUrl: typeof import("./localServer").localServerUrl = window.location.origin;
