/*
 * Checks the stack that leaveFlow resets to, with stacks written as route names parted by spaces.
 * A fake navigation hands in the routes and catches the dispatched action, so no navigator is
 * mounted.
 */
import type { ScreenNavigation } from "~/core/navigation/go";
import { leaveFlow } from "./leaveFlow";

// In the fourth row TrustMode is already in front, so NewsList is not opened over it. In the fifth
// nothing outside the flow is left, so Home is put beneath.
test.each([
  ["Home MemberStatus IncomeCertificationIntro IncomeConfirmation", "Home MemberStatus NewsList"],
  ["Home Setting IncomeConfirmation", "Home Setting NewsList"],
  ["Home IncomeCertificationIntro TrustMode IncomeConfirmation", "Home TrustMode NewsList"],
  ["Home IncomeCertificationIntro IncomeConfirmation TrustMode", "Home TrustMode"],
  ["IncomeCertificationIntro IncomeConfirmation", "Home NewsList"],
])("leaving the income's screens of %s for the news leaves %s", (before, after) => {
  const dispatch = jest.fn();
  const routes = before.split(" ").map((name) => ({ name }));
  const navigation = { getState: () => ({ routes }), dispatch } as unknown as ScreenNavigation;

  leaveFlow(navigation, ["IncomeCertificationIntro", "IncomeConfirmation"], { name: "NewsList" });
  const { payload } = dispatch.mock.lastCall[0];
  expect(payload.routes.map(({ name }: { name: string }) => name).join(" ")).toBe(after);
  // The index has to follow the shortened stack, or another screen than the last would be in
  // front.
  expect(payload.index).toBe(payload.routes.length - 1);
});
