/*
 * Walks through appeals from both sides: a woman liking a man who appeals, and a member starting
 * an appeal that is free or costs 16 tickets. Each test prepares the member on the stage, enters
 * the app, presses through it, and then compares the requests the server received with the ticket
 * balance. An appeal lasts an hour, so the tests that outlive one move two clocks, the server's
 * through stage.settings and the browser's through page.clock. Moving just one of them makes the
 * two disagree, which the last test does on purpose.
 */
import { allAnswered } from "../stage/answers";
import { addQuietMember, enterAs, quietenMember } from "../stage/entering";
import { button, text } from "../stage/finding";
import { inputsOf } from "../stage/log";
import { expectBalance } from "../stage/members";
import { answerAlert, expectInViewer, settled, tab } from "../stage/screens";
import { expect, test } from "../stage/walk";

const offered = { featureFlags: { featureFlagAppeal: true } };

test("a woman likes an appealing man for nothing", async ({ page, stage }) => {
  const me = await addQuietMember(stage, { gender: "Woman" });
  // The main picture of 141 is still being screened, so that entry must show no image while 143
  // shows one.
  await stage.changeMember(141, { resizedProfileImages: [{ isMain: true, status: "Screening" }] });
  await enterAs(page, stage, me);
  await expect(page.getByText("あなたにアピール中のお相手")).toBeVisible();
  await expect(page.getByText("いいね無料")).toBeVisible();
  await expect(page.getByTestId("AppealUser-143").locator("img")).toHaveCount(1);
  await expect(page.getByTestId("AppealUser-141").locator("img")).toHaveCount(0);

  await page.getByTestId("AppealUser-143").click();
  await button(page, "いいね").click();
  await expect
    .poll(() => inputsOf(stage, "SwipeLikeFromReceivingAppeal"))
    .toEqual([{ targetUserId: 143, swipedType: "Like", fromScreenName: "ProfileDetailForReceivingAppeal" }]);
  await expectBalance(stage, me, 20);
  // Opening the profile leaves an ordinary footprint whose source is Search, even though she came
  // from the list of appeals.
  await expect.poll(() => inputsOf(stage, "CreateFootprint")).toEqual([{ toUserId: 143, source: "Search" }]);
});

test("an unverified woman is asked for her identity first", async ({ page, stage }) => {
  await enterAs(
    page,
    stage,
    await addQuietMember(stage, { gender: "Woman", status: "Unidentified", identificationStatus: "None" }),
  );
  await page.getByTestId("AppealUser-141").click();
  await button(page, "いいね").click();
  await expect(text(page, "本人確認をしましょう")).toBeVisible();
  await page.getByTestId("CloseButton").filter({ visible: true }).last().click();
  await expectInViewer(page, (await stage.member(141)).profile.nickname);
  expect(await stage.received("SwipeLikeFromReceivingAppeal")).toEqual([]);
});

test("the two free appeals go first, and the button counts each one down", async ({ page, stage }) => {
  await page.clock.install();
  await quietenMember(stage, 70);
  await enterAs(page, stage, 70);
  await expect(page.getByRole("img", { name: "無料×2" })).toBeVisible();

  for (const [place, operation] of ["ExecuteInitialSubscriptionFreeAppeal", "ExecuteFreeAppeal"].entries()) {
    await button(page, "アピール").click();
    // The label counts 無料×2 and then 無料×1 as place goes from 0 to 1. The double click must still
    // send the operation once.
    await button(page, new RegExp(`^アピールをはじめる\\s*無料×${2 - place}$`)).dblclick();
    await expect(page.getByRole("timer")).toHaveText(/あと59:\d\d/);
    await expect(page.getByRole("dialog")).toBeHidden();
    await expect.poll(() => stage.received("GetIsFreeAppealRunnable")).toHaveLength(3 + 2 * place);
    await expect.poll(() => stage.received(operation)).toHaveLength(1);
    await allAnswered(page);

    // The server takes an absolute time, so its offset grows: 61 minutes ahead of real time in the
    // first round, 122 in the second. The browser's clock is moved by a relative 61 minutes each
    // round. The token lives for 36,000 seconds, ten hours, and so outlasts both jumps.
    await stage.settings({
      accessTokenSeconds: 36_000,
      now: new Date(Date.now() + (place + 1) * 3_660_000).toISOString(),
    });
    await page.clock.fastForward("01:01:00");
    await expect(button(page, "アピール")).toBeVisible();
  }
  await expect(page.getByRole("img", { name: /^無料/ })).toBeHidden();
  await expectBalance(stage, 70, 300);
});

test("a paid appeal whose answer is lost is told as failed, and then seen to run", async ({ page, stage }) => {
  const me = await addQuietMember(stage, { ...offered, bonusTicket: 16 });
  await enterAs(page, stage, me, "approach");
  await button(page, "詳細を見る").click();
  await expect(page.getByText("チケット16枚で")).toBeVisible();
  await stage.next("ExecuteAppeal", { lost: true });
  await button(page, "アピールをはじめる").click();
  await answerAlert(page, "時間をおいて再度やり直してください");
  await expect(page.getByRole("timer")).toBeVisible();
  // The 16 tickets are gone although the alert spoke of a failure: the operation ran and just its
  // answer was lost.
  await expectBalance(stage, me, 0);

  await tab(page, "いいね").click();
  await expect(button(page, "アピール中です")).toBeDisabled();
});

test("the footprints' banner leads to the appeal, and 15 tickets to the shop", async ({ page, stage }) => {
  // One ticket fewer than the price of 16.
  await enterAs(page, stage, await addQuietMember(stage, { ...offered, bonusTicket: 15 }), "footprint-list");
  await expect(page.getByText("足あとはありません")).toBeVisible();
  await button(page, "アピールで足あとを増やそう").click();
  await button(page, "アピールをはじめる").click();
  await expect(page.getByText("チケットが足りません")).toBeVisible();
  await page.getByTestId("CloseButton").click();
  await expect(tab(page, "ピックアップ", true)).toBeVisible();
  expect(await stage.received("ExecuteAppeal")).toEqual([]);
});

test.describe("a phone in Los Angeles", () => {
  test.use({ timezoneId: "America/Los_Angeles" });

  test("a new month in Japan brings its free appeal, which runs until the server ends it", async ({ page, stage }) => {
    // Both times are given as Japanese time, and the phone follows the server unless it gets a
    // time of its own.
    const setClocks = async (server: string, phone = server) => {
      await stage.settings({ now: `${server}+09:00` });
      await page.clock.setSystemTime(`${phone}+09:00`);
    };
    await stage.settings({ accessTokenSeconds: 36_000 });
    await setClocks("2027-01-31T22:00");
    const me = await addQuietMember(stage, { ...offered, memberStatus: "FreePlatinum" });
    await stage.act(me, "ExecuteFreeAppeal");
    await setClocks("2027-01-31T23:30");
    await enterAs(page, stage, me);
    await button(page, "アピール").click();
    await expect(page.getByText("チケット16枚で")).toBeVisible();
    await settled(page);
    await page.keyboard.press("Escape");

    // In Los Angeles it is still the morning of 31 January, so the new month has to be reckoned in
    // Japanese time. The phone is also ten minutes behind the server, yet the countdown must start
    // at 59:59 and not near 70 minutes.
    await setClocks("2027-02-01T00:30", "2027-02-01T00:20");
    await button(page, "アピール").click();
    await button(page, /^アピールをはじめる\s*無料×1$/).click();
    await expect(page.getByRole("timer")).toHaveText("あと59:59");

    // As after a sleep, in which no timer has run.
    await page.clock.setSystemTime("2027-02-01T01:40+09:00");
    // The phone is 80 minutes past the start, but the server's clock has not been moved on. The
    // countdown stops at zero and the appeal still counts as running.
    await expect(page.getByRole("timer")).toHaveText("あと00:00");
    await page.getByRole("timer").click();
    await expect(button(page, "アピール中です")).toBeDisabled();
    await settled(page);
    await page.keyboard.press("Escape");

    // Now the server is 61 minutes past the start at 00:30, which ends the appeal.
    await setClocks("2027-02-01T01:31", "2027-02-01T01:41");
    await expect(button(page, "アピール")).toBeVisible();
    await expectBalance(stage, me, 20);
  });
});
