/*
 * Checks what the app opens with for phones and members in different states. Typically a walk puts
 * the state in place, on the stage or in the phone's own store, opens or reloads the app, and
 * looks at the screen it lands on. That order matters, because the state has to be there when the
 * app starts. The last two walks differ: one changes the settings under a running app, the other
 * drives the app inside a frame from the page around it.
 */
import { enterQuietly } from "../stage/entering";
import { button } from "../stage/finding";
import { fillDeviceStore, leaveAndReturn, pressBack } from "../stage/phone";
import { alertBox, homeTabs, screen, settled, title } from "../stage/screens";
import { expect, test } from "../stage/walk";

test.use({ hasSeenSearchWelcome: true });

test("a new phone shows the welcome, and asks only what needs no member", async ({ page, stage }) => {
  await stage.enter(page);
  await expect(screen(page, "Welcome")).toBeVisible();
  await expect(homeTabs(page)).toBeHidden();

  // The list must match in length too, so each operation has come exactly once, with no member
  // behind it.
  for (const operation of ["MaintenanceStatus", "VersionRequirement", "Master"]) {
    await expect.poll(() => stage.received(operation)).toMatchObject([{ as: null }]);
  }
  // Read once, and after the three have arrived: an empty list would satisfy a poll before the app
  // had asked anything.
  expect(await stage.received("LoginWithToken")).toEqual([]);
});

test("the member's status decides the first screen", async ({ page, stage }) => {
  const id = await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();

  for (const [status, first] of [
    ["Unscreened", screen(page, "RegistrationProfileOptional")],
    ["Screening", screen(page, "Screening")],
    ["Failed", screen(page, "Refused")],
    ["Unidentified", homeTabs(page)],
    ["IncomeUnconfirmed", homeTabs(page)],
    ["Ban", screen(page, "Welcome")],
    ["Suspend", title(page, "マイページ")],
  ] as const) {
    // Leaving the app first means that no running copy sees the change; the next opening is a full
    // start with the new status.
    await page.goto("about:blank");
    await stage.changeMember(id, { status });
    await page.goto("/");
    await expect(first, status).toBeVisible();
  }
  // Still the suspended member, the last of the table: neither tabs nor a way back lead off that
  // page.
  await expect(homeTabs(page)).toBeHidden();
  await expect(page.getByRole("button", { name: "戻る" })).toBeHidden();
});

test("an applicant who began as a celebrity goes on with that application", async ({ page, stage }) => {
  await enterQuietly(page, stage, { status: "Unscreened" });
  await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();
  await fillDeviceStore(page, { pendingCelebrityCertification: true });
  await page.reload();
  await expect(title(page, "著名人認証")).toBeVisible();
});

test("a sign-up that was left goes on at its step, with the earlier ones below", async ({ page, stage }) => {
  await stage.enter(page);
  await expect(screen(page, "Welcome")).toBeVisible();
  await fillDeviceStore(page, { LAST_REGISTRATION_SCREEN: "RegistrationNickname" });
  // The saved step wins over the address asked for.
  await page.goto("/mypage");
  await expect(screen(page, "RegistrationNickname")).toBeVisible();
  await page.getByRole("button", { name: "戻る" }).click();
  await expect(screen(page, "RegistrationResidencePrefecture")).toBeVisible();

  // A saved name that matches no screen must lead to the first step, not to an empty page.
  await fillDeviceStore(page, { LAST_REGISTRATION_SCREEN: "AStepOfAnOlderVersion" });
  await page.reload();
  await expect(screen(page, "RegistrationStart")).toBeVisible();
});

test("only a celebrity's sign-up can be left backwards, and it then stays left", async ({ page, stage }) => {
  const back = page.getByRole("button", { name: "戻る" });
  await stage.enter(page);
  await expect(screen(page, "Welcome")).toBeVisible();
  await fillDeviceStore(page, { LAST_REGISTRATION_SCREEN: "RegistrationGender" });
  await page.reload();
  await expect(screen(page, "RegistrationGender")).toBeVisible();
  await expect(back).toBeHidden();

  // The same step as before, now with the celebrity mark in the saved input: that alone brings the
  // back button.
  await fillDeviceStore(page, { SIGN_UP_INPUT: { loginType: "Phone", isCelebrity: true } });
  await page.reload();
  await back.click();
  await expect(screen(page, "RegistrationStart")).toBeVisible();
  await back.click();
  await expect(screen(page, "Welcome")).toBeVisible();

  // Polled, since the store may be cleared a little after the screen has changed.
  await expect.poll(() => page.evaluate(() => localStorage.getItem("LAST_REGISTRATION_SCREEN"))).toBeNull();
  // Leaving takes the celebrity mark out and keeps the login type. The text is compared exactly.
  expect(await page.evaluate(() => localStorage.getItem("SIGN_UP_INPUT"))).toBe('{"loginType":"Phone"}');
});

test("a start without a connection says so, and a restart tries again", async ({ page, stage }) => {
  // Set before the app opens, because the login goes out during the start. It spoils one answer,
  // so the restart gets through.
  await stage.next("LoginWithToken", { status: 503 });
  await enterQuietly(page, stage);
  await expect(alertBox(page)).toContainText("通信エラーが発生しました");
  await expect(homeTabs(page)).toBeHidden();

  // Asking for support must leave the alert open: the restart button is pressed in the same alert
  // next.
  await button(alertBox(page), "サポートに問い合わせ").click();
  await button(alertBox(page), "アプリを再起動する").click();
  await expect(homeTabs(page)).toBeVisible();
});

test("a version that is too old is asked to update, also over maintenance, and cannot say no", async ({
  page,
  stage,
}) => {
  const request = page.getByText("アップデートが必要です");
  await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();

  await stage.settings({ minimumAvailableVersionForAndroid: "99.0.0", isUnderMaintenance: true });
  await leaveAndReturn(page);
  await expect(page.getByText("メンテナンス中...")).toBeVisible();
  await expect(request).toBeVisible();
  // Back and a press in the corner are two ways to dismiss a dialog. The request must outlast
  // both, or its button could not be pressed below.
  await pressBack(page);
  await settled(page);
  await page.mouse.click(10, 10);

  // Set on the context, because the store opens in a page of its own, which a route on this page
  // would not cover.
  await page.context().route("https://play.google.com/**", (route) => route.fulfill({ body: "" }));
  // The wait starts before the click, or a page that opens at once could be missed.
  const [store] = await Promise.all([
    page.context().waitForEvent("page"),
    page.getByRole("button", { name: "アップデート" }).click(),
  ]);
  await expect(store).toHaveURL(/id=example\.velmoria\.app$/);
  await expect(request).toBeVisible();
});

test("the start page signs the phone in as one member after another, and out again", async ({ page, stage }) => {
  await page.setViewportSize({ width: 1200, height: 900 });
  await page.goto("/start");
  expect(await page.getByTitle("The app").boundingBox()).toMatchObject({ width: 390, height: 844 });
  // The members behind the logins so far, in order: [1, 2] also proves that neither signed in
  // twice.
  const logins = async () => (await stage.received("LoginWithToken")).map((entry) => entry.as);

  // The space after the number keeps #1 from matching #10.
  await page.getByRole("link", { name: /ゆうと #1 / }).click();
  await expect.poll(logins).toEqual([1]);
  await page.getByRole("link", { name: /みお #2 / }).click();
  await expect.poll(logins).toEqual([1, 2]);
  await page.getByRole("link", { name: "nobody signed in" }).first().click();
  const phone = page.frameLocator("iframe");
  await expect(screen(phone, "Welcome")).toBeVisible();

  const sheet = phone.getByRole("dialog", { name: "新規登録またはログイン" });
  await phone.getByRole("button", { name: "新規登録またはログイン" }).click();
  await expect(sheet).toBeVisible();
  // Pressing the heading takes the focus out of the frame, so Escape lands in the outer page and
  // must still close the sheet within.
  await page.getByRole("heading", { name: "Velmoria" }).click();
  await page.keyboard.press("Escape");
  await expect(sheet).toBeHidden();

  for (const width of [1024, 800, 390]) {
    await page.setViewportSize({ width, height: 768 });
    await expect(page.getByText("Or join.")).toBeInViewport();
  }
});
