/*
 * Walks through video calls from the room to their end, with the partner played in three ways: by
 * messages posted on the match's BroadcastChannel, by a second browser whose channel is carried
 * across, or by the start page in another tab. What the page shows is then held against the calls
 * and requests recorded by the stage. A call needs the partner's joining before its countdown
 * runs, so the tests join first and look at the time afterwards.
 */
import type { Page } from "@playwright/test";
import { allAnswered } from "../stage/answers";
import { button, text } from "../stage/finding";
import { leaveApp, openLink, pressBack, returnToApp } from "../stage/phone";
import { alertBox, answerAlert } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { call, carryChannel, countdown } from "./calling";
import { addCouple, addMatch, composer, enterRoom, paidMan, woman } from "./steps";

/**
 * Posts from a channel object of its own inside the page. A BroadcastChannel does not hear its own
 * messages, but other objects of the same name do, so the app takes this for the partner.
 */
const signal = (page: Page, matchId: number, message: object) =>
  page.evaluate(({ matchId, message }) => new BroadcastChannel(`match-${matchId}`).postMessage(message), {
    matchId,
    message,
  });

test("a call lasts half an hour from the partner's joining, also while the app is away", async ({ page, stage }) => {
  const couple = await addCouple(stage, { me: paidMan });
  await page.clock.install();
  await enterRoom(page, stage, couple);
  await call(page);
  // The call must outlast a joined and a left that do not carry the partner's id: had it ended
  // here, no countdown would be found below.
  for (const type of ["joined", "left"]) await signal(page, couple.matchId, { type, userId: 1 });
  await signal(page, couple.matchId, { type: "joined", userId: couple.partnerId });
  // The installed clock keeps running, so the first reading may already have dropped from 30:00 to
  // 29:59 or so.
  await expect(countdown(page)).toHaveText(/^(30:00|29:\d\d)$/);
  await expect.poll(stage.events).toContain("start_video_call");

  // 30:00 less 29:00 leaves about a minute, by which time the digits have changed colour.
  await page.clock.fastForward("29:00");
  await expect(countdown(page).getByText(":")).toHaveCSS("color", "rgb(219, 78, 59)");
  await leaveApp(page);
  // Setting the system time moves Date without firing timers. The app must therefore work out from
  // the time itself, on its return, that 31 minutes are more than the 30 allowed.
  await page.clock.setSystemTime(Date.now() + 31 * 60_000);
  await returnToApp(page);
  await answerAlert(page, "通話時間が終了しました");
  await expect(composer(page)).toBeVisible();
  await expect(alertBox(page)).toHaveCount(0);
  await expect.poll(() => stage.calls()).toMatchObject([{ endedAt: expect.any(String) }]);
  // The end may be noticed by the timer and by the return, yet it is reported once.
  await expect.poll(() => stage.received("EndVideoCall")).toHaveLength(1);
});

test("two apps find each other whoever joins first, with their cameras off", async ({
  page,
  stage,
  otherPhone: hers,
}) => {
  const couple = await addCouple(stage, { me: paidMan });
  await enterRoom(page, stage, couple);
  await enterRoom(hers, stage, { ...couple, me: couple.partnerId });

  // Has to stand before the first call, since a BroadcastChannel keeps nothing for later
  // listeners.
  await carryChannel(couple.matchId, page, hers);

  for (const [first, second] of [
    [page, hers],
    [hers, page],
  ] as const) {
    await call(first);
    // Muted before the other has joined, so the second phone must learn a state that was set
    // earlier, not just hear of a change.
    await button(first, "マイクをオフにする").click();
    await call(second);
    for (const phone of [first, second]) await expect(countdown(phone)).toBeVisible();
    await expect(second.getByRole("img", { name: "お相手のマイクはオフ" })).toBeVisible();
    await expect(first.getByTestId("PartnerVideo")).toBeHidden();
    await button(second, "カメラをオンにする").click();
    await expect(first.getByTestId("PartnerVideo")).toBeVisible();

    await pressBack(first);
    await answerAlert(first, "通話を終了しますか？");
    await answerAlert(second, "お相手が通話を終了しました");
    for (const phone of [first, second]) await expect(composer(phone)).toBeVisible();
  }
  // Both records carry his id, although in the second round she calls first and hangs up first.
  const closedByHim = { userId: couple.me, endedAt: expect.any(String) };
  await expect.poll(stage.calls).toMatchObject([closedByHim, closedByHim]);
});

test("the partner's profile in a call does not lead away from it", async ({ page, stage }) => {
  const couple = await addCouple(stage, { me: paidMan });
  await enterRoom(page, stage, couple);
  await call(page);
  await button(page, "プロフィールを見る").click();
  await button(page, "認証について").click();
  await expect(text(page, "年収が証明されています")).toBeVisible();
  await expect(button(page, "あなたも認証する")).toHaveCount(0);
});

test("a call ends the one that a link has left running underneath", async ({ page, stage }) => {
  const first = await addCouple(stage, { me: paidMan });
  const second = await addMatch(stage, first.me, { partner: woman });
  await enterRoom(page, stage, first);
  await call(page);
  await signal(page, first.matchId, { type: "joined", userId: first.partnerId });
  await expect.poll(stage.calls).toMatchObject([{ endedAt: null }]);
  await openLink(page, `velmoria://message-room/${second.matchId}`);
  await call(page);
  // toMatchObject compares the length of the array too: there must still be one call, now with an
  // end.
  await expect.poll(stage.calls).toMatchObject([{ endedAt: expect.any(String) }]);
});

test("a call without a token, a channel or an engine goes back to the room", async ({ page, stage }) => {
  await enterRoom(page, stage, await addCouple(stage));
  // The order matters: the last entry removes BroadcastChannel from the page for good, while the
  // other two spoil a single answer.
  for (const breakIt of [
    () => stage.next("GenerateVideoCallToken", { status: 500 }),
    () => stage.next("GetMatch", { answer: { agoraChannelName: null } }),
    () => page.evaluate(() => void (Object(window).BroadcastChannel = undefined)),
  ]) {
    // A request still under way could use up the answer prepared next, and the call would then go
    // through.
    await allAnswered(page);
    await breakIt();
    await button(page, "ビデオ通話").click();
    await answerAlert(page, "通話を開始しますか？");
    await answerAlert(page, "通話の開始に失敗しました");
    await expect(composer(page)).toBeVisible();
  }
});

test("the start page plays the partner: it replies, and takes the call", async ({ page, stage, context }) => {
  const couple = await addCouple(stage);
  await enterRoom(page, stage, couple);
  // A tab of the same context shares its BroadcastChannels with the first, so nothing has to be
  // carried over here.
  const start = await context.newPage();
  await start.setViewportSize({ width: 1280, height: 900 });
  await start.goto("/start");
  await button(start, "Read and reply").click();
  // The reply counts once the server has noted it, which also shows that the start page is at work
  // before it joins.
  await expect.poll(async () => (await stage.member(couple.partnerId)).userHistory?.firstMessagedAt).toBeTruthy();
  await button(start, "Join the call").click();

  await page.bringToFront();
  await call(page);
  await expect(countdown(page)).toBeVisible();
  await button(start, "Leave the call").click();
  await answerAlert(page, "お相手が通話を終了しました");
});
