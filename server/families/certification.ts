/*
 * Lets members hand in and look up their proofs of identity, income and job, apply as a celebrity,
 * and choose job categories for trust mode. Identity takes two steps tied together by
 * `isInIdentityCheck`, while income and job turn uploaded paths into stored documents and submit
 * those. The outcome is not decided here: a proof is only submitted.
 */
import type * as Op from "~/api/generated";
import { applyAsCelebrity, removeDocument, storedDocuments, submitProof } from "../world/profile/certifications";
import { jobCategories } from "../world/master/jobCategories";
import { addTrustModeCards } from "../world/meeting/pickup";
import { rewardingFirstFills } from "../world/profile/firstFill";
import { submitItem } from "../world/profile/screenedTexts";
import { checkInput, refusal } from "../world/refusal";
import type { Family } from "./family";

/**
 * The time zone decides the day: a birthday stored as 1990-04-30T15:00Z is already 1990/05/01 in
 * Tokyo.
 */
const birthdayInJapan = new Intl.DateTimeFormat("ja-JP", { timeZone: "Asia/Tokyo", dateStyle: "short" });

export const certification: Family = {
  forMembers: {
    latestIdentificationImage: (_, { me }) => me.latestIdentificationImage,
    latestIncomeConfirmationImage: (_, { me }) => me.latestIncomeConfirmationImage,
    latestJobCertificationImage: (_, { me }) => me.latestJobCertificationImage,
    userInfoForIdentify: (_, { me }) => ({ birthday: me.birthday, ...me.realName }),

    createQuickTrustVerificationSession(
      { input }: Op.CreateQuickTrustVerificationSessionMutationVariables,
      { me, origin },
    ) {
      // Compared as text, so the input must have the formatter's form, with slashes and leading
      // zeros.
      if (input.birthday !== birthdayInJapan.format(new Date(me.birthday))) {
        throw refusal("QuickTrustUsecaseError:WrongBirthday", "生年月日が登録内容と一致しません");
      }
      // Opens the way for markQuickTrustIdentificationReturned, which refuses a member without
      // this flag and clears it, so a second return for the same check is refused.
      me.isInIdentityCheck = true;
      return { verificationUrl: `${origin}/pages/verification` };
    },
    markQuickTrustIdentificationReturned(_, { world, me }) {
      // Anybody can send the return link.
      if (!me.isInIdentityCheck) throw refusal("QuickTrustUsecaseError:NotFound", "本人確認が開始されていません");
      me.isInIdentityCheck = false;
      // A member who has already passed is left alone, so that a further check does not submit a
      // new proof over the accepted one.
      if (me.identificationStatus !== "Passed") submitProof(world, me, "identification", { documents: [] });
      return true;
    },

    submitIncomeScreeningImages(args: Op.SubmitIncomeScreeningImagesMutationVariables, { world, me }) {
      const { paths } = args.submitIncomeScreeningImagesInput;
      checkInput(paths.length > 0, "SubmitIncomeScreeningImages");
      submitProof(world, me, "income", { documents: storedDocuments(world, me, "income", paths) });
      return true;
    },
    removeIncomeScreeningImageForStorage(
      args: Op.RemoveIncomeScreeningImageForStorageMutationVariables,
      { world, me },
    ) {
      removeDocument(world, me, "income", args.removeIncomeScreeningImageForStorageInput.path);
      return true;
    },

    submitJobScreeningImages(args: Op.SubmitJobScreeningImagesMutationVariables, { world, me }) {
      const { paths, methodType, companyName, companyNamePublicSetting } = args.submitJobScreeningImagesInput;
      // A company name of nothing but spaces counts as missing.
      checkInput(paths.length > 0 && companyName.trim() !== "", "SubmitJobScreeningImages");
      // Looked up before the profile is touched: if this throws, neither the company name nor its
      // visibility has changed.
      const documents = storedDocuments(world, me, "job", paths);
      me.profile.companyNamePublicSetting = companyNamePublicSetting;
      // The name is submitted as a screened item, not written to the profile here, and it runs as
      // a callback so that rewardingFirstFills encloses the change.
      rewardingFirstFills(world, me, () => submitItem(me, "CompanyName", [companyName]));
      submitProof(world, me, "job", { documents, methodType });
      return true;
    },
    removeJobScreeningImageForStorage(args: Op.RemoveJobScreeningImageForStorageMutationVariables, { world, me }) {
      removeDocument(world, me, "job", args.removeJobScreeningImageForStorageInput.path);
      return true;
    },

    applyForCelebrityCertification({ input }: Op.ApplyForCelebrityCertificationMutationVariables, { world, me }) {
      applyAsCelebrity(world, me, input);
      return true;
    },
    updateCelebrityProfileVisibility({ input }: Op.UpdateCelebrityProfileVisibilityMutationVariables, { me }) {
      // Only the first application in the list is changed; with an empty list there is nothing to
      // set and the request is refused.
      const [application] = me.celebrityCertifications;
      if (!application) throw refusal("CelebrityCertificationUsecaseError:NotFound", "著名人認証の申請がありません");
      application.profileVisibility = input.profileVisibility;
      return true;
    },

    selectedJobCategoryIdsForTrustMode: (_, { me }) => me.trustModeJobCategoryIds,
    updateTrustModeSelectedJobCategories(
      { input }: Op.UpdateTrustModeSelectedJobCategoriesMutationVariables,
      { world, me },
    ) {
      // Repeated ids are dropped before the limit is checked, so 4, 4, 7, 9 count as three. An
      // empty list passes as well and clears the choice.
      const ids = [...new Set(input.jobCategoryIds)];
      checkInput(ids.length <= 3 && ids.every((id) => jobCategories.some((job) => job.id === id)), "UpdateTrustMode");
      // Must be read before the new ids are stored. It means that the list was empty until now, so
      // changing one choice for another adds no cards.
      const isFirstChoice = me.trustModeJobCategoryIds.length === 0;
      me.trustModeJobCategoryIds = ids;
      if (isFirstChoice) addTrustModeCards(world, me);
      return true;
    },
  },
};
