// A member as the schema's types: for themselves, and for the eyes of another member.
import type { MemberStatus } from "~/api/generated";
import type { CurrentUser, ResizedProfileImage, User } from "~/api/records";
import { DAY } from "../clock";
import { jobCategories } from "../master/jobCategories";
import { addressOf } from "../pictures";
import { areMatched, matchBetween } from "../meeting/relations";
import type { MemberVisit, Visit, World } from "../world";
import type { Member, Photo, WorkedOut } from "./member";
import { bonusItems, filledBonusItems, ownEntryOf, screenedItems } from "./profileItems";

const goldPlans: MemberStatus[] = ["FreeGold", "Gold", "TrialGold"];
const platinumPlans: MemberStatus[] = ["FreePlatinum", "Platinum"];

/**
 * Anything but Passed, Rescreening included, counts as not identified. A pinned isIdentified does
 * not reach this check.
 */
const isIdentified = (member: Member) => member.identificationStatus === "Passed";
const photoSettingOf = (member: Member) => member.userSetting.profileImagePublicSetting ?? "All";

/**
 * A web subscription wins over one from the app. A cancelled app subscription still counts until
 * it is marked expired.
 */
function paymentPlatformOf({ activeWebSubscription, latestSubscription }: Member) {
  if (activeWebSubscription) return "Web";
  return latestSubscription && !latestSubscription.isExpired ? "Android" : "None";
}

/**
 * Worked out anew from the stored fields on each call. The pins are laid on last and one by one:
 * pinning isGoldMember leaves isPaidMember as the status gives it.
 */
export function workedOut(world: World, member: Member): Required<WorkedOut> {
  const { memberStatus, suspension } = member;
  const isIncomeConfirmed = member.incomeConfirmationStatus === "Passed";
  const isJobCertified = member.jobCertificationStatus === "Passed";
  const isPaidMember = memberStatus !== "Free";
  // A man on TrialGold is paid and can still join a plan; a woman on Free has the paid content
  // without one. A suspension can be lifted from exactly seven days on. The input rate is a
  // rounded percentage: 3 of 8 items would give 38.
  return {
    isIdentified: isIdentified(member),
    isIncomeConfirmed,
    isJobCertified,
    isAllCertified: isIdentified(member) && isIncomeConfirmed && isJobCertified,
    isCelebrityCertified: member.celebrityCertificationStatus === "Passed",
    isRescreening: member.identificationStatus === "Rescreening",
    isTopVelmoria: member.fiveLevelRank === "Star4" || member.fiveLevelRank === "Star5",
    isProfileImagePrivate: photoSettingOf(member) !== "All",
    isGoldMember: goldPlans.includes(memberStatus),
    isPlatinumMember: platinumPlans.includes(memberStatus),
    isTrialGold: memberStatus === "TrialGold",
    isPaidMember,
    isPaidContentAvailable: isPaidMember || member.gender === "Woman",
    isPaidPlanJoinable: member.gender === "Man" && (!isPaidMember || memberStatus === "TrialGold"),
    isReadStatusDisplayEnabled: platinumPlans.includes(memberStatus) || memberStatus === "Ladies",
    hasSubscribed: !!(member.latestSubscription ?? member.activeWebSubscription),
    currentPaymentPlatform: paymentPlatformOf(member),
    canUnsuspend: !!suspension && world.clock.now() - Date.parse(suspension.since) >= 7 * DAY,
    hasFirstMessageTemplate: !!member.userSetting.firstMessageTemplate,
    profileInputRate: Math.round((100 * filledBonusItems(member.profile).length) / bonusItems.length),
    visibleReceivedAmbassadorReferralComments: member.receivedAmbassadorReferralComments.filter(
      (comment) => comment.isVisible,
    ),
    totalTicket: member.purchaseTicket + member.bonusTicket,
    ...member.pinned,
  };
}

/**
 * The caller decides on isHidden, since it depends on who is looking: viewOf weighs the match,
 * ownPhotoRecord only the setting.
 */
function photoRecord(visit: Visit, owner: Member, photo: Photo, isHidden: boolean): ResizedProfileImage {
  const { id, isMain, status, picture } = photo;
  // A hidden photo loses its pinned fields along with the clear address, as a pin could lay a
  // clear address over a blurred one.
  return {
    id,
    isMain,
    status,
    isPrivate: isHidden,
    publicSetting: photoSettingOf(owner),
    imageUrlMedium: addressOf(visit, picture, isHidden ? "medium-blur" : "medium"),
    imageUrlSmall: addressOf(visit, picture, isHidden ? "small-blur" : "small"),
    imageUrlMediumNonBlur: isHidden ? null : addressOf(visit, picture, "medium"),
    ...(isHidden ? {} : photo.pinned),
  };
}

/** The owner sees a hidden photo as others do, and alone gets the clear address beside it. */
export function ownPhotoRecord(visit: Visit, me: Member, photo: Photo): ResizedProfileImage {
  // The pins come again at the end: photoRecord leaves them out for a hidden photo, and the fields
  // set here would cover them for a clear one.
  return {
    ...photoRecord(visit, me, photo, photoSettingOf(me) !== "All"),
    imageUrlMediumNonBlur: addressOf(visit, photo.picture, "medium"),
    aiApproval: photo.aiApproval ?? null,
    aiDeniedReason: photo.aiDeniedReason ?? null,
    ...photo.pinned,
  };
}

function profileOf({ profile }: Member) {
  // A new record, because viewOf deletes fields from it and rewrites the company name, which must
  // not reach the stored profile. isCompanyNamePrivate tells of the setting, not the viewer, so
  // under Matched it is true even after a match.
  return {
    ...profile,
    jobCategory: jobCategories.find(({ id }) => id === profile.jobCategoryId) ?? null,
    isCompanyNamePrivate: (profile.companyNamePublicSetting ?? "Public") !== "Public",
  };
}

function ownEntries(member: Member) {
  const entries = screenedItems.map((item) => {
    const entry = ownEntryOf(member, item);
    // An item gets an entry when one of the member's own is stored, even without values, or when
    // others see a text. With neither, the field is null.
    return [item.ownField, member.profile[item.ownField] || entry.values.length > 0 ? entry : null];
  });
  return Object.fromEntries(entries);
}

function ownSelfIntroduction({ id, profile, latestSelfIntroduction }: Member) {
  const passed = { id, status: "Passed", selfIntroduction: profile.selfIntroduction ?? "" } as const;
  // The latest record covers the published text, and fields it lacks, such as the id, come from
  // the passed one. With neither a record nor a published text the answer is null.
  return latestSelfIntroduction || passed.selfIntroduction ? { ...passed, ...latestSelfIntroduction } : null;
}

export function ownView(visit: Visit, me: Member) {
  const { photos, pinned, pinnedCounts, ...stored } = me;
  // Later lines cover earlier ones: worked-out flags over stored fields, and full own entries over
  // the raw ones in the profile.
  return {
    ...stored,
    ...workedOut(visit.world, me),
    resizedProfileImages: photos.map((photo) => ownPhotoRecord(visit, me, photo)),
    profile: { ...profileOf(me), ...ownEntries(me) },
    latestSelfIntroduction: ownSelfIntroduction(me),
  } satisfies CurrentUser;
}

/** Names each field that another member may read; whatever else is asked for is not there. */
export function viewOf(visit: MemberVisit, member: Member): User {
  const { world, me } = visit;
  // Compares the objects, not the ids, so both must be the ones that the world holds.
  if (member === me) return ownView(visit, me);

  const isMatched = areMatched(world, me, member);
  const photoSetting = photoSettingOf(member);
  // Matched asks for two things: a match, and a viewer who has passed the identity check. A
  // matched viewer without the check still gets the blurred photo.
  const isHidden = photoSetting === "Private" || (photoSetting === "Matched" && !(isMatched && isIdentified(me)));

  const profile = profileOf(member);
  // These can hold texts that wait for screening. The delete works on the copy from profileOf, so
  // the owner keeps the entries.
  for (const { ownField } of screenedItems) delete profile[ownField];
  // Unlike the photo, the company does not ask for an identified viewer. A missing setting hides
  // nothing.
  const companySetting = profile.companyNamePublicSetting;
  // The app tells a hidden company from none by whether there is a text at all.
  if (profile.companyName && (companySetting === "Private" || (companySetting === "Matched" && !isMatched))) {
    profile.companyName = "非公開";
  }

  const flags = workedOut(world, member);
  // Here isProfileImagePrivate says whether this viewer gets the blur, so after a match it can be
  // false where the flag from workedOut is true.
  return {
    id: member.id,
    gender: member.gender,
    age: member.age,
    status: member.status,
    memberStatus: member.memberStatus,
    identificationStatus: member.identificationStatus,
    incomeConfirmationStatus: member.incomeConfirmationStatus,
    jobCertificationStatus: member.jobCertificationStatus,
    isTrustMode: member.isTrustMode,
    isAllCertified: flags.isAllCertified,
    isCelebrityCertified: flags.isCelebrityCertified,
    celebrityCertifications: member.celebrityCertifications.filter(({ status }) => status === "Passed"),
    fiveLevelRank: member.fiveLevelRank,
    isTopVelmoria: flags.isTopVelmoria,
    isNewUser: member.isNewUser,
    recommendHigherLikeWhenLikedByOthers: member.recommendHigherLikeWhenLikedByOthers,
    isReferralLimitUnlocked: member.isReferralLimitUnlocked,
    passedSomeoneIds: member.passedSomeoneIds,
    onlineStatus: member.onlineStatus,
    lastAccessedAt: member.lastAccessedAt,
    isProfileImagePrivate: isHidden,
    resizedProfileImages: member.photos
      .filter(({ status }) => status === "Passed")
      .map((photo) => photoRecord(visit, member, photo, isHidden)),
    profile,
    userHobbyTags: member.userHobbyTags,
    userSetting: { isCelebrityBadgeVisible: member.userSetting.isCelebrityBadgeVisible },
    receivedAmbassadorReferralComments: flags.visibleReceivedAmbassadorReferralComments,
    visibleReceivedAmbassadorReferralComments: flags.visibleReceivedAmbassadorReferralComments,
  };
}

/** The same, with what the viewer has done so far. */
export function otherUserView(visit: MemberVisit, member: Member) {
  const match = matchBetween(visit.world, visit.me, member);
  const isMatched = match?.status === "Accepted";
  const likedBack = isMatched ? "NormalLike" : "None";
  // The viewer's own like gives its type, accepted or not. A like from the other side shows as
  // NormalLike once accepted and as None while it waits; no match at all gives None too.
  const approachStatus = match?.userId === visit.me.id ? match.approachType : likedBack;
  return { ...viewOf(visit, member), isMatched, approachStatus, isApproachedFromLoginUser: approachStatus !== "None" };
}
