/*
 * Takes a member out of the app and back while the stage changes the server's answers in between,
 * and checks the screen, the counters and the stored time of leaving that result. A test enters
 * first, then sets a setting, a status or a queued answer, and lets the return bring the app to
 * ask again. The order matters: an answer queued with stage.next has to be in place before the
 * step that sends its request. Maintenance is recognised by its text, a leaving by its key in the
 * device store.
 */
import { addCouple, enterRoom } from "../messaging/steps";
import { answerLate } from "../stage/answers";
import { enterQuietly } from "../stage/entering";
import { deviceStoreKeys, leaveAndReturn, leaveApp, openLink, returnToApp } from "../stage/phone";
import { alertBox, homeTabs, screen, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";

const maintenance = "メンテナンス中...";
/**
 * The device store key that marks a leaving. The tests look at whether it is present, not at its
 * value.
 */
const leftAt = "LAST_BACKGROUND_TIMESTAMP";

test("after maintenance a member begins at the tabs: not where they were, nor at a link of that time", async ({
  page,
  stage,
}) => {
  await enterRoom(page, stage, await addCouple(stage));
  await expect(screen(page, "MessageRoom")).toBeVisible();

  await stage.settings({ isUnderMaintenance: true });
  await leaveAndReturn(page);
  await expect(page.getByText(maintenance)).toBeVisible();
  // includeHidden counts covered tabs too, so zero means that Home is gone and not just hidden
  // behind the maintenance text.
  await expect(page.getByRole("tab", { includeHidden: true })).toHaveCount(0);
  // Sent while maintenance stands. The hidden settings title further down shows that the link is
  // dropped and not kept for later.
  await openLink(page, "velmoria://setting");

  await stage.settings({ isUnderMaintenance: false });
  await leaveAndReturn(page);
  await expect(tab(page, "ピックアップ", true)).toBeVisible();
  await expect(title(page, "設定")).toBeHidden();
  // One login for the whole walk: both returns go on with the sign-in made at the start.
  expect(await stage.received("LoginWithToken")).toHaveLength(1);
});

test("after maintenance the start follows the status that the member has by then", async ({ page, stage }) => {
  await stage.settings({ isUnderMaintenance: true });
  const id = await enterQuietly(page, stage, { status: "Screening" });
  await expect(page.getByText(maintenance)).toBeVisible();

  await stage.changeMember(id, { status: "Active" });
  await leaveAndReturn(page);
  // Waits until this return has reached the server, so that the new status is met while
  // maintenance is still on.
  await expect.poll(() => stage.received("UnreadCount")).not.toEqual([]);
  await stage.settings({ isUnderMaintenance: false });
  await leaveAndReturn(page);
  await expect(homeTabs(page)).toBeVisible();
});

test("a member who was logged out during maintenance finds the welcome after it", async ({ page, stage }) => {
  await stage.settings({ isUnderMaintenance: true });
  const id = await enterQuietly(page, stage);
  await expect(page.getByText(maintenance)).toBeVisible();

  await stage.revokeTokens(id);
  await leaveAndReturn(page);
  await alertBox(page).getByRole("button", { name: "OK" }).click();
  // The logout is told over the maintenance text, and answering it uncovers that text again. The
  // welcome has to wait until maintenance ends.
  await expect(page.getByText(maintenance)).toBeVisible();

  await stage.settings({ isUnderMaintenance: false });
  await leaveAndReturn(page);
  await expect(screen(page, "Welcome")).toBeVisible();
});

test("a question about maintenance that stalls does not hold up later returns", async ({ page, stage }) => {
  // Nothing in this test releases the hold, so the first question stays open to the end. Only a
  // question asked anew by the return can bring up the maintenance text.
  await stage.next("MaintenanceStatus", { hold: "for good" });
  await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();

  await stage.settings({ isUnderMaintenance: true });
  await leaveAndReturn(page, { isWaiting: true });
  await expect(page.getByText(maintenance)).toBeVisible();
});

test("a return reads the counters and forgets the time of leaving, also when the member update fails", async ({
  page,
  stage,
}) => {
  const id = await enterQuietly(page, stage, { unreadCount: { messageCount: 1 } });
  await expect(tab(page, "やりとり")).toContainText("1");
  await leaveApp(page);
  await expect.poll(() => deviceStoreKeys(page)).toContain(leftAt);

  // The count goes from 1 to 5 while the app is away, so a 5 on the tab must come from a read made
  // by the return.
  await stage.changeMember(id, { unreadCount: { messageCount: 5 } });
  await stage.next("UpdateUserInfoWhenForeground", { status: 500 });
  await returnToApp(page);
  await expect(tab(page, "やりとり")).toContainText("5");
  await expect.poll(() => deviceStoreKeys(page)).not.toContain(leftAt);
  await expect(alertBox(page)).toBeHidden();
});

test("leaving again during a slow return is not overlooked", async ({ page, stage }) => {
  await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();
  await stage.next("UpdateUserInfoWhenForeground", { hold: "update" });
  await leaveAndReturn(page);
  await expect.poll(() => stage.received("UpdateUserInfoWhenForeground")).toHaveLength(1);

  // The second leaving falls into the first return, whose update is still held. Its late answer
  // must not wipe out the time that this leaving stores, or the next return would go unnoticed.
  await leaveApp(page);
  await answerLate(page, stage, "update", "UpdateUserInfoWhenForeground");
  await stage.settings({ isUnderMaintenance: true });
  expect(await deviceStoreKeys(page)).toContain(leftAt);

  await returnToApp(page);
  await expect(page.getByText(maintenance)).toBeVisible();
});
