// From nothing to a call, in two browsers. Nothing is staged but the operator's decisions and one purchase on the web.
import type { Page } from "@playwright/test";
import { beginWithdrawal } from "../account/steps";
import { row, submit, takePhoto, typeName } from "../certification/steps";
import { call, carryChannel, countdown } from "../messaging/calling";
import { composer, ownMessages, receivedMessages, rows, send } from "../messaging/steps";
import { closePickup, goThroughTutorial, topCard } from "../pickup/deck";
import { balance } from "../plans/shopping";
import { pngOf, putPhoto } from "../profile-edit/photoSteps";
import { enterCode, logInByPhone } from "../registration/login";
import { type Answers, manFromTokyo, nextButton, signUp, womanFromOsaka } from "../registration/wizard";
import { scrollUntil } from "../search/grid";
import { button, card, field, text } from "../stage/finding";
import { leaveAndReturn, pressBack } from "../stage/phone";
import { answerAlert, homeTabs, modal, screen, tab, title, topTab } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";

const WEB_GOLD_PLAN = 43;

/**
 * The name must match in full, so a link whose text merely contains it is not taken.
 */
const link = (page: Page, name: string) => page.getByRole("link", { name, exact: true });

/** Gives the new member's id. */
async function join(page: Page, stage: Stage, phoneNumber: string, answers: Answers) {
  // The page comes back to the start address here, so join works from a fresh browser and leaves
  // the member signed in on that page.
  await page.goto(stage.url);
  await logInByPhone(page, phoneNumber);
  await signUp(page, answers);
  await nextButton(page).click();
  await putPhoto(page, /^メイン写真/);
  await button(page, "審査に進む").click();
  await expect(screen(page, "Screening")).toBeVisible();

  // The id comes from the last application that the stage has received. The two joins must
  // therefore run one after the other: with both under way, at(-1) could give the other person's
  // id.
  const userId = (await stage.received("ApplyForScreeningV2")).at(-1)!.as!;
  await stage.review({ userId, what: "screening", passed: true });
  // The decision was made outside the page, so the page is loaded again to take it up before the
  // next button is looked for.
  await page.reload();
  await button(page, "メールアドレスを登録してはじめる").click();
  await field(page, "メールアドレス").fill(`${phoneNumber}@example.jp`);
  await nextButton(page).click();
  await enterCode(page);
  await answerAlert(page, "メールアドレスを設定しました");
  return userId;
}

/**
 * Has to come before proveIdentity, which starts with a tap on a home tab. The count of modals
 * must fall to zero before the pickup is closed, or the tap could land while the last one still
 * covers it.
 */
async function passFirstMinute(page: Page) {
  await goThroughTutorial(page);
  await button(page, "はじめましょう").click();
  await button(page, "ピックアップを見る").click();
  await expect(modal(page)).toHaveCount(0);
  await closePickup(page);
  await expect(text(page, "気になるお相手をさがすことができます")).toBeVisible();
  await button(page, "OK").click();
}

async function proveIdentity(page: Page, stage: Stage, userId: number) {
  await tab(page, "マイページ").click();
  await button(page, /^各種証明/).click();
  await row(page, "本人確認").click();
  await takePhoto(page);
  await typeName(page);
  await submit(page, "本人確認書類を提出する");
  await expect(row(page, "本人確認")).toContainText("審査が終わるまでお待ちください");

  // Passed only once the row says that the review is pending, so there is a submission to decide
  // on. Leaving and returning then gives the app the occasion to announce the result over the
  // pickup tab.
  await stage.review({ userId, what: "identification", passed: true });
  await pressBack(page);
  await leaveAndReturn(page);
  await tab(page, "ピックアップ").click();
  await expect(title(page, "本人確認完了")).toBeVisible();
  await link(page, "続ける").click();
  await closePickup(page);
}

/**
 * Expects exactly one row in the chosen list. Playwright refuses to click a locator that matches
 * several elements, so a second match would stop the walk here and not open the wrong room.
 */
async function openRoom(page: Page, list: "マッチング" | "メッセージ") {
  await tab(page, "やりとり").click();
  await topTab(page, list).click();
  await rows(page).click();
  await expect(composer(page)).toBeVisible();
}

/** What the shop says, and what the rows of the history add up to. */
async function expectTicketsToAgree(page: Page, stage: Stage, userId: number) {
  // The stage's own total is the measure for both checks: the balance in the shop must contain it,
  // and the history must add up to it.
  const { totalTicket } = await stage.member(userId);
  await tab(page, "マイページ").click();
  await button(page, /^チケット/).click();
  await expect(balance(page)).toContainText(String(totalTicket));

  await button(page, "ヴェルモリアチケット履歴").click();
  // Adds up the third and fourth cell of each row. An empty or wordy cell counts as 0, so rows
  // with "5" and "" and then "" and "-2" give 5 + 0 + 0 - 2 = 3.
  const sumOfRows = () =>
    page
      .getByTestId("HistoryRow")
      .evaluateAll((all) =>
        all
          .flatMap((one) => [...one.children].slice(2, 4))
          .reduce((sum, cell) => sum + (Number(cell.textContent) || 0), 0),
      );
  // Polled, because the rows may still be loading when the history opens; a single reading could
  // add up half a list.
  await expect.poll(sumOfRows).toBe(totalTicket);
  // Closes the history first and then the shop below it, so the caller is back on the tab "マイページ".
  for (let screens = 0; screens < 2; screens++) await button(page, "閉じる").click();
  return totalTicket;
}

// A step that is stuck must not wait for the end of the whole walk.
test.use({ actionTimeout: 25_000 });

/**
 * Needs a room to have been opened before, else there is no first request to read. The first one
 * will do for both people, as the walk has a single match.
 */
const roomOf = async (stage: Stage) => (await stage.received("GetMessages"))[0]!.variables as { matchId: number };

test("a man and a woman join, match, write and call, and she leaves", async ({
  page: his,
  otherPhone: hers,
  stage,
}) => {
  // Ten minutes for the whole walk, while a single action gives up after 25 seconds.
  test.setTimeout(10 * 60_000);
  const him = await join(his, stage, "09000009001", manFromTokyo);
  const her = await join(hers, stage, "09000009002", womanFromOsaka);

  await test.step("both prove who they are", async () => {
    for (const [phone, id] of [
      [his, him],
      [hers, her],
    ] as const) {
      await passFirstMinute(phone);
      await proveIdentity(phone, stage, id);
    }
  });
  // Read after the identity check and before the like, so the comparison at the very end covers
  // only what happens from the like onwards.
  const ticketsAtFirst = (await stage.member(him)).totalTicket;

  await test.step("he finds her and she likes back", async () => {
    await scrollUntil(his, card(his, her), { top: 500 });
    await card(his, her).click();
    await button(his, "いいね").click();
    await button(his, /チケットを使う/).click();
    // Her deck is opened only after the server has his like, since the card she is to find there
    // depends on it.
    await expect.poll(() => stage.received("SwipeLikeFromSearch")).toHaveLength(1);

    await tab(hers, "いいね").click();
    await expect(topCard(hers)).toContainText("たろう");
    await button(hers, "いいね").click();
    await expect(text(hers, "マッチングしました")).toBeVisible();
    await link(hers, "続ける").click();
  });

  await test.step("he gets a plan, and they write", async () => {
    // The plan is bought outside his app. Leaving and returning lets the app learn of it, and the
    // notice that then covers the screen is closed before the room is opened.
    await stage.purchase({ userId: him, productId: WEB_GOLD_PLAN });
    await leaveAndReturn(his);
    await button(his, "閉じる").click();
    await openRoom(his, "マッチング");
    await send(his, "はじめまして");
    // His message must have reached the server before she opens the room and looks for it.
    await expect.poll(() => stage.received("SendMessage")).toHaveLength(1);

    await openRoom(hers, "マッチング");
    await expect(receivedMessages(hers).first()).toContainText("はじめまして");
    await send(hers, "こちらこそ");
    // The wait for the chooser starts together with the tap. If it started after the tap, the
    // event could already have passed.
    const [chooser] = await Promise.all([hers.waitForEvent("filechooser"), button(hers, "画像を選択").click()]);
    await chooser.setFiles(await pngOf("red"));
    await answerAlert(hers, "画像を送信してよろしいですか？");
    // Two messages of her own: the text "こちらこそ" and the picture.
    await expect(ownMessages(hers)).toHaveCount(2);
    // Her room shows the picture before the server has it.
    const room = await roomOf(stage);
    // Asks as him and not as her, so it tells what the receiver would be given.
    const storedTypes = async () =>
      (await stage.act(him, "GetMessages", room)).data.messages.map(({ type }: { type: string }) => type);
    await expect.poll(storedTypes).toContain("Image");

    // Only now is the picture stored, so his return is sure to find both of her messages.
    await leaveAndReturn(his);
    await expect(text(his, "こちらこそ")).toBeVisible();
    await expect(button(his, "画像を拡大する")).toBeVisible();
  });

  await test.step("they call each other", async () => {
    const { matchId } = await roomOf(stage);
    // Needs the match id and has to be in place before either of them calls.
    await carryChannel(matchId, his, hers);
    await call(his);
    await call(hers);
    // Both must see the countdown before she hangs up, so that it is a running call that ends.
    for (const phone of [his, hers]) await expect(countdown(phone)).toBeVisible();
    await pressBack(hers);
    await answerAlert(hers, "通話を終了しますか？");
    await answerAlert(his, "お相手が通話を終了しました");
    // The array must match in length too: one call in all, and with an end time that is a string,
    // not null.
    await expect.poll(stage.calls).toMatchObject([{ endedAt: expect.any(String) }]);
  });

  await test.step("she blocks him and withdraws", async () => {
    await button(hers, "プロフィールを見る").first().click();
    await button(hers, "メニュー").click();
    await button(hers, "ブロックする").click();
    await answerAlert(hers, "ブロックしますか？");
    await answerAlert(hers, "ブロックしました");
    await expect(homeTabs(hers)).toBeVisible();
    await expect(rows(hers)).toHaveCount(0);
    // Must be done before the withdrawal, which sets her total to 0 and takes her out to the
    // Welcome screen.
    await expectTicketsToAgree(hers, stage, her);

    await button(hers, "設定").click();
    await beginWithdrawal(hers);
    await button(hers, "退会手続きに進む").click();
    await hers.getByRole("checkbox").click();
    await button(hers, "退会手続きを進める").click();
    await hers.getByRole("radio", { name: "その他", exact: true }).click();
    await button(hers, "退会手続きを進める").click();
    await expect(text(hers, "退会する前にアンケートの")).toBeVisible();
    await button(hers, "退会手続きを進める").click();
    await button(hers, "退会する").click();
    await answerAlert(hers, "本当に退会してよろしいですか？");
    await expect(screen(hers, "Welcome")).toBeVisible();
    expect(await stage.member(her)).toMatchObject({ status: "Withdrawn", totalTicket: 0 });
  });

  // He is still in the room. Going back brings the tabs, which expectTicketsToAgree taps first.
  // From the like to the end his total must fall by exactly 3: had he 10 at first, the shop and
  // the history must both say 7.
  await pressBack(his);
  expect(await expectTicketsToAgree(his, stage, him)).toBe(ticketsAtFirst - 3);
});
