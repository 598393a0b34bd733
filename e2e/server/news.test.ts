/*
 * Checks the two ways news reach a member: the list, which is read in pages, and the action news,
 * which are handed out. In both cases the reading itself changes the counters, so the order of the
 * calls is part of what is tested.
 */
import sharp from "sharp";
import { expect, test } from "../stage/walk";

test("the list comes newest first in pages, and reading it takes the badge away", async ({ stage }) => {
  const { id } = await stage.addMember();
  // 21 is one more than a page holds, so the oldest is left alone on the second page.
  for (let number = 1; number <= 21; number++) await stage.addNews({ userId: id, title: `お知らせ${number}` });
  const secret = await stage.addNews({ userId: 2 });
  expect((await stage.member(id)).unreadCount).toMatchObject({ normalNewsCount: 21, totalCount: 21 });

  const pageAfter = async (cursor?: number) =>
    (await stage.act(id, "NormalNews", { input: { cursor } })).data.normalNews;
  const first = await pageAfter();
  expect([first.length, first[0].title]).toEqual([20, "お知らせ21"]);
  // Asking for the first page clears the whole badge, although the 21st news has not been
  // delivered yet.
  expect((await stage.member(id)).unreadCount.normalNewsCount).toBe(0);
  // The cursor is the id of the last news received; the next page begins after it.
  expect((await pageAfter(first.at(-1).id))[0].title).toBe("お知らせ1");
  // Another member's news is answered with null, as if it did not exist.
  expect((await stage.act(id, "NormalNewsDetail", { newsId: secret.id })).data.normalNewsDetail).toBeNull();
});

test("action news are handed out once, with pictures of the shape they name", async ({ stage }) => {
  const unread = async () => (await stage.act(23, "GetUnreadActionNews")).data.getUnreadActionNews;
  const news = await unread();
  expect(news).toHaveLength(2);
  for (const { imageUrl, imageHeightAspectRatio } of news) {
    const { width, height } = await sharp(await (await fetch(imageUrl)).arrayBuffer()).metadata();
    // The ratio is height divided by width, measured on the downloaded picture.
    expect(height / width).toBeCloseTo(imageHeightAspectRatio);
  }
  expect(await unread()).toEqual([]);
  expect((await stage.member(23)).unreadCount).toMatchObject({ actionNewsCount: 0, normalNewsCount: 2 });
});
