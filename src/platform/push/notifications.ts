import * as Notifications from "expo-notifications";

/** What the sender put into a notification. Nothing about it is checked yet. */
export type NotificationData = Record<string, unknown>;
type Listener = (data: NotificationData) => void;

const dataOf = ({ request }: Notifications.Notification): NotificationData => request.content.data ?? {};

/** Once, at the start, so that a tap is kept until somebody listens. The phone keeps it by itself. */
export function connectNotifications(): void {}

/** Decides which notifications are shown while the app is open. None makes a sound or changes the badge. */
export function presentNotificationsIf(shouldShow: (data: NotificationData) => boolean): void {
  Notifications.setNotificationHandler({
    async handleNotification(notification) {
      const isShown = shouldShow(dataOf(notification));
      return { shouldShowBanner: isShown, shouldShowList: isShown, shouldPlaySound: false, shouldSetBadge: false };
    },
  });
}

/** Gives the function that stops listening. */
export function onNotificationReceived(listener: Listener): () => void {
  const subscription = Notifications.addNotificationReceivedListener((notification) => listener(dataOf(notification)));
  return () => subscription.remove();
}

let lastHandled: string | undefined;

/** Tells each tap once, also the last one from before anybody listened. Gives the function that stops listening. */
export function onNotificationOpened(listener: Listener): () => void {
  function handle(response: Notifications.NotificationResponse | null) {
    if (response?.actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER) return;
    const { notification } = response;
    // Notifications that replace each other share the identifier.
    const handled = `${notification.request.identifier} ${notification.date}`;
    if (handled === lastHandled) return;

    // The system keeps it otherwise, and it would open again for the next member and after a restart.
    lastHandled = handled;
    Notifications.clearLastNotificationResponse();
    listener(dataOf(notification));
  }

  const subscription = Notifications.addNotificationResponseReceivedListener(handle);
  handle(Notifications.getLastNotificationResponse());
  return () => subscription.remove();
}

export async function setAppBadge(count: number): Promise<void> {
  await Notifications.setBadgeCountAsync(count);
}
