// The steps by which a walk logs in or begins a sign-up. Where they lead is the server's decision.
import { expect, type Page } from "@playwright/test";
import { button } from "../stage/finding";
import { openLink } from "../stage/phone";
import { answerAlert, screen } from "../stage/screens";

export const loginSheet = (page: Page) => page.getByRole("dialog", { name: "新規登録またはログイン" });

export const openLoginSheet = (page: Page) => button(page, "新規登録またはログイン").click();

/** From the open sheet to the request for an SMS. */
export async function askForCode(page: Page, phoneNumber: string) {
  await button(page, /^電話番号で続ける/).click();
  await page.getByRole("textbox", { name: "電話番号" }).fill(phoneNumber);
  await button(page, "次へ進む").click();
}

export async function enterCode(page: Page, code = "123456") {
  await page.getByRole("textbox", { name: "認証コード" }).fill(code);
  await button(page, "次へ進む").click();
}

/** From the open sheet. */
export async function continueByPhone(page: Page, phoneNumber: string) {
  await askForCode(page, phoneNumber);
  await enterCode(page);
}

/** From the welcome screen. */
export async function logInByPhone(page: Page, phoneNumber: string) {
  await openLoginSheet(page);
  await continueByPhone(page, phoneNumber);
}

/** From wherever the member is. */
export async function logOut(page: Page) {
  await openLink(page, "velmoria://setting");
  await button(page, "ログアウト").click();
  await answerAlert(page, "ログアウトしてよろしいですか？");
  await expect(screen(page, "Welcome")).toBeVisible();
}

/** From the open sheet. Gives the second window, with the local server's stand-in for LINE's consent page. */
export async function openLineConsent(page: Page) {
  const [consent] = await Promise.all([page.waitForEvent("popup"), button(page, /^LINEで続ける/).click()]);
  return consent;
}

/** From the welcome screen. "line-yuto" and "line-mio" are members 1 and 2; "line-new-1" and "line-new-2" are nobody's. */
export async function logInByLine(page: Page, account: string) {
  await openLoginSheet(page);
  const consent = await openLineConsent(page);
  await consent.getByRole("link", { name: account }).click();
}

/** On the reward-code form. `told` is the alert that answers the code. */
export async function applyCode(page: Page, code: string, told: string) {
  await page.getByRole("textbox", { name: "特典コード" }).fill(code);
  await button(page, "適用").click();
  await answerAlert(page, told);
}

export const storedSignUpInput = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem("SIGN_UP_INPUT") ?? "null"));
