import { enterAs } from "../stage/entering";
import { expect, test } from "../stage/walk";
import { addCast } from "./likeSteps";

test("on the start page one passes a like's message, and likes back as its receiver", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, {}, 1);
  const input = { targetUserId: others[0].id, approachMessage: "はじめまして" };
  await stage.act(me, "MessageLikeFromFootprintList", { input });
  await enterAs(page, stage, me);
  await expect.poll(() => stage.received("LoginWithToken")).not.toEqual([]);
  await page.goto(`${stage.url}/start`);

  await page.getByRole("listitem").filter({ hasText: "はじめまして" }).getByRole("button", { name: "Approve" }).click();
  await expect
    .poll(async () => (await stage.act(others[0].id, "PaginatedApproachingMatches", { input: { page: 1 } })).data)
    .toMatchObject({ paginatedApproachingMatches: { matches: [{ passedApproachMessage: "はじめまして" }] } });

  await page.getByRole("button", { name: "Like back" }).click();
  await expect.poll(async () => (await stage.member(me)).userHistory?.firstMatchedAt).toBeTruthy();
});
