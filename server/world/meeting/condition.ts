// A saved condition, as the search and the filter of received likes apply it.
import type { IncomeEnum, ProfileConditionInput } from "~/api/generated";
import type { Member } from "../members/member";

/** The lower and upper end of each income band, in units of 10,000 yen. */
const incomeBands: Record<Exclude<IncomeEnum, "None">, [number, number]> = {
  Lt300: [0, 300],
  Lt500: [300, 500],
  Lt750: [500, 750],
  Lt1000: [750, 1000],
  Lt1200: [1000, 1200],
  Lt1500: [1200, 1500],
  Lt2000: [1500, 2000],
  Lt3000: [2000, 3000],
  Lt4000: [3000, 4000],
  Lt5000: [4000, 5000],
  Lt10000: [5000, 10_000],
  Gt10000: [10_000, 999_999],
};

/**
 * Null and undefined both stand for an end that the member has not told or that the condition
 * leaves unset.
 */
type End = number | null | undefined;

/** A range that is open at both ends also takes a member who has not said. */
function isWithin([lowest, highest]: [End, End], from: End, to: End, openTo: number) {
  // A lower end of 0 counts as open just like a missing one, and so does an upper end at or above
  // `openTo`. Heights from 0 to 1000 therefore take a member without a height, while 0 to 180 goes
  // on to the next line and refuses him.
  if (!from && (to ?? openTo) >= openTo) return true;
  // The whole band has to lie inside the range; an overlap is not enough. The band [500, 750]
  // passes for 500 to 750, fails from 750 because 500 is below it, and fails up to 500 because 750
  // is above it. Single values such as the age come in as a band with equal ends.
  return lowest != null && highest != null && lowest >= (from ?? 0) && highest <= (to ?? openTo);
}

/**
 * An empty or missing choice sets no limit and takes a member without a value too. Once something
 * is chosen, a missing value fails.
 */
const isAmong = <T>(value: T | null | undefined, chosen: readonly T[] | null | undefined) =>
  !chosen?.length || (value != null && chosen.includes(value));

export function meetsCondition(member: Member, condition: ProfileConditionInput | null | undefined) {
  if (!condition) return true;
  const { age, profile } = member;
  // The answer "None" is handled like no answer, so such a member passes only while the income
  // range is open.
  const income: [End, End] = profile.income && profile.income !== "None" ? incomeBands[profile.income] : [null, null];

  // The array is built in full before `every` looks at it, so each entry must cope with missing
  // profile values by itself. Flags that are false or absent ask for nothing; they never select
  // members who lack the quality.
  return [
    isWithin([age, age], condition.ageFrom, condition.ageTo, 1000),
    isWithin([profile.height, profile.height], condition.heightFrom, condition.heightTo, 1000),
    isWithin(income, condition.incomeFrom, condition.incomeTo, 999_999),

    isAmong(profile.residencePrefecture, condition.residencePrefectures),
    isAmong(profile.birthPrefecture, condition.birthPrefectures),
    isAmong(profile.bodyShape, condition.bodyShapes),
    isAmong(profile.housemate, condition.housemates),
    isAmong(profile.holiday, condition.holidays),
    isAmong(profile.drinking, condition.drinkings),
    isAmong(profile.smoking, condition.smokings),
    isAmong(profile.jobCategoryId, condition.jobCategoryIds),
    isAmong(profile.graduation, condition.graduations),
    isAmong(profile.marriageHistory, condition.marriageHistories),
    isAmong(profile.marriageView, condition.marriageViews),
    isAmong(profile.childrenExist, condition.childrenExists),
    isAmong(profile.wantChild, condition.wantChilds),
    isAmong(profile.houseWork, condition.houseWorks),
    isAmong(profile.firstDatePaymentPreference, condition.firstDatePaymentPreferences),
    isAmong(profile.communicationType, condition.communicationTypes),
    isAmong(profile.mbti, condition.mbtis),
    isAmong(member.userSetting.profileImagePublicSetting ?? "All", condition.profileImagePublicSettings),

    !condition.isIdentified || member.identificationStatus === "Passed",
    !condition.isIncomeConfirmed || member.incomeConfirmationStatus === "Passed",
    !condition.isJobCertified || member.jobCertificationStatus === "Passed",
    !condition.isHighDatingIntent || profile.communicationType === "Date",
    !condition.hasSelfIntroduction || !!profile.selfIntroduction,
    !condition.hasSubProfileImages || member.photos.some(({ isMain, status }) => !isMain && status === "Passed"),
  ].every(Boolean);
}
