/*
 * Drives the rating dialog twice: alone on a bench, where its buttons and ways of closing are
 * tried, and in a message room, where a recent first match brings it up. Both tests end on the
 * CreateAppReview requests the stage received, so a rating that is sent twice or not at all fails
 * them.
 */
import type { Page } from "@playwright/test";
import { openBench } from "../kit/bench";
import { addCouple, enterList, rows } from "../messaging/steps";
import { settled } from "../stage/screens";
import { expect, test } from "../stage/walk";

const question = (page: Page) => page.getByText("ヴェルモリア評価のお願い");
const star = (page: Page, count: number) => page.getByRole("radio", { name: `星${count}つ` });
const rated = (rate: number) => ({ variables: { appReviewCreateInput: { rate, triggerEvent: "FirstMatch" } } });

test("the rating dialog is left only through a star, follows the latest one, and starts afresh", async ({
  page,
  stage,
}) => {
  const { button, notes } = await openBench(page, "rating");
  await button("評価をお願いする").click();
  await expect(question(page)).toBeVisible();
  await settled(page);
  // Neither a click beside the dialog nor Escape may close it; the star clicked next can only be
  // found if it is still open.
  await page.mouse.click(20, 700);
  await page.keyboard.press("Escape");

  await star(page, 5).click();
  await expect(button("レビュー")).toBeVisible();
  await star(page, 2).click();
  await expect(button("はい")).toBeVisible();
  // The double click must report the two stars once: the list at the end allows one rated(2)
  // before rated(4).
  await button("あとで").dblclick();
  await expect(star(page, 2)).toBeHidden();

  await button("評価をお願いする").click();
  await expect(question(page)).toBeVisible();
  await star(page, 4).click();
  await button("レビュー").click();
  await expect(notes).toHaveText(["ストア"]);
  await expect.poll(() => stage.received("CreateAppReview")).toMatchObject([rated(2), rated(4)]);
});

test("a member is asked for a rating in a message room after their first match, once", async ({ page, stage }) => {
  const { me } = await addCouple(stage);
  // 2 × 86,400,000 ms puts the first match two days back.
  const firstMatchedAt = new Date(Date.now() - 2 * 86_400_000).toISOString();
  await stage.changeMember(me, { needsRequestAppReview: true, userHistory: { firstMatchedAt } });
  const room = rows(page);
  await page.clock.install();
  await enterList(page, stage, me);
  await room.click();
  await expect(question(page)).toBeVisible();

  await star(page, 2).click();
  await page.getByRole("button", { name: "あとで" }).click();
  await expect.poll(() => stage.received("CreateAppReview")).toMatchObject([rated(2)]);

  await expect(question(page)).toBeHidden();
  await page.getByRole("button", { name: "戻る" }).click();
  await room.click();
  // Five seconds of page time give a delayed dialog its chance to appear; without them the check
  // below could pass too early.
  await page.clock.runFor(5000);
  await expect(question(page)).toBeHidden();
  await expect.poll(() => stage.received("completeRequestAppReview")).toHaveLength(1);
});
