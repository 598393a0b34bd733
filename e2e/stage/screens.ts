// How a walk knows where it is. Screens below the top one stay in the page, so only what is visible counts.
import { expect, type Page } from "@playwright/test";
import { button } from "./finding";

/** A text that only this screen shows. */
export const signs = {
  Welcome: "ログイン・新規登録でお困りの方",
  RegistrationStart: "ヴェルモリアを始めましょう",
  PushSoftPrompt: "見逃さないようにお知らせします",
  RegistrationGender: "性別はあとで変更することができません",
  RegistrationBirthday: "生年月日はあとで変更することができません",
  RegistrationResidencePrefecture: "お住まいですか？",
  RegistrationNickname: "下の名前やニックネームがおすすめです",
  RegistrationGraduation: "学歴を 教えてください",
  RegistrationJobCategory: "職業を 教えてください",
  RegistrationIncome: "年収を 教えて下さい",
  RegistrationProfileOptional: "もっと教えてください(任意)",
  RegistrationPhoto: "最後にあなたの顔がわかる",
  Screening: "入会審査中",
  Refused: "入会見送り",
  Passed: "ヴェルモリア会員になりました",
  MessageRoom: "さっそくメッセージを送ってみましょう",
};

export const screen = (page: Pick<Page, "getByText">, name: keyof typeof signs) =>
  page.getByText(signs[name]).filter({ visible: true }).first();

/** The title in the header. */
export const title = (page: Page, name: string) => page.getByRole("heading", { name, exact: true }).first();

/** A tab that has something unread says so. */
const nameOfTab = (name: string) => new RegExp(`^${name}( 未読|$)`);

type TabName = "ピックアップ" | "いいね" | "やりとり" | "マイページ";
export const tab = (page: Pick<Page, "getByRole">, name: TabName, selected?: boolean) =>
  page.getByRole("tab", { name: nameOfTab(name), selected });

/** The bar of the four home tabs. */
export const homeTabs = (page: Page) => page.getByRole("tablist").filter({ hasText: "マイページ" });

export const topTab = (page: Page, name: string) => page.getByRole("tab", { name: nameOfTab(name) });

/** Until the viewer's page of this member has come to rest. */
export async function expectInViewer(page: Page, nickname: string) {
  await expect(page.getByRole("heading", { name: nickname, exact: true })).toBeInViewport({ ratio: 1 });
  // For this long after a turn the viewer takes no press.
  await page.evaluate(() => new Promise((done) => setTimeout(done, 400)));
}

export async function chooseInMenu(page: Page, entry: string) {
  await button(page, "メニュー").click();
  await button(page, entry).click();
}

export const modal = (page: Page) => page.locator("[aria-modal=true]");

export const alertBox = (page: Page) => page.getByRole("alertdialog");

/** Presses a button of the dialog or alert that says `text`, and waits until it has gone. */
export async function answerAlert(page: Page, text: string | RegExp, answer = "OK") {
  const box = alertBox(page).filter({ hasText: text });
  await box.getByRole("button", { name: answer, exact: true }).click();
  await expect(box).toBeHidden();
}

/** The one that blocks the screen. Its name would also find the spinner of any photo that is still loading. */
export const overlay = (page: Page) => page.getByTestId("LoadingOverLay");

/** What is coming in or leaving takes no press. A locator waits for that by itself; keys and bare positions do not. */
export const settled = (page: Page) => expect(page.getByTestId("PressCover")).toHaveCount(0);
