import * as System from "expo-notifications";
import { onNotificationOpened } from "./notifications";

const system = jest.mocked(System);

const response = (identifier: string, actionIdentifier: string = System.DEFAULT_ACTION_IDENTIFIER) =>
  ({
    actionIdentifier,
    notification: { request: { identifier, content: { data: { url: identifier } } } },
  }) as unknown as System.NotificationResponse;

test("each tap is told once, the one that started the app too, and an action button is no tap", () => {
  const opened = jest.fn();
  system.getLastNotificationResponse.mockReturnValue(response("at-start"));
  onNotificationOpened(opened)();
  expect(system.clearLastNotificationResponse).toHaveBeenCalled();

  // The next member listens, and the system repeats itself.
  onNotificationOpened(opened);
  const respond = system.addNotificationResponseReceivedListener.mock.lastCall?.[0];
  [response("at-start"), response("by-button", "reply"), response("later")].forEach((each) => respond?.(each));

  expect(opened.mock.calls).toEqual([[{ url: "at-start" }], [{ url: "later" }]]);
});
