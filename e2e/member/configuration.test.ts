/*
 * Checks that the maintenance screen replaces the app's first screen, and gives way to it again,
 * when the app is left and reopened. The same steps run for a signed-in and a signed-out phone,
 * which differ in the way in and in the screen expected.
 */
import { enterQuietly } from "../stage/entering";
import { leaveAndReturn } from "../stage/phone";
import { homeTabs, screen } from "../stage/screens";
import { expect, test } from "../stage/walk";

test.use({ hasSeenSearchWelcome: true });

for (const isSignedIn of [true, false]) {
  test(`maintenance comes and goes with a return to the app, signed ${isSignedIn ? "in" : "out"}`, async ({
    page,
    stage,
  }) => {
    const firstScreen = isSignedIn ? homeTabs(page) : screen(page, "Welcome");
    const maintenance = page.getByText("メンテナンス中...");
    // The first question fails, which must neither close the app nor spoil the later answers.
    await stage.next("MaintenanceStatus", { status: 503 });
    await (isSignedIn ? enterQuietly(page, stage) : stage.enter(page));
    await expect(firstScreen).toBeVisible();
    // Waiting for the failed answer makes sure that the fault is used up by the start and does not
    // hit the first return.
    await expect.poll(() => stage.received("MaintenanceStatus")).toMatchObject([{ outcome: "status 503" }]);

    await stage.settings({ isUnderMaintenance: true });
    await leaveAndReturn(page);
    await expect(maintenance).toBeVisible();
    await expect(firstScreen).toBeHidden();

    await stage.settings({ isUnderMaintenance: false });
    await leaveAndReturn(page);
    await expect(firstScreen).toBeVisible();
    await expect(maintenance).toBeHidden();
  });
}
