/*
 * Walks through a member's list of news and the page of a single one: reading, copying, following
 * links, and loading further pages. Each walk stages its news or its failures on the server before
 * the app asks for them, then checks what the page shows and, in places, which requests were sent.
 * The paging walks use the ids of the news they add as cursors, so the order in which they add
 * them matters. Answers that fail or are held back stand in for a bad connection.
 */
import type { Page } from "@playwright/test";
import { addQuietMember, enterAs, enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { sent } from "../stage/log";
import { clipboardText, openLink, pressBack } from "../stage/phone";
import { answerAlert, title } from "../stage/screens";
import { expect, test } from "../stage/walk";

test.use({ permissions: ["clipboard-read", "clipboard-write"] });

/**
 * A pattern, because the name may carry the unread count after the word; the first walk ends by
 * checking that the count has gone.
 */
const bell = (page: Page) => button(page, /お知らせ/);
const rows = (page: Page) => page.getByTestId("NewsList").getByRole("button");

test("a member reads a news in Markdown, copies its code and follows its link", async ({ page, stage }) => {
  const userId = await addQuietMember(stage);
  const body = "## 特典\n\n- ひとつ...\n\n```\nSPRING\n```\n\n[危険](javascript:alert(1)) [設定へ](setting)";
  for (const label of ["Notification", "Campaign"]) await stage.addNews({ userId, label, title: "ご案内" });
  // 16:00 UTC on 4 July is 01:00 on 5 July in Japan, which is the date the row must show.
  await stage.addNews({ userId, label: "Important", title: "大切なこと", body, createdAt: "2024-07-04T16:00:00Z" });
  await enterAs(page, stage, userId, "mypage");

  await expect(bell(page)).toHaveText(/3$/);
  await bell(page).click();
  await expect(rows(page)).toContainText(["重要2024年7月5日大切なこと", "キャンペーン", "通知"]);
  // The first request carries no cursor. No later one may equal it, or the first page would have
  // been read twice.
  const [firstPage, ...further] = await sent(stage, "NormalNews");
  expect(firstPage).toEqual({ input: {} });
  expect(further).not.toContainEqual(firstPage);
  await rows(page).first().click();
  await expect(title(page, "特典")).toBeVisible();
  await expect(text(page, "ひとつ...")).toBeVisible();
  await button(page, "コピー").click();
  await answerAlert(page, "コピーしました");
  expect(await clipboardText(page)).toBe("SPRING");

  // The `javascript:` link must leave the page as it was: the next link still has to be there to
  // press, and no second page may have opened.
  await page.getByRole("link", { name: "危険" }).click();
  await page.getByRole("link", { name: "設定へ" }).click();
  await expect(button(page, "ログアウト")).toBeVisible();
  expect(page.context().pages()).toHaveLength(1);

  await openLink(page, "velmoria://mypage");
  // A plain string has to match the whole name, so a remaining count would fail here, although
  // just one of the three news was opened.
  await expect(bell(page)).toHaveAccessibleName("お知らせ");
});

test("an address opens as a page only when it is one", async ({ page, stage }) => {
  const userId = await addQuietMember(stage);
  await stage.addNews({ userId, title: "ウェブの記事", url: `${stage.url}/pages/story` });
  // This news has both a text and an address. Opened by its own link it shows the text, while a
  // press in the list leads on to the settings.
  const { id } = await stage.addNews({ userId, title: "設定のご案内", body: "本文です", url: "setting" });
  await enterAs(page, stage, userId, "news-list");

  await button(page, /ウェブの記事/).click();
  await expect(page.frameLocator("iframe").getByText("ヴェルモリアストーリー")).toBeVisible();
  await openLink(page, `velmoria://news-detail/${id}`);
  await expect(text(page, "本文です")).toBeVisible();
  await pressBack(page);
  await button(page, /設定のご案内/).click();
  await expect(button(page, "ログアウト")).toBeVisible();
});

test("a failed read is not told as an empty one", async ({ page, stage }) => {
  // One failure for each of the two reads, so that the first try fails and the retry gets through.
  for (const operation of ["NormalNews", "NormalNewsDetail"]) await stage.next(operation, { network: true });
  await enterQuietly(page, stage, { to: "news-list" });
  await button(page, "再試行").click();
  await expect(rows(page)).toHaveCount(5);

  // No news has this id. The failed read must offer a retry, and only the answered one may say
  // that there is nothing.
  await openLink(page, "velmoria://news-detail/999999");
  await expect(button(page, "再試行")).toBeVisible();
  await expect(text(page, "お知らせはありません")).toBeHidden();
  await button(page, "再試行").click();
  await expect(text(page, "お知らせはありません")).toBeVisible();
});

test("a lost page is not the end of the news", async ({ page, stage }) => {
  const userId = await addQuietMember(stage);
  const ids: number[] = [];
  // `unshift` puts the newest first, so `ids` runs in the order of the list.
  for (let number = 1; number <= 25; number++) ids.unshift((await stage.addNews({ userId })).id);
  // `ids[19]` is the twentieth newest, the last of the first page, so the failure hits the request
  // for the second page alone.
  await stage.next("NormalNews", { network: true }, { variables: { input: { cursor: ids[19] } } });
  await enterAs(page, stage, userId, "news-list");
  await expect(rows(page).first()).toBeVisible();
  await page.getByTestId("NewsList").evaluate((list) => (list.scrollTop = list.scrollHeight));
  await button(page, "再試行").click();
  // The 25 added here and the 5 that the list holds without them, as the walk before this one
  // counts.
  await expect(rows(page)).toHaveCount(30);
});

test("a late page of an earlier visit leaves no gap in the list", async ({ page, stage }) => {
  const userId = await addQuietMember(stage);
  const ids: number[] = [];
  for (let number = 1; number <= 45; number++) {
    ids.unshift(
      (await stage.addNews({ userId, title: `第${number}号`, ...(number === 26 && { createdAt: null }) })).id,
    );
  }
  // With 20 to a page, the second ends at `ids[39]`, which is 第6号. The first ends at `ids[19]`,
  // 第26号, the one without a date: it counts as a place in the paging but gets no row, so the full
  // list has 45 + 5 - 1 = 49.
  const thirdPage = { input: { cursor: ids[39] } };
  // Scrolls again before every check, since each page that arrives makes the list longer and moves
  // its end away.
  const scrollUntil = (check: () => Promise<unknown>) =>
    expect(async () => {
      await page.getByTestId("NewsList").evaluate((list) => (list.scrollTop = list.scrollHeight));
      await check();
    }).toPass({ intervals: [200] });

  await stage.next("NormalNews", { hold: "third" }, { variables: thirdPage });
  await enterAs(page, stage, userId, "news-list");
  // The request has to be on its way before the member leaves, or there would be no late answer
  // from the earlier visit.
  await scrollUntil(async () => expect(await sent(stage, "NormalNews")).toContainEqual(thirdPage));
  await pressBack(page);
  await bell(page).click();
  await expect(rows(page).first()).toContainText("第45号");
  // Let go only once the second visit shows its first page, so that the old answer arrives in the
  // middle of the new list.
  await stage.release("third");
  await scrollUntil(async () => expect(await rows(page).count()).toBe(49));
});
