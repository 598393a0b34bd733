/*
 * Follows a person through the last step of signing up, and checks what is sent, what stays on the
 * device and where each failure leads. A test either walks the whole wizard with signUp or starts
 * at a late question with resumeAt, which lays down answers as if given earlier. It then tells the
 * stage how to answer the coming request, presses the next button, and reads what arrived. That
 * order matters, since the stage has to know its answer before the request is made. A later login
 * with the same number often proves that the account exists.
 */
import type { Page } from "@playwright/test";
import { row } from "../profile-edit/editorSteps";
import { putPhoto } from "../profile-edit/photoSteps";
import { button, checkbox, field } from "../stage/finding";
import { eventsLike, inputsOf } from "../stage/log";
import { deviceStoreKeys, pressBack, storedSecret } from "../stage/phone";
import { alertBox, answerAlert, screen, settled, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { continueByPhone, logInByLine, logInByPhone, storedSignUpInput } from "./login";
import {
  answerQuestions,
  birthdayCells,
  manFromTokyo,
  nextButton,
  nicknameField,
  passStart,
  questionNames,
  questions,
  resumeAt,
  signUp,
  toldByManFromTokyo,
  womanFromOsaka,
} from "./wizard";

test.use({ hasSeenSearchWelcome: true });

/**
 * loginType decides which operation is called but is not part of its input, so it is taken out
 * before the rest serves as the expected input.
 */
const { loginType: _loginType, ...sentByManFromTokyo } = toldByManFromTokyo;
/**
 * The function runs in the browser and cannot reach variables of the test, so the key is handed
 * over as an argument.
 */
const stored = (page: Page, key: string) => page.evaluate((key) => localStorage.getItem(key), key);

/** For a person whose answers all stand from an earlier try. */
async function confirmEveryAnswer(page: Page) {
  await passStart(page);
  for (const name of questionNames) {
    // Waiting for the named screen keeps a second press from landing on the one that is just
    // leaving.
    await expect(screen(page, name)).toBeVisible();
    await nextButton(page).click();
  }
}

test("a sign-up by phone sends the answers and the moment of agreeing, and tidies the device", async ({
  page,
  stage,
}) => {
  await stage.enter(page);
  await logInByPhone(page, "09000009001");
  await signUp(page);

  const [input] = await inputsOf(stage, "SignUpWithPhone");
  // The exact moment cannot be known beforehand, so it is taken from the input, held to the last
  // 60 seconds, and then expected in all three agreement fields.
  const agreedAt = input.firstTermsOfServiceAgreedAt;
  expect(Date.now() - Date.parse(agreedAt)).toBeLessThan(60_000);
  expect(input).toEqual({
    ...sentByManFromTokyo,
    firstTermsOfServiceAgreedAt: agreedAt,
    firstPrivacyPolicyAgreedAt: agreedAt,
    initialPrivacyPolicyRevisedAt: agreedAt,
    platform: "Android",
    adjustDeviceId: expect.any(String),
    tmpUserId: expect.any(Number),
  });
  // This test grants no permission for notifications, unlike the push token test further down, so
  // there is no token to file.
  expect(await stage.received("UpdatePushToken")).toEqual([]);
  await expect.poll(() => eventsLike(stage, /^sign_up_with_phone$/)).toHaveLength(1);
  // The list is complete, so any other key left behind, such as TMP_USER_ID, would fail here.
  // Sorting makes the order of the keys irrelevant.
  expect((await deviceStoreKeys(page)).sort()).toEqual(["LAST_REGISTRATION_SCREEN", "SIGN_UP_INPUT", "USER_INCOME"]);

  await expect(button(page, "戻る")).toBeHidden();
  // After a reload the answers can only come from what was kept, which shows that the new member
  // is still signed in.
  await page.reload();
  await expect(row(page, "職業")).toContainText("医師");
});

test("the next person on the device meets nothing of the last one's sign-up", async ({ page, stage }) => {
  // Triples the time limit, as two people go through the wizard here.
  test.slow();
  await stage.enter(page);
  await logInByLine(page, "line-new-1");
  await signUp(page, womanFromOsaka);
  const [hers] = await inputsOf(stage, "signUpWithLine");
  expect(hers).toMatchObject({ idToken: expect.any(String), gender: "Woman", residencePrefecture: "Osaka" });

  // Ends her session by a refused request, so the device goes to the next person without an
  // ordinary logout.
  await stage.next("RegisterOptionalProfile", { error: { message: "Unauthorized" } });
  await nextButton(page).click();
  await answerAlert(page, "再ログインが必要です");
  await logInByPhone(page, "09000009011");
  await expect(screen(page, "RegistrationStart")).toBeVisible();
  await passStart(page);

  await expect(page.getByRole("radio", { checked: true })).toHaveCount(0);
  // The pairs follow the order of the screens. Each question is checked for being empty before it
  // is answered, since the answer would hide anything left from her.
  for (const [name, isUnanswered] of [
    ["RegistrationGender", () => expect(nextButton(page)).toBeDisabled()],
    ["RegistrationBirthday", () => expect(birthdayCells(page)).toBeEmpty()],
    ["RegistrationResidencePrefecture", () => expect(button(page, "東京都")).toBeVisible()],
    ["RegistrationNickname", () => expect(nicknameField(page)).toBeEmpty()],
  ] as const) {
    await isUnanswered();
    await questions[name](page, manFromTokyo);
    await nextButton(page).click();
  }
  await answerQuestions(page, manFromTokyo, "RegistrationGraduation");
  await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();

  const [his] = await inputsOf(stage, "SignUpWithPhone");
  expect(his).toMatchObject({ ...sentByManFromTokyo, phoneNumber: "09000009011" });
  expect(his).not.toHaveProperty("idToken");
  // A shared temporary id would tie his sign-up to hers, so it has to be a new one even though the
  // device is the same.
  expect(his.tmpUserId).not.toBe(hers.tmpUserId);
});

test("late answers and eager fingers make one account, which no later failure takes back", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationIncome", { deviceStore: { TMP_USER_ID: "1" } });
  await stage.next("SignUpWithPhone", { hold: "account" });
  // Queued before the hundred failures below, so this held one answers the first read of the
  // member. That gives the test time to press keys while the read is pending.
  await stage.next("CurrentUser", { status: 500, hold: "member" });
  const reads = ["CurrentUser", "LoginWithToken", "CurrentUserOffers"];
  for (const read of reads) await stage.next(read, { status: 500 }, { times: 100 });

  await settled(page);
  // The keyboard reaches the button under the overlay: before the answer, and in the steps that follow it.
  for (const [operation, hold] of [
    ["SignUpWithPhone", "account"],
    ["CurrentUser", "member"],
  ] as const) {
    // In the first round this press sends the sign-up. In the second the sign-up has been
    // answered, CurrentUser is the request on hold, and this is one more eager press.
    await nextButton(page).press("Enter");
    // The request has to arrive first. Only then do the next press and the back step fall into the
    // time when its answer is held.
    await expect.poll(() => stage.received(operation)).toHaveLength(1);
    await nextButton(page).press("Enter");
    await pressBack(page);
    await expect(page.getByLabel("読み込み中")).toBeVisible();
    await expect(screen(page, "RegistrationIncome")).toBeVisible();
    await stage.release(hold);
  }

  await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();
  // The account exists although its data could not be read, so the screen offers another reading
  // and neither the next button nor an alert.
  await expect(button(page, "再試行")).toBeVisible();
  await expect(nextButton(page)).toBeHidden();
  await expect(alertBox(page)).toBeHidden();
  // A count of 0 ends the failures set up above, so the retry gets ordinary answers.
  for (const read of reads) await stage.next(read, {}, { times: 0 });
  await button(page, "再試行").click();
  await expect(field(page, "学校名")).toBeVisible();
  expect(await stage.received("SignUpWithPhone")).toHaveLength(1);
});

test("a sign-in that ends as the push token is filed leaves the login in front", async ({ page, context, stage }) => {
  // With the permission granted, the sign-up goes on to file a push token, and that request is the
  // one refused below.
  await context.grantPermissions(["notifications"]);
  await resumeAt(page, stage, "RegistrationIncome");
  await stage.next("UpdatePushToken", { error: { message: "Unauthorized" } });
  await nextButton(page).click();
  await answerAlert(page, "再ログインが必要です");

  // The login reaches a member with the answers given before, so the account was made although the
  // session ended right after it.
  await logInByPhone(page, "09000009001");
  await expect(row(page, "職業")).toContainText("医師");
});

test("a secure store that refuses to write does not fail the sign-up", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationIncome");
  await page.evaluate(() => {
    // Replaces the write method for every store in this page. The change goes with the document,
    // so after the reload the login can write again.
    IDBObjectStore.prototype.put = () => {
      throw new Error("The store is full.");
    };
  });
  await nextButton(page).click();
  await expect(field(page, "学校名")).toBeVisible();
  await expect(alertBox(page)).toBeHidden();

  // The sign-in was not kept, so the next start has to offer the login.
  await page.reload();
  await logInByPhone(page, "09000009001");
  await expect(row(page, "職業")).toContainText("医師");
});

test("a celebrity can sign up on a phone where a banned member is still signed in", async ({ page, stage }) => {
  await stage.enter(page, { member: 13 });
  await expect(screen(page, "Welcome")).toBeVisible();
  await button(page, "著名人としてはじめる").click();
  // The dialog's button has the same name as the one on the welcome screen, so the search is
  // limited to the dialog.
  await page.getByRole("dialog").getByRole("button", { name: "著名人としてはじめる" }).click();
  await continueByPhone(page, "09000009001");
  await signUp(page);
  await nextButton(page).click();
  await expect(checkbox(page, "写真を秘密にする")).toBeVisible();
});

test("a sign-up whose campaign has ended can be left, and then succeeds without the code", async ({ page, stage }) => {
  const campaignCode = { code: "HARU", name: "春の応援", description: "" };
  await stage.settings({ endedCampaigns: ["HARU"] });
  await resumeAt(page, stage, "RegistrationIncome", { told: { campaignCode, referralCode: "A1TEST" } });
  await nextButton(page).click();
  await answerAlert(page, "期間内のキャンペーンコードではありません");
  await nextButton(page).click();
  // The first refusal was closed and left the person on the question, able to try again. This time
  // the alert is used to leave for the welcome screen.
  await answerAlert(page, "期間内のキャンペーンコードではありません", "TOPに戻る");
  await expect(screen(page, "Welcome")).toBeVisible();

  await page.reload();
  await logInByPhone(page, "09000009001");
  await confirmEveryAnswer(page);
  await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();
  // Three sign-ups were sent. The second is skipped, as it only repeats the refusal of the first.
  const [first, , last] = await inputsOf(stage, "SignUpWithPhone");
  expect(first).toMatchObject({ campaignCode, referralCode: "A1TEST" });
  // Covers campaignCode and referralCode at once, along with any other field whose name ends in
  // Code.
  expect(Object.keys(last).filter((name) => name.endsWith("Code"))).toEqual([]);
});

test("an account whose answer was lost is reached by a login", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationIncome");
  // The server makes the account but its answer never arrives. The app cannot tell this from a
  // failure, so the second press is refused as already registered.
  await stage.next("SignUpWithPhone", { lost: true });
  await nextButton(page).click();
  // The list has one entry, so OK is the only button: a lost connection does not yet offer the way
  // back to the top.
  await expect(alertBox(page).getByRole("button")).toHaveText(["OK"]);
  await answerAlert(page, "通信に失敗しました。");

  await nextButton(page).click();
  await answerAlert(page, "すでに登録されています。ログインしてください。", "TOPに戻る");
  await logInByPhone(page, "09000009001");
  await expect(row(page, "職業")).toContainText("医師");
});

test("a LINE sign-up that has lost its token sends nothing and offers the way out", async ({ page, stage }) => {
  // The answers name LINE but come without an idToken, so there is nothing to prove who the person
  // is and no request goes out.
  await resumeAt(page, stage, "RegistrationIncome", { told: { loginType: "Line" } });
  await nextButton(page).click();
  await answerAlert(page, "アカウント登録に失敗しました。", "TOPに戻る");
  await expect(screen(page, "Welcome")).toBeVisible();
  expect(await stage.received("signUpWithLine")).toEqual([]);
});

test("an Apple sign-up sends its token alone, which then leaves the device", async ({ page, stage }) => {
  const idToken = await stage.idToken("Apple", "apple-new");
  await resumeAt(page, stage, "RegistrationIncome", { told: { loginType: "Apple", idToken } });
  // Shows that the token was stored to begin with. Without this, finding it undefined at the end
  // would prove nothing.
  expect(await storedSecret(page, "SIGN_UP_ID_TOKEN")).toBe(idToken);
  await nextButton(page).click();
  await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();

  const { phoneNumber: _phoneNumber, ...answers } = sentByManFromTokyo;
  // The comparison is exact, so a phone number or a tmpUserId sent beside the token would fail.
  expect(await inputsOf(stage, "signUpWithApple")).toEqual([
    { ...answers, idToken, platform: "Android", adjustDeviceId: expect.any(String) },
  ]);
  expect(await storedSecret(page, "SIGN_UP_ID_TOKEN")).toBeUndefined();
  expect(await storedSecret(page, "LAST_LOGIN_PROVIDER")).toBe("Apple");
});

test("a celebrity's sign-up leads to the certification, with the choice of photo privacy", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationIncome", { told: { isCelebrity: true } });
  await nextButton(page).click();
  await expect(field(page, "学校名")).toBeVisible();
  await nextButton(page).click();

  await putPhoto(page, /^メイン写真/);
  await checkbox(page, "写真を秘密にする").click();
  await page.getByRole("radio", { name: "全員に秘密にする（著名人限定）" }).click();
  await expect(page.getByText("プラチナプランに加入で非公開も可能です")).toBeVisible();
  await button(page, "審査に進む").click();

  await expect(title(page, "著名人認証")).toBeVisible();
  // The application itself is not sent yet. The choice of privacy waits in the stored sign-up
  // input while the certification is open.
  expect(await stage.received("ApplyForScreeningV2")).toEqual([]);
  expect(await storedSignUpInput(page)).toMatchObject({ profileImagePublicSetting: "Private" });
});

test("a celebrity's refused sign-up does not hold the next applicant who logs in", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationIncome", { told: { isCelebrity: true } });
  await stage.next("SignUpWithPhone", { error: { message: "登録できませんでした" } });
  await nextButton(page).click();
  await answerAlert(page, "登録できませんでした", "TOPに戻る");

  await logInByPhone(page, "09000000004");
  await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();
  // The refused sign-up leaves this mark behind, as the next test shows, so the login of another
  // member has to clear it.
  expect(await stored(page, "pendingCelebrityCertification")).toBeNull();
});

test("after a celebrity's refused sign-up, an ordinary one on the device can apply", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationIncome", { told: { isCelebrity: true } });
  await stage.next("SignUpWithPhone", { error: { message: "登録できませんでした" } });
  await nextButton(page).click();
  await answerAlert(page, "登録できませんでした", "TOPに戻る");
  // The mark stays after the refusal. The rest of the test shows that it does not send an ordinary
  // person to the celebrity certification.
  expect(await stored(page, "pendingCelebrityCertification")).toBe("true");

  await logInByPhone(page, "09000009001");
  // The answers of the refused try are still on the device, so each question only needs to be
  // confirmed.
  await confirmEveryAnswer(page);
  await expect(field(page, "学校名")).toBeVisible();
  await nextButton(page).click();
  await putPhoto(page, /^メイン写真/);
  await button(page, "審査に進む").click();
  await expect(screen(page, "Screening")).toBeVisible();
});

// The remembered income belongs to birthday 0. It is taken only if the flag is on and the birthday
// matches, and the other two rows break one condition each. As 0 is a real timestamp here, code
// that treats it as a missing birthday would fail the first row.
for (const { featureSkipIncome, birthday, isSkipped } of [
  { featureSkipIncome: true, birthday: 0, isSkipped: true },
  { featureSkipIncome: true, birthday: toldByManFromTokyo.birthday, isSkipped: false },
  { featureSkipIncome: false, birthday: 0, isSkipped: false },
]) {
  test(`a remembered income is ${isSkipped ? "taken" : "not taken"} (flag ${featureSkipIncome}, birthday ${birthday})`, async ({
    page,
    stage,
  }) => {
    // The expiry lies far in the future, so it is not the reason in the cases where the income is
    // not taken.
    const USER_INCOME = JSON.stringify({
      income: "Lt1000",
      expiresAt: "2999-01-01T00:00:00.000Z",
      birthdayTimestamp: 0,
    });
    await stage.settings({ featureSkipIncome });
    await resumeAt(page, stage, "RegistrationGraduation", {
      told: { birthday, income: undefined, isCelebrity: true },
      deviceStore: { USER_INCOME },
    });
    // The wait has to be in place before the click, or a quick answer would be missed. The flag is
    // needed before the job question is left, because that step decides whether the income
    // question follows.
    await Promise.all([
      page.waitForResponse((response) => !!response.request().postData()?.includes('"FeatureFlags"')),
      nextButton(page).click(),
    ]);
    await questions.RegistrationJobCategory(page, womanFromOsaka);
    await nextButton(page).click();

    await expect(screen(page, isSkipped ? "RegistrationProfileOptional" : "RegistrationIncome")).toBeVisible();
    // An empty list matches only an empty list, so this also shows that no sign-up was sent while
    // the income is still to be asked.
    expect(await inputsOf(stage, "SignUpWithPhone")).toMatchObject(
      isSkipped ? [{ income: "Lt1000", jobCategoryId: 39 }] : [],
    );
    // The mark for a celebrity appears together with the sign-up, not when the answers are given.
    expect(await stored(page, "pendingCelebrityCertification")).toBe(isSkipped ? "true" : null);
    // The store encodes its values as JSON and this value is itself a JSON string, so it is
    // encoded twice. It stays on the device whether or not it was used.
    expect(await stored(page, "USER_INCOME")).toBe(JSON.stringify(USER_INCOME));
  });
}
