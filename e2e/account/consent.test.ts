/*
 * Follows the dialogs that ask a member to agree to new terms or a new privacy policy: their
 * order, what waits for them, and what a refusal does. Each test sets `awaitedConsents` before the
 * member enters; the dialogs then come one at a time, the terms first, and `agree` answers the one
 * that is open. Leaving a dialog for another page clears its checkbox, while a failed request
 * leaves it ticked.
 */
import type { Page } from "@playwright/test";
import { addFlexibleNews, closeNews } from "../news/steps";
import { addMemberWithDay, enterDay, pickupTitle } from "../pickup/deck";
import { enterAs } from "../stage/entering";
import { button, text } from "../stage/finding";
import { outcomeOf, sent } from "../stage/log";
import { pressBack } from "../stage/phone";
import { answerAlert, modal, settled, title } from "../stage/screens";
import { expect, test } from "../stage/walk";

const newTerms = (page: Page) => text(page, "利用規約が更新されました");
const newPolicy = (page: Page) => text(page, "プライバシーポリシーが更新されました");

async function agree(page: Page) {
  await page.getByRole("checkbox").check();
  await button(page, "同意する").click();
}

test("new terms and a new policy are agreed to one after the other, and once", async ({ page, stage }) => {
  await enterDay(page, stage, { member: { awaitedConsents: ["TermsOfService", "LatestPrivacyPolicy"] } });
  await expect(newTerms(page)).toBeVisible();
  await expect(button(page, "同意する")).toBeDisabled();
  // Neither a tap outside the dialog nor the back button may close it: the checkbox must still be
  // there to tick. Before the dialog has settled, the two would prove little.
  await settled(page);
  await page.mouse.click(10, 10);
  await pressBack(page);
  await page.getByRole("checkbox").check();

  await page.getByRole("link", { name: "利用規約" }).click();
  await expect(page.locator("iframe").contentFrame().getByText("第1条 入会")).toBeVisible();
  await expect(modal(page)).toHaveCount(0);
  await pressBack(page);
  await expect(page.getByRole("checkbox")).not.toBeChecked();

  await agree(page);
  await expect(newPolicy(page)).toBeVisible();
  await agree(page);
  await expect(modal(page)).toHaveCount(0);
  // The two documents go out by different requests, and one entry in each list shows that neither
  // was sent twice.
  expect(await sent(stage, "AgreeToLegalDocument")).toEqual([{ legalDocumentId: 1 }]);
  expect(await sent(stage, "AgreeLatestPrivacyPolicy")).toEqual([{ privacyPolicyId: 1 }]);
});

test("news wait until it is known whether there are new terms", async ({ page, stage }) => {
  const { id } = await addMemberWithDay(stage, { member: { awaitedConsents: ["TermsOfService"] } });
  await addFlexibleNews(stage, id, "おしらせ");
  await stage.next("GetLatestLegalDocumentAgreementStatuses", { hold: "terms" });
  await enterAs(page, stage, id);
  await expect(pickupTitle(page)).toBeVisible();
  // The news have been answered while the answer about the terms is still held. This is the order
  // in which the news could come first.
  await outcomeOf(stage, "GetUnreadActionNews").toBe("ok");
  await stage.release("terms");

  await expect(newTerms(page)).toBeVisible();
  await agree(page);
  await closeNews(page, "おしらせ");
});

test("a refused agreement is told; an accepted one holds although it cannot be read again", async ({ page, stage }) => {
  await enterDay(page, stage, { member: { awaitedConsents: ["TermsOfService", "PrivacyPolicy"] } });
  await expect(newTerms(page)).toBeVisible();
  await stage.next("AgreeToLegalDocument", { error: { message: "同意の対象が見つかりません" } });
  await agree(page);
  await answerAlert(page, "エラーが発生しました");
  await expect(page.getByRole("checkbox")).toBeChecked();

  // The next nine readings of the statuses fail, so the policy's dialog cannot follow from a fresh
  // status: the accepted agreement itself has to count.
  await stage.next("GetLatestLegalDocumentAgreementStatuses", { network: true }, { times: 9 });
  await button(page, "同意する").click();
  await expect(newPolicy(page)).toBeVisible();
  await agree(page);
  await button(page, "閉じる").click();
  // Id 1 goes out twice, refused and then accepted. Id 2 is the policy, which as `PrivacyPolicy`
  // takes the same request as the terms, unlike `LatestPrivacyPolicy` in the first test.
  await expect
    .poll(() => sent(stage, "AgreeToLegalDocument"))
    .toEqual([1, 1, 2].map((legalDocumentId) => ({ legalDocumentId })));
});

test("a member who does not agree can write to the support, and is asked again afterwards", async ({ page, stage }) => {
  await enterDay(page, stage, { member: { awaitedConsents: ["TermsOfService"] } });
  const refuse = () => page.getByRole("link", { name: "同意しない" }).click();
  await page.getByRole("checkbox").check();
  await refuse();
  await button(page, "もどる").click();
  await expect(page.getByRole("checkbox")).not.toBeChecked();

  await refuse();
  await page.getByRole("link", { name: "お問い合わせ" }).click();
  await expect(title(page, "お問い合わせ")).toBeVisible();
  // Writing to the support settles nothing: the way back leads to the same question.
  await button(page, "戻る").click();
  await expect(newTerms(page)).toBeVisible();
});
