/*
 * Walks an applicant who has passed from the card with the good news to the home tabs, with or
 * without a mail address to register on the way. The path is the mail request, the code,
 * "UpdateUserEmail", "GetStart" and a fresh read of the member. The tests break it at one step
 * after another, and check by the requests and events received that nothing is done twice or
 * logged too early. An answer queued with `stage.next` has to be in place before the request it is
 * meant for.
 */
import type { Page } from "@playwright/test";
import sharp from "sharp";
import type { MemberChange } from "../../server/control/memberRecord";
import { enterQuietly } from "../stage/entering";
import { button } from "../stage/finding";
import { eventsLike } from "../stage/log";
import { pressBack } from "../stage/phone";
import { alertBox, answerAlert, homeTabs, screen } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { enterCode } from "./login";

test.use({ hasSeenSearchWelcome: true });

test.use({ permissions: ["notifications"] });

const address = "taro@example.jp";
const addressField = (page: Page) => page.getByRole("textbox", { name: "メールアドレス" });

/**
 * The given fields come last and so win over the defaults: `{ email: null }` gives a member who
 * still has to register an address.
 */
async function enterPassed(page: Page, stage: Stage, fields: MemberChange = {}) {
  const id = await enterQuietly(page, stage, { status: "Passed", email: "passed@example.jp", ...fields });
  await expect(screen(page, "Passed")).toBeVisible();
  return id;
}

/**
 * Returns after the press without waiting for the mail, so the caller handles whatever comes next,
 * be it the code form or an alert.
 */
async function askForMail(page: Page, email = address) {
  await addressField(page).fill(email);
  await button(page, "次へ進む").click();
}

test("a man who passes registers his address once, although the first start fails", async ({ page, stage }) => {
  const userId = await enterQuietly(page, stage, { status: "Rescreening", identificationStatus: "None", email: null });
  await expect(screen(page, "Screening")).toBeVisible();
  await stage.review({ userId, what: "screening", passed: true });
  await expect(page.getByText("おめでとうございます")).toBeVisible();
  await expect(page.getByText("本日、上位10.0%の登録者です")).toBeVisible();

  await button(page, "メールアドレスを登録してはじめる").click();
  await expect(addressField(page)).toBeFocused();
  await addressField(page).fill("taro@example");
  await expect(page.getByText("メールアドレスが不正です")).toBeVisible();
  await expect(button(page, "次へ進む")).toBeDisabled();
  await askForMail(page);

  await expect(page.getByText(`${address} 宛にメールで認証コードを送りました`)).toBeVisible();
  // Typed without choosing a field, so this also needs the code field to have the focus. Five
  // digits are one too few, and the button stays disabled.
  await page.keyboard.type("12345");
  await expect(page.getByText("認証コードが不正です")).toBeVisible();
  await expect(button(page, "次へ進む")).toBeDisabled();
  await enterCode(page, "000000");
  await answerAlert(page, "認証コードが正しくありません。");

  await enterCode(page);
  // Queued before the success alert is answered, so that the start which follows meets the
  // failure.
  await stage.next("GetStart", { status: 500 });
  await answerAlert(page, "メールアドレスを設定しました");
  await answerAlert(page, "通信に失敗しました。");
  await button(page, "次へ進む").click();
  await expect(homeTabs(page)).toBeVisible();

  expect(await stage.member(userId)).toMatchObject({ email: address, status: "Unidentified" });
  // One for the wrong code and one for the right one. The press after the failed start repeats the
  // start, not the address.
  expect(await stage.received("UpdateUserEmail")).toHaveLength(2);
  // The order counts too: one mail, then for each of the two codes its sending and its outcome.
  await expect
    .poll(() => eventsLike(stage, /email/))
    .toEqual([
      "send_email_verification_mail",
      "send_email_verification_code",
      "email_verification_failed",
      "send_email_verification_code",
      "email_verification_succeeded",
    ]);
});

test("a stored address is a success even when the member cannot be read afterwards", async ({ page, stage }) => {
  await enterPassed(page, stage, { email: "" });
  await button(page, "メールアドレスを登録してはじめる").click();
  await askForMail(page);
  // Queued just before the code, so that it hits the read after the address is stored and not an
  // earlier one.
  await stage.next("CurrentUser", { status: 500 });
  await enterCode(page);
  await answerAlert(page, "メールアドレスを設定しました");
  await expect(homeTabs(page)).toBeVisible();
});

test("an address whose answer was lost is not asked for again", async ({ page, stage }) => {
  await enterPassed(page, stage, { email: null });
  await button(page, "メールアドレスを登録してはじめる").click();
  await askForMail(page);
  // The address is stored but the answer does not arrive, and the read that could have told fails
  // as well. The next press must find this out by itself, since one "UpdateUserEmail" is all that
  // may be received.
  await stage.next("UpdateUserEmail", { lost: true });
  await stage.next("CurrentUser", { network: true });
  await enterCode(page);
  await answerAlert(page, "通信に失敗しました。");

  await button(page, "次へ進む").click();
  await answerAlert(page, "メールアドレスを設定しました");
  await expect(homeTabs(page)).toBeVisible();
  expect(await stage.received("UpdateUserEmail")).toHaveLength(1);
});

test("a mail that does not come: refusal, advice with the resend, and the way back", async ({ page, stage }) => {
  const advice = page.getByText("再送信後も届かない場合");
  const resend = page.getByRole("link", { name: "再送信" });
  await stage.addMember({ email: "taken@example.jp" });
  await enterPassed(page, stage, { email: null });
  await button(page, "メールアドレスを登録してはじめる").click();
  await askForMail(page, "taken@example.jp");
  await answerAlert(page, "このメールアドレスは使用できません");
  await askForMail(page);
  await expect(resend).toBeVisible();
  await expect(advice).toBeHidden();

  await stage.next("SendVerificationCodeToEmail", { status: 500 });
  await resend.click();
  await answerAlert(page, "認証コードの送信に失敗しました。");
  await expect(advice).toBeVisible();

  // The hold keeps this resend under way, so that the second press falls into it.
  await stage.next("SendVerificationCodeToEmail", { hold: "mail" });
  await resend.click();
  // The overlay stops a finger, so this press goes past it.
  await resend.dispatchEvent("click");
  await stage.release("mail");
  await answerAlert(page, "認証コードを再送信しました");
  await expect(advice).toBeVisible();
  // The taken address, the own one, the failed resend and the held one make four. The press during
  // the hold adds none.
  expect(await stage.received("SendVerificationCodeToEmail")).toHaveLength(4);

  await pressBack(page);
  await expect(addressField(page)).toHaveValue(address);
  await pressBack(page);
  await expect(screen(page, "Passed")).toBeVisible();
});

// The ages lie on both sides of the limit: a man of 40 still counts for the "25_40y" event, one of
// 41 does not. A woman of 30 does not either, though her age would fit.
for (const { gender, age, events } of [
  { gender: "Man", age: 40, events: ["_by_man", "_by_25_40y_man"] },
  { gender: "Man", age: 41, events: ["_by_man"] },
  { gender: "Woman", age: 30, events: ["_by_woman"] },
] as const) {
  test(`the start of a ${gender} of ${age} is measured, also without the offers`, async ({ page, stage }) => {
    await enterPassed(page, stage, { gender, age });
    await stage.next("CurrentUserOffers", { status: 500 });
    await button(page, "早速はじめる").click();
    await expect(homeTabs(page)).toBeVisible();
    // The empty ending stands for the plain "passed_screening", so a man of 40 gives three events.
    // Both sides are sorted, as their order does not matter here.
    await expect
      .poll(async () => (await eventsLike(stage, /^passed_screening/)).sort())
      .toEqual(["", ...events].map((ending) => `passed_screening${ending}`).sort());
  });
}

test("a start that could not be read back is told, and the next press makes it", async ({ page, stage }) => {
  await enterPassed(page, stage);
  // Held and failing at once: the start has succeeded on the server while the app still waits to
  // read the member. The Enter press falls into that gap and must not send another start, so the
  // two received at the end are the first press and the last.
  await stage.next("CurrentUser", { status: 500, hold: "read" });
  await button(page, "早速はじめる").click();
  await expect.poll(() => stage.received("GetStart")).toMatchObject([{ outcome: "ok" }]);
  await button(page, "早速はじめる").press("Enter");
  await stage.release("read");
  await answerAlert(page, "通信に失敗しました。");
  expect(await eventsLike(stage, /^passed_screening/)).toEqual([]);

  await button(page, "早速はじめる").click();
  await expect(homeTabs(page)).toBeVisible();
  expect(await stage.received("GetStart")).toHaveLength(2);
});

test("a start whose sign-in is refused asks for a new login, and says nothing else", async ({ page, stage }) => {
  await enterPassed(page, stage);
  await stage.next("GetStart", { error: { message: "Unauthorized" } });
  await button(page, "早速はじめる").click();
  await answerAlert(page, "再ログインが必要です");
  await expect(screen(page, "Welcome")).toBeVisible();
  await expect(alertBox(page)).toBeHidden();
});

for (const [which, then, rate] of [
  ["today's rate", { answer: { todaysPassedRate: "8.4" } }, "8.4"],
  ["the usual rate when today's cannot be read", { status: 500 }, "10.0"],
] as const) {
  test(`the card names ${which}`, async ({ page, stage }) => {
    // Queued before the member enters, because the card asks for the rate when it opens.
    await stage.next("TodaysPassedRate", then);
    await enterPassed(page, stage);
    await expect(page.getByRole("progressbar")).toBeHidden();
    await expect(page.getByText(`本日、上位${rate}%の登録者です`)).toBeVisible();
    await expect(alertBox(page)).toBeHidden();
  });
}

test("the card is shared as a picture, and only a share that went out is logged", async ({ page, stage }) => {
  const endings = ["AbortError", "NotAllowedError", undefined];
  const offered: { text: string; picture: number[] }[] = [];
  // `push` gives the new length, so the first share gets `endings[0]`, "AbortError", and the third
  // gets undefined, which lets it succeed.
  await page.exposeFunction("offer", (share: (typeof offered)[number]) => endings[offered.push(share) - 1]);
  // Has to be set before the member enters, as an init script runs only in pages loaded after it.
  // The picture is turned into plain numbers because bytes must cross from the browser to the test
  // as simple data.
  await page.addInitScript(() => {
    navigator.share = async ({ text, files } = {}) => {
      const picture = [...new Uint8Array(await files![0]!.arrayBuffer())];
      const failure = await Reflect.get(window, "offer")({ text, picture });
      if (failure) throw new DOMException("Not shared", failure);
    };
  });
  await enterPassed(page, stage);

  for (let shares = 1; shares <= endings.length; shares++) {
    // A press counts only once the share before it has ended.
    await expect(async () => {
      // The guard stops a retry from pressing again once this round's share has arrived, which
      // would use up the next ending.
      if (offered.length < shares) await page.getByRole("link", { name: "シェアする" }).click();
      await expect.poll(() => offered).toHaveLength(shares);
    }).toPass();
  }
  // A single entry for three shares: the aborted one and the refused one leave no log.
  await expect
    .poll(() => stage.received("CreateUserEventLog"))
    .toMatchObject([
      { variables: { userEventLogInput: { eventName: "SharePassedScreeningScreen", screenName: "Passed" } } },
    ]);
  await expect(alertBox(page)).toBeHidden();

  const { text, picture } = offered[0]!;
  expect(text).toMatch(/^マッチングアプリ「ヴェルモリア」の審査通過しました！\nhttps:\/\/\S+$/);
  const card = sharp(Buffer.from(picture));
  // A picture of one flat colour has an entropy of 0, so the threshold shows that something was
  // drawn on the card.
  const { isOpaque, entropy } = await card.stats();
  expect(isOpaque).toBe(true);
  expect(entropy, "more than a plain ground").toBeGreaterThan(3);
});
