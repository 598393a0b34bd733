// The members who fill the lists: the same ones at every start.
import * as values from "~/api/generated";
import { HOUR } from "../clock";
import { jobCategories } from "../master/jobCategories";
import type { Member } from "../members/member";
import { addMember, addPortrait } from "../members/newMember";
import type { World } from "../world";
import { words } from "./words";

/**
 * The crowd takes the ids 100 to 299. Other seeds name members of it by id, so moving this start
 * or shrinking the size breaks their lookups.
 */
const firstId = 100;
const crowdSize = 200;

/**
 * A seeded generator in place of Math.random, so that a given seed always yields the same
 * sequence. All draws share the one `state`: adding, removing or reordering a single draw changes
 * every value drawn after it, and with it the rest of the crowd.
 */
function createDice(seed: number) {
  let state = seed;
  // The product stays below 2 to the power of 53, so the arithmetic is exact. The modulus is
  // prime, so a seed that is not a multiple of it never leads to 0, and the result lies strictly
  // between 0 and 1.
  const next = () => (state = (state * 48_271) % 2_147_483_647) / 2_147_483_647;
  // Both ends can come up: for 1 to 4, a draw of 0.5 gives 1 + floor(2) = 3.
  const between = (lowest: number, highest: number) => lowest + Math.floor(next() * (highest - lowest + 1));
  return {
    between,
    // A share of 1 always succeeds, because a draw is below 1. That is how a diligence of 1 fills
    // in every optional item.
    chance: (share: number) => next() < share,
    // Needs at least one choice; an empty list would give undefined despite the type.
    pick: <T>(choices: readonly T[]) => choices[between(0, choices.length - 1)]!,
  };
}
type Dice = ReturnType<typeof createDice>;

/**
 * Leaves out "None", so that a pick from the result is a real answer.
 */
const realValues = <T extends string>(enumeration: Record<string, T>) =>
  Object.values(enumeration).filter((value) => value !== "None");
const prefectures = realValues(values.Prefecture);
const offeredJobs = jobCategories.filter((job) => !job.deprecatedAt);

/** `diligence` is the share of the optional items that this person has filled in. */
function profileOf(dice: Dice, number: number, gender: values.Gender, diligence: number): Partial<Member["profile"]> {
  // Takes one draw when the item stays empty and two when it is filled. The list of choices is
  // built before the call, so a draw inside it, as for the height, happens even if the item is
  // then left out.
  const maybe = <T>(choices: readonly T[]) => (dice.chance(diligence) ? dice.pick(choices) : undefined);
  const isMan = gender === "Man";
  // The first hundred live all over the country; the others crowd the big cities.
  const residencePrefecture =
    number < 2 * prefectures.length
      ? prefectures[Math.floor(number / 2)]
      : dice.pick(["Tokyo", "Tokyo", "Tokyo", "Kanagawa", "Osaka", "Osaka", "Aichi", "Fukuoka"] as const);

  // The properties are evaluated from top to bottom, so their order is also the order of the
  // draws. Entries repeated in a list raise the odds of that answer. Halving the number gives
  // neighbours the same prefecture: 4 and 5, a woman and a man, both get index 2. The long
  // nickname falls to numbers 20, 87 and 154, and an introduction with no paragraph left becomes
  // null instead of an empty text.
  return {
    nickname: number % 67 === 20 ? words.longNickname : dice.pick(words.nicknames[gender]),
    residencePrefecture,
    graduation: dice.pick(["University", "University", "University", ...realValues(values.Graduation)]),
    jobCategoryId: offeredJobs[number % offeredJobs.length]?.id,
    income: dice.pick([
      "Lt500",
      "Lt500",
      "Lt750",
      "Lt750",
      "Lt750",
      "Lt1000",
      "Lt1000",
      "Lt1200",
      ...realValues(values.IncomeEnum),
    ]),
    selfIntroduction: words.introduction.filter(() => dice.chance(diligence)).join("\n\n") || null,
    communicationType: maybe(realValues(values.CommunicationTypeEnum)),
    birthPrefecture: maybe(prefectures),
    height: maybe([isMan ? dice.between(164, 186) : dice.between(150, 171)]),
    bodyShape: maybe(["Slim", "NearSlim", "Normal", "Normal", "NearFat", isMan ? "Muscularity" : "Glamor"] as const),
    bloodType: maybe(realValues(values.BloodType)),
    sibling: maybe(realValues(values.Sibling)),
    universityName: maybe(words.schools),
    companyName: maybe(words.companies),
    companyNamePublicSetting: dice.pick(realValues(values.CompanyNamePublicSetting)),
    jobDetail: maybe(words.jobDetails),
    qualification: words.qualifications.filter(() => dice.chance(diligence / 4)),
    marriageHistory: maybe(["Unmarried", "Unmarried", "Unmarried", "Unmarried", "Divorce"] as const),
    marriageView: maybe(realValues(values.MarriageView)),
    childrenExist: maybe(["No", "No", "No", "No", "No", "No", ...realValues(values.ChildrenExist)]),
    wantChild: maybe(realValues(values.WantChild)),
    houseWork: maybe(realValues(values.HouseWork)),
    firstDatePaymentPreference: maybe(realValues(values.FirstDatePaymentPreference)),
    holiday: maybe(realValues(values.Holiday)),
    housemate: maybe(realValues(values.Housemate)),
    drinking: maybe(realValues(values.Drinking)),
    smoking: maybe(["NoSmoking", "NoSmoking", "NoSmoking", "NoSmoking", ...realValues(values.Smoking)]),
    mbti: maybe(realValues(values.Mbti)),
    recentVisitedTown: maybe(words.towns),
    recentDeliciousFood: maybe(words.dishes),
    recentViewedMovie: maybe(words.films),
    recentPurchasedItem: maybe(words.purchases),
    recentFavorite: maybe(words.favourites),
  };
}

/**
 * Both limits are exclusive: exactly 24 hours is already "RecentlyOnline", and exactly 120 is
 * "Offline".
 */
function onlineStatusAfter(hoursAway: number) {
  if (hoursAway < 24) return "Online";
  return hoursAway < 120 ? "RecentlyOnline" : "Offline";
}

export function addCrowd(world: World) {
  const dice = createDice(20_250_301);
  for (let number = 0; number < crowdSize; number++) {
    // Even numbers are women, and since the first id is even, so are even ids. Other seeds step
    // through the crowd by two to stay within one gender.
    const gender = number % 2 === 0 ? "Woman" : "Man";
    const diligence = dice.pick([0.1, 0.5, 0.7, 0.9, 1]);
    // Squaring crowds the values towards the present: 0 to 4 give at most 16 hours and count as
    // online, 5 to 10 give 25 to 100 hours, and 11 to 14 give 121 to 196 hours, which is offline.
    const hoursAway = dice.between(0, 14) ** 2;
    // A function and not a value, so that income and job are each decided by a draw of their own.
    const certified = () => (dice.chance(0.35) ? "Passed" : "None");

    const member = addMember(world, {
      id: firstId + number,
      gender,
      age: dice.chance(0.8) ? dice.between(23, 38) : dice.between(20, 58),
      status: number % 41 === 40 ? "Withdrawn" : "Active",
      fiveLevelRank: dice.pick(["Star1", "Star2", "Star2", "Star3", "Star3", "Star3", "Star4", "Star5"] as const),
      incomeConfirmationStatus: certified(),
      jobCertificationStatus: certified(),
      isNewUser: dice.chance(0.15),
      lastAccessedAt: world.clock.text(-hoursAway * HOUR),
      onlineStatus: onlineStatusAfter(hoursAway),
      profile: profileOf(dice, number, gender, diligence),
      userSetting: {
        profileImagePublicSetting: number % 13 === 12 ? dice.pick(["Matched", "Private"] as const) : "All",
      },
      userHobbyTags: world.hobbyTags
        .filter(() => dice.chance(diligence / 14))
        .slice(0, 10)
        .map((hobbyTag) => ({ hobbyTag })),
      photos: [],
    });
    // Follows from the two draws above: one passed certificate of either kind is enough.
    member.isTrustMode = [member.incomeConfirmationStatus, member.jobCertificationStatus].includes("Passed");

    // Numbers 36, 73, 110, 147 and 184 stay without a photo. The others start from the empty list
    // given above, and the loop relies on addPortrait making `member.photos` longer with each
    // call.
    const photoCount = number % 37 === 36 ? 0 : dice.between(1, 4);
    while (member.photos.length < photoCount) addPortrait(world, member);
  }
}
