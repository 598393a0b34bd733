// A browser gets no push notifications. This stands for one that arrives or, with `opened`, is tapped:
//   dispatchEvent(new CustomEvent("phone:notification", { detail: { data: { url: "news-list" }, opened: true } }))
type Notifications = typeof import("./notifications");
type Listener = Parameters<Notifications["onNotificationOpened"]>[0];
type NotificationData = Parameters<Listener>[0];

let onReceived: Listener | undefined;
let onOpened: Listener | undefined;
let unheardTap: NotificationData | undefined;

export const connectNotifications: Notifications["connectNotifications"] = () => {
  window.addEventListener("phone:notification", (event) => {
    const { data = {}, opened } = (event as CustomEvent<{ data?: NotificationData; opened?: boolean }>).detail;
    if (!opened) onReceived?.(data);
    else if (onOpened) onOpened(data);
    else unheardTap = data;
  });
};

export const presentNotificationsIf: Notifications["presentNotificationsIf"] = () => {};

export const onNotificationReceived: Notifications["onNotificationReceived"] = (listener) => {
  onReceived = listener;
  return () => (onReceived = undefined);
};

export const onNotificationOpened: Notifications["onNotificationOpened"] = (listener) => {
  onOpened = listener;
  if (unheardTap) listener(unheardTap);
  unheardTap = undefined;
  return () => (onOpened = undefined);
};

export const setAppBadge: Notifications["setAppBadge"] = async (count) => {
  const appName = document.title.replace(/^\(\d+\) /, "");
  document.title = count > 0 ? `(${count}) ${appName}` : appName;
};
