/*
 * Browser tests of the list of people a member has skipped, where she can still like them back.
 * The stage first lets the others like her and has her skip them, then the list is opened from the
 * my page. It has two parts that are read by separate requests: a grid of everyone skipped, and a
 * strip on top for those who had sent a hyper like. The tests fail or hold one request at a time
 * to see that the parts do not spoil each other.
 */
import { allAnswered } from "../stage/answers";
import { button, card } from "../stage/finding";
import { inputsOf } from "../stage/log";
import { like } from "../stage/members";
import { answerAlert, expectInViewer } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { addCast, answer, enterThroughMyPage, scrollTo } from "./likeSteps";

/** The last of the four had sent a hyper like. */
async function skipFour(stage: Stage) {
  const { me, others } = await addCast(stage, { gender: "Woman", bonusTicket: 0 }, 4);
  for (const other of others) {
    // The like has to come before the skip in the next line, which is the answer to it.
    await like(stage, other.id, me, other === others[3] ? "hyper" : "plain");
    await answer(stage, me, other.id, "Skip");
  }
  return { me, others };
}

test("two slow likes back both count, each once", async ({ page, stage }) => {
  const { me, others } = await skipFour(stage);
  await enterThroughMyPage(page, stage, me, "スキップしたお相手");
  await expect(page.getByTestId("TopRejectedList").getByRole("img", { name: "ハイパーいいね" })).toHaveCount(1);

  // Both answers are held under one name, so the second like is sent while the first is still
  // open, and one release lets both go.
  await stage.next("AcceptFromRejectedList", { hold: "answers" }, { times: 2 });
  const chosen = [others[2], others[3]];
  for (const other of chosen) await button(card(page, other.id), "いいねを返す").dblclick();
  await expect.poll(() => stage.received("AcceptFromRejectedList")).toHaveLength(2);
  await stage.release("answers");
  await expect(button(page, "いいね返し済み")).toHaveCount(2);
  // The double clicks could have sent four requests. Comparing the whole log, in order, shows one
  // for each person, which the count of two above could not prove, as it may be met before a late
  // third one.
  await expect
    .poll(() => inputsOf(stage, "AcceptFromRejectedList"))
    .toEqual(chosen.map(({ id }) => ({ targetUserId: id, swipedType: "Like" })));
});

test("a like back in the viewer shows in the grid, and a failed one does not", async ({ page, stage }) => {
  const { me, others } = await skipFour(stage);
  await enterThroughMyPage(page, stage, me, "スキップしたお相手");
  await stage.next("AcceptFromRejectedList", { network: true });
  await button(card(page, others[2].id), "いいねを返す").click();
  await answerAlert(page, "エラーが発生しました");

  // Only the sender of the hyper like is in the strip, so it has a single button, and that opens
  // the viewer on the last of the four.
  await page.getByTestId("TopRejectedList").getByRole("button").click();
  await expectInViewer(page, others[3].name);
  await expect(button(page, "上位いいね")).toBeHidden();
  await button(page, "いいね").click();
  await button(page, "閉じる").click();
  await expect(button(card(page, others[3].id), "いいね返し済み")).toBeDisabled();
  // The like that failed earlier must still be open to another try, also after the one in the
  // viewer has succeeded.
  await expect(button(card(page, others[2].id), "いいねを返す")).toBeEnabled();
  expect(await stage.received("CreateFootprint")).toEqual([]);
});

test("a like back shows although its answer was lost, or when it came from elsewhere", async ({ page, stage }) => {
  const { me, others } = await skipFour(stage);
  await enterThroughMyPage(page, stage, me, "スキップしたお相手");
  // The server takes the like and only the answer is lost, unlike a network fault, after which the
  // button stays as it was.
  await stage.next("AcceptFromRejectedList", { lost: true });
  await button(card(page, others[0].id), "いいねを返す").click();
  await expect(button(card(page, others[0].id), "いいね返し済み")).toBeDisabled();

  // She likes him back behind the app's back, so the grid still offers the button. The refusal
  // that follows must also mark the card as done.
  await answer(stage, me, others[1].id, "Like");
  await button(card(page, others[1].id), "いいねを返す").click();
  await answerAlert(page, "すでにいいね済みです");
  await expect(button(card(page, others[1].id), "いいね返し済み")).toBeDisabled();
});

test("a like back that fails far down the list leaves the list as it is", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, { gender: "Woman" }, 24);
  for (const { id } of others) {
    await like(stage, id, me);
    await answer(stage, me, id, "Skip");
  }
  await enterThroughMyPage(page, stage, me, "スキップしたお相手");
  const onSecondPage = card(page, others[1].id);
  await scrollTo(page, others[1]);

  await allAnswered(page);
  // Taken once everything is answered, as a page still loading from the scroll would otherwise be
  // counted as a new reading. The equal length at the end shows that the failure did not make the
  // app read the list again.
  const readings = await stage.received("RejectedMatches");
  await stage.next("AcceptFromRejectedList", { network: true });
  await button(onSecondPage, "いいねを返す").click();
  await answerAlert(page, "エラーが発生しました");
  await allAnswered(page);
  await expect(onSecondPage).toBeInViewport();
  expect(await stage.received("RejectedMatches")).toHaveLength(readings.length);
});

test("a list that cannot be read is not replaced by that of the visit before", async ({ page, stage }) => {
  const { me } = await skipFour(stage);
  await enterThroughMyPage(page, stage, me, "スキップしたお相手");
  await expect(button(page, "いいねを返す")).toHaveCount(4);
  await button(page, "戻る").click();

  await stage.next("RejectedMatches", { network: true });
  // Holding the strip lets the grid fail first. The strip that arrives afterwards must show, while
  // the grid still waits for its retry.
  await stage.next("TopRejectedMatches", { hold: "strip" });
  await button(page, "スキップしたお相手").click();
  await expect(button(page, "再試行")).toBeVisible();
  await stage.release("strip");
  await expect(page.getByTestId("TopRejectedList")).toBeVisible();
  await button(page, "再試行").click();
  await expect(button(page, "いいねを返す")).toHaveCount(4);
});

test("a strip that fails does not hold back the grid", async ({ page, stage }) => {
  const { me } = await skipFour(stage);
  await stage.next("TopRejectedMatches", { network: true });
  await enterThroughMyPage(page, stage, me, "スキップしたお相手");
  await expect(button(page, "いいねを返す")).toHaveCount(4);
  await expect(page.getByTestId("TopRejectedList")).toBeHidden();
});

test("a lost page of the strip is offered again", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, { gender: "Woman" }, 22);
  for (const { id } of others) {
    await like(stage, id, me, "hyper");
    await answer(stage, me, id, "Skip");
  }
  // The fault is tied to page 2, so the first page loads as usual whenever the requests come.
  await stage.next("TopRejectedMatches", { network: true }, { variables: { input: { page: 2 } } });
  await enterThroughMyPage(page, stage, me, "スキップしたお相手");
  const strip = page.getByTestId("TopRejectedList");
  // Index 19 is the twentieth button. Scrolling to it makes the strip ask for its second page,
  // which fails and leaves a retry button in the strip; the retry then completes the 22.
  await strip.getByRole("button").nth(19).scrollIntoViewIfNeeded();
  await button(strip, "再試行").click();
  await expect(strip.getByRole("img", { name: "ハイパーいいね" })).toHaveCount(22);
});
