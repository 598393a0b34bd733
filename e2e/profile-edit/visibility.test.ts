/*
 * Covers what a member can hide: photos, company name, friends' comments and the celebrity badge.
 * Most tests open the editor, flip a box or switch, save, and compare the form sent or the member
 * stored on the stage. Several change the member from outside or make readings fail, to show whose
 * value wins: an edit of this member outlasts a reading, while an item left alone follows the
 * server. Which boxes and options appear depends on the member, so the tests start from different
 * ones.
 */
import type { Page } from "@playwright/test";
import { checkbox, field, text } from "../stage/finding";
import { leaveAndReturn } from "../stage/phone";
import { settled } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { editButton, hana, openEditor, row, savedForms, saveLink, taro } from "./editorSteps";

const secretBox = (page: Page) => checkbox(page, "写真を秘密にする");
/**
 * Both boxes have names ending in the same words, so this one is looked up by its longer name.
 */
const untilMatchedBox = (page: Page) => page.getByRole("checkbox", { name: "マッチングするまで写真を秘密にする" });
const chosenOption = (page: Page) => page.getByRole("radio", { checked: true });

/**
 * Waits for the preview's edit button, so a caller may read the sent forms or edit again straight
 * away.
 */
async function save(page: Page) {
  await saveLink(page).click();
  await expect(editButton(page)).toBeVisible();
}

test("a secret that he could not get back is given up only after a question", async ({ page, stage }) => {
  const question = page.getByText("設定を変更しますか？");
  await openEditor(page, stage, taro({ userSetting: { profileImagePublicSetting: "Private" } }));

  await secretBox(page).click();
  await expect(question).toBeVisible();
  await settled(page);
  // Escape must not close the question, since the button pressed next is part of it.
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "そのままにする" }).click();
  await expect(question).toBeHidden();
  await expect(secretBox(page)).toBeChecked();
  // Declining leaves the old choice whole: the box and also the option beneath it.
  await expect(chosenOption(page)).toHaveText("全員に秘密にする");

  await secretBox(page).click();
  await page.getByRole("button", { name: "変更する" }).click();
  await expect(question).toBeHidden();
  await expect(secretBox(page)).not.toBeChecked();
  // The options belong to the secret box and disappear with it.
  await expect(page.getByRole("radio")).toHaveCount(0);

  await save(page);
  expect(await savedForms(stage)).toMatchObject([{ profileImagePublicSetting: "All" }]);

  await editButton(page).click();
  // Having given up the full secret, he is offered only the one that lasts until a match, with no
  // options to pick from.
  await untilMatchedBox(page).click();
  await expect(untilMatchedBox(page)).toBeChecked();
  await expect(page.getByRole("radio")).toHaveCount(0);
});

test("a second save keeps the photos secret, although no reading has shown the first", async ({ page, stage }) => {
  const id = await openEditor(page, stage);
  await untilMatchedBox(page).click();
  await stage.next("CurrentUser", {}); // The one before the save.
  // From here on every reading fails, so the editor has to remember the first save by itself;
  // falling back on the last reading would make the photos public again.
  await stage.next("CurrentUser", { status: 500 }, { times: 100 });
  await save(page);

  await editButton(page).click();
  await row(page, "会社名").click();
  await field(page, "会社名（所属先）").fill("青空商事");
  // This saves the company name on its own screen and leads back to the editor, where the box must
  // still be checked.
  await saveLink(page).click();
  await expect(untilMatchedBox(page)).toBeChecked();
  await save(page);
  expect((await stage.member(id)).userSetting.profileImagePublicSetting).toBe("Matched");
});

test("a company's name stays as private as another phone has just made it", async ({ page, stage }) => {
  const id = await openEditor(page, stage);
  await row(page, "会社名").click();
  await field(page, "会社名（所属先）").fill("夕凪物産");
  // The change comes after the editor has read the member, so its own copy of this setting is out
  // of date when the name is saved. Sending that copy along would undo the other phone's choice.
  await stage.changeMember(id, { profile: { companyNamePublicSetting: "Private" } });
  await saveLink(page).click();
  await expect(row(page, "会社名")).toContainText("夕凪物産");
  expect((await stage.member(id)).profile.companyNamePublicSetting).toBe("Private");
});

test("a member with a plan hides her photos from everyone, unasked", async ({ page, stage }) => {
  await openEditor(page, stage, hana({ memberStatus: "Ladies" }));
  await secretBox(page).click();
  // Checking the box preselects the milder option; hiding from everyone takes a second choice, and
  // no question comes up.
  await expect(chosenOption(page)).toHaveText("マッチングしたお相手には公開する");
  await page.getByRole("radio", { name: "全員に秘密にする" }).click();

  await save(page);
  expect(await savedForms(stage)).toMatchObject([{ profileImagePublicSetting: "Private" }]);
});

test("friends' comments are hidden one by one, also one that arrives while editing", async ({ page, stage }) => {
  const switchOf = (friend: string) => page.getByRole("switch", { name: `${friend}さんの推薦を表示` });
  const comments = [
    { id: 501, nickname: "けん", comment: "約束を守る人です。" },
    { id: 502, nickname: "ゆい", comment: "料理が上手です。", isVisible: false, ambassadorReferralThemeId: 999 },
    { id: 503, nickname: "りく", comment: "よく笑う人です。" },
  ];
  const id = await openEditor(
    page,
    stage,
    taro({
      featureFlags: { featureFlagReferralComment: true },
      receivedAmbassadorReferralComments: comments.slice(0, 2),
    }),
  );
  await expect(page.getByText("この人のここがすごい!")).toHaveCount(1);
  await expect(switchOf("ゆい")).not.toBeChecked();
  await switchOf("ゆい").click();

  // The first one has meanwhile been hidden on another phone.
  const [first, ...others] = comments;
  // The list now also holds the third comment, which the editor had not seen when it opened. It
  // still lists the second as hidden, against the unsaved click above.
  await stage.changeMember(id, { receivedAmbassadorReferralComments: [{ ...first, isVisible: false }, ...others] });
  await leaveAndReturn(page);
  await switchOf("りく").click();
  await expect(switchOf("りく")).not.toBeChecked();

  await save(page);
  // 501 follows the other phone, 502 keeps the member's own click over the reading, and 503 was
  // switched off after it arrived.
  const referralCommentVisibility = [
    { commentId: 501, isVisible: false },
    { commentId: 502, isVisible: true },
    { commentId: 503, isVisible: false },
  ];
  expect(await savedForms(stage)).toMatchObject([{ referralCommentVisibility }]);
  // The pattern fits all three comments, so finding a single text proves that the other two are
  // hidden in the preview.
  await expect(text(page, /人です。|上手です。/)).toHaveText(["料理が上手です。"]);
});

test("a celebrity hides her badge", async ({ page, stage }) => {
  const badge = page.getByRole("switch", { name: "著名人バッジの表示" });
  const featureFlags = { featureFlagCelebrityBadgeVisibleSetting: true };
  await openEditor(page, stage, hana({ isCelebrityCertified: true, featureFlags }));
  await expect(badge).toBeChecked();
  await badge.click();

  await save(page);
  expect(await savedForms(stage)).toMatchObject([{ isCelebrityBadgeVisible: false }]);
  // The editor is opened again to see that the switch kept its new position after the save.
  await editButton(page).click();
  await expect(badge).not.toBeChecked();
});
