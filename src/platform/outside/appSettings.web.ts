// A page cannot open the browser's settings.
export const openAppSettings: typeof import("./appSettings").openAppSettings = async () => {};
