/*
 * Counts how many elements React draws again after one small change: a pin in a list of 60
 * matches, and a text sent into a room of 60 messages. The counter has to be installed before the
 * app opens, and the counting starts once the page has come to rest.
 */
import { addCouple, addMatch, enterList, enterRoom, ownMessages, rows, send } from "../messaging/steps";
import { button } from "../stage/finding";
import { expect, test } from "../stage/walk";
import { drawnDuring, report, watchDrawing } from "./measuring";

const MATCHES = 60;
const MESSAGES = 60;

test("a pin draws its own row again, and no other", async ({ page, stage }) => {
  const first = await addCouple(stage);
  await first.iWrite("はじめまして");
  // Starts at 1 because the first couple is already one of the 60.
  for (let added = 1; added < MATCHES; added++) await (await addMatch(stage, first.me)).iWrite("はじめまして");
  await watchDrawing(page, "[data-testid=MessageListItem]");
  await enterList(page, stage, first.me, "messaging");
  // Bringing the last row into sight makes the list load more, until all matches are there.
  while ((await rows(page).count()) < MATCHES) {
    await rows(page).last().scrollIntoViewIfNeeded();
    await page.waitForTimeout(300);
  }
  await rows(page).first().scrollIntoViewIfNeeded();
  await page.waitForTimeout(3000);

  const drawn = await drawnDuring(page, async () => {
    await button(page, "ピン留めする").nth(3).click();
    // The pause lets late drawings count too.
    await page.waitForTimeout(3000);
  });
  await expect(button(page, "ピン留めを外す")).toHaveCount(1);
  report("Rows drawn again for one pin", drawn, 2, "rows", `${MATCHES} matches`);
});

test("a sent text draws its own bubble and its neighbour's, and no other", async ({ page, stage }) => {
  const room = await addCouple(stage);
  for (let place = 0; place < MESSAGES; place++) {
    await (place % 2 ? room.iWrite : room.partnerWrites)(`${place}通目です`);
  }
  await room.readBy(room.me);
  // Both kinds of bubble are watched, as the neighbour here is the member's own but others are the
  // partner's.
  await watchDrawing(page, "[data-testid=OwnMessage], [data-testid=ReceivedMessage]");
  await enterRoom(page, stage, room);
  await page.waitForTimeout(3000);

  const drawn = await drawnDuring(page, async () => {
    await send(page, "もう一通");
    await page.waitForTimeout(3000);
  });
  await expect(ownMessages(page).first()).toContainText("もう一通");
  // Two bubbles may be drawn twice each; redrawing the whole room would go far beyond 4.
  report("Bubbles drawn again for one sent text", drawn, 4, "bubbles", `${MESSAGES} messages`);
});
