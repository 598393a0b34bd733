/*
 * Checks the choice of up to three partner jobs in trust mode. The tests enter as a man with
 * proven income, open the list, tick jobs and save, then compare the tags on screen with the ids
 * in the member's record. Held and failing requests show that neither a slow reading nor a refused
 * save loses the choice.
 */
import type { Page } from "@playwright/test";
import { enterQuietly } from "../stage/entering";
import { button, checkbox, text } from "../stage/finding";
import { alertBox, answerAlert } from "../stage/screens";
import { expect, test } from "../stage/walk";

const certified = { incomeConfirmationStatus: "Passed", to: "/trust-mode" } as const;
const choose = "マッチングしたいお相手の職業を選ぶ";
const save = (page: Page) => page.getByRole("link", { name: "保存" });
const litTags = (page: Page) => page.getByRole("checkbox", { checked: true });

test("the saved choice is never lost: not to an early tap, nor to a failed save", async ({ page, stage }) => {
  // Until the saved ids arrive, ticking and saving are disabled; a save at this point could
  // overwrite 39 and 33.
  await stage.next("SelectedJobCategoryIdsForTrustMode", { hold: "list" });
  await stage.next("UpdateTrustModeSelectedJobCategories", { status: 500 });
  const id = await enterQuietly(page, stage, { ...certified, trustModeJobCategoryIds: [39, 33] });
  await button(page, choose).click();
  await expect(checkbox(page, "医師")).toBeDisabled();
  await expect(save(page)).toBeDisabled();

  await stage.release("list");
  await expect(litTags(page)).toHaveCount(2);
  await checkbox(page, "医師").click();
  await save(page).click();
  await answerAlert(page, "更新に失敗しました");
  await expect(litTags(page)).toHaveCount(3);

  // The readings after the save fail, so the new job must appear without their help.
  await stage.next("SelectedJobCategoryIdsForTrustMode", { status: 500 }, { times: 9 });
  await save(page).click();
  await expect(button(page, choose)).toBeVisible();
  await expect(text(page, /^医師$/)).toBeVisible();
  await expect(alertBox(page)).toBeHidden();
  await expect.poll(async () => (await stage.member(id)).trustModeJobCategoryIds).toEqual([39, 33, 4]);
});

test("a failed reading offers a retry, and only a fourth job on offer is one too many", async ({ page, stage }) => {
  // An id that is not on offer. It does not count towards the three, and the record at the end no
  // longer contains it.
  const retired = 3;
  await stage.next("SelectedJobCategoryIdsForTrustMode", { status: 500 });
  const id = await enterQuietly(page, stage, { ...certified, trustModeJobCategoryIds: [retired] });
  await button(page, "再試行").click();
  await expect(text(page, "まだ選択していません")).toBeVisible();

  await button(page, choose).click();
  for (const name of ["医師", "看護師", "秘書", "弁護士"]) await checkbox(page, name).click();
  await expect(page.locator("[aria-live]", { hasText: "職業は3つまでしか選択できません" })).toBeVisible();
  // A fourth tick is accepted but blocks both ways of saving until one is taken back.
  for (const control of [save(page), button(page, "職業を選ぶ (4/3)")]) await expect(control).toBeDisabled();

  await checkbox(page, "秘書").click();
  await button(page, "職業を選ぶ (3/3)").click();
  await expect(button(page, choose)).toBeVisible();
  await expect(text(page, /^(医師|看護師|秘書|弁護士)$/)).toHaveText(["医師", "看護師", "弁護士"]);
  // The ids follow the order of the taps, with 秘書 left out.
  expect((await stage.member(id)).trustModeJobCategoryIds).toEqual([4, 39, 15]);
});
