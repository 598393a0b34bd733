/*
 * Checks when a person signing up is asked about notifications, and where the push token goes.
 * Beginning the sign-up first makes a temporary user, then asks the server for that user's group;
 * the modal, the soft prompt or the first question follows. Tests hold or fail one of these
 * operations and watch the screen and the inputs sent. The temporary user's id links the steps: it
 * comes back when the token is filed and in the sign-up.
 */
import type { Page } from "@playwright/test";
import { answerLate } from "../stage/answers";
import { button } from "../stage/finding";
import { inputsOf } from "../stage/log";
import { pressBack } from "../stage/phone";
import { overlay, screen, settled } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { logInByPhone } from "./login";
import { agreeAndBegin, answerQuestions, nextButton, resumeAt } from "./wizard";

const token = "ExponentPushToken[browser]";
const modal = (page: Page) => page.getByText("審査結果やマッチングを 見逃さないようお知らせします");

test("notifications that were allowed in the modal reach the new member", async ({ page, context, stage }) => {
  await stage.enter(page);
  await logInByPhone(page, "09000009001");
  await agreeAndBegin(page);
  await expect(modal(page)).toBeVisible();
  // Back must leave the modal open, since the press that follows is on its own button.
  await pressBack(page);

  await context.grantPermissions(["notifications"]);
  await button(page, "次へ").dblclick();
  await expect(screen(page, "RegistrationGender")).toBeVisible();
  await expect(modal(page)).toBeHidden();
  const [tmpUserId] = await inputsOf(stage, "AssignPushPermissionAbGroup");
  // The first call makes the temporary user, the second files the token, and the third comes from
  // the first question as it opens. A double click that filed twice would add a fourth.
  await expect
    .poll(() => inputsOf(stage, "UpsertTmpUser"))
    .toEqual([{}, { id: tmpUserId, expoPushToken: token }, { id: tmpUserId }]);

  await answerQuestions(page);
  await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();
  expect(await inputsOf(stage, "SignUpWithPhone")).toMatchObject([{ tmpUserId }]);
  await expect
    .poll(() => stage.received("UpdatePushToken"))
    .toMatchObject([{ variables: { expoPushToken: token }, outcome: "ok" }]);
});

test("a stranger's token at the temporary user gets none of the new member's notifications", async ({
  page,
  context,
  stage,
}) => {
  // Member 1 makes this temporary user with a foreign token, and the new person's phone then holds
  // its id. The single token sent afterwards must be the browser's own.
  const { data } = await stage.act(1, "UpsertTmpUser", { input: { expoPushToken: "ExponentPushToken[stranger]" } });
  await context.grantPermissions(["notifications"]);
  await resumeAt(page, stage, "RegistrationIncome", { deviceStore: { TMP_USER_ID: String(data.upsertTmpUser.id) } });
  await nextButton(page).click();
  await expect.poll(() => inputsOf(stage, "UpdatePushToken")).toEqual([token]);
});

// Without a temporary user there is no id to assign a group to, hence 0. When the assignment
// itself fails, it has still been received once.
for (const { failing, assignments } of [
  { failing: "UpsertTmpUser", assignments: 0 },
  { failing: "AssignPushPermissionAbGroup", assignments: 1 },
]) {
  test(`when ${failing} fails, the first question comes without a prompt`, async ({ page, stage }) => {
    await resumeAt(page, stage, "RegistrationStart");
    await stage.next(failing, { status: 500 });
    await agreeAndBegin(page);
    await expect(screen(page, "RegistrationGender")).toBeVisible();
    expect(await stage.received("AssignPushPermissionAbGroup")).toHaveLength(assignments);
  });
}

for (const [decision, permissions] of Object.entries({ allowed: ["notifications"], refused: [] })) {
  test(`a person who has ${decision} notifications is not asked, but counted once`, async ({
    page,
    context,
    stage,
  }) => {
    // An empty list counts as a refusal, because granting permissions in Playwright denies those
    // not named.
    await context.grantPermissions(permissions);
    await resumeAt(page, stage, "RegistrationStart");
    await stage.next("UpsertTmpUser", { hold: "made" });
    await agreeAndBegin(page);
    await expect(overlay(page)).toBeVisible();
    await button(page, "はじめる").press("Enter"); // the keyboard reaches it under the overlay
    await stage.release("made");

    await expect(screen(page, "RegistrationGender")).toBeVisible();
    // Calls without an id are the ones that make a temporary user; later ones carry it. Two
    // presses must leave just one.
    await expect.poll(async () => (await inputsOf(stage, "UpsertTmpUser")).filter(({ id }) => !id)).toHaveLength(1);
    await expect.poll(() => stage.received("AssignPushPermissionAbGroup")).toHaveLength(1);
  });
}

test("a celebrity who has left while the server was asked is not drawn back in", async ({ page, context, stage }) => {
  await context.grantPermissions([]);
  await resumeAt(page, stage, "RegistrationStart", { told: { isCelebrity: true } });
  await stage.next("AssignPushPermissionAbGroup", { hold: "group" });
  await agreeAndBegin(page);
  await expect.poll(() => stage.received("AssignPushPermissionAbGroup")).toHaveLength(1);
  await button(page, "戻る").press("Enter");
  await expect(screen(page, "Welcome")).toBeVisible();

  // The answer arrives when the person is back at Welcome. That the login can still be used, and
  // leads to the start, shows that the old press moved nobody on.
  await answerLate(page, stage, "group", "AssignPushPermissionAbGroup");
  await logInByPhone(page, "09000009001");
  await expect(screen(page, "RegistrationStart")).toBeVisible();
});

test("the modal does not open over the terms, and the next press brings it", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationStart");
  await stage.next("AssignPushPermissionAbGroup", { hold: "group" });
  await agreeAndBegin(page);
  await expect.poll(() => stage.received("AssignPushPermissionAbGroup")).toHaveLength(1);
  await page.getByRole("link", { name: "利用規約" }).press("Enter");
  await expect(screen(page, "RegistrationStart")).toBeHidden();

  await answerLate(page, stage, "group", "AssignPushPermissionAbGroup");
  // The group was answered while the terms lay in front, so the modal waits for a fresh press of
  // はじめる after the return.
  await expect(modal(page)).toBeHidden();
  await pressBack(page);
  await button(page, "はじめる").click();
  await expect(modal(page)).toBeVisible();
});

test.describe("the soft prompt", () => {
  test.beforeEach(async ({ page, stage }) => {
    // The setting comes before resumeAt so that the app finds it from the start.
    await stage.settings({ featureFlagPushSoftPromptEnabled: true });
    await resumeAt(page, stage, "RegistrationStart");
    await agreeAndBegin(page);
    await expect(screen(page, "PushSoftPrompt")).toBeVisible();
  });

  test("files the token, also after a restart, with the same temporary user", async ({ page, context, stage }) => {
    await page.reload();
    await agreeAndBegin(page);
    await expect(screen(page, "PushSoftPrompt")).toBeVisible();
    await context.grantPermissions(["notifications"]);
    await button(page, "通知を受け取る").dblclick();

    await expect(screen(page, "RegistrationGender")).toBeVisible();
    // The sign-up was begun both before and after the reload, and each time asked for a group.
    // Equal ids mean that the temporary user outlived the restart.
    const [id, secondId] = await inputsOf(stage, "AssignPushPermissionAbGroup");
    expect(secondId).toBe(id);
    await expect
      .poll(async () => (await inputsOf(stage, "UpsertTmpUser")).filter(({ expoPushToken }) => expoPushToken))
      .toEqual([{ id, expoPushToken: token }]);
  });

  test("is put off once, and leads on although that fails", async ({ page, stage }) => {
    await stage.next("DeferPushPermissionSoftPrompt", { status: 500, hold: "put off" });
    await settled(page);
    await button(page, "あとで").press("Enter");
    // The first press is still held, so neither a second あとで nor a change of mind to 通知を受け取る may
    // do anything; one request is expected at the end.
    await button(page, "あとで").press("Enter");
    await button(page, "通知を受け取る").press("Enter");
    await expect(page.getByLabel("読み込み中")).toBeVisible();
    await expect(screen(page, "PushSoftPrompt")).toBeVisible();
    await stage.release("put off");

    await expect(screen(page, "RegistrationGender")).toBeVisible();
    await expect(page.getByLabel("読み込み中")).toBeHidden();
    await expect.poll(() => stage.received("DeferPushPermissionSoftPrompt")).toHaveLength(1);
  });
});
