/*
 * Puts several lists through one walk: an entry is there when the member first looks, another is
 * made while the app is away, and the return has to show it with exactly one more read. The table
 * of lists supplies the path, the request to count, the way to make an entry and the way to find
 * it, and the loops combine each list with two orders of return and tap. The last test checks the
 * opposite case, something that has to disappear on the return.
 */
import type { Locator, Page } from "@playwright/test";
import { addCast, type Person, visit } from "../likes/likeSteps";
import { rows } from "../messaging/steps";
import { allAnswered } from "../stage/answers";
import { enterAs } from "../stage/entering";
import { button, card, text } from "../stage/finding";
import { like } from "../stage/members";
import { leaveAndReturn, leaveApp, returnToApp, tapNotification } from "../stage/phone";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";

/**
 * What the shared walk needs to know of a list. path serves twice, for entering and for the link
 * in the notification. question is the operation whose requests are counted, and show has to tell
 * one person's entry from another's.
 */
type List = {
  path: string;
  question: string;
  /** What somebody does, once before the member looks and once more while the app is away. */
  happen(stage: Stage, me: number, other: Person): Promise<unknown>;
  show(page: Page, other: Person): Locator;
};

const lists: Record<string, List> = {
  "the likes": {
    path: "approach",
    question: "PaginatedApproachingMatches",
    happen: (stage, me, { id }) => like(stage, id, me),
    show: (page, { name }) => page.getByRole("heading", { name, includeHidden: true }),
  },
  "the matches": {
    path: "message-list/matching",
    question: "AcceptedTimeLimitedMatchesNotHavingUserMessage",
    happen: (stage, userId, { id }) => stage.match({ userId, targetUserId: id }),
    show: (page, { name }) => rows(page).filter({ hasText: name }),
  },
  "the visitors": {
    path: "footprint-list",
    question: "Footprints",
    happen: (stage, me, other) => visit(stage, [other], me),
    show: (page, { id }) => card(page, id),
  },
  "the news": {
    path: "news-list",
    question: "NormalNews",
    // The person's name goes into the title, since that is how show finds the entry again.
    happen: (stage, userId, { name }) => stage.addNews({ userId, title: `${name}号` }),
    show: (page, { name }) => button(page, new RegExp(`${name}号`)),
  },
};

for (const [name, { path, question, happen, show }] of Object.entries(lists)) {
  // A tap before the return brings the list up while the app is still away. A tap after it meets a
  // list that the return may already be reading, which is where a second read could slip in.
  for (const { hours, tap } of [
    { hours: 0, tap: "before" },
    { hours: 2, tap: "after" },
  ]) {
    test(`${name} are read once by a return after ${hours} hours, the notification tapped ${tap} it`, async ({
      page,
      stage,
    }) => {
      const { me, others } = await addCast(stage, { memberStatus: "Gold" }, 2);
      const [earlier, later] = others;
      await happen(stage, me, earlier);
      await enterAs(page, stage, me, path);
      await expect(show(page, earlier)).toBeVisible();
      // The first load has to be over before the reads are counted, or a late one would be taken
      // for the return's.
      await allAnswered(page);
      const asked = (await stage.received(question)).length;

      await leaveApp(page);
      await happen(stage, me, later);
      // Moves the clock after the leaving, so the absence seems to last that long: 2 hours are
      // 7,200,000 ms, 0 hours leave the time as it is.
      await page.clock.setSystemTime(Date.now() + hours * 3_600_000);
      const notice = { url: `velmoria://${path}` };
      if (tap === "before") await tapNotification(page, notice);
      await returnToApp(page);
      if (tap === "after") await tapNotification(page, notice);
      await expect(show(page, later)).toBeAttached();
      // Waits once more after the entry has appeared, so that a surplus read would be in the
      // count. If 1 read was made before, exactly 2 are expected.
      await allAnswered(page);
      expect(await stage.received(question)).toHaveLength(asked + 1);
    });
  }
}

test("a sale that ended while the app was away is gone from the my page", async ({ page, stage }) => {
  const { me } = await addCast(stage, { offers: { trialTicketSale: { textForBanner: "お試しチケット" } } }, 0);
  await enterAs(page, stage, me, "mypage");
  await expect(text(page, "お試しチケット")).toBeVisible();
  // null ends the sale on the server while the my page still shows its banner. The return alone
  // has to take it away.
  await stage.changeMember(me, { offers: { trialTicketSale: null } });
  await leaveAndReturn(page);
  await expect(text(page, "お試しチケット")).toHaveCount(0);
});
