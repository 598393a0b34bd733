/*
 * Checks what the body of a profile shows to different viewers: the sections and their order,
 * empty states, facts that only a partner sees, and job data that arrives late. All tests but the
 * first go through look, which enters the stage as one member and opens the profile of another, or
 * the viewer's own with "me". They then read the page through the locators it returns. Playwright
 * resolves a locator anew at each use, so one taken from a first look still works after a second
 * look has changed the viewer.
 */
import { expect, test } from "../stage/walk";
import { expectPicture, look, samples } from "./looking";

test("a profile with everything set shows every section, in order", async ({ page }) => {
  await page.goto("/workbench/#profile");
  await page.getByLabel("見られる人").fill(String(samples.everythingSet));
  await page.getByRole("button", { name: "表示する" }).click();

  await expect(page.getByRole("heading", { name: "そうすけ" })).toBeVisible();
  await expectPicture(page.getByRole("img", { name: "写真 1/3" }));
  // An exact match keeps a short fact such as 33歳 from being found inside a longer text, and
  // first() avoids Playwright's strict-mode error where a fact stands in more than one place.
  for (const fact of ["33歳", "東京都", "建築士 (住宅設計) / 青葉設計", "1000~1200万", "メッセージから"]) {
    await expect(page.getByText(fact, { exact: true }).first()).toBeVisible();
  }
  // Given a list, toHaveText compares both length and order, so a missing, extra or moved section
  // fails here.
  await expect(page.getByRole("heading", { level: 2 })).toHaveText([
    "認証",
    "自己紹介",
    "ご友人からの推薦",
    "趣味・興味",
    "近況",
    "基本情報",
    "仕事・学歴",
    "ライフスタイル",
    "恋愛・結婚",
  ]);
  await expect(page.getByRole("listitem")).toHaveCount(28);
  await expect(page.getByRole("img", { name: "職業証明済み" })).toBeVisible();
});

test("a profile with nothing set has two short sections and the default avatar", async ({ page, stage }) => {
  const { titles, photo } = await look(page, stage, { at: samples.nothingSet });
  await expect(titles).toHaveText(["認証", "自己紹介"]);
  await expect(page.getByText("まだありません")).toBeVisible();
  await expect(page.getByText("未入力")).toBeVisible();
  await expect(photo).toHaveAttribute("src", /default-avatar/);
  await expectPicture(photo);
});

test("long texts stay within the screen, and the crown keeps its place", async ({ page, stage }) => {
  const { row } = await look(page, stage, { at: samples.longTexts });
  for (const part of [
    page.getByRole("img", { name: "トップヴェルモリア" }),
    page.getByText("long-address"),
    row("学校名").getByText("湘南"),
  ]) {
    // The right edge counts, not the width alone: a part at x 300 with width 80 ends at 380 and
    // fails, though it is narrow.
    const { x, width } = (await part.boundingBox())!;
    expect(x + width).toBeLessThanOrEqual(370);
  }
});

test("a company kept for matches is named to a partner only", async ({ page, stage }) => {
  const stranger = await stage.addMember({ gender: "Woman" });
  const { row } = await look(page, stage, { as: stranger.id, at: samples.matchedWithBoth });
  await expect(row("会社名")).toContainText("マッチングしたら公開");
  // The exact match leaves out a combined text such as 大手企業 / みなと商事, so two hits mean that both
  // places show the stranger no company name.
  await expect(page.getByText("大手企業", { exact: true })).toHaveCount(2);

  // Without "as", look falls back to samples.identifiedWoman, so this second visit is the
  // partner's view.
  await look(page, stage, { at: samples.matchedWithBoth });
  await expect(row("会社名")).toContainText("みなと商事");
  await expect(page.getByText("大手企業 / みなと商事")).toBeVisible();
});

test("the job appears when the catalogue arrives after the profile", async ({ page, stage }) => {
  // The hold has to be set before look, because opening the page sets off the request. look still
  // returns, as the 認証 heading does not wait for the catalogue.
  await stage.next("Master", { hold: "catalogue" });
  const { row } = await look(page, stage, { at: samples.threePhotos });
  await expect(row("職業")).toBeHidden();
  await stage.release("catalogue");
  await expect(row("職業")).toContainText("大手企業");
});

test("shared hobbies stand out, but not on one's own profile", async ({ page, stage }) => {
  await look(page, stage, { at: samples.sharedTags });
  await expect(page.getByText("コーヒー")).toHaveCSS("font-weight", "600");
  await expect(page.getByText("ゴルフ")).toHaveCSS("font-weight", "400");

  // The viewer is the same member as above, since "as" is left out both times. Only the profile
  // changes.
  await look(page, stage, { at: "me" });
  await expect(page.getByText("コーヒー")).toHaveCSS("font-weight", "400");
  await expect(page.getByRole("img", { name: "年収証明 未完了" })).toBeVisible();
});

test("a celebrity's hidden badge is hidden from viewers who have that feature", async ({ page, stage }) => {
  const plate = page.getByRole("img", { name: "CelebrityCertification" });
  await look(page, stage, { as: samples.unidentifiedWoman, at: samples.shyCelebrity });
  await expect(plate).toBeVisible();
  await look(page, stage, { at: samples.shyCelebrity });
  await expect(plate).toBeHidden();
});

test("the help on certifications invites only a viewer who lacks one", async ({ page, stage }) => {
  const { button } = await look(page, stage, { at: samples.threePhotos });
  await button("認証について").click();
  await expect(page.getByText("実在の人物であることが確認されています")).toBeVisible();
  // The help text was awaited first, so the dialog is open by now and the missing button means
  // something. Before that, toBeHidden would pass on an empty page.
  await expect(button("あなたも認証する")).toBeHidden();
  await button("閉じる").click();
  await expect(page.getByRole("dialog")).toBeHidden();

  // This man has passed the income check alone, and that is not enough to keep the invitation
  // away.
  const man = await stage.addMember({ gender: "Man", incomeConfirmationStatus: "Passed" });
  await look(page, stage, { as: man.id, at: samples.identifiedWoman });
  await button("認証について").click();
  await button("あなたも認証する").click();
  await expect(page.getByRole("heading", { name: "各種証明" })).toBeVisible();
  await expect(page.getByRole("dialog")).toBeHidden();
});
