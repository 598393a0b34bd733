// The steps that the walks through the day's cards share.
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import type { StagedPickup } from "../../server/control/stagedPickup";
import { enterAs } from "../stage/entering";
import { button } from "../stage/finding";
import { centreOf } from "../stage/fingers";
import { eventValues, inputsOf } from "../stage/log";
import { leaveApp } from "../stage/phone";
import { overlay, settled, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect } from "../stage/walk";

export const topCard = (page: Page) => page.getByTestId("TopCard").filter({ visible: true });
export const pickupTitle = (page: Page) => page.getByTestId("PickupCount").filter({ visible: true });
export const undoButton = (page: Page) => button(page, "スキップを戻す");

export const expectLeft = (page: Page, count: number) => expect(pickupTitle(page)).toHaveText(`ピックアップ${count}人`);

export const expectOnTop = (page: Page, nickname: string) =>
  expect(topCard(page).getByRole("heading", { name: nickname, exact: true })).toBeVisible();

/** Women of these names, for cards that a walk can tell apart. */
export async function addWomen<const Names extends string[]>(stage: Stage, ...names: Names) {
  const ids: number[] = [];
  for (const nickname of names) ids.push((await stage.addMember({ gender: "Woman", profile: { nickname } })).id);
  return ids as { [Place in keyof Names]: number };
}

type DayStage = Omit<StagedPickup, "userId"> & { member?: MemberChange };

/** A new member whose set of today, 15 cards unless told otherwise, has not been selected yet. */
export async function addMemberWithDay(stage: Stage, { member, ...set }: DayStage = {}) {
  const { id } = await stage.addMember(member);
  return { id, ...(await stage.pickup({ userId: id, cards: 15, ...set })) };
}

/** Opens the app as such a member, over whose tabs the pickup then slides. */
export async function enterDay(page: Page, stage: Stage, day?: DayStage) {
  const laidOut = await addMemberWithDay(stage, day);
  await enterAs(page, stage, laidOut.id);
  return laidOut;
}

export async function closePickup(page: Page) {
  await button(page, "閉じる").click();
  await expect(pickupTitle(page)).toBeHidden();
}

/** Closes the pickup that has opened by itself, and opens it from the search. */
export async function reopenByHand(page: Page) {
  await expect(topCard(page)).toBeVisible();
  await closePickup(page);
  // It fades out beside the one that opens.
  await expect(topCard(page)).toHaveCount(0);
  await page.getByText("本日のピックアップ").click();
  await expect(topCard(page)).toBeVisible();
}

/** Phone and server are on the next day when the member returns. */
export async function leaveUntilTomorrow(page: Page, stage: Stage) {
  await leaveApp(page);
  const tomorrow = new Date(Date.now() + 86_400_000);
  await stage.settings({ now: tomorrow.toISOString() });
  await page.clock.setSystemTime(tomorrow);
}

/** Drags the top card by its photo with the mouse, and lets go at rest. */
export async function dragTopCard(page: Page, distance: number) {
  await expect(overlay(page)).toHaveCount(0);
  await settled(page);
  const { x, y } = await centreOf(topCard(page));
  const from = x - distance / 2;
  await page.mouse.move(from, y - 150);
  await page.mouse.down();
  // A short drag must be too slow for a flick.
  const steps = Math.abs(distance) < 100 ? Math.abs(distance) : 8;
  await page.mouse.move(from + distance, y - 150, { steps });
  await page.mouse.up();
}

/** Throws the top card, and waits until it has left. */
export async function swipe(page: Page, side: "left" | "right") {
  const card = await topCard(page).elementHandle();
  await dragTopCard(page, side === "right" ? 180 : -180);
  await expect.poll(() => card!.evaluate((element) => element.isConnected)).toBe(false);
}

/** Such as "Like 1001". */
export const swipesSent = async (stage: Stage) =>
  (await inputsOf(stage, "Swipe")).map(({ swipedType, targetUserId }) => `${swipedType} ${targetUserId}`);

/** Why each selection so far was made. */
export const triggers = async (stage: Stage) =>
  (await eventValues(stage, "pickup_select_trigger")).map((values) => values?.trigger);

export async function goThroughTutorial(page: Page) {
  for (let shown = 1; shown <= 6; shown++) {
    await expect(page.getByRole("progressbar", { name: "チュートリアル" })).toHaveAttribute(
      "aria-valuenow",
      `${shown}`,
    );
    await button(page, "次へ進む").click();
  }
  await expect(title(page, "ピックアップ設定")).toBeVisible();
}
