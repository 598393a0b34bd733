/*
 * Walks from the welcome screen: a campaign banner that depends on the time, a celebrity's
 * confirmation that ends in the stored sign-up input, the login sheet around the number screen,
 * and the help page in its iframe. The walks that steer the clock take hold of it before they
 * enter.
 */
import { button } from "../stage/finding";
import { pressBack } from "../stage/phone";
import { screen, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { continueByPhone, loginSheet, openLoginSheet, storedSignUpInput } from "./login";

test("the campaign's banner shows until its last second", async ({ page, stage }) => {
  // The start counts and the end does not: 12:00:00 on the 14th shows one banner, 17:00:00 on the
  // 20th none. The offset added below makes these Japanese times in whatever zone the machine
  // runs.
  for (const [time, banners] of [
    ["2025-02-14T11:59:59", 0],
    ["2025-02-14T12:00:00", 1],
    ["2025-02-20T16:59:59", 1],
    ["2025-02-20T17:00:00", 0],
  ] as const) {
    await page.clock.setFixedTime(`${time}+09:00`);
    await stage.enter(page);
    await expect(screen(page, "Welcome")).toBeVisible();
    await expect(page.getByText("今だけ！マッチング率2倍")).toHaveCount(banners);
  }
});

test("a celebrity confirms first, and takes that choice into the sign-up", async ({ page, stage }) => {
  const modal = page.getByRole("dialog").filter({ hasText: "ここから先は著名人の方の" });
  await stage.enter(page);
  await button(page, "著名人としてはじめる").click();
  await modal.getByRole("button", { name: "戻る" }).click();
  await expect(modal).toBeHidden();
  await expect(loginSheet(page)).toBeHidden();

  await button(page, "著名人としてはじめる").click();
  await modal.getByRole("button", { name: "著名人としてはじめる" }).click();
  await continueByPhone(page, "09000009001");
  await expect(screen(page, "RegistrationStart")).toBeVisible();
  expect(await storedSignUpInput(page)).toMatchObject({ isCelebrity: true });
});

test("the sheet closes behind the number screen, but not in the face of one who is back at once", async ({
  page,
  stage,
}) => {
  await page.clock.install();
  await stage.enter(page);
  await openLoginSheet(page);
  // A trial click waits until the button could be pressed, without pressing it. The sheet has to
  // be ready while time still runs, because the page's timers stand still once the clock is
  // paused.
  await button(page, "電話番号で続ける").click({ trial: true });

  await page.clock.pauseAt(Date.now() + 60_000);
  await button(page, "電話番号で続ける").click();
  await expect(page.getByRole("textbox")).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole("textbox")).toBeHidden();
  // A closing that was still pending would happen within these two seconds. In the second round
  // they pass before the way back, and the sheet is gone.
  await page.clock.runFor(2000);
  await expect(loginSheet(page)).toBeVisible();

  await button(page, "電話番号で続ける").click();
  await page.clock.runFor(2000);
  await pressBack(page);
  await expect(screen(page, "Welcome")).toBeVisible();
  await expect(loginSheet(page)).toBeHidden();
});

test("the help centre opens inside the app", async ({ page, stage }) => {
  await stage.enter(page);
  await page.getByRole("link", { name: "ログイン・新規登録でお困りの方" }).click();
  await expect(title(page, "ヘルプ")).toBeVisible();
  await expect(page.frameLocator("iframe").getByText("入会審査について")).toBeVisible();
  await pressBack(page);
  await expect(screen(page, "Welcome")).toBeVisible();
});
