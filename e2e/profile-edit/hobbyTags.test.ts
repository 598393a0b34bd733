/*
 * Walks the hobby tag screens in a browser while a staged server plays the other side. A test
 * queues an answer with `stage.next` before the press that asks for it, so the order of those two
 * calls matters. Held answers are let go later, which puts an old answer behind a newer action.
 * The checks look at two sides: what the page shows, and which requests the stage has received.
 */
import type { Page } from "@playwright/test";
import { answerLate } from "../stage/answers";
import { enterQuietly } from "../stage/entering";
import { button, field, text } from "../stage/finding";
import { sent } from "../stage/log";
import { leaveAndReturn, pressBack } from "../stage/phone";
import { answerAlert, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { completeWheel, openEditor, row, saveLink, taro } from "./editorSteps";

/**
 * `withTags("いぬ")` gives a member with `userHobbyTags: [{ hobbyTag: { name: "いぬ" } }]`.
 */
const withTags = (...names: string[]) => taro({ userHobbyTags: names.map((name) => ({ hobbyTag: { name } })) });

/**
 * `to` comes after the spread, so it wins over one in `member`. The result of `enterQuietly` is
 * passed on, and the proposal test uses it as the member's id.
 */
const openTagScreen = (page: Page, stage: Stage, member = taro()) =>
  enterQuietly(page, stage, { ...member, to: "/hobby-tag-input" });

const toAttach = (page: Page, tag: string) => button(page, `${tag}を追加`);
/**
 * `.last()` narrows the locator to one element where several buttons carry the same name; a click
 * on more than one match would fail.
 */
const attached = (page: Page, tag: string) => button(page, `${tag}を削除`).last();
const searchField = (page: Page) => field(page, "趣味・興味を検索");

/** Types `keyword` and returns once the server holds its answer back. */
async function searchInVain(page: Page, stage: Stage, keyword: string) {
  // The hold is named after the keyword, and `answerLate` is given the same word to let this
  // answer go.
  await stage.next("SearchHobbyTags", { hold: keyword }, { variables: { input: { keyword } } });
  await searchField(page).fill(keyword);
  // `fill` does not wait for the request. Without this poll the next word could replace this one
  // before its search had gone out.
  await expect.poll(() => sent(stage, "SearchHobbyTags")).toContainEqual({ input: { keyword } });
}

test("the tenth tag is the last, on every screen that shows them", async ({ page, stage }) => {
  // Nine names leave one place free, so the link asks for one more and ねこ makes ten.
  await openEditor(page, stage, withTags(..."寿司 ワイン 散歩 キャンプ 京都 ゴルフ ジャズ 映画館 写真".split(" ")));
  await page.getByRole("link", { name: "あと1個追加する" }).click();
  await expect(text(page, "趣味・興味タグをあと1個まで選択できます")).toBeVisible();
  await button(page, "動物").click();
  await expect(title(page, "動物")).toBeVisible();

  await toAttach(page, "ねこ").click();
  await expect(page.getByRole("status")).toHaveText("ねこを趣味・興味タグに追加しました");
  await expect(text(page, "趣味・興味タグが上限に達しました。")).toBeVisible();
  await expect(toAttach(page, "いぬ")).toBeDisabled();
  // `force` skips the wait for an enabled button, so the press really lands on the disabled one.
  // The single `CreateUserHobbyTag` counted at the end shows that it sent nothing.
  await toAttach(page, "いぬ").click({ force: true });

  await pressBack(page);
  const chips = page.getByRole("group", { name: "選択中のタグ" }).getByRole("button", { name: /を削除$/ });
  await expect(title(page, "趣味・興味タグ")).toBeVisible();
  // A list given to `toHaveText` fixes number and order: two chips show and eight are folded away.
  // The same locator is looked up again below and then finds ten.
  await expect(chips).toHaveText(["寿司", "ワイン"]);
  await button(page, "選択中をもっと見る").click();
  await expect(chips).toHaveCount(10);

  await pressBack(page);
  // Without `exact` this would also match あと1個追加する, which contains the same words.
  await expect(page.getByRole("link", { name: "追加する", exact: true })).toBeVisible();
  await attached(page, "寿司").click();
  await expect(page.getByRole("status")).toHaveText("寿司を趣味・興味タグから削除しました");
  await expect(page.getByRole("link", { name: "あと1個追加する" })).toBeVisible();
  await expect.poll(() => stage.received("CreateUserHobbyTag")).toHaveLength(1);
});

test("of two tags attached in a row, only the refused one goes again", async ({ page, stage }) => {
  await openEditor(page, stage);
  await row(page, "趣味・興味タグを追加").click();
  await button(page, "動物").click();
  // The two answers are used in the order of the presses: ねこ gets the error and いぬ succeeds.
  // Sharing one hold, they are let go together.
  await stage.next("CreateUserHobbyTag", { hold: "tags", error: { message: "タグが見つかりません" } });
  await stage.next("CreateUserHobbyTag", { hold: "tags" });
  for (const tag of ["ねこ", "いぬ"]) {
    await toAttach(page, tag).click();
    // Both answers are still held here, so the tag has to show as attached before the server has
    // agreed.
    await expect(page.getByRole("status")).toHaveText(`${tag}を趣味・興味タグに追加しました`);
    await expect(attached(page, tag)).toBeVisible();
  }

  await stage.release("tags");
  await answerAlert(page, "通信エラー趣味・興味タグの追加に失敗しました。通信環境をご確認の上、再度お試しください。");
  await expect(toAttach(page, "ねこ")).toBeVisible();
  await expect(attached(page, "いぬ")).toBeVisible();

  // Loading the page anew drops what it remembered, so the list below comes from the server.
  await page.goto("/my-profile-edit");
  await expect(page.getByRole("button", { name: /を削除$/ }).filter({ hasText: /./ })).toHaveText(["いぬ"]);
});

test("the late answer to a return to the app undoes no change of tags", async ({ page, stage }) => {
  await openTagScreen(page, stage, withTags("いぬ"));
  await button(page, "動物").click();
  await expect(toAttach(page, "ねこ")).toBeVisible();
  await stage.next("UpdateUserInfoWhenForeground", { hold: "return" });
  await leaveAndReturn(page);
  await expect.poll(() => stage.received("UpdateUserInfoWhenForeground")).toHaveLength(1);

  for (const chip of [attached(page, "いぬ"), toAttach(page, "ねこ")]) {
    // The wait is set up before the press, or a quick reading could finish unseen. Each change has
    // thus been read back before the older answer is released.
    const reading = page.waitForEvent("requestfinished", (request) => !!request.postData()?.includes('"CurrentUser"'));
    await chip.click();
    await reading;
  }
  await answerLate(page, stage, "return", "UpdateUserInfoWhenForeground");
  await expect(attached(page, "ねこ")).toBeVisible();
  await expect(toAttach(page, "いぬ")).toBeVisible();
});

test("an answer counts only while the field still holds its word", async ({ page, stage }) => {
  await openTagScreen(page, stage);
  await searchInVain(page, stage, "ね");
  // The answer for ね is still held while ねこ is answered. お昼ね contains ね but not ねこ, so it could
  // only appear if the late answer were taken in.
  await searchField(page).fill("ねこ");
  await expect(toAttach(page, "ねこカフェ")).toBeVisible();
  await answerLate(page, stage, "ね");
  await expect(toAttach(page, "お昼ね")).toBeHidden();
  await expect(button(page, "追加する")).toBeHidden();

  await searchInVain(page, stage, "いぬ");
  await searchField(page).clear();
  await answerLate(page, stage, "いぬ");
  await expect(text(page, "カテゴリーから探す")).toBeVisible();
  await expect(toAttach(page, "いぬ")).toBeHidden();

  await stage.next("SearchHobbyTags", { status: 500 });
  await searchField(page).fill("ラー");
  await expect(text(page, "通信に失敗しました。")).toBeVisible();
  // A failed search is not an empty one: it must not lead to the offer to create a tag.
  await expect(button(page, "追加する")).toBeHidden();
  await searchField(page).fill("ラーメ");
  await expect(toAttach(page, "ラーメン")).toBeVisible();
  await expect(text(page, "「ラーメ」で 新しいタグを作成しますか？")).toBeVisible();

  const words = ["ね", "ねこ", "いぬ", "ラー", "ラーメ"];
  // `toEqual` checks the whole log in order. Five words give five searches, and clearing the field
  // after いぬ adds none.
  await expect.poll(() => sent(stage, "SearchHobbyTags")).toEqual(words.map((keyword) => ({ input: { keyword } })));
});

test("a category whose tags cannot be read offers to try again", async ({ page, stage }) => {
  await openTagScreen(page, stage);
  // The first press and the first retry use up the two failures, so the second retry gets the
  // ordinary answer.
  await stage.next("HobbyTags", { status: 500 }, { times: 2 });
  await button(page, "動物").click();
  await button(page, "再試行").click();
  await expect.poll(() => stage.received("HobbyTags")).toHaveLength(2);
  await button(page, "再試行").click();
  await expect(toAttach(page, "ねこ")).toBeVisible();
});

test("a category without tags offers to propose one", async ({ page, stage }) => {
  await openTagScreen(page, stage);
  // An empty list is a successful answer, unlike the 500 above, and leads to the offer to create a
  // tag.
  await stage.next("HobbyTags", { answer: { hobbyTags: [] } });
  await button(page, "動物").click();
  await expect(text(page, "タグが見つかりませんでした。")).toBeVisible();
  await button(page, "追加する").click();
  await expect(title(page, "趣味・興味タグ作成")).toBeVisible();
});

test("a missing tag is proposed once, and can be attached when it has passed", async ({ page, stage }) => {
  const userId = await openTagScreen(page, stage);
  await button(page, "動物").click();
  // The category is read once before the proposal. カワウソ must still appear in it at the end, so
  // that first list may not be kept for good.
  await expect(toAttach(page, "ねこ")).toBeVisible();
  await pressBack(page);

  // Relies on the search field still holding カワウソ, since the name is expected to be filled in from
  // there. The save link stays disabled until a category is chosen.
  async function fillProposal() {
    await button(page, "追加する").click();
    await expect(field(page, "名称")).toHaveValue("カワウソ");
    await expect(saveLink(page)).toBeDisabled();
    await page.getByRole("button", { name: "カテゴリ 選択する" }).click();
    await completeWheel(page, "カテゴリ", "動物");
  }
  const question = "趣味・興味タグを作成しますか？";

  await searchField(page).fill("カワウソ");
  await expect(text(page, "タグが見つかりませんでした。")).toBeVisible();
  await fillProposal();
  // Both clicks run in one go inside the page, quicker than two real presses. They may open only
  // one question, which is then cancelled.
  await saveLink(page).evaluate((link: HTMLElement) => [link.click(), link.click()]);
  await answerAlert(page, question, "キャンセル");
  await saveLink(page).click();
  await answerAlert(page, question);
  await answerAlert(page, "趣味・興味タグの審査を受け付けました", "閉じる");
  // Only the confirmed save has sent anything; the double click that was cancelled has not.
  expect(await stage.received("CreateHobbyTag")).toHaveLength(1);

  await fillProposal();
  await saveLink(page).click();
  await answerAlert(page, question);
  await answerAlert(page, "該当のタグは現在審査中です");
  // A name made of one full-width space counts as empty.
  await field(page, "名称").fill("　");
  await expect(saveLink(page)).toBeDisabled();

  await stage.review({ userId, what: "hobbyTag", passed: true });
  await pressBack(page);
  await searchField(page).clear();
  await button(page, "動物").click();
  await expect(toAttach(page, "カワウソ")).toBeVisible();
});
