/*
 * Walks through the settings: push and mail notices, the mail address, the secret mode, the
 * official accounts, web pages and the inquiry. The switch tests compare three things: what was
 * pressed, what `UpdateUserSetting` sent and what the screen shows afterwards. Through
 * `stage.next` an answer is refused, held or lost before the press that asks for it, so a test can
 * look at the screen in between. `openNotices` and `askForMailCode` lead to the screens that
 * several tests share.
 */
import type { Page } from "@playwright/test";
import { enterCode } from "../registration/login";
import { enterAsSeeded, enterQuietly } from "../stage/entering";
import { button, field, text, toggle } from "../stage/finding";
import { inputsOf, sent } from "../stage/log";
import { openedBy, openLink, pressBack } from "../stage/phone";
import { answerAlert, tab, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { choose, row } from "./steps";

const refused = { error: { message: "受け付けられません" } };

const sentSettings = (stage: Stage) => inputsOf(stage, "UpdateUserSetting");

/**
 * The permission is granted before the member enters, because without it the row of the push
 * switches opens nothing, as a later test shows.
 */
async function openNotices(page: Page, stage: Stage, member: number, which: "プッシュ通知設定" | "メール通知設定") {
  await page.context().grantPermissions(["notifications"]);
  await enterAsSeeded(page, stage, member, "/mypage");
  await button(page, "設定").click();
  for (const label of ["通知", which]) await row(page, label).click();
}

/**
 * Stops at the code's screen, so that a test can enter the right code or a wrong one.
 */
async function askForMailCode(page: Page, email: string) {
  await field(page, "メールアドレス").fill(email);
  await button(page, "次へ進む").click();
  await expect(title(page, "認証コード")).toBeVisible();
}

test("each push switch goes out with those pressed before, and is found so again at once", async ({ page, stage }) => {
  await openNotices(page, stage, 2, "プッシュ通知設定");
  await expect(page.getByRole("switch", { checked: true })).toHaveCount(6);

  await toggle(page, "マッチング").click();
  await expect.poll(() => sentSettings(stage)).toHaveLength(1);
  await stage.next("UpdateUserSetting", { hold: "second" });
  await toggle(page, "いいね受信").click();
  await expect
    .poll(() => sentSettings(stage))
    .toEqual([
      { receiveMatchNotification: false },
      { receiveMatchNotification: false, receiveLikeNotification: false },
    ]);

  // The first round does nothing, so the screen is opened again while the second answer is still
  // held, and must show the presses all the same. The second round lets the answer come and must
  // find no difference.
  for (const meanwhile of [async () => {}, () => stage.release("second")]) {
    await meanwhile();
    await pressBack(page);
    await row(page, "プッシュ通知設定").click();
    for (const name of ["マッチング", "いいね受信"]) await expect(toggle(page, name)).not.toBeChecked();
    // Six switches were on and two were pressed, so four remain: no other has moved along.
    await expect(page.getByRole("switch", { checked: true })).toHaveCount(4);
  }
});

test("a refused switch comes back, and quick presses end as the server holds them", async ({ page, stage }) => {
  await openNotices(page, stage, 1, "プッシュ通知設定");
  const matching = toggle(page, "マッチング");
  await stage.next("UpdateUserSetting", refused);
  await matching.click();
  await answerAlert(page, "エラーが発生しました");
  await expect(matching).toBeChecked();

  await stage.next("UpdateUserSetting", { hold: "late" });
  // From on, three presses give off, on, off. The first answer is held while the others are
  // pressed, and in the end the server and the screen must both be at off.
  await matching.click({ clickCount: 3 });
  await stage.release("late");
  await expect.poll(async () => (await stage.member(1)).userSetting.receiveMatchNotification).toBe(false);
  await expect(matching).not.toBeChecked();
});

test("without the phone's permission the push switches do not open", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 1, "/setting");
  for (const label of ["通知", "プッシュ通知設定", "メール通知設定"]) await row(page, label).click();
  // The single switch belongs to the mail notices. Had the push switches opened, the press on the
  // mail row after them would have found no row.
  await expect(page.getByRole("switch")).toHaveCount(1);
  await pressBack(page);
  await expect(title(page, "通知")).toBeVisible();
});

test("an address is registered by its code, and the way back leaves the code out", async ({ page, stage }) => {
  await stage.changeMember(1, { email: null, featureFlags: { enableEmailOptOutSettings: true } });
  await openNotices(page, stage, 1, "メール通知設定");
  // Pressed before there is an address: after the registration the switch must still be off, and
  // its one request must have gone out.
  await toggle(page, "会員特典PR").click();
  await button(page, /未設定/).click();
  await field(page, "メールアドレス").fill("taro@example");
  await expect(button(page, "次へ進む")).toBeDisabled();
  await askForMailCode(page, "taro@example.jp");
  await enterCode(page);
  await answerAlert(page, "メールアドレスを設定しました");

  // The address is shown masked: of `taro` only the first and the last letter remain, as `t***o`.
  await expect(row(page, "メールアドレス")).toContainText("t***o@example.jp");
  await expect(toggle(page, "会員特典PR")).not.toBeChecked();
  await expect.poll(() => sentSettings(stage)).toEqual([{ isAdvertisingEmailEnable: false }]);
  // One step back leads to the notices, so neither the code's screen nor that of the address is
  // left in between.
  await pressBack(page);
  await expect(title(page, "通知")).toBeVisible();
});

test("a wrong code stays, and the right one counts although the record cannot be read", async ({ page, stage }) => {
  await openNotices(page, stage, 1, "メール通知設定");
  await row(page, "メールアドレス").click();
  await askForMailCode(page, "jiro@example.jp");
  await enterCode(page, "654321");
  await answerAlert(page, /認証コード/);
  await expect(field(page, "認証コード")).toHaveValue("654321");

  await stage.next("SendVerificationCodeToEmail", { network: true });
  // The first press meets the failure, the second an ordinary answer. After both, the code's
  // screen must still be open.
  for (const told of ["認証コードの送信に失敗しました。", "認証コードを再送信しました"]) {
    await page.getByRole("link", { name: "再送信" }).click();
    await answerAlert(page, told);
    await expect(text(page, "迷惑メールフォルダ")).toBeVisible();
  }

  // The record cannot be read after the right code, so the new address on the row has to come from
  // the accepted code, not from a fresh record.
  await stage.next("CurrentUser", { network: true }, { times: 9 });
  await enterCode(page);
  await answerAlert(page, "メールアドレスを設定しました");
  await expect(row(page, "メールアドレス")).toContainText("j***o@example.jp");
});

test("a celebrity hides one thing at a time, and the screen follows a lost answer", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 14, "/setting");
  await row(page, "シークレットモード").click();
  await expect(page.getByRole("switch", { checked: true })).toHaveCount(3);
  await toggle(page, "ピックアップで公開").click();
  await toggle(page, "足あとをつける").click();
  // Unlike the push switches, each request carries only its own change. The values are the reverse
  // of the labels: turning 公開 off sends `isPickupHidden: true`.
  await expect.poll(() => sentSettings(stage)).toEqual([{ isPickupHidden: true }, { isFootprintHidden: true }]);

  // The server takes this change and only its answer goes missing. The member is told of an error,
  // but the switch must show what the server now holds, which is on.
  await stage.next("UpdateUserSetting", { lost: true });
  await toggle(page, "ピックアップで公開").click();
  await answerAlert(page, "エラーが発生しました");
  await expect(toggle(page, "ピックアップで公開")).toBeChecked();
});

test("a woman without the ladies plan may show her footprints again, but not hide them", async ({ page, stage }) => {
  await enterQuietly(page, stage, {
    to: "/setting",
    gender: "Woman",
    featureFlags: { featureFlagLadiesPlan: true },
    userSetting: { isFootprintHidden: true },
  });
  await row(page, "シークレットモード").click();
  // The footprints are hidden at first, so the first press shows them again and is sent. The
  // second would hide them and brings the offer instead, so the log holds one request, with
  // `false`.
  await page.getByRole("switch").click();
  await page.getByRole("switch").click();
  await expect(text(page, "足あとを非表示にできます")).toBeVisible();
  await button(page, "閉じる").last().click();
  await expect(toggle(page, "足あとをつける")).toBeChecked();
  await expect.poll(() => sentSettings(stage)).toEqual([{ isFootprintHidden: false }]);
});

test("an official account opens outside, and the tap is logged", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 1, "/setting");
  await row(page, "公式SNS").click();
  expect((await openedBy(page, () => row(page, "公式X").click())).url()).toContain("sns-x");
  // Other events may stand in the same log, so it only has to contain this one.
  await expect
    .poll(() => sent(stage, "CreateUserEventLog"))
    .toContainEqual({
      userEventLogInput: { eventName: "ClickOfficialSns", metaData: { snsKind: "X", screenName: "SnsList" } },
    });
});

test("a page's ordinary link loads in its place, and the app's own link opens its screen", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 1, "/setting");
  await row(page, "特定商取引法に基づく表示").click();
  // The locator looks for the visible frame anew at each use, so it also serves the help page that
  // a link opens later.
  const frame = page.locator("iframe:visible").contentFrame();
  await expect(frame.getByText("販売事業者")).toBeVisible();

  // The address is encoded, so that its own special characters cannot be taken for parts of the
  // link around it.
  const openHelp = () => openLink(page, `velmoria://web-view?url=${encodeURIComponent(`${stage.url}/pages/help`)}`);
  await openHelp();
  await frame.getByText("セーフティセンターを見る").click();
  await expect(frame.getByText("初めて会うとき")).toBeVisible();
  await button(page, "戻る").click();
  await openHelp();
  await frame.getByText("マイページを開く").click();
  await expect(tab(page, "マイページ", true)).toBeVisible();
});

test("a link to another site's page opens in the browser, not in the app", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 1, "/setting");
  await expect(title(page, "設定")).toBeVisible();
  const strangersPage = `${stage.url.replace("127.0.0.1", "localhost")}/pages/help`;
  const link = `velmoria://web-view?url=${encodeURIComponent(strangersPage)}`;
  expect((await openedBy(page, () => openLink(page, link))).url()).toBe(strangersPage);
  await expect(title(page, "設定")).toBeVisible();
});

test("an inquiry keeps its input through a failure, and goes out once", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 1, "/setting");
  await row(page, "お問い合わせ").click();
  await field(page, "お問い合わせ内容").fill("通知が届きません");
  await field(page, "連絡用メールアドレス").fill("taro@example.jp");
  // This category asks whether to go on to the withdrawal. After the cancel no category is chosen,
  // so the button stays disabled although both fields are filled.
  await choose(page, "お問い合わせカテゴリ", "退会する");
  await answerAlert(page, "退会手続きへ進みますか？", "キャンセル");
  await expect(text(page, "選択してください")).toBeVisible();
  await expect(button(page, "送信する")).toBeDisabled();

  await choose(page, "お問い合わせカテゴリ", "各種お問い合わせ");
  await stage.next("CreateInquiry", { network: true });
  await button(page, "送信する").click();
  await answerAlert(page, "通信に失敗しました。");

  await stage.next("CreateInquiry", { hold: "inquiry" });
  // The answer is held so that the second click falls into the wait, where it must send nothing.
  // The two entries in the log are the failed try and this one.
  await button(page, "送信する").dblclick();
  await stage.release("inquiry");
  await answerAlert(page, "お問い合わせを受け付けました");
  await expect(title(page, "設定")).toBeVisible();
  const inquiry = { inquiryCreateInput: { category: "All", content: "通知が届きません", email: "taro@example.jp" } };
  expect(await sent(stage, "CreateInquiry")).toEqual([inquiry, inquiry]);
});
