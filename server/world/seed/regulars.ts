// The members whom nearly every walk needs. Checks outside this repository rely on their ids and states.
import { DAY } from "../clock";
import type { DeepPartial } from "../members/layOver";
import type { Member } from "../members/member";
import { addMember, addPortrait } from "../members/newMember";
import type { World } from "../world";
import { words } from "./words";

/**
 * Gender and age come before `more`, which may override them. The profile comes after it and is
 * merged by hand, as otherwise `more.profile` would replace the nickname.
 */
const man = (nickname: string, age: number, more: DeepPartial<Member> = {}): DeepPartial<Member> => ({
  gender: "Man",
  age,
  ...more,
  profile: { nickname, ...more.profile },
});
/**
 * Sets the gender last, so here `more` cannot change it. A missing `more` is passed on as
 * undefined, which makes `man` fall back to its empty default.
 */
const woman: typeof man = (nickname, age, more) => ({ ...man(nickname, age, more), gender: "Woman" });

/**
 * Joins the paragraphs in the order given, with a blank line between them. The numbers are
 * positions in `words.introduction`, counted from 0, so inserting a paragraph there shifts these
 * texts. A position past the end would leave an empty paragraph, not an error.
 */
const introduction = (...places: number[]) => places.map((place) => words.introduction[place]).join("\n\n");

export function addRegulars(world: World) {
  const { clock } = world;
  // The result follows the order of the world's tags, not that of the names, and a name that no
  // tag has is ignored.
  const tags = (...names: string[]) =>
    world.hobbyTags.filter((tag) => names.includes(tag.name)).map((hobbyTag) => ({ hobbyTag }));

  // The keys become the ids. The whole table is evaluated before the first member is added, so the
  // id of member 14's certification is drawn ahead of anything the loop below creates. Dates are
  // offsets from the clock at this moment: the sale of member 9 ends two days after the start,
  // whenever that is.
  const regulars: Record<number, DeepPartial<Member>> = {
    1: man("ゆうと", 30, {
      bonusTicket: 100,
      lineAccount: "line-yuto",
      profile: { jobCategoryId: 28, height: 176, holiday: "Weekend", selfIntroduction: introduction(0, 2, 3, 8) },
      userHobbyTags: tags("コーヒー", "サウナ", "美術館"),
    }),
    2: woman("みお", 28, {
      lineAccount: "line-mio",
      profile: { jobCategoryId: 66, income: "Lt500", height: 160, selfIntroduction: introduction(0, 4, 5, 7) },
      userHobbyTags: tags("コーヒー", "温泉", "美術館", "ねこ"),
    }),
    3: man("けんた", 27, { status: "Unidentified", bonusTicket: 0 }),
    4: woman("あかり", 25, { status: "Unscreened", bonusTicket: 0, email: null, photos: [] }),
    5: man("しゅん", 32, { status: "Screening", bonusTicket: 0, email: null }),
    6: man("まさと", 35, { status: "Failed", bonusTicket: 0, email: null, userComputed: { createdUserCount: 2 } }),
    7: woman("ゆきの", 26, { status: "Passed", bonusTicket: 0, email: null }),
    8: woman("かな", 31, { status: "Suspend", suspension: { since: clock.text(-2 * DAY), statusBefore: "Active" } }),
    9: man("だいすけ", 34, {
      memberStatus: "Gold",
      purchaseTicket: 3,
      bonusTicket: 4,
      offers: { welcomeSale: { dueDate: clock.now() + 2 * DAY, textForBanner: "入会記念セール" } },
    }),
    10: man("りょうすけ", 38, {
      memberStatus: "Platinum",
      activeWebSubscription: { productId: 46, expiredAt: clock.text(60 * DAY), isCanceled: false },
      profile: { jobCategoryId: 1, income: "Lt2000" },
    }),
    11: woman("えりか", 29, { memberStatus: "Ladies" }),
    12: man("こうた", 29, { status: "Rescreening", email: null }),
    13: man("じゅん", 41, { status: "Ban" }),
    14: woman("れいな", 27, {
      fiveLevelRank: "Star5",
      celebrityCertificationStatus: "Passed",
      celebrityCertifications: [
        {
          id: world.nextId(),
          status: "Passed",
          profileVisibility: "PUBLIC",
          certifiedAt: clock.text(-30 * DAY),
          createdAt: clock.text(-32 * DAY),
        },
      ],
      profile: { jobCategoryId: 23, selfIntroduction: introduction(0, 6, 8) },
    }),
    15: man("なおや", 31, { profile: { income: "None" } }),
    16: man("はると", 28, {
      userHobbyTags: tags("寿司", "ワイン", "散歩", "キャンプ", "京都", "ゴルフ", "ジャズ", "映画館", "写真"),
    }),
    17: man("つばさ", 26, { profile: { jobCategoryId: 3 } }),
    18: man("かずき", 33, { status: "IncomeUnconfirmed" }),
    19: woman("まい", 30, { status: "Withdrawn" }),
    20: man("とおる", 37, { status: "FailedWithdrawn", bonusTicket: 0, email: null }),
    21: man("おさむ", 44, { status: "Deactive" }),
    22: man("そうま", 29, { pinnedCounts: { approachedCount: 1000, messageCount: 999 } }),
    23: woman("ことは", 27),
  };

  // Object.entries gives the keys as text, so the id is turned back into a number. It stands after
  // the spread and so wins over any id in `given`.
  for (const [id, given] of Object.entries(regulars)) {
    const member = addMember(world, { ...given, id: Number(id) });
    // Only members 1 and 2 get a portrait added here; the rest keep the photos that addMember
    // leaves them with.
    if (member.id <= 2) addPortrait(world, member);
  }

  // `set` returns the map itself, which is what lets the three entries be chained. The keys are
  // text, so their leading zero counts.
  world.timesTurnedDown.set("09000000006", 1).set("09000000020", 1).set("09000009999", 2);
}
