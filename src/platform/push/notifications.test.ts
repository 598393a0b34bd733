import * as System from "expo-notifications";
import { onNotificationOpened } from "./notifications";

const system = jest.mocked(System);

const response = (identifier: string, { actionIdentifier = System.DEFAULT_ACTION_IDENTIFIER, date = 1 } = {}) =>
  ({
    actionIdentifier,
    notification: { date, request: { identifier, content: { data: { url: identifier } } } },
  }) as unknown as System.NotificationResponse;

test("each tap is told once, the one that started the app too, and an action button is no tap", () => {
  const opened = jest.fn();
  system.getLastNotificationResponse.mockReturnValue(response("at-start"));
  onNotificationOpened(opened)();
  expect(system.clearLastNotificationResponse).toHaveBeenCalled();

  // The next member listens, and the system repeats itself.
  onNotificationOpened(opened);
  const respond = system.addNotificationResponseReceivedListener.mock.lastCall?.[0];
  [
    response("at-start"),
    response("by-button", { actionIdentifier: "reply" }),
    response("later"),
    response("later", { date: 2 }), // The sender has replaced it.
  ].forEach((each) => respond?.(each));

  expect(opened.mock.calls).toEqual([[{ url: "at-start" }], [{ url: "later" }], [{ url: "later" }]]);
});
