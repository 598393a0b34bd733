/*
 * Uses the start page, which shows the phone in a frame and lists what the other members can do
 * towards it. The tests act there as the other side, passing a message, liking back or replying,
 * and check the outcome through the server or inside the frame. In both, the member enters the app
 * first and goes to the start page once the login has been received.
 */
import { enterAs } from "../stage/entering";
import { text } from "../stage/finding";
import { like } from "../stage/members";
import { expect, test } from "../stage/walk";
import { addCast } from "./likeSteps";

test.use({ viewport: { width: 1024, height: 768 } });

test("on the start page one passes a like's message, and likes back as its receiver", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, {}, 1);
  const input = { targetUserId: others[0].id, approachMessage: "はじめまして" };
  await stage.act(me, "MessageLikeFromFootprintList", { input });
  await enterAs(page, stage, me);
  // Leaving the app before its login has gone out would cut the entry short.
  await expect.poll(() => stage.received("LoginWithToken")).not.toEqual([]);
  await page.goto(`${stage.url}/start`);

  await page.getByRole("listitem").filter({ hasText: "はじめまして" }).getByRole("button", { name: "Approve" }).click();
  // Asked as the receiver, since a passed message has to show up in the receiver's own list of
  // likes.
  await expect
    .poll(async () => (await stage.act(others[0].id, "PaginatedApproachingMatches", { input: { page: 1 } })).data)
    .toMatchObject({ paginatedApproachingMatches: { matches: [{ passedApproachMessage: "はじめまして" }] } });

  await page.getByRole("button", { name: "Like back" }).click();
  await expect.poll(async () => (await stage.member(me)).userHistory?.firstMatchedAt).toBeTruthy();
});

test("the phone is notified of what others do, and a press shows it there", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, { gender: "Woman" }, 2);
  // The likes go from the member to the others, which leaves each of them a like to answer on the
  // start page.
  for (const { id } of others) await like(stage, me, id);
  await enterAs(page, stage, me);
  await expect.poll(() => stage.received("LoginWithToken")).not.toEqual([]);
  await page.goto("/start");
  const phone = page.frameLocator("iframe");
  const cards = page.getByRole("list", { name: "The other side" }).getByRole("listitem");
  const openNotice = () => page.getByRole("button", { name: "press to open it" }).click();

  await cards.filter({ hasText: others[0].name }).getByRole("button", { name: "Like back" }).click();
  await openNotice();
  await expect(text(phone, "さっそくメッセージを送ってみましょう")).toBeVisible();

  // The match stands above the like that is still open.
  await cards.first().getByRole("textbox").fill("こんにちは");
  await cards.first().getByRole("button", { name: "Read and reply" }).click();
  await openNotice();
  await expect(text(phone, "こんにちは")).toBeVisible();
});
