// The browser build is for trying the app: like every development build, it reports nothing.
export const crashService: typeof import("./crashService").crashService = {
  start() {},
  send() {},
  setUserId() {},
  leaveBreadcrumb() {},
};
