import * as Notifications from "expo-notifications";

export type PushPermissionStatus = "granted" | "undetermined" | "denied";

function statusOf({ status, granted, canAskAgain }: Notifications.NotificationPermissionsStatus): PushPermissionStatus {
  if (status === "granted") return "granted";
  // The permission is held, but notifications are switched off in the settings: no dialog would change that.
  if (granted) return "denied";
  // Android 13 and later call a member who was never asked "denied" too.
  return canAskAgain ? "undetermined" : "denied";
}

export const pushPermission = {
  /** Never asks the member. */
  read: async (): Promise<PushPermissionStatus> => statusOf(await Notifications.getPermissionsAsync()),

  /** The system shows its dialog only while the member has not decided. */
  request: async (): Promise<PushPermissionStatus> => statusOf(await Notifications.requestPermissionsAsync()),

  /** Android shows its dialog only to an app that has a channel. Elsewhere this does nothing. */
  async setUpChannel(): Promise<void> {
    await Notifications.setNotificationChannelAsync("default", {
      name: "default",
      importance: Notifications.AndroidImportance.MAX,
      vibrationPattern: [0, 250, 250, 250],
      lightColor: "#FF231F7C",
    });
  },

  getToken: async (projectId: string): Promise<string> =>
    (await Notifications.getExpoPushTokenAsync({ projectId })).data,
};
