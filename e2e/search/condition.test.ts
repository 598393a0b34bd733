/*
 * Walks through the search form, from the grid's header button to the saved condition and back to
 * the grid. A walk sets fields by drag, key or tick, presses search, and then compares three
 * things: the input that the stage received, the members that the server finds for the same
 * member, and what the form shows when it is opened again. The later walks take members whose plan
 * or identity check locks parts of the form.
 */
import type { Page } from "@playwright/test";
import { addQuietMember, enterAs, enterQuietly } from "../stage/entering";
import { button, checkbox, headerButton, text } from "../stage/finding";
import { drag } from "../stage/fingers";
import { expectScreenOpened, inputsOf } from "../stage/log";
import { alertBox, answerAlert, overlay, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { expectGridToBegin, expectLit, serverResults, unverifiedWoman, woman } from "./grid";

const ages = (page: Page) => page.getByRole("group", { name: "年齢" });
const thumb = (page: Page, end: "下限" | "上限") => page.getByRole("slider", { name: `年齢の${end}` });

/** The ages have 49 steps, over the form's width less one thumb. */
const steps = (count: number) => ({ x: (count * (350 - 24)) / 49 });

async function openForm(page: Page) {
  await headerButton(page, "絞り込み").click();
  await expect(title(page, "絞り込み")).toBeVisible();
}

/**
 * Waits for the form to close, which a refused save does not let happen. The walk that expects a
 * refusal therefore presses the button itself.
 */
async function search(page: Page) {
  await button(page, "検索する").click();
  await expect(title(page, "絞り込み")).toBeHidden();
}

test("a saved condition narrows the grid and comes back in the form; a reset alone saves nothing", async ({
  page,
  stage,
}) => {
  const member = await enterQuietly(page, stage, woman);
  await expectLit(headerButton(page, "絞り込み"), false);
  await openForm(page);
  // The lower thumb starts at 気にしない, one step below 18, so 13 steps lead to 30. At 326 / 49 pixels
  // a step, the drag is about 86 pixels long.
  await drag(thumb(page, "下限"), steps(13));
  await expect(ages(page)).toContainText("30歳〜");
  const residence = page.getByRole("button", { name: /^居住地/ });
  await residence.click();
  // 京都 is ticked and then unticked. The other two are saved in the order of choice, Osaka first,
  // while the form names Tokyo first.
  for (const prefecture of ["大阪", "京都", "東京", "京都"]) await checkbox(page, prefecture).click();
  await button(page, "閉じる").click();
  await expect(residence).toContainText("東京, 大阪");
  await page.getByRole("switch", { name: "本人確認" }).click();
  await search(page);

  const [{ searchCondition } = {}] = await inputsOf(stage, "updateSearchUserCondition");
  expect(searchCondition).toMatchObject({
    ageFrom: 30,
    ageTo: 1000,
    residencePrefectures: ["Osaka", "Tokyo"],
    isIdentified: true,
  });
  expect(Object.keys(searchCondition!)).toHaveLength(30);
  expect(searchCondition).not.toHaveProperty("isHighDatingIntent");
  // Has to follow the save, because the server searches with the condition it holds at that
  // moment. serverResults reads on to the last page, so a length below 30 is that of the whole
  // result.
  const { ids } = await serverResults(stage, member);
  expect(ids.length).toBeLessThan(30);
  await expectGridToBegin(page, ids);
  await expectLit(headerButton(page, "絞り込み"));

  await openForm(page);
  await expect(ages(page)).toContainText("30歳〜");
  await expect(page.getByRole("switch", { name: "本人確認" })).toBeChecked();
  await page.getByRole("link", { name: "条件をリセット" }).click();
  await expect(ages(page)).toContainText("気にしない");
  // Closing in place of searching leaves the reset unsaved: the grid keeps its narrowed members,
  // and the count of saves stays at one.
  await button(page, "閉じる").click();
  await expectGridToBegin(page, ids);
  await expect.poll(() => stage.received("updateSearchUserCondition")).toHaveLength(1);
});

test("the thumbs never meet, and a swipe upwards from one only scrolls the form", async ({ page, stage }) => {
  await enterQuietly(page, stage, woman);
  await openForm(page);
  // That is more than the 49 steps there are, so the upper thumb stops at 18, one step above the
  // lower. Twelve steps up make 30. The lower thumb, sent 30 steps towards 47, then stops at 29.
  await drag(thumb(page, "上限"), steps(-52));
  await expect(ages(page)).toHaveText("年齢18歳");
  await drag(thumb(page, "上限"), steps(12));
  await expect(ages(page)).toHaveText("年齢〜30歳");
  await drag(thumb(page, "下限"), steps(30));
  await expect(ages(page)).toHaveText("年齢29歳〜30歳");

  await drag(page.getByRole("slider", { name: "身長の下限" }), { x: 20, y: -220 });
  await expect(ages(page)).not.toBeInViewport();
  await expect(page.getByRole("group", { name: "身長" })).toContainText("気にしない");
});

test("the arrow keys move a thumb too, and it says where it stands", async ({ page, stage }) => {
  await enterQuietly(page, stage, woman);
  await openForm(page);
  await expect(thumb(page, "下限")).toHaveAttribute("aria-valuetext", "気にしない");
  for (const key of ["ArrowRight", "ArrowUp", "ArrowUp", "ArrowLeft"]) await thumb(page, "下限").press(key);
  await expect(thumb(page, "下限")).toHaveAttribute("aria-valuetext", "19歳");
  await expect(ages(page)).toHaveText("年齢19歳〜");
});

test("a refused save keeps the form, and a failed reading does not make a save look failed", async ({
  page,
  stage,
}) => {
  const member = await enterQuietly(page, stage, woman);
  await openForm(page);
  await drag(thumb(page, "下限"), steps(18));
  await stage.next("updateSearchUserCondition", { error: { message: "混雑中" } });
  await button(page, "検索する").click();
  await answerAlert(page, "エラーが発生しました");
  await expect(ages(page)).toContainText("35歳〜");
  await expect(overlay(page)).toHaveCount(0);

  await stage.next("SearchUsers", { status: 500 });
  // The member's record goes on failing, so the 35 in the form that is opened again has to hold
  // without a fresh reading of it.
  await stage.next("CurrentUser", { status: 500 }, { times: 99 });
  await search(page);
  await expectGridToBegin(page, (await serverResults(stage, member)).ids);
  await expect(alertBox(page)).toBeHidden();
  await openForm(page);
  await expect(ages(page)).toContainText("35歳〜");
});

test("a job chosen on its own page counts, and a search that finds nobody leads back to the form", async ({
  page,
  stage,
}) => {
  await stage.settings({ searchResultLimit: 0 });
  await enterQuietly(page, stage, { memberStatus: "Gold" });
  await expect(text(page, "該当のお相手がいません")).toBeVisible();
  await expect(headerButton(page, "並び替え")).toBeHidden();
  // With nobody found, this button stands in the empty grid and opens the form, although the
  // form's own button has the same name.
  await button(page, "検索する").click();

  const jobs = page.getByRole("group", { name: "職業" });
  await expect(jobs.getByRole("checkbox")).toHaveCount(7);
  await button(jobs, "さらに見る").click();
  await expect(title(page, "職業")).toBeVisible();
  await checkbox(page, "秘書").click();
  await button(page, "閉じる").click();
  await expect(jobs).toBeVisible();
  await expect(jobs).not.toContainText("気にしない");
  await expect(text(page, "プラチナプラン限定")).toBeHidden();
});

test("a saved job that is no longer offered shows all the same, and can be taken out", async ({ page, stage }) => {
  const userSettingPreference = { searchCondition: { jobCategoryIds: [3] } };
  await enterQuietly(page, stage, { memberStatus: "Gold", userSettingPreference });
  await openForm(page);
  await expect(checkbox(page, "フリーター")).toBeChecked();
  await checkbox(page, "フリーター").click();
  await search(page);
  // Arrays are compared with their lengths here: exactly one save was sent, and its list of jobs
  // is empty.
  expect(await inputsOf(stage, "updateSearchUserCondition")).toMatchObject([
    { searchCondition: { jobCategoryIds: [] } },
  ]);
});

test("a man whose plan has run out can lift the condition of better days", async ({ page, stage }) => {
  const member = await addQuietMember(stage, { memberStatus: "Gold" });
  // Read before the ages are saved for this member: it is the list without that condition, to
  // which the grid must return once it is lifted.
  const { ids } = await serverResults(stage, member);
  await stage.changeMember(member, {
    memberStatus: "Free",
    userSettingPreference: { searchCondition: { ageFrom: 45, ageTo: 50 } },
  });
  await enterAs(page, stage, member);
  await openForm(page);
  await expect(ages(page)).toContainText("気にしない");
  // The search can be pressed although the form shows no ages, because the old condition is still
  // saved. When the form is opened after that, nothing is left to lift and the button is disabled.
  await search(page);
  await expectGridToBegin(page, ids);
  await expectLit(headerButton(page, "絞り込み"), false);
  await openForm(page);
  await expect(button(page, "検索する")).toBeDisabled();
});

test("a locked block leads to what the member lacks", async ({ page, stage }) => {
  // Three members enter in turn. The one entered without a plan is led to GoldMember, the Gold one
  // can tick スリム but is led to UpgradePlatinum for the rest, and the unverified woman is led to
  // the identity check.
  const featureFlags = { featureFlagPlatinumPlan: true };
  await enterQuietly(page, stage, { featureFlags });
  await openForm(page);
  await expect(button(page, "検索する")).toBeDisabled();
  await expect(page.getByRole("switch", { name: "本人確認" })).toBeDisabled();
  await button(page, "有料プランで絞り込む").click();
  await expectScreenOpened(stage, "GoldMember");

  await enterQuietly(page, stage, { memberStatus: "Gold", featureFlags });
  await openForm(page);
  await checkbox(page, "スリム").click();
  await expect(checkbox(page, "スリム")).toBeChecked();
  await button(page, "プラチナプランで絞り込む").click();
  await expectScreenOpened(stage, "UpgradePlatinum");

  await enterQuietly(page, stage, unverifiedWoman);
  await openForm(page);
  await expect(text(page, "絞り込みを利用するには本人確認書類の提出が必要です")).toBeVisible();
  await button(page, "本人確認をして絞り込む").click();
  await expect(text(page, "気になるお相手を 検索することができます")).toBeVisible();
});
