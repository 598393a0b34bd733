/*
 * Drives the viewer that opens over a grid of member cards and pages sideways from one profile to
 * the next. The tests run on a workbench page whose address names the cards, and which keeps a
 * list of notes on the likes and card buttons it was told of. Order matters in many of them:
 * failures are queued before the profile concerned is read, and waits for short-lived signs start
 * before the click that causes them. Pages follow the order of the ids, so each test can tell
 * which member must come next.
 */
import type { Page } from "@playwright/test";
import { samples } from "../profile/looking";
import { drag } from "../stage/fingers";
import { sent } from "../stage/log";
import { nicknameOf } from "../stage/members";
import { expectInViewer } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";

/**
 * The order is the order of the pages: after 34 comes 40, and 45 is the last.
 */
const five = [32, 34, 40, 41, 45];

/**
 * Enters the workbench and hands back helpers bound to this page. The ids become a comma-separated
 * list in the address, and a query has to bring its own leading ampersand. A caller that needs
 * another viewer or a changed member has to call it again.
 */
async function showCards(page: Page, stage: Stage, ids: number[], { as = samples.identifiedWoman, query = "" } = {}) {
  await stage.enter(page, { member: as, to: `workbench/?ids=${ids}${query}#viewer` });
  const card = (id: number) => page.getByTestId(`MemberCard-${id}`);
  return {
    card,
    open: (id: number) => card(id).getByRole("button").first().click(),
    button: (name: string) => page.getByRole("button", { name, exact: true }),
    notes: page.getByRole("list", { name: "記録" }).getByRole("listitem"),
    // Going on means dragging to the left, hence the negative distance.
    swipe: (way: "on" | "back") => drag(page.getByTestId("ProfilePages"), { x: way === "on" ? -180 : 180 }, 900),
    // The nickname is looked up on the stage by id, so tests can speak of members by number only.
    expectInView: async (id: number) => expectInViewer(page, await nicknameOf(stage, id)),
  };
}

test("each page that is shown leaves one footprint, and the last cannot be skipped", async ({ page, stage }) => {
  const { open, button, swipe, expectInView } = await showCards(page, stage, five);
  await open(40);
  await expectInView(40);
  // Skipping turns the page just as a swipe does, from 40 to 41.
  await button("スキップ").click();
  await expectInView(41);
  await swipe("on");
  await expectInView(45);
  await expect(button("スキップ")).toBeDisabled();
  await swipe("back");
  await expectInView(41);

  // 41 appears twice because it was shown twice, and 40 once. The requests are polled for, as they
  // may arrive after the page is already in view.
  await expect
    .poll(() => sent(stage, "CreateFootprint"))
    .toEqual([40, 41, 45, 41].map((toUserId) => ({ input: { toUserId, source: "FootprintList" } })));
});

test("a like turns the page, and is not offered again although the server knows nothing of it yet", async ({
  page,
  stage,
}) => {
  const { open, button, swipe, expectInView, notes } = await showCards(page, stage, five);
  await open(34);
  // The wait begins before the click, because the words vanish again and could be missed
  // otherwise.
  const played = page.getByText("いいね！").waitFor();
  // The second click must neither send another like nor hit the next member; the single note at
  // the end shows that.
  await button("いいね").dblclick();
  await played;
  await expectInView(40);
  await expect(page.getByText("いいね！")).toBeHidden();
  await expect(button("いいね")).toBeEnabled();

  await swipe("back");
  await expectInView(34);
  // Coming back to 34 finds the button spent, while the one for 40 was still free.
  await expect(button("いいね")).toBeDisabled();
  await button("閉じる").click();
  await expect(notes).toHaveText(["いいね 34"]);
});

test("a higher like goes to the member whom the sheet shows", async ({ page, stage }) => {
  const { open, button, expectInView, notes } = await showCards(page, stage, five);
  await open(34);
  await expectInView(34);
  await button("上位いいね").click();
  await expect(page.getByText(/スーパーいいねを送りますか/)).toBeVisible();
  // Moves the pages under the open sheet back to the first member, 32. The like must still go to
  // 34, whom the sheet was opened for, and the viewer then goes on to 40, the one after 34.
  await page.getByTestId("ProfilePages").evaluate((pages) => (pages.scrollLeft = 0));
  await page.getByRole("button", { name: /スーパーいいね/ }).click();
  await expectInView(40);
  await button("閉じる").click();
  await expect(notes).toHaveText(["スーパー 34"]);
});

test("the sheet of a higher like takes a lost photo for none no more than the profile does", async ({
  page,
  stage,
}) => {
  // Set up before the cards are shown, so no picture ever loads in this test.
  await page.route("**/pictures/*", (request) => request.abort());
  const { open, button, expectInView } = await showCards(page, stage, five);
  await open(34);
  await expectInView(34);
  // Listening starts before the sheet opens, so that the loss of its photo is not missed. Only
  // after that loss does the absence of the default avatar mean anything.
  const lost = page.waitForEvent("requestfailed", (request) => request.url().includes("/pictures/"));
  await button("上位いいね").click();
  await lost;
  await expect(page.getByText(/スーパーいいねを送りますか/)).toBeInViewport();
  await expect(page.locator("img[src*=default-avatar]")).toHaveCount(0);
});

test("a page that could not be read troubles no other, offers no like, and can be tried again", async ({
  page,
  stage,
}) => {
  // Only readings of member 40 fail, and often enough to outlast repeated attempts; 34 loads as
  // usual.
  await stage.next("OtherUser", { network: true }, { variables: { input: { userId: 40 } }, times: 99 });
  const { open, button, swipe, expectInView } = await showCards(page, stage, five);
  await open(34);
  await expectInView(34);
  await swipe("on");
  await expect(page.getByText("うまく接続できませんでした")).toBeInViewport();
  await expect(button("いいね")).toBeDisabled();
  await expect(button("上位いいね")).toBeDisabled();
  await expect(button("メニュー")).toBeHidden();

  // Lifts the standing failure, so that the retry gets a proper answer.
  await stage.next("OtherUser", {}, { times: 0 });
  await button("再試行").click();
  await expectInView(40);
  await expect(button("いいね")).toBeEnabled();
});

test("a known profile outlasts a passing failure, but gives way to a refusal", async ({ page, stage }) => {
  const { card, open, button, swipe, expectInView } = await showCards(page, stage, [32, 40, 34]);
  // Waits until all three cards are there, so the profiles are known before their readings start
  // to fail.
  for (const id of [32, 40, 34]) await expect(card(id)).toBeVisible();
  // Each of these two faults hits one reading, one a lost connection and the other an error from
  // the server. Neither may replace the profile already known.
  await stage.next("OtherUser", { network: true }, { variables: { input: { userId: 32 } } });
  const fault = { error: { message: "エラーが発生しました" } };
  await stage.next("OtherUser", fault, { variables: { input: { userId: 40 } } });
  // The block is a refusal, not a passing fault, so the known profile of 34 has to disappear.
  await stage.act(34, "BlockUser", { targetUserId: samples.identifiedWoman });
  await open(32);
  await expectInView(32);
  await swipe("on");
  await expectInView(40);

  await swipe("on");
  await expect(page.getByText("このお相手は表示できません")).toBeInViewport();
  await expect(button("いいね")).toBeDisabled();
  await swipe("back");
  await expectInView(40);
  await expect(button("いいね")).toBeEnabled();
});

test("the buttons leave the identity alert of a partner free", async ({ page, stage }) => {
  const partner = samples.matchedWithBoth;
  const { open, button } = await showCards(page, stage, [partner], { as: samples.unidentifiedWoman });
  await open(partner);
  await expect(button("提出")).toBeVisible();
  await expect(button("いいね")).toBeDisabled();
  const [alert, heart] = [await button("提出").boundingBox(), await button("いいね").boundingBox()];
  // Compares the alert button's lower edge with the upper edge of the like button, so the two may
  // not even touch.
  expect(alert!.y + alert!.height).toBeLessThan(heart!.y);
});

test("the grid comes back with the member last seen in its middle, whatever its header", async ({ page, stage }) => {
  // Sixteen members in a row, 32 to 47, enough for the grid to have to scroll to reach a card in
  // the middle.
  const ids = Array.from({ length: 16 }, (_, place) => 32 + place);
  const { card, open, button, swipe, expectInView } = await showCards(page, stage, ids, { query: "&header=300" });
  await open(34);
  await expectInView(34);
  for (const id of [35, 36, 37, 38]) {
    await swipe("on");
    await expectInView(id);
  }
  await button("閉じる").click();

  // Comes to 378, the height at which the middle of card 38 should lie. The header of 300 must not
  // shift it.
  const listMiddle = (844 - 88) / 2;
  const offCentre = async () => {
    const { y, height } = (await card(38).boundingBox())!;
    return Math.abs(y + height / 2 - listMiddle);
  };
  // Polled because the grid may still be moving when the viewer closes; less than two pixels off
  // is close enough.
  await expect.poll(offCentre).toBeLessThan(2);
});

test("a card's button never opens the profile, even when it is spent", async ({ page, stage }) => {
  const { button, notes } = await showCards(page, stage, [32, 34, 40], { query: "&cards=action" });
  // The spent button would keep an ordinary click waiting, so the click is forced. It must leave
  // no note and must not fall through to the card, which would open the profile.
  await button("いいね返し済み").click({ force: true });
  await button("いいねを返す").click();
  await expect(notes).toHaveText(["ボタン 32"]);
  // The close button belongs to the viewer, so its absence shows that no profile was opened.
  await expect(button("閉じる")).toBeHidden();
});

test("a finger on the photo scrolls the profile, and a block closes the viewer", async ({ page, stage }) => {
  const { card, open, button, expectInView } = await showCards(page, stage, five);
  await open(32);
  await expectInView(32);
  const photo = page.getByRole("img", { name: /^写真/ });
  await drag(photo, { y: -150 });
  // A negative position means that the photo's top has moved above the screen, so the drag reached
  // the profile even though it began on the photo.
  await expect.poll(async () => (await photo.boundingBox())!.y).toBeLessThan(0);

  await button("メニュー").click();
  await button("ブロックする").click();
  await page
    .getByRole("alertdialog")
    .getByRole("button", { name: /ブロック|OK|はい/ })
    .click();
  // The confirmation has to be dismissed as well before the grid is in reach again.
  await page.getByRole("alertdialog", { name: "ブロックしました" }).getByRole("button").click();
  await expect(card(34)).toBeVisible();
  await expect.poll(() => stage.received("BlockUser")).toMatchObject([{ variables: { targetUserId: 32 } }]);
});

test("a jump to a page that is not drawn yet ends on that page", async ({ page, stage }) => {
  const ids = [32, 34, 35, 36, 37, 38, 39, 40];
  const { open, expectInView } = await showCards(page, stage, ids);
  await open(34);
  await expectInView(34);
  // Jumps far in both directions, past pages not yet drawn. At 390 pixels a page, index 5 scrolls
  // to 1950 and must show member 38; then come 32, 40 and 36.
  for (const index of [5, 0, 7, 3]) {
    await page.getByTestId("ProfilePages").evaluate((pages, left) => (pages.scrollLeft = left), index * 390);
    await expectInView(ids[index]!);
  }
});

test("a celebrity's hidden mark stays off the card only for a member whose switches allow that", async ({
  page,
  stage,
}) => {
  // The viewer's own switches decide. With certification alone the mark shows although she hid it;
  // with the second switch too her wish is kept; without certification there is no mark at all.
  for (const [featureFlagCelebrityCertification, featureFlagCelebrityBadgeVisibleSetting, marks] of [
    [true, false, 1],
    [true, true, 0],
    [false, false, 0],
  ] as const) {
    const featureFlags = { featureFlagCelebrityCertification, featureFlagCelebrityBadgeVisibleSetting };
    await stage.changeMember(samples.identifiedWoman, { featureFlags });
    const card = (await showCards(page, stage, [samples.shyCelebrity])).card(samples.shyCelebrity);
    // Waits for the card's text first, since a count of zero would also hold for a card that is
    // still empty.
    await expect(card).toContainText("大手企業");
    await expect(card.getByRole("img", { name: "著名人" })).toHaveCount(marks);
  }
});
