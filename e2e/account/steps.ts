// What the walks of the account have in common.
import type { Page } from "@playwright/test";
import { completeWheel } from "../profile-edit/editorSteps";
import { button } from "../registration/login";
import { seeWelcomes, serverResults } from "../search/grid";
import { quietenMember } from "../stage/quietStage";
import { answerAlert } from "../stage/screens";
import type { Stage } from "../stage/stage";

export const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

/** A row of a menu, whatever follows its label. */
export const row = (page: Page, label: string) => button(page, new RegExp(`^${label}`));

export const toggle = (page: Page, name: string) => page.getByRole("switch", { name, exact: true });

export async function choose(page: Page, title: string, label: string) {
  await row(page, `${title} `).click();
  await completeWheel(page, title, label);
}

/** Opens the app as a seeded member, over whose tabs nothing will slide. */
export async function enterAs(page: Page, stage: Stage, member: number, to = "/mypage") {
  await quietenMember(stage, member);
  await seeWelcomes(page);
  await stage.enter(page, { member, to });
}

export const sent = async (stage: Stage, operation: string) =>
  (await stage.received(operation)).map(({ variables }) => variables);

/** The tab that `press` opens. */
export async function openedBy(page: Page, press: () => Promise<void>) {
  const [opened] = await Promise.all([page.context().waitForEvent("page"), press()]);
  await opened.waitForURL(/^http/);
  return opened;
}

/** From the settings menu to the first step. */
export async function beginWithdrawal(page: Page) {
  await row(page, "お問い合わせ").click();
  await choose(page, "お問い合わせカテゴリ", "退会する");
  await answerAlert(page, "退会手続きへ進みますか？");
}

export const isFoundBy = async (stage: Stage, viewer: number, id: number) =>
  (await serverResults(stage, viewer)).ids.includes(id);
