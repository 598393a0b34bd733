// Whatever spends tickets, on a bad line: pressed twice while its answer is held, refused, and then its answer lost.
// After a lost answer the app looks whether a like has arrived. All else is told as failed, and the server refuses a repeat.
import type { Locator, Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { addCast, openCard, openLikeSheet, turnPages, visit } from "../likes/likeSteps";
import { addCouple, minutesAgo, rows } from "../messaging/steps";
import { enterDay, swipe, undoButton } from "../pickup/deck";
import { cards, platinumMan, woman } from "../search/grid";
import { allAnswered } from "../stage/answers";
import { enterAs, enterQuietly, quietenMember } from "../stage/entering";
import { button, card } from "../stage/finding";
import { doubleTap } from "../stage/fingers";
import { countOf } from "../stage/log";
import { like, ticketsOf } from "../stage/members";
import { alertBox, answerAlert, overlay, tab, topTab } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";

/**
 * A screen where tickets are spent, and how a walk moves about there. Without `comeBack` a walk
 * leaves out the second like during the held answer. Whatever `arrive` spends does not matter, as
 * the balance is read after it.
 */
type Place = {
  /** Opens the app there. Gives the member's id. */
  arrive(page: Page, stage: Stage): Promise<number>;
  /** Shows the choice of the higher likes. */
  openSheet?(page: Page): Promise<unknown>;
  /** Brings the member who has just been liked back into view. */
  comeBack?(page: Page): Promise<unknown>;
  /** The buttons that lead from there to the tabs. */
  wayOut: string[];
};

/**
 * Enough tickets for the dearest row, 200, and no first-like guide to come between the press and
 * the request.
 */
const payer: MemberChange = {
  bonusTicket: 600,
  needsShowFirstLikeFromSearchGuide: false,
  needsShowFirstLikeFromTopPicksGuide: false,
};

/** `findCard` opens the app at a list, whose first card opens the viewer. */
const viewerOver = (
  findCard: (page: Page, stage: Stage) => Promise<[number, Locator]>,
  wayOut: string[] = [],
): Place => ({
  async arrive(page, stage) {
    const [me, list] = await findCard(page, stage);
    const first = list.first();
    // The id is what follows the first hyphen of the test id: `x-57` gives 57. Without a hyphen it
    // would be NaN.
    const id = Number((await first.getAttribute("data-testid"))?.split("-")[1]);
    // So that every like has its ordinary price, and none is held back.
    await stage.changeMember(id, { isTopVelmoria: false, recommendHigherLikeWhenLikedByOthers: false });
    await openCard(page, { id });
    return me;
  },
  openSheet: openLikeSheet,
  async comeBack(page) {
    const turned = () => page.getByTestId("ProfilePages").evaluate((pager) => pager.scrollLeft / pager.clientWidth);
    // After a like the viewer turns one page on. The quotient is 0 on the first page and 1 on the
    // second; halfway through the turn it is 0.5, so the walk turns back only after the scrolling
    // has ended.
    await expect.poll(turned).toBe(1);
    await expect(page.getByTestId("ProfilePages").getByRole("heading").first()).toBeInViewport({ ratio: 1 });
    await turnPages(page, -1);
    await expect(page.getByTestId("ProfilePages").getByRole("heading").first()).toBeInViewport({ ratio: 1 });
  },
  wayOut: ["閉じる", ...wayOut],
});

type Grade = Parameters<typeof like>[3];

/**
 * The grade already sent decides which one is bought next: the table asks for a hyper like after a
 * super like, and for an ultra like after a hyper like.
 */
const viewerOfSent = (grade: Grade) =>
  viewerOver(
    async (page, stage) => {
      const { me, newest } = await showSentLikes(page, stage, grade);
      return [me, card(page, newest.id)];
    },
    ["戻る"],
  );

/**
 * The likes are sent one after the other, so the last of the two members is surely the newest.
 * They are paid with the payer's tickets too, before the walk reads the balance.
 */
async function showSentLikes(page: Page, stage: Stage, grade: Grade) {
  const { me, others } = await addCast(stage, payer, 2);
  for (const { id } of others) await like(stage, me, id, grade);
  await enterAs(page, stage, me);
  await tab(page, "マイページ").click();
  await page.getByText("あなたからのいいね", { exact: true }).click();
  return { me, newest: others[1] };
}

/**
 * `satisfies` checks each place but keeps the exact keys, so a row of the table can name only a
 * place that exists.
 */
const places = {
  search: viewerOver(async (page, stage) => [await enterQuietly(page, stage, { ...woman, ...payer }), cards(page)]),
  "top picks": viewerOver(async (page, stage) => {
    // A free like would take no tickets, and the balance at the end would not fit the row's price.
    await stage.next("GetIsTopPicksFreeLikable", { answer: { getIsTopPicksFreeLikable: false } });
    const me = await enterQuietly(page, stage, { ...platinumMan, ...payer });
    await topTab(page, "トップピックス").click();
    // Cards are looked for only once this tab is selected, or the first one found could still
    // belong to the grid before it.
    await expect(topTab(page, "トップピックス")).toHaveAttribute("aria-selected", "true");
    return [me, cards(page)];
  }),
  recommendations: viewerOver(async (page, stage) => {
    await quietenMember(stage, 90);
    await stage.changeMember(90, { ...payer, purchaseTicket: 0 });
    await enterAs(page, stage, 90);
    await topTab(page, "おすすめ").click();
    return [90, cards(page.getByRole("group", { name: "本人確認済みのお相手" }))];
  }),
  footprints: viewerOver(
    async (page, stage) => {
      const { me, others } = await addCast(stage, payer, 2);
      await visit(stage, others, me);
      return [await enterAs(page, stage, me, "footprint-list"), card(page, others[0].id)];
    },
    ["戻る"],
  ),
  "profile of a super-liked member": viewerOfSent("super"),
  "profile of a hyper-liked member": viewerOfSent("hyper"),
  "sent likes": {
    arrive: async (page, stage) => (await showSentLikes(page, stage, "plain")).me,
    openSheet: (page) => button(page, "上位いいね").first().click(),
    // Not the same as leaving it out: the list stays in view after a like, so there is nothing to
    // turn back, but the walk still tries the second like.
    comeBack: async () => {},
    wayOut: ["戻る"],
  },
  pickup: {
    async arrive(page, stage) {
      const { id } = await enterDay(page, stage, { member: payer });
      // Somebody to bring back.
      await swipe(page, "left");
      return id;
    },
    openSheet: openLikeSheet,
    wayOut: ["閉じる"],
  },
  "end of the pickup": {
    async arrive(page, stage) {
      // With no cards for today the deck is at its end from the start, and nothing has to be
      // swiped away first.
      const member = { ...payer, featureFlags: { featureFlagContinuousPickup: true } };
      return (await enterDay(page, stage, { member, cards: 0, preload: 5 })).id;
    },
    wayOut: ["閉じる"],
  },
  "first tab": {
    arrive: (page, stage) => enterQuietly(page, stage, { ...payer, featureFlags: { featureFlagAppeal: true } }),
    wayOut: [],
  },
  matches: {
    async arrive(page, stage) {
      // 1500 minutes, an hour more than a day.
      const { me } = await addCouple(stage, { me: { ...payer, memberStatus: "Gold" }, at: minutesAgo(25 * 60) });
      return enterAs(page, stage, me, "message-list/matching");
    },
    wayOut: [],
  },
} satisfies Record<string, Place>;

/** Goes as far as the button that spends the tickets. */
type Action = (page: Page, place: Place, price: number) => Promise<Locator>;

/**
 * The price is part of the button's name: for 6 tickets it looks for `スーパーいいね 6枚`, and a sheet
 * that asks for 3 fails the walk. The button is given back unpressed, so that the walk can tap it
 * once or twice.
 */
const inSheet =
  (label: string): Action =>
  async (page, place, price) => {
    await place.openSheet?.(page);
    return button(page, new RegExp(`^${label}\\s*${price}枚$`));
  };

/**
 * For what opens with one press and is paid with the next. The price is not looked for here; only
 * the balance at the end proves it.
 */
const behind =
  (opener: (page: Page) => Locator, label: string): Action =>
  async (page) => {
    await opener(page).click();
    return button(page, label);
  };

/**
 * Each action runs twice in a walk, the second time after the refusal, so it has to work from the
 * screen that the failed try leaves.
 */
const actions = {
  "a like": async (page) => button(page, "いいね"),
  "a super like": inSheet("スーパーいいね"),
  "a hyper like": inSheet("ハイパーいいね"),
  "an ultra like": inSheet("ウルトラいいね"),
  // The sheet's button only leads to the text box, so it is pressed here. The tickets go with the
  // send button.
  async "a message like"(page, place, price) {
    await (await inSheet("メッセージ付きいいね")(page, place, price)).click();
    await page.getByRole("textbox", { name: "メッセージ" }).fill("はじめまして");
    return button(page, "送信");
  },
  async "an undo"(page) {
    await undoButton(page).click();
    return button(page.getByRole("dialog"), "スキップを戻す");
  },
  "an extension": async (page) => button(page, "続ける"),
  "an appeal": behind((page) => button(page, "アピール"), "アピールをはじめる"),
  "a rematch": behind(rows, "再マッチング"),
} satisfies Record<string, Action>;

/**
 * `operation` is the name under which the server logs the request and its next answer is staged.
 * `price` is what the balance must have lost in the end, and in the sheet also what the button
 * says.
 */
type Row = [keyof typeof actions, keyof typeof places, operation: string, price: number];

// The footprints' plain like has a walk of its own. Hyper and ultra likes are one operation each, from any screen.
const table: Row[] = [
  ["a like", "search", "SwipeLikeFromSearch", 3],
  ["a super like", "search", "SuperLikeFromSearch", 6],
  ["a message like", "search", "MessageLikeFromSearch", 3],
  ["a like", "top picks", "SwipeTopPicks", 3],
  ["a super like", "top picks", "SuperLikeTopPicks", 6],
  ["a message like", "top picks", "MessageLikeFromTopPicks", 9],
  ["a like", "recommendations", "SwipeLikeFromRecommend", 3],
  ["a super like", "recommendations", "SuperLikeFromRecommend", 6],
  ["a message like", "recommendations", "MessageLikeFromRecommend", 9],
  ["a super like", "footprints", "SuperLikeFromFootprintList", 6],
  ["a message like", "footprints", "MessageLikeFromFootprintList", 9],
  ["a super like", "sent likes", "SuperLikeFromMyLikeList", 3],
  ["a message like", "sent likes", "MessageLikeFromMyLikeList", 6],
  ["a hyper like", "profile of a super-liked member", "HyperLikeFromMyLikeList", 50],
  ["an ultra like", "profile of a hyper-liked member", "UltraLikeFromMyLikeList", 200],
  ["a super like", "pickup", "SuperLike", 3],
  ["a message like", "pickup", "MessageLike", 6],
  ["an undo", "pickup", "UndoSkip", 1],
  ["an extension", "end of the pickup", "ContinuousPickupUsers", 6],
  ["an appeal", "first tab", "ExecuteAppeal", 16],
  ["a rematch", "matches", "ReMatch", 3],
];

for (const [actionName, placeName, operation, price] of table) {
  test(`${actionName} from the ${placeName} loses no ticket to a bad line`, async ({ page, stage }) => {
    // The wider type lets the walk ask for `openSheet` and `comeBack` on places that do not have
    // them.
    const place: Place = places[placeName];
    // True for the likes, except the super like of the pickup, whose lost answer is told as a
    // failure, as with an undo, an extension, an appeal or a rematch.
    const isLookedInto = actionName.includes(" like") && operation !== "SuperLike";
    const reachButton = () => (actions[actionName] as Action)(page, place, price);

    const answerFailure = () => answerAlert(page, /エラー|できません/);

    async function expectBalanceReadAfter(count: number) {
      await countOf(stage, operation).toBe(count);
      await expect(overlay(page).filter({ visible: true })).toHaveCount(0);
      const sent = (await stage.received(operation)).at(-1)!;
      // Only entries after the request itself count, so an earlier reading of the balance cannot
      // pass for the new one.
      await expect
        .poll(async () => (await stage.log(sent.n)).map((entry) => entry.operation))
        .toContain("CurrentTicket");
      // A reading is in the log before its answer has reached the app. Without this wait the app
      // might still hold the old balance when the walk goes on.
      await allAnswered(page);
    }

    const me = await place.arrive(page, stage);
    const tickets = await ticketsOf(stage, me);

    // The held answer keeps the request open, so that the second tap and the second like fall into
    // the waiting time.
    await stage.next(operation, { error: { message: "ただいま利用できません" }, hold: "refusal" });
    await doubleTap(await reachButton());
    await countOf(stage, operation).toBe(1);
    if (place.comeBack) {
      await place.comeBack(page);
      await place.openSheet?.(page);
      // Any higher grade at any price will do, even where the row is about a plain or a message
      // like, because the app is to send nothing and say that the first like is still under way.
      await button(page, /^(スーパー|ハイパー|ウルトラ)いいね\s*\d+枚$/).click();
      await answerAlert(page, /^先ほどのいいねを送信中です/);
    }
    await stage.release("refusal");
    await answerFailure();
    await expectBalanceReadAfter(1);
    expect(await ticketsOf(stage, me)).toBe(tickets);

    // The server carries this one out and takes the tickets, but the app never hears of it.
    await stage.next(operation, { lost: true });
    await (await reachButton()).click();
    if (!isLookedInto) await answerFailure();
    await expectBalanceReadAfter(2);

    // The my page is to show what the app knows now, not what it could learn there.
    await stage.next("CurrentTicket", { hold: "later readings" }, { times: 100 });
    // From the inside out: a viewer is closed before the list beneath it is left.
    for (const name of place.wayOut) await button(page, name).click();
    await tab(page, "マイページ").click();
    // With 600 tickets and a price of 6 this reads 594: the refused try cost nothing, the lost one
    // its price once. As later readings are held, the number must come from the reading made after
    // the loss.
    await expect(button(page, /^チケット\s*\d+$/)).toHaveText(`チケット${tickets - price}`);
    await expect(alertBox(page)).toBeHidden();
    expect(await ticketsOf(stage, me)).toBe(tickets - price);
    // One refused and one lost. A request from the second tap, from the second like or from a
    // silent repeat would make it three.
    expect(await stage.received(operation)).toHaveLength(2);
  });
}
