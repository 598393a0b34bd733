// Turns a member's record into what a profile or a deck card says. The components only lay it out.
import type { AnyUser, Profile } from "~/api/records";
import { enumI18n } from "~/member/labels/labels";
import type { MasterData } from "~/member/master/masterData";
import { getIsCelebrityBadgeVisible } from "../model/celebrityBadge";
import { getIsCompanyNamePrivate } from "../model/companyName";
import { checkNullOrUndefinedOrEmpty, isSetItem } from "../model/displayChecks";
import { getCommunicationTypeLabel } from "../model/profileAttributes";
import { getJobTextInProfile } from "../model/profileTexts";
import { rowSectionsOf } from "./profileRows";

/** Nothing is required: the tutorial's sample members, too, are drawn from this. */
export type ShownMember = Partial<Omit<AnyUser, "profile">> & { profile?: Partial<Profile> | null };

/**
 * Left out, these mean not matched, somebody else's profile and a certified job that is marked.
 * The functions below apply those defaults themselves.
 */
export type ProfileOptions = {
  isMatched?: boolean;
  isMyProfile?: boolean;
  /** The mark under "職業", which the deck card leaves out. */
  markCertifiedJob?: boolean;
};

type Circumstances = ProfileOptions & {
  master: MasterData;
  canHideCelebrityBadge: boolean;
};

/**
 * Derived from the functions, so a field added to a result reaches the components' props without a
 * second list to keep up.
 */
export type ProfileNameInfo = ReturnType<typeof nameInfoOf>;
export type ProfileDetailInfo = ReturnType<typeof detailInfoOf>;

/**
 * The label helpers answer with a text such as 未設定 even when nothing is set. Here that becomes
 * undefined, so callers can use `||`, `??` or a plain truth test.
 */
const ifSet = (text: string) => (isSetItem(text) ? text : undefined);

/**
 * Shared by the name box and the job row, so both word it alike: category 4 with the detail 小児科
 * gives 医師 (小児科). A detail without a known category gives an empty text.
 */
const jobTextOf = ({ jobDetail, jobCategoryId }: Partial<Profile>, master: MasterData) =>
  getJobTextInProfile(jobDetail, master.jobCategory.getJobCategoryName(jobCategoryId));

export function nameInfoOf(user: ShownMember, { master, isMatched = false }: Circumstances) {
  const profile = user.profile ?? {};
  const isMan = user.gender === "Man";
  const job = jobTextOf(profile, master);
  // False when the company must stay hidden. The job then stands alone, and a company without a
  // job is not shown at all.
  const company = !getIsCompanyNamePrivate(isMatched, profile.companyNamePublicSetting) && profile.companyName;
  // `||` after the university lets an empty name, too, fall through to the graduation label, 大学卒
  // for `University`. Residence skips `ifSet`, so an unset one reads 未設定 instead of disappearing.
  return {
    nickname: profile.nickname ?? "",
    isNewUser: !!user.isNewUser,
    isTopVelmoria: !!user.isTopVelmoria,
    age: user.age ?? 0,
    residence: enumI18n("Prefecture", profile.residencePrefecture),
    jobLine: job && company ? `${job} / ${company}` : job,
    income: isMan ? ifSet(enumI18n("Income", profile.income)) : undefined,
    school: isMan ? undefined : profile.universityName || ifSet(enumI18n("Graduation", profile.graduation)),
  };
}

export function detailInfoOf(user: ShownMember, circumstances: Circumstances) {
  // Callers may pass these on as undefined; destructuring treats that as missing, so the defaults
  // still apply.
  const {
    master,
    canHideCelebrityBadge,
    isMatched = false,
    isMyProfile = false,
    markCertifiedJob = true,
  } = circumstances;
  const profile = user.profile ?? {};
  const themes = master.ambassadorReferralTheme.ambassadorReferralThemes;
  // Kept apart from `markCertifiedJob`: the certification chip follows the certificate alone,
  // while the mark on the job row needs both.
  const isJobCertified = user.jobCertificationStatus === "Passed";

  // Missing lists become empty ones, so the sections can test `length` without a null check. A
  // theme the master data lacks gives an empty name and the comment is kept.
  return {
    certification: {
      showUnCertifiedBadge: isMyProfile,
      isIdentified: user.identificationStatus === "Passed",
      isJobCertified,
      isIncomeConfirmed: user.incomeConfirmationStatus === "Passed",
      isCelebrityCertified: !!user.isCelebrityCertified,
      isCelebrityBadgeVisible: getIsCelebrityBadgeVisible(user, canHideCelebrityBadge),
      passedSomeoneIds: user.passedSomeoneIds ?? [],
    },
    selfIntroduction: ifSet(checkNullOrUndefinedOrEmpty(profile.selfIntroduction)),
    communicationType: ifSet(getCommunicationTypeLabel(profile.communicationType ?? "None")),
    recommendations: (user.visibleReceivedAmbassadorReferralComments ?? []).map((recommendation) => ({
      id: recommendation.id,
      themeName: themes.find(({ id }) => id === recommendation.ambassadorReferralThemeId)?.name ?? "",
      comment: recommendation.comment,
    })),
    hobbyTags: (user.userHobbyTags ?? []).map(({ hobbyTag }) => hobbyTag),
    rowSections: rowSectionsOf(profile, {
      jobText: jobTextOf(profile, master),
      isJobCertified: isJobCertified && markCertifiedJob,
      isMatched,
    }),
  };
}
