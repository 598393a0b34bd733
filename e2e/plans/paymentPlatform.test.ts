import { quietenMember } from "../stage/entering";
import { expect, test } from "../stage/walk";

// Only the value "Web", which the app takes from the staff console's enumerations, makes the difference.
for (const { member, paidBy } of [
  { member: 10, paidBy: "クレジットカード（Web経由）" },
  { member: 9, paidBy: "アプリ" },
]) {
  test(`the plan of member ${member} is paid by ${paidBy}`, async ({ page, stage }) => {
    await quietenMember(stage, member);
    await stage.enter(page, { member, to: "/my-plan" });
    await expect(page.getByText("決済方法")).toBeVisible();
    await expect(page.getByText(paidBy, { exact: true })).toBeVisible();
  });
}
