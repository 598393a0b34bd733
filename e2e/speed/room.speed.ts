/*
 * Times the opening of a room and the work of typing in it, for 50 messages and for 2,000, both
 * belonging to the same member. The rooms are filled first; then each measurement enters the list
 * afresh and finds its room by the partner's nickname.
 */
import { addCouple, addMatch, composer, enterList, rows } from "../messaging/steps";
import { test } from "../stage/walk";
import { median, reportGrowth, workDuring } from "./measuring";

const TYPED = "abcdefghijklmnopqrstuvwxyz";

test("a long conversation opens and takes letters nearly as quickly as a short one", async ({ page, stage }) => {
  const short = await addCouple(stage, { partner: { profile: { nickname: "short" } } });
  const long = await addMatch(stage, short.me, { partner: { profile: { nickname: "long" } } });
  for (const [room, length] of [
    [short, 50],
    [long, 2000],
  ] as const) {
    for (let place = 0; place < length; place++) {
      // Even places are the partner's, so the last one, 49 or 1999, is the member's own. The
      // opening is timed up to such a message.
      await (place % 2 ? room.iWrite : room.partnerWrites)(`${place}通目です。よろしくお願いします`);
    }
    await room.readBy(short.me);
  }

  async function measure(nickname: string) {
    await enterList(page, stage, short.me, "messaging");
    const row = rows(page).filter({ hasText: nickname });
    // A trial waits until the row can be pressed, without pressing it.
    await row.click({ trial: true });
    await page.waitForTimeout(1500);

    // Timed inside the page, so Playwright's round trips do not count.
    const opening = await row.evaluate(async (pressed: HTMLElement) => {
      const startedAt = performance.now();
      pressed.click();
      while (!document.querySelector("[data-testid=OwnMessage]")) await new Promise(requestAnimationFrame);
      return performance.now() - startedAt;
    });

    await page.waitForTimeout(2500);
    await composer(page).focus();
    // Work, not time: the pauses alone take about a second in either room.
    const typing = await workDuring(page, () => page.keyboard.type(TYPED, { delay: 40 }));
    return { opening, letter: typing / TYPED.length };
  }

  const rounds: Record<"short" | "long", Awaited<ReturnType<typeof measure>>>[] = [];
  // Taking turns spreads a slow spell of the machine over both rooms.
  for (let round = 0; round < 5; round++) rounds.push({ short: await measure("short"), long: await measure("long") });
  const medians = (figure: "opening" | "letter"): [number, number] => [
    median(rounds.map((round) => round.short[figure])),
    median(rounds.map((round) => round.long[figure])),
  ];
  reportGrowth("Opening a room of 2,000 messages, against one of 50", medians("opening"), 3, " ms");
  reportGrowth("A letter typed there", medians("letter"), 1.2, " ms");
});
