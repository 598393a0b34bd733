/*
 * Drives the start page, where an operator's decisions are made on cards and the app runs in a
 * frame beside them. Phones and stage calls create something to decide, a button on its card
 * decides it, and the result is read from the card's disappearance, the framed app or the member's
 * record. The page is not reloaded by the tests in between, so what shows up there has to arrive
 * by itself.
 */
import type { Page } from "@playwright/test";
import { SignUpWithPhoneDocument } from "~/api/generated";
import { enterAsSeeded } from "../stage/entering";
import { button } from "../stage/finding";
import { screen, tab } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { phone, picture, signUpAnswers } from "./phone";

test.use({ viewport: { width: 1280, height: 900 } });

/**
 * Finds a card by any text on it. The match is by substring, so the text must occur on one card
 * only; a count of 0 means the matter is settled.
 */
const cardOf = (page: Page, text: string) =>
  page.getByRole("list", { name: "the operator" }).getByRole("listitem").filter({ hasText: text });

test("a newcomer appears on the start page without a reload, and is admitted there", async ({ page, stage }) => {
  await page.goto("/start");
  // Chosen now but not sent until the end, so the choice has to outlast all the changes to the
  // list in between.
  await cardOf(page, "しゅん").getByRole("combobox").selectOption("Face is hidden");

  // The tags are part of the name. Were it put into the page as markup, they would vanish from the
  // text and the card would not be found.
  const nickname = "<b>はな</b>";
  const signUpWithPhoneInput = { ...signUpAnswers, nickname };
  const { data } = await phone(stage).ask(SignUpWithPhoneDocument, { signUpWithPhoneInput });
  const { user, accessToken } = data.signUpWithPhone;
  await expect(cardOf(page, nickname)).toContainText("Has not sent the application yet.");
  await expect(page.getByRole("list", { name: "Sign in as" }).getByRole("link").first()).toContainText(nickname);

  // The photo goes up before the application is sent.
  await phone(stage, accessToken).upload("/upload_files/profile_image", await picture(), { isMain: "true" });
  await stage.act(user.id, "ApplyForScreeningV2", { input: { profileImagePublicSetting: "All" } });
  await page.getByRole("link", { name: nickname }).click();
  await expect(cardOf(page, nickname).locator("[aria-current=true]")).toBeVisible();
  await expect(screen(page.frameLocator("iframe"), "Screening")).toBeVisible();
  let starts = 0;
  // Counts loads of the app's root address, that is, starts of the framed phone. It is attached
  // once the phone is open, so the first start is not included.
  page.on("request", (request) => (starts += Number(request.url() === `${stage.url}/`)));
  await cardOf(page, nickname).getByRole("button", { name: "Admit" }).click();
  // The decision about the member on the phone restarts it, exactly once.
  await expect.poll(() => starts).toBe(1);
  await expect(cardOf(page, nickname)).toHaveCount(0);
  expect((await stage.member(user.id)).status).toBe("Passed");

  // The reason was chosen before all this changed the list.
  await cardOf(page, "しゅん").getByRole("button", { name: "Turn down" }).click();
  await expect(cardOf(page, "しゅん")).toHaveCount(0);
  expect(await stage.member(5)).toMatchObject({ status: "Failed", screeningFailedReason: "FaceIsHidden" });
  expect(starts, "somebody else's result leaves the phone alone").toBe(1);
});

test("texts, tags and documents are decided one by one", async ({ page, stage }) => {
  await stage.act(3, "UpdateProfiles", { updateProfileInput: { companyName: "北斗", birthPrefectureDetail: "逗子" } });
  await stage.act(3, "CreateHobbyTag", { input: { name: '"盆栽"', hobbyTagCategoryId: 9 } });
  // Midnight of 1 December in Japan, which is why the session below is started with that date and
  // not with 30 November.
  await stage.changeMember(3, { birthday: "1990-11-30T15:00:00.000Z" });
  await stage.act(3, "CreateQuickTrustVerificationSession", { input: { birthday: "1990/12/01" } });
  await stage.act(3, "MarkQuickTrustIdentificationReturned");
  await stage.enter(page, { member: 3 });
  await page.goto("/start");

  for (const [text, name] of [
    ["北斗", "Turn down"],
    ["逗子", "Approve"],
    ["盆栽", "Approve"],
    ["Proof of identity", "Approve"],
  ] as const) {
    await cardOf(page, text).getByRole("button", { name }).click();
    // Waiting for the card to go before the next click keeps that click from landing on a list
    // that is still changing, and shows that each decision settles its own card only.
    await expect(cardOf(page, text)).toHaveCount(0);
  }
  await page.getByRole("button", { name: "press to open it" }).click();
  await expect(button(page.frameLocator("iframe"), /^本人確認 .*済$/)).toBeVisible();
  expect(await stage.member(3)).toMatchObject({
    status: "Active",
    profile: { companyNameForMe: { status: "Failed" }, birthPrefectureDetail: "逗子" },
  });
  // Searched by another member: once approved, the tag is there for everybody.
  expect((await stage.act(1, "SearchHobbyTags", { input: { keyword: "盆栽" } })).data.searchHobbyTags).toHaveLength(1);
});

test("what is bought on the web shows on the phone at once", async ({ page, stage }) => {
  // The plan is fixed here; the button pressed later names none.
  await stage.act(1, "SendAppSubscriptionToWebEmail", { plan: "gold-6" });
  await enterAsSeeded(page, stage, 1);
  await page.goto("/start");
  const phone = page.frameLocator("iframe");
  await tab(phone, "マイページ").click();
  // The state before the purchase, without which "ゴールド" below would prove nothing.
  await expect(button(phone, /^会員ステータス/)).toContainText("ノーマル");
  await page.getByRole("button", { name: "Buy on the web" }).click();
  await expect(button(phone, /^会員ステータス/)).toContainText("ゴールド");
});
