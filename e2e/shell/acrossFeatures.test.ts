// Roads of the shell that lead through the screens of several features.
import type { Page } from "@playwright/test";
import { addCouple, enterRoom, rows } from "../messaging/steps";
import { closePickup, enterDay, topCard } from "../pickup/deck";
import { logInByPhone, logOut } from "../registration/login";
import { cards } from "../search/grid";
import { allAnswered, answerLate } from "../stage/answers";
import { enterAs, enterQuietly, quietenMember } from "../stage/entering";
import { button, exactText, text } from "../stage/finding";
import { countOf } from "../stage/log";
import {
  deviceStoreKeys,
  fillDeviceStore,
  leaveAndReturn,
  leaveApp,
  openLink,
  pressBack,
  returnToApp,
  storedSignIn,
} from "../stage/phone";
import { alertBox, homeTabs, screen, tab, topTab } from "../stage/screens";
import { expect, test } from "../stage/walk";

test.use({ hasSeenSearchWelcome: true });

const press = (page: Page, text: string) => exactText(page, text).click();

async function openFirstRoom(page: Page) {
  await openLink(page, "velmoria://message-list/messaging");
  await rows(page).first().click();
}

test("blocking a partner from their room returns to the one Home", async ({ page, stage }) => {
  await enterRoom(page, stage, await addCouple(stage));
  await page.getByRole("button", { name: "プロフィール" }).click();
  await page.getByRole("button", { name: "メニュー" }).click();
  await press(page, "ブロックする");
  for (const told of ["ブロックしますか？", "ブロックしました"]) {
    await expect(alertBox(page)).toContainText(told);
    await press(page, "OK");
  }

  await expect(tab(page, "やりとり", true)).toBeVisible();
  await expect(page.getByRole("tab", { name: /^マイページ/, includeHidden: true })).toHaveCount(1);
  await pressBack(page);
  await expect(homeTabs(page)).toBeVisible();
});

test("the logout asks first, and then leaves only the remembered income", async ({ page, stage }) => {
  await enterQuietly(page, stage, { to: "/setting" });
  await press(page, "ログアウト");
  await expect(alertBox(page)).toContainText("ログアウトしてよろしいですか？");
  await press(page, "キャンセル");

  await fillDeviceStore(page, { USER_INCOME: "kept" });
  await logOut(page);
  const left = (await stage.log()).length;
  await expect.poll(() => deviceStoreKeys(page)).toEqual(["USER_INCOME"]);
  await page.reload();
  await expect(screen(page, "Welcome")).toBeVisible();
  expect((await stage.log(left)).filter((entry) => entry.as || entry.outcome === "Unauthorized")).toEqual([]);
});

test("the next member on the phone sees neither the name nor the draft of the last", async ({ page, stage }) => {
  await quietenMember(stage, 1);
  await quietenMember(stage, 2);
  await stage.changeMember(1, { memberStatus: "Gold" });
  await enterAs(page, stage, 1);
  await expect(homeTabs(page)).toBeVisible();
  await openFirstRoom(page);
  await page.getByRole("textbox").fill("書きかけ");

  for (const { id, name, former } of [
    { id: 2, name: "みお", former: "ゆうと" },
    { id: 1, name: "ゆうと", former: "みお" },
  ]) {
    await logOut(page);
    const left = (await stage.log()).length;
    await logInByPhone(page, `0900000000${id}`);

    await tab(page, "マイページ").click();
    await expect(text(page, name)).toBeVisible();
    await expect(text(page, former)).toHaveCount(0);
    await expect
      .poll(() => stage.log(left))
      .toContainEqual(expect.objectContaining({ operation: "CurrentTicket", as: id }));
    await openFirstRoom(page);
    await expect(page.getByRole("textbox")).toBeEmpty();
  }
});

test("the message list is read at each return, and anew after an hour away or a change of day", async ({
  page,
  stage,
}) => {
  const at = (time: string) => page.clock.setSystemTime(`2026-06-${time}:00+09:00`);
  const reads = async () => (await stage.received("AcceptedMatchesHavingUserMessage")).length;
  await at("01T10:00");
  await enterQuietly(page, stage, { to: "/message-list/messaging" });
  await expect.poll(reads).toBe(1);

  for (const [left, returned, readsByThen] of [
    ["01T10:00", "01T10:59", 2],
    ["01T10:59", "01T12:00", 4],
    ["01T23:50", "02T00:10", 6],
  ] as const) {
    await at(left);
    await leaveApp(page);
    await at(returned);
    await stage.next("UpdateUserInfoWhenForeground", { status: 500 });
    await returnToApp(page);
    await expect.poll(() => deviceStoreKeys(page)).not.toContain("LAST_BACKGROUND_TIMESTAMP");
    await expect.poll(reads).toBe(readsByThen);
  }
});

test("logging out while the token is being renewed is final", async ({ page, stage }) => {
  await enterQuietly(page, stage, { to: "/setting" });
  await expect(page.getByText("ログアウト")).toBeVisible();
  await allAnswered(page);
  await page.clock.setSystemTime(Date.now() + 55 * 60_000);
  await stage.next("RefreshAccessToken", { hold: "renewal" });
  await leaveAndReturn(page);
  await expect.poll(() => stage.received("RefreshAccessToken")).toHaveLength(1);

  await logOut(page);
  await answerLate(page, stage, "renewal", "refreshAccessTokenInput");
  await page.reload();
  await expect(screen(page, "Welcome")).toBeVisible();
  expect(await storedSignIn(page)).toBeNull();
});

test("the Tab key reaches nobody who is not in sight", async ({ page, stage }) => {
  await enterDay(page, stage);
  await button(topCard(page), "メニュー").focus();
  for (let press = 0; press < 12; press++) {
    await page.keyboard.press("Tab");
    await expect(page.getByTestId("NextCard").locator(":focus")).toHaveCount(0);
  }
  await closePickup(page);

  await topTab(page, "トップピックス").click();
  await expect(cards(page).first()).toBeVisible();
  await topTab(page, "さがす").click();
  await tab(page, "ピックアップ").focus();
  await page.keyboard.press("Shift+Tab");
  await expect(page.locator("[aria-hidden=true] :focus")).toHaveCount(0);

  await cards(page).first().click();
  await countOf(stage, "CreateFootprint").toBe(1);
  for (let press = 0; press < 24; press++) await page.keyboard.press("Tab");
  await allAnswered(page);
  await countOf(stage, "CreateFootprint").toBe(1);
  await button(page, "閉じる").click();

  await tab(page, "マイページ").click();
  // What is not drawn takes no focus.
  await expect(page.getByTestId(/^MemberCard-/).first()).toBeHidden();
});
