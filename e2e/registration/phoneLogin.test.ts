/*
 * Drives login by phone number through a browser and checks both what the person sees and which
 * operations reach the server. A test enters the app, opens the login sheet, asks for a code and
 * enters it. Failures are queued with stage.next under an operation's name, before the press that
 * sends it. A held answer keeps the app waiting until the test releases it, which gives room for a
 * second press or for Back. The last tests fill the phone's own store first, to see which sign-up
 * answers outlive a login.
 */
import { answerLate } from "../stage/answers";
import { quietenMember } from "../stage/entering";
import { button } from "../stage/finding";
import { eventsLike } from "../stage/log";
import { deviceStoreKeys, fillDeviceStore, pressBack } from "../stage/phone";
import { alertBox, answerAlert, homeTabs, screen, tab } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { askForCode, enterCode, logInByPhone, loginSheet, openLoginSheet, storedSignUpInput } from "./login";

test.use({ hasSeenSearchWelcome: true });

const failure = /^エラー認証コードの送信に失敗しました。/;

test("a member logs in by phone", async ({ page, stage }) => {
  await quietenMember(stage, 1);
  await stage.enter(page);
  await openLoginSheet(page);
  await expect(loginSheet(page).getByRole("button")).toHaveText(["LINEで続ける", "電話番号で続ける"]);

  await button(page, "電話番号で続ける").click();
  await expect(page.getByRole("textbox")).toBeFocused();
  // Ten digits are one short: the button stays disabled until the eleventh is typed below. The
  // code works alike, with five digits and a sixth.
  await page.keyboard.type("0900000000");
  await expect(button(page, "次へ進む")).toBeDisabled();
  await page.keyboard.type("1");
  await button(page, "次へ進む").click();

  await expect(page.getByText("090-0000-0001宛にSMSで認証コードを送りました")).toBeVisible();
  await expect(page.getByRole("textbox")).toBeFocused();
  await page.keyboard.type("12345");
  await expect(button(page, "次へ進む")).toBeDisabled();
  await page.keyboard.type("6");
  await button(page, "次へ進む").click();

  for (const name of ["ピックアップ", "いいね", "やりとり", "マイページ"] as const) {
    await expect(tab(page, name)).toBeVisible();
  }
  expect(await stage.received("SendVerificationCode")).toHaveLength(1);
  expect(await stage.received("LoginWithPhone")).toHaveLength(1);
  // The pattern keeps names that begin with on_press or contain phone. The list is polled because
  // events may arrive after the screen has changed.
  await expect
    .poll(() => eventsLike(stage, /^on_press|phone/))
    .toEqual(["on_press_new_register", "on_press_auth_with_phone", "login_with_phone"]);
});

test("codes by SMS go wrong, and nothing typed is lost", async ({ page, stage }) => {
  await quietenMember(stage, 1);
  await stage.enter(page);
  await openLoginSheet(page);
  await stage.next("SendVerificationCode", { answer: false });
  await askForCode(page, "09000009009");
  await answerAlert(page, "電話番号を正しく入力してください。");

  await page.getByRole("textbox").fill("09000000001");
  await button(page, "次へ進む").click();
  await enterCode(page, "000000");
  await answerAlert(page, failure);
  await expect(page.getByRole("textbox")).toHaveValue("000000");

  const resend = page.getByRole("link", { name: "再送信" });
  await stage.next("SendVerificationCode", { hold: "resend" });
  // The first request is still held during the second click, so a double click that got through
  // would raise the count of five below.
  await resend.dblclick();
  await stage.release("resend");
  await answerAlert(page, "認証コードを再送信しました");
  await stage.next("SendVerificationCode", { answer: false });
  await resend.click();
  await answerAlert(page, failure);

  await stage.next("SendVerificationCode", { hold: "late" });
  await resend.click();
  // One refused number, one accepted, one for the double click, one refused resend and this held
  // one make five.
  await expect.poll(() => stage.received("SendVerificationCode")).toHaveLength(5);
  await enterCode(page);
  await expect(homeTabs(page)).toBeVisible();
  await answerLate(page, stage, "late", "SendVerificationCode");
  // The held answer comes when the login is over, and its notice must not appear over the home
  // tabs.
  await expect(page.getByText("認証コードを再送信しました")).toBeHidden();
  expect(await stage.received("SendVerificationCode")).toHaveLength(5);
});

test("a person who was turned down twice is led back to the top", async ({ page, stage }) => {
  await stage.enter(page);
  await openLoginSheet(page);
  // The message merely contains SuspendedSignUp, so the plain failure alert is due. Searching the
  // message for that word would send the person to the top too early.
  await stage.next("SendVerificationCode", { error: { message: "Not SuspendedSignUp" } });
  await askForCode(page, "09000009999");
  await answerAlert(page, failure);

  await button(page, "次へ進む").click();
  await answerAlert(page, /^登録できません2回お見送りした場合/, "TOPに戻る");
  await expect(screen(page, "Welcome")).toBeVisible();
  // Hidden fields count as well, so a phone or code screen left mounted beneath Welcome would fail
  // here.
  await expect(page.getByRole("textbox", { includeHidden: true })).toHaveCount(0);
});

test("an accepted login goes out once and gets through, whatever fails after it", async ({ page, stage }) => {
  await quietenMember(stage, 1);
  // The script has to be added before the app is entered, because it runs ahead of the page's own
  // scripts. From then on every IndexedDB put throws.
  await page.addInitScript(() => {
    IDBObjectStore.prototype.put = () => {
      throw new Error("The secure store is locked.");
    };
  });
  await stage.enter(page);
  await stage.next("CurrentUser", { status: 500, hold: "member" }, { times: 2 });
  await stage.next("CurrentUserOffers", { network: true }, { times: 2 });
  await logInByPhone(page, "09000000001");
  await expect.poll(() => stage.received("CurrentUser")).not.toEqual([]);

  // The login is accepted and the member's record is held, so Back must not leave the code screen
  // now.
  await pressBack(page);
  await expect(page.getByRole("progressbar")).toBeVisible();
  await expect(button(page, "次へ進む")).toBeDisabled();
  await expect(page.getByRole("textbox", { name: "認証コード" })).toBeVisible();

  await stage.release("member");
  await expect(homeTabs(page)).toBeVisible();
  await expect(alertBox(page)).toBeHidden();
  expect(await stage.received("LoginWithPhone")).toHaveLength(1);
});

test("a login leads to where the status belongs, and ends a sign-up begun on this phone", async ({ page, stage }) => {
  for (const [phoneNumber, destination] of [
    ["09000000004", "RegistrationProfileOptional"],
    ["09000000005", "Screening"],
  ] as const) {
    await stage.enter(page);
    await fillDeviceStore(page, { SIGN_UP_INPUT: { phoneNumber: "09000009001", nickname: "まえのひと" } });
    await page.reload();
    await logInByPhone(page, phoneNumber);
    await expect(screen(page, destination)).toBeVisible();
    expect(await deviceStoreKeys(page)).not.toContain("SIGN_UP_INPUT");
  }
});

for (const { who, phoneNumber, answers } of [
  { who: "the same person keeps", phoneNumber: "09000009001", answers: { nickname: "はなこ" } },
  { who: "another person gets none of", phoneNumber: "09000009002", answers: {} },
]) {
  test(`${who} the answers of an unfinished sign-up`, async ({ page, stage }) => {
    await stage.enter(page);
    const former = { loginType: "Phone", phoneNumber: "09000009001", nickname: "はなこ", isCelebrity: true };
    await fillDeviceStore(page, { SIGN_UP_INPUT: former });
    await page.reload();
    await logInByPhone(page, phoneNumber);
    await expect(screen(page, "RegistrationStart")).toBeVisible();
    // The nickname comes back only for the same number: 09000009001 matches the stored one,
    // 09000009002 does not. The stored isCelebrity of true becomes false for both.
    expect(await storedSignUpInput(page)).toEqual({ loginType: "Phone", phoneNumber, isCelebrity: false, ...answers });
  });
}
