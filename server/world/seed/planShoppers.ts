// Members to try the plans and the ticket shop with.
import { DAY, HOUR, MINUTE } from "../clock";
import type { DeepPartial } from "../members/layOver";
import type { Member } from "../members/member";
import { addMember } from "../members/newMember";
import { addBoughtTickets, chargeTickets, grantTickets } from "../tickets";
import type { World } from "../world";

const spendings = [
  ["いいね", 3],
  ["スーパーいいね", 6],
  ["スキップを戻す", 1],
  ["メッセージ付きいいね", 9],
  ["再マッチング", 3],
] as const;

/** 45 rows, one a day: more than two pages. */
function addTicketHistory(world: World, member: Member) {
  // Read once before the loop, so that all 45 rows count back from the same moment: day 0 is 45
  // days ago and day 44 is yesterday.
  const today = world.clock.now();
  for (let day = 0; day < 45; day++) {
    const [label, count] = spendings[day % spendings.length]!;
    world.clock.at(today - (45 - day) * DAY, () => {
      // Grants fall on days 0, 14, 28 and 42, purchases on days 3, 21 and 39, and the other 38
      // days spend. The grant on day 0 has to come first, because chargeTickets throws when there
      // are too few tickets and the shopper starts with no bonus: 20 granted, less 6 and 1, leaves
      // 13 before the first purchase.
      if (day % 14 === 0) grantTickets(world, member, 20, day === 0 ? "入会ボーナス" : "キャンペーンボーナス");
      else if (day % 18 === 3) addBoughtTickets(world, member, 60);
      else chargeTickets(world, member, count, label, "Seed");
    });
  }
}

export function addPlanShoppers(world: World) {
  const now = world.clock.now();
  // Stands after the spread, so it replaces any `userSetting` in `given` as a whole.
  const add = (given: DeepPartial<Member>) =>
    addMember(world, { ...given, userSetting: { isPickupHidden: true, isSearchAndRecommendHidden: true } });

  const shopper = add({
    id: 80,
    age: 33,
    profile: { nickname: "あきら" },
    bonusTicket: 0,
    featureFlags: {
      featureFlagPlatinumPlan: true,
      featureFlagPlatinumPlanEnhancement: true,
      featureFlagTicketPurchaseToWeb: true,
      featureFlagLineLinkCampaign: true,
    },
    offers: {
      // Their banners count hours, not days.
      welcomeSale: { dueDate: now + 23 * HOUR, textForBanner: "入会記念セール" },
      trialTicketSale: { dueDate: now + 180 * MINUTE, textForBanner: "お試しパック" },
    },
  });
  addTicketHistory(world, shopper);

  add({
    id: 81,
    age: 36,
    profile: { nickname: "しんじ" },
    memberStatus: "Gold",
    featureFlags: { featureFlagPlatinumPlan: true },
  });
  add({
    id: 82,
    age: 30,
    gender: "Woman",
    profile: { nickname: "ちひろ" },
    featureFlags: { featureFlagLadiesPlan: true },
  });
}
