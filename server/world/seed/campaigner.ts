/*
 * Adds one member and plays her campaign history through the same functions that serve live
 * members, so that the records fit together. She is created first, then come her referrals, then
 * lottery entries and matches on fixed past days, and last her news. The partners and friends are
 * looked up by id and must already be in the world.
 */
import { joinLottery } from "../campaigns/lottery";
import { addReferral, handOutCode, writeComment } from "../campaigns/referrals";
import { acceptApproach, addApproach } from "../meeting/relations";
import { addMember } from "../members/newMember";
import { addNews } from "../news";
import type { World } from "../world";

/** A woman who has taken part in every campaign. */
export function addCampaigner(world: World) {
  const member = (id: number) => world.members.get(id)!;
  const me = addMember(world, {
    id: 85,
    gender: "Woman",
    fiveLevelRank: "Star4",
    profile: { nickname: "あかり" },
    passedSomeoneIds: [1],
    featureFlags: { featureFlagApplySticker: true, featureFlagVelmoriaJumbo: true },
    userSetting: { isPickupHidden: true, isSearchAndRecommendHidden: true },
    pinned: { profileInputRate: 80 },
  });

  const code = handOutCode(world, me);
  for (const friendId of [286, 287]) addReferral(world, code, member(friendId));
  // Comes after addReferral, since the comment is about a friend from one of those referrals.
  writeComment(world, me, {
    opponentUserId: 286,
    ambassadorReferralThemeId: 1,
    comment: "学生時代からの友人です。いつも周りを明るくしてくれます。",
  });

  // The offset fixes the hour whatever the server's time zone: 20:00 in Japan is 11:00 UTC on the
  // same day.
  const inJapan = (day: string, happen: () => void) => world.clock.at(Date.parse(`${day}T20:00:00+09:00`), happen);
  for (const day of ["2024-12-13", "2024-12-27"]) inJapan(day, () => joinLottery(world, me));
  for (const [day, partnerId] of [
    ["2024-12-14", 281],
    ["2024-12-20", 283],
    ["2025-01-05", 285],
  ] as const) {
    // The partner makes the approach and she accepts it, both on the same past day.
    inJapan(day, () => acceptApproach(world, addApproach(world, member(partnerId), me)));
  }

  // Without a type these become "Normal" and stand in the list, newest first, so the second is
  // shown above this one.
  addNews(world, me, { label: "Update", title: "セーフティセンターを公開しました", url: "/pages/safetycenter" });
  addNews(world, me, {
    label: "Notification",
    title: "「あの人とデート！」第1回の結果をお知らせします",
    body: "ご応募ありがとうございました。\n\n[結果を見る](someone-vl-entry/1)",
  });
  // The type "Action" makes these pop up. As no readers are named, addNews marks them unread for
  // her alone.
  addNews(world, me, { type: "Action", kind: "RankUpTo4" });
  addNews(world, me, { type: "Action", kind: "WelcomeReferralCampaignModal", primaryButtonUrl: "ambassador-referral" });
}
