// Who is who: logging in, signing up and leaving.
import { differenceInYears } from "date-fns/differenceInYears";
import type { SignUpWithPhoneInput, UserStatus } from "~/api/generated";
import { addReferral } from "../campaigns/referrals";
import { jobCategories } from "../master/jobCategories";
import type { Member } from "../members/member";
import { addApplicant } from "../members/newMember";
import { refusal } from "../refusal";
import { checkCampaignCode, checkReferralCode } from "./rewardCodes";
import { accountOfIdToken, type Provider, revokeTokens } from "./tokens";
import type { World } from "../world";

/**
 * These are also property names of Member: accountsOf reads `member[kind]`, signUp writes the same
 * property, and withdraw goes through the whole list.
 */
const credentialKinds = ["phoneNumber", "lineAccount", "appleAccount"] as const;

/** What a person proves themselves with. */
type Credential = { kind: (typeof credentialKinds)[number]; value: string };

const statusesInUse: UserStatus[] = ["Unidentified", "IncomeUnconfirmed", "Active"];
const withdrawnStatuses: UserStatus[] = ["Withdrawn", "FailedWithdrawn"];
const barredStatuses: UserStatus[] = ["Ban", "Deactive"];

/**
 * "Passed" is not among these statuses, so a member who has just passed the screening is admitted
 * but not yet in use.
 */
export const isInUse = ({ status }: Member) => statusesInUse.includes(status);
/** Has passed the screening once, and has not left. */
export const isAdmitted = (member: Member) =>
  isInUse(member) || ["Passed", "Rescreening", "Suspend"].includes(member.status);
export const hasWithdrawn = ({ status }: Member) => withdrawnStatuses.includes(status);
/**
 * Eleven digits without hyphens or a country code, beginning with 050, 070, 080 or 090.
 */
export const isMobileNumber = (text: string) => /^0[5789]0\d{8}$/.test(text);
export const byPhone = (value: string): Credential => ({ kind: "phoneNumber", value });

export function byIdToken(world: World, provider: Provider, idToken: string): Credential {
  // A forged token, one from the other provider and one that has expired all come back as
  // undefined, so they share one refusal.
  const value = accountOfIdToken(world, provider, idToken);
  if (!value)
    throw refusal("LoginUsecaseError:InvalidIdToken", "認証の有効期限が切れました。もう一度ログインしてください。");
  return { kind: provider === "Line" ? "lineAccount" : "appleAccount", value };
}

/**
 * Withdrawn accounts are included; signUp needs them to count how many accounts the credential has
 * had.
 */
const accountsOf = (world: World, { kind, value }: Credential) =>
  [...world.members.values()].filter((member) => member[kind] === value);

/** A withdrawal frees the credential for a new account. */
export const holderOf = (world: World, credential: Credential) =>
  accountsOf(world, credential).findLast((member) => !hasWithdrawn(member));

/**
 * Counts are kept by the bare value, whatever its kind. Nobody is held back at 0 or 1; from 2 on
 * both logging in and signing up are refused.
 */
export function checkMayComeBack(world: World, { value }: Credential) {
  if ((world.timesTurnedDown.get(value) ?? 0) >= 2) throw refusal("SignUpUsecaseError:Suspended", "SuspendedSignUp");
}

/** Nothing for a person who has no account yet. */
export function logIn(world: World, credential: Credential) {
  checkMayComeBack(world, credential);
  const member = holderOf(world, credential);
  if (member && barredStatuses.includes(member.status))
    throw refusal("LoginUsecaseError:Banned", "ご利用が制限されています");
  return member;
}

export function signUp(world: World, credential: Credential, input: SignUpWithPhoneInput) {
  checkMayComeBack(world, credential);
  // A barred member still holds the credential, so a new account cannot be opened with it; only a
  // withdrawal frees it.
  if (holderOf(world, credential)) {
    throw refusal("SignUpUsecaseError:AlreadyRegistered", "すでに登録されています。ログインしてください。");
  }

  const { birthday, gender, nickname, residencePrefecture, graduation, jobCategoryId, income } = input;
  // The age follows the world's clock, which may have been moved. A missing birthday becomes NaN,
  // the age is then NaN too, and `age >= 18` is false.
  const age = differenceInYears(world.clock.now(), birthday ?? NaN);
  const isComplete =
    (credential.kind !== "phoneNumber" || isMobileNumber(credential.value)) &&
    age >= 18 &&
    !!nickname?.trim() &&
    [residencePrefecture, graduation, income].every(Boolean) &&
    jobCategories.some(({ id }) => id === jobCategoryId);
  // Gender is checked only here. The test for birthday looks redundant, but it narrows the type
  // for the `new Date(birthday)` below.
  if (!isComplete || !gender || birthday == null) {
    throw refusal("SignUpUsecaseError:Invalid", "登録内容をご確認のうえ、はじめからやり直してください");
  }
  // Both codes are checked before the applicant is added, so a refused code leaves no half-made
  // account. The referral itself has to wait until there is a member to attach it to.
  if (input.referralCode) checkReferralCode(world, input.referralCode);
  if (input.campaignCode) checkCampaignCode(world, input.campaignCode.code);

  // Counted before the new member is added, hence the 1. Somebody with one withdrawn account gets
  // 2.
  const createdUserCount = accountsOf(world, credential).length + 1;
  const member = addApplicant(world, {
    needsShowPickupTutorial: true,
    // Each first like that costs tickets asks before it goes out.
    needsShowFirstLikeFromSearchGuide: true,
    needsShowFirstLikeFromTopPicksGuide: true,
    needsShowFirstLikeFromFootprintListGuide: true,
    needsShowFirstSuperLikeFromMyLikeListGuide: true,
    afterStartBonus: {},
    gender,
    birthday: new Date(birthday).toISOString(),
    [credential.kind]: credential.value,
    profile: { nickname, residencePrefecture, graduation, jobCategoryId, income },
    userSetting: { profileImagePublicSetting: input.profileImagePublicSetting ?? "All" },
    userComputed: { createdUserCount, isInvitedByAmbassador: !!input.referralCode },
    campaignCodes: input.campaignCode ? [input.campaignCode.code] : [],
  });
  if (input.referralCode) addReferral(world, input.referralCode, member);

  const tmpUser = world.tmpUsers.get(input.tmpUserId ?? 0);
  // A temporary user is tied to the first account that signs up with it. A later sign-up with the
  // same id neither takes it over nor inherits the time of its prompt.
  if (tmpUser && !tmpUser.userId) {
    tmpUser.userId = member.id;
    member.userHistory.pushSoftPromptDeferredAt = tmpUser.pushSoftPromptDeferredAt ?? null;
  }
  return member;
}

export function withdraw(world: World, member: Member) {
  // Has to be read before the next line overwrites the status, as it also decides whether the
  // withdrawal is counted below.
  const wasTurnedDown = member.status === "Failed";
  member.status = wasTurnedDown ? "FailedWithdrawn" : "Withdrawn";
  revokeTokens(world, member.id);
  if (!wasTurnedDown) return;

  // Each credential the member has is counted, and those not set are skipped by the empty array.
  // Failing and withdrawing twice with one phone number brings it to 2, and checkMayComeBack then
  // refuses a third try.
  for (const value of credentialKinds.flatMap((kind) => member[kind] ?? [])) {
    world.timesTurnedDown.set(value, (world.timesTurnedDown.get(value) ?? 0) + 1);
  }
}

/** Such a member has to stop the renewal on the web site before withdrawing. */
export const hasRenewingWebPlan = (world: World, { activeWebSubscription: plan }: Member) =>
  !!plan && !plan.isCanceled && Date.parse(plan.expiredAt) > world.clock.now();
