import { stackWithout } from "./leaveFlow";

test.each([
  ["Home MemberStatus IncomeCertificationIntro IncomeConfirmation", "Home MemberStatus"],
  ["Home Setting IncomeConfirmation", "Home Setting"],
  ["Home IncomeCertificationIntro TrustMode IncomeConfirmation", "Home IncomeCertificationIntro TrustMode"],
  ["IncomeCertificationIntro IncomeConfirmation", "Home"],
])("leaving the income's screens of %s leaves %s", (before, after) => {
  const routes = before.split(" ").map((name) => ({ name }));
  const left = stackWithout(routes, ["IncomeCertificationIntro", "IncomeConfirmation"]);
  expect(left.map(({ name }) => name).join(" ")).toBe(after);
});
