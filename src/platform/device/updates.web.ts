// A page is as new as its last load.
type Updates = typeof import("./updates");

export const isUpdateAvailable: Updates["isUpdateAvailable"] = async () => false;
export const restartWithUpdate: Updates["restartWithUpdate"] = async () => window.location.reload();
