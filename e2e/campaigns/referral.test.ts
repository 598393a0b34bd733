/*
 * Walks through recommending a friend: sharing the code, then writing, changing and deleting a
 * comment on a friend who used it. Most tests start from enterWithReferral, which makes the
 * friend's link to the member before the app is opened. The comment tests fail or delay a single
 * request, to show whether the screen relies on the saved change or on the read that follows it.
 */
import type { Page, Route } from "@playwright/test";
import { refused } from "../news/steps";
import { addQuietMember, enterAs, enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { sent } from "../stage/log";
import { clipboardText, pressBack } from "../stage/phone";
import { answerAlert, overlay, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";

// Without these permissions the page could not write the clipboard, nor the test read it back.
test.use({ permissions: ["clipboard-read", "clipboard-write"] });

const field = (page: Page) => page.getByRole("textbox", { name: "推薦コメント" });
const commentBox = (page: Page) => page.getByTestId("ReferralComment");

/**
 * The order matters: the code must exist before the friend can apply it, and the friend must have
 * applied it before the member enters, so that the first read already has the friend.
 */
async function enterWithReferral(page: Page, stage: Stage) {
  const me = await addQuietMember(stage);
  const friend = (await stage.addMember({ profile: { nickname: "けん" } })).id;
  const { code } = (await stage.act(me, "GetOrCreateReferralCode", { type: "Ambassador" })).data
    .getOrCreateReferralCode;
  await stage.act(friend, "applyRewardCode", { code });
  await enterAs(page, stage, me, "ambassador-referral");
  return { friend, code };
}

test("the code is copied and shared", async ({ page, stage }) => {
  const { code } = await enterWithReferral(page, stage);
  await expect(page.getByTestId("ReferralCode")).toHaveText(code);
  // The pattern leaves the number of tickets and their length open, so other amounts still pass.
  await expect(text(page, /あなたとご友人に\d+枚\(.+分\)のチケットをプレゼント/)).toBeVisible();
  await button(page, "コピー").click();
  await answerAlert(page, "コピーしました");
  expect(await clipboardText(page)).toBe(code);
  await button(page, "コードをシェアする").click();
  // The share text needs the code on a line of its own. The bare code copied earlier has no such
  // line, so it cannot satisfy this check.
  await expect.poll(() => clipboardText(page)).toContain(`\n推薦コード：${code}\n`);
});

test("without a verified identity no code is asked for", async ({ page, stage }) => {
  await enterQuietly(page, stage, { status: "Unidentified", identificationStatus: "None", to: "ambassador-referral" });
  await expect(text(page, "利用には本人確認が必要です")).toBeVisible();
  await expect(button(page, "コードをシェアする")).toBeDisabled();
  expect(await sent(stage, "GetOrCreateReferralCode")).toEqual([]);
});

test("a comment survives a refusal, is changed after a question, and takes the prompt away", async ({
  page,
  stage,
}) => {
  const { friend } = await enterWithReferral(page, stage);
  await expect(text(page, "推薦したけんさんが審査を通過しました")).toBeVisible();
  await button(page, "入力").click();
  await button(page, "どんな人？").click();
  // A space, a full-width space and a line break: blank text counts as no comment.
  await field(page).fill(" 　\n");
  await expect(button(page, "送信")).toBeDisabled();

  await stage.next("CreateAmbassadorReferralComment", refused);
  await field(page).fill("誠実です");
  await button(page, "送信").click();
  await answerAlert(page, "エラーが発生しました");
  // An overlay that stayed after the refusal would block the second attempt, which sends the kept
  // text without typing it again.
  await expect(overlay(page).filter({ visible: true })).toBeHidden();
  await expect(field(page)).toHaveValue("誠実です");
  await button(page, "送信").click();
  await expect(commentBox(page)).toContainText("誠実です");

  await button(page, "編集").click();
  // The text is still the stored one, so there is nothing to send until it changes.
  await expect(button(page, "送信")).toBeDisabled();
  await field(page).fill("とても誠実です");
  await button(page, "送信").click();
  await answerAlert(page, "更新しますか？", "更新する");
  await expect(commentBox(page)).toContainText("とても誠実です");
  // Reads the server's own record. The list must hold exactly one comment, so the change has
  // replaced the first and not added a second.
  await expect
    .poll(async () => (await stage.member(friend)).receivedAmbassadorReferralComments)
    .toMatchObject([{ comment: "とても誠実です" }]);

  await pressBack(page);
  await expect(button(page, "けんさん")).toBeVisible();
  await expect(text(page, "推薦コメントを書きましょう")).toBeHidden();
});

test("a deleted comment is gone before the read after it has answered", async ({ page, stage }) => {
  await enterWithReferral(page, stage);
  await button(page, "けんさん").click();
  await button(page, "意外な一面").click();
  await field(page).fill("料理が得意です");
  await button(page, "送信").click();
  await expect(commentBox(page)).toBeVisible();

  // The read after the deletion is held and will fail in the end, so the comment can only vanish
  // because of the deletion itself.
  await stage.next("AmbassadorReferralComment", { network: true, hold: "read" });
  await button(page, "削除").click();
  await answerAlert(page, "削除しますか？", "削除する");
  await expect(commentBox(page)).toBeHidden();
  await stage.release("read");
});

test("a comment that is stored after its screen was left shows under the themes", async ({ page, stage }) => {
  await enterWithReferral(page, stage);
  await button(page, "けんさん").click();
  await button(page, "意外な一面").click();
  await field(page).fill("料理が得意です");
  // GraphQL operations share one address, so the body tells them apart. The request that creates
  // the comment is kept hanging and the others go on.
  const sending = new Promise<Route>((resolve) => {
    void page.route("**/graphql", (route) =>
      route.request().postData()?.includes("CreateAmbassadorReferralComment") ? resolve(route) : route.continue(),
    );
  });
  await button(page, "送信").click();
  const request = await sending;
  await pressBack(page);
  // Waits for the second read, made while the comment is not yet stored. That read cannot be what
  // brings the comment to the screen.
  await expect.poll(() => sent(stage, "AmbassadorReferralComment")).toHaveLength(2);

  await request.continue();
  await expect(commentBox(page)).toContainText("料理が得意です");
  await expect(overlay(page).filter({ visible: true })).toBeHidden();
  // The late answer must update the themes in place, without moving the member to another screen.
  await expect(title(page, "推薦テーマ")).toBeVisible();
});

test("themes that could not be read can be asked for again", async ({ page, stage }) => {
  // The large count keeps repeated reads from using up the failure before 再試行 is pressed.
  await stage.next("Master", { network: true }, { times: 99 });
  await enterWithReferral(page, stage);
  await button(page, "けんさん").click();
  await expect(button(page, "再試行")).toBeVisible();
  // Zero times puts an end to the failures set above, so the retry gets a real answer.
  await stage.next("Master", {}, { times: 0 });
  await button(page, "再試行").click();
  await expect(button(page, "意外な一面")).toBeVisible();
});
