// Not `Notification.permission`: a browser without a window always answers "denied" there.
async function read() {
  const { state } = await navigator.permissions.query({ name: "notifications" });
  return state === "prompt" ? "undetermined" : state;
}

export const pushPermission: typeof import("./pushPermission").pushPermission = {
  read,
  async request() {
    await Notification.requestPermission();
    return read();
  },
  async setUpChannel() {},
  // Real web push would need keys and a service worker.
  getToken: async () => "ExponentPushToken[browser]",
};
