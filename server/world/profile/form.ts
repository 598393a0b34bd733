// Saving the profile form. What it carries is stored, also "not set"; what it leaves out stays.
import { IncomeEnum, type UpdateProfileInput } from "~/api/generated";
import { isInUse } from "../joining/accounts";
import { endCertification } from "./certifications";
import { layOver } from "../members/layOver";
import type { Member } from "../members/member";
import type { World } from "../world";
import { submitItem } from "./screenedTexts";

/**
 * The rank is the place in the enum's declaration, so the order of IncomeEnum decides what counts
 * as a raise.
 */
const rankOf = (income: IncomeEnum) => Object.values(IncomeEnum).indexOf(income);

/** Men are admitted for their income and residence too. */
function screenAgain(member: Member) {
  if (member.gender === "Man" && isInUse(member)) member.status = "Rescreening";
}

export const waitingIncomeOf = ({ latestIncome }: Member) =>
  latestIncome?.status === "Screening" ? latestIncome.income : undefined;

function changeIncome(world: World, member: Member, income: IncomeEnum) {
  // The form sends a raise that waits for its proof back with every save.
  if (income === waitingIncomeOf(member)) return;
  // Any other choice withdraws the waiting raise, even a return to the present income, which then
  // ends at the zero-step check with the certificate intact.
  member.latestIncome = null;
  const steps = rankOf(income) - rankOf(member.profile.income ?? "None");
  if (steps === 0) return;

  endCertification(member, "income");
  // A man's raise waits in latestIncome until decideProof passes it. With the present income at
  // rank 2, a choice of rank 4 gives 2 steps and waits, while rank 1 gives -1 and is stored at
  // once.
  if (member.gender === "Man" && steps > 0) {
    member.latestIncome = { id: world.nextId(), status: "Screening", income };
  } else {
    member.profile.income = income;
    screenAgain(member);
  }
}

export function changeJobCategory(member: Member, jobCategoryId: number | null) {
  // Compared before the assignment below, with a missing category counted as null, so saving "not
  // set" again does not end the job certificate.
  if (jobCategoryId !== (member.profile.jobCategoryId ?? null)) endCertification(member, "job");
  member.profile.jobCategoryId = jobCategoryId;
}

export function saveForm(world: World, member: Member, form: UpdateProfileInput) {
  const {
    profileImagePublicSetting,
    isCelebrityBadgeVisible,
    referralCommentVisibility,
    income,
    jobCategoryId,
    companyName,
    residencePrefectureDetail,
    birthPrefectureDetail,
    ...plain
  } = form;

  // The old prefecture is needed for the comparison, so this stands before layOver writes the new
  // one into the profile.
  if (plain.residencePrefecture && plain.residencePrefecture !== member.profile.residencePrefecture) {
    screenAgain(member);
  }
  layOver(member.profile, plain);
  layOver(member.userSetting, { profileImagePublicSetting, isCelebrityBadgeVisible });
  if (income) changeIncome(world, member, income);
  // Null clears the category and undefined leaves it alone. For income, just above, both leave it
  // alone.
  if (jobCategoryId !== undefined) changeJobCategory(member, jobCategoryId);

  for (const [type, text] of [
    ["CompanyName", companyName],
    ["ResidencePrefectureDetail", residencePrefectureDetail],
    ["BirthPrefectureDetail", birthPrefectureDetail],
  ] as const) {
    // Null becomes an empty text, which submitItem filters out and takes as emptying the item.
    if (text !== undefined) submitItem(member, type, [text ?? ""]);
  }

  for (const { commentId, isVisible } of referralCommentVisibility ?? []) {
    // The search covers only comments this member received, so an id from elsewhere is passed over
    // without an error.
    const comment = member.receivedAmbassadorReferralComments.find(({ id }) => id === commentId);
    if (comment) comment.isVisible = isVisible;
  }
}
