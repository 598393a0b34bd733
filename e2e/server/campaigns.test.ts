/*
 * Follows one referral on the server alone: member 5 uses another member's code and is admitted,
 * and each side then has a comment to write, which the unread count shows until it is done.
 */
import { expect, test } from "../stage/walk";

test("a referral counts once the friend is admitted, and only its two members may comment", async ({ stage }) => {
  const { id } = await stage.addMember();
  const { code } = (await stage.act(id, "GetOrCreateReferralCode", { type: "Ambassador" })).data
    .getOrCreateReferralCode;
  const uncommented = async (member: number) => (await stage.member(member)).unreadCount.ambassadorReferralCount;
  // Really sends the comment, so a call that is not refused changes the counts. The attempts meant
  // to fail therefore come before the good one.
  const isRefused = async (as: number, comment: string) => {
    const input = { opponentUserId: 5, ambassadorReferralThemeId: 1, comment };
    return !!(await stage.act(as, "CreateAmbassadorReferralComment", { input })).errors;
  };

  await stage.act(5, "applyRewardCode", { code });
  expect(await uncommented(id)).toBe(0);
  await stage.review({ userId: 5, what: "screening", passed: true });
  expect([await uncommented(id), await uncommented(5)]).toEqual([1, 1]);

  expect([
    await isRefused(1, "他人です"),
    await isRefused(id, " "),
    await isRefused(id, "あ".repeat(101)),
  ]).not.toContain(false);
  expect(await isRefused(id, "誠実です")).toBe(false);
  expect([await uncommented(id), await uncommented(5)]).toEqual([0, 1]);
});
