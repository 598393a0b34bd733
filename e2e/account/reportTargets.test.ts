/*
 * Opens the list of matched partners from which a problem is reported, and checks it while it
 * waits, after a failure, with partners who are gone, and over two pages. The tests set a feature
 * flag on entering, and `openList` then goes through the report menu of the message list. Matches
 * are put on the stage before the list is opened, since opening it asks for them.
 */
import type { Page } from "@playwright/test";
import { enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { sent } from "../stage/log";
import { openLink } from "../stage/phone";
import { expect, test } from "../stage/walk";

const featureFlags = { featureFlagMessageListHeader: true };

/**
 * Rows that are in the page but hidden are left out, or they would spoil the counts and the order.
 */
const rows = (page: Page) => page.getByTestId("MessageListItem").filter({ visible: true });
const nobody = (page: Page) => text(page, "現在、マッチングしているお相手の方はいません");

async function openList(page: Page) {
  await button(page, "報告メニュー").click();
  await button(page, "問題を報告する").click();
}

test("the list says that nobody is there only after an answer", async ({ page, stage }) => {
  await enterQuietly(page, stage, { featureFlags, to: "/message-list/messaging" });
  // The failure itself is held, so the test can look twice: before there is any answer, and after
  // the failed one.
  await stage.next("AllAcceptedMatches", { network: true, hold: "list" });
  await openList(page);
  await expect.poll(() => sent(stage, "AllAcceptedMatches")).toHaveLength(1);
  await expect(nobody(page)).toHaveCount(0);
  await stage.release("list");
  await expect(button(page, "再試行")).toBeVisible();
  await expect(nobody(page)).toHaveCount(0);
  await button(page, "再試行").click();
  await expect(nobody(page)).toBeVisible();
});

test("a partner who has blocked the member can still be reported, by name alone", async ({ page, stage }) => {
  const me = await enterQuietly(page, stage, { featureFlags, to: "/mypage" });
  const ids = [];
  for (const [nickname, at] of [
    ["ふるい", "2020-01-01"],
    ["あたらしい", "2020-02-01"],
  ]) {
    const { id } = await stage.addMember({ gender: "Woman", profile: { nickname } });
    await stage.match({ userId: me, targetUserId: id, at });
    ids.push(id);
  }
  await stage.act(ids[0]!, "BlockUser", { targetUserId: me });
  await stage.changeMember(ids[1]!, { status: "Withdrawn" });

  await openLink(page, "velmoria://message-list/messaging");
  await openList(page);
  // The later match comes first. The lookahead demands that the row of the partner who blocked is
  // not marked as withdrawn; only the one who really left is.
  await expect(rows(page)).toHaveText([/^あたらしい.*退会済み$/, /^ふるい(?!.*退会済み)/]);
  await rows(page).last().click();
  await button(page, "通報する").click();
  await expect(page.getByPlaceholder("記入してください")).toBeVisible();
  await expect(text(page, "ふるい")).toBeVisible();
  await expect(text(page, /\d歳/)).toHaveCount(0);
});

test("the end of the list brings the next page, which can be asked for again when it is lost", async ({
  page,
  stage,
}) => {
  const me = await enterQuietly(page, stage, { featureFlags, gender: "Woman", to: "/message-list/messaging" });
  // The ids run 201, 203 and so on to 243. Twenty rows come with the first page, so 22 matches
  // leave two for the second, and row 19, counted from 0, is the end that asks for it.
  for (let place = 0; place < 22; place++) await stage.match({ userId: me, targetUserId: 201 + 2 * place });
  await stage.next("AllAcceptedMatches", { network: true }, { variables: { input: { page: 2 } } });
  await openList(page);
  await rows(page).nth(19).scrollIntoViewIfNeeded();
  await button(page, "再試行").click();
  await expect(rows(page)).toHaveCount(22);
  expect(await sent(stage, "AllAcceptedMatches")).toEqual([1, 2, 2].map((page) => ({ input: { page } })));
});
