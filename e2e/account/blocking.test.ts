/*
 * Walks through blocking and reporting another member, from her profile and from the received
 * likes, and checks both the screen and the requests in the stage's log. The profile tests start
 * with `openFirstWoman`, whose id later names the card that must be gone and the target of the
 * request. `block` ends with the answer to the question, so the alert that tells the outcome is
 * left to the test. Failures are ordered through `stage.next` before the press that is to meet
 * them.
 */
import type { Page } from "@playwright/test";
import { addWomen, topCard } from "../pickup/deck";
import { cards, gridCard } from "../search/grid";
import { enterAsSeeded, enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { sent } from "../stage/log";
import { likeBySwipe } from "../stage/members";
import { pressBack } from "../stage/phone";
import { answerAlert, chooseInMenu, tab, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { choose, isFoundBy } from "./steps";

/** Gives her id. */
async function openFirstWoman(page: Page, stage: Stage) {
  await enterAsSeeded(page, stage, 1);
  // The id is the second piece between hyphens, so "card-201" would give 201; without the
  // attribute it would be NaN.
  const id = Number((await cards(page).first().getAttribute("data-testid"))?.split("-")[1]);
  await gridCard(page, id).click();
  return id;
}

async function block(page: Page, answer = "OK") {
  await chooseInMenu(page, "ブロックする");
  await answerAlert(page, "ブロックしますか？", answer);
}

/**
 * Waits for a first card, because a count of 0 would also hold on a grid that has not loaded yet.
 * No menu button means that the profile has closed.
 */
async function expectGridWithout(page: Page, id: number) {
  await expect(cards(page).first()).toBeVisible();
  await expect(button(page, "メニュー")).toHaveCount(0);
  await expect(gridCard(page, id)).toHaveCount(0);
}

test("a block asks first, and hides the two from each other at once", async ({ page, stage }) => {
  const id = await openFirstWoman(page, stage);
  expect(await isFoundBy(stage, id, 1)).toBe(true);
  // The cancelled try must send nothing: the log below holds one `BlockUser`, although the
  // question was answered twice.
  await block(page, "キャンセル");
  await block(page);
  await answerAlert(page, "ブロックしました");

  await expectGridWithout(page, id);
  expect(await sent(stage, "BlockUser")).toEqual([{ targetUserId: id }]);
  expect(await isFoundBy(stage, id, 1)).toBe(false);
});

test("a block whose answer was lost succeeds at the next try", async ({ page, stage }) => {
  const id = await openFirstWoman(page, stage);
  // Only the answer is lost, so the second block meets one that already stands, and must still be
  // told as a success.
  await stage.next("BlockUser", { lost: true });
  await block(page);
  await answerAlert(page, "ブロックに失敗しました");
  await block(page);
  await answerAlert(page, "ブロックしました");
  await expectGridWithout(page, id);
});

test("the back button closes the menu and leaves the profile open", async ({ page, stage }) => {
  await openFirstWoman(page, stage);
  const complaints: string[] = [];
  page.on("console", (message) => /^(error|warning)$/.test(message.type()) && complaints.push(message.text()));

  for (const goBack of [() => pressBack(page), () => page.keyboard.press("Escape")]) {
    await button(page, "メニュー").click();
    // A trial click presses nothing, but waits until the button could be pressed. So the menu is
    // fully there before it is closed.
    await button(page, "キャンセル").click({ trial: true });
    await goBack();
    await expect(button(page, "キャンセル")).toHaveCount(0);
  }
  await chooseInMenu(page, "キャンセル");
  expect(complaints).toEqual([]);
});

test("a report keeps its input through a failure, and ends at home without her", async ({ page, stage }) => {
  const id = await openFirstWoman(page, stage);
  await chooseInMenu(page, "通報する");
  await expect(title(page, "通報する")).toBeVisible();
  await expect(text(page, String((await stage.member(id)).profile.nickname))).toBeVisible();
  await page.getByPlaceholder("記入してください").fill("投資に誘われました");
  await expect(button(page, "通報する")).toBeDisabled();
  await choose(page, "通報理由", "ビジネスへの勧誘");

  await stage.next("ReportUser", { network: true });
  // Nothing is filled in again before the second press, so two equal reports in the log prove that
  // the input survived the failure.
  for (const told of ["エラーが発生しました", "通報しました"]) {
    await button(page, "通報する").click();
    await answerAlert(page, told);
  }
  await expectGridWithout(page, id);
  const report = { reportUserInput: { targetUserId: id, reason: "SolicitingBusiness", body: "投資に誘われました" } };
  expect(await sent(stage, "ReportUser")).toEqual([report, report]);
});

test("a like goes with the report or the block, although the likes cannot be read again", async ({ page, stage }) => {
  const me = await enterQuietly(page, stage, { to: "/mypage" });
  for (const id of await addWomen(stage, "あい", "べに", "ちか")) await likeBySwipe(stage, id, me);
  await tab(page, "いいね").click();
  const nickname = topCard(page).getByRole("heading").first();
  await expect(nickname).toHaveText("ちか");
  // From here on the readings of the likes fail, so a card can go only because the app itself
  // takes it out, not because a fresh list came without it.
  await stage.next("PaginatedApproachingMatches", { network: true }, { times: 99 });

  await topCard(page).getByRole("button", { name: "メニュー" }).click();
  await button(page, "通報する").click();
  await page.getByPlaceholder("記入してください").fill("投資に誘われました");
  await choose(page, "通報理由", "ビジネスへの勧誘");
  await button(page, "通報する").click();
  await answerAlert(page, "通報しました");
  await expect(nickname).toHaveText("べに");

  await topCard(page).getByRole("button", { name: "メニュー" }).click();
  await button(page, "ブロックする").click();
  for (const told of ["ブロックしますか？", "ブロックしました"]) await answerAlert(page, told);
  await expect(nickname).toHaveText("あい");
});
