/*
 * Checks the release start from both sides: a second before 14:00 is off, 14:00 itself is on.
 */
import { isCampaignOn } from "./campaign";

jest.mock("~/core/settings/environment", () => ({ isDevelopmentAppEnv: false }));

test.each([
  { time: "2025-02-14T13:59:59", isOn: false },
  { time: "2025-02-14T14:00:00", isOn: true },
])("in a release the campaign is on at $time of the phone's clock: $isOn", ({ time, isOn }) => {
  expect(isCampaignOn(new Date(time))).toBe(isOn);
});
