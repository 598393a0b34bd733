// What the walks of the account have in common.
import type { Page } from "@playwright/test";
import { completeWheel } from "../profile-edit/editorSteps";
import { serverResults } from "../search/grid";
import { button } from "../stage/finding";
import { answerAlert } from "../stage/screens";
import type { Stage } from "../stage/stage";

/** A row of a menu, whatever follows its label. */
export const row = (page: Page, label: string) => button(page, new RegExp(`^${label}`));

export async function choose(page: Page, title: string, label: string) {
  await row(page, `${title} `).click();
  await completeWheel(page, title, label);
}

/** From the settings menu to the first step. */
export async function beginWithdrawal(page: Page) {
  await row(page, "お問い合わせ").click();
  await choose(page, "お問い合わせカテゴリ", "退会する");
  await answerAlert(page, "退会手続きへ進みますか？");
}

export const isFoundBy = async (stage: Stage, viewer: number, id: number) =>
  (await serverResults(stage, viewer)).ids.includes(id);
