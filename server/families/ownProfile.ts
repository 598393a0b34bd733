/*
 * Lets members edit their own profile: form fields, texts, photos and hobby tags. Inputs with
 * length limits are checked before anything is written. Writes that can fill an item for the first
 * time are passed as callbacks to rewardingFirstFills, which runs them and handles the bonus,
 * while other changes go straight to the member record.
 */
import type * as Op from "~/api/generated";
import { jobCategories } from "../world/master/jobCategories";
import { rewardingFirstFills } from "../world/profile/firstFill";
import { changeJobCategory, saveForm, waitingIncomeOf } from "../world/profile/form";
import { attachTag, proposeTag, publishedTags, searchTags } from "../world/profile/hobbyTags";
import { submitItem, submitSelfIntroduction } from "../world/profile/screenedTexts";
import { checkInput, refusal } from "../world/refusal";
import type { Family } from "./family";

/**
 * Twenty units are still short, twenty-one are not.
 */
const isShort = (text: string) => text.length <= 20;

export const ownProfile: Family = {
  forMembers: {
    // The form is saved inside the callback, and the value of rewardingFirstFills becomes the
    // bonus ticket count. The other mutations here that use it discard that value and answer true.
    updateProfiles: ({ updateProfileInput: form }: Op.UpdateProfilesMutationVariables, { world, me }) => ({
      addedBonusTicketCount: rewardingFirstFills(world, me, () => saveForm(world, me, form)),
    }),
    restoreIncome(_, { me }) {
      // Clears latestIncome only while an income is waiting. Without one the call changes nothing
      // and still answers true.
      if (waitingIncomeOf(me)) me.latestIncome = null;
      return true;
    },

    updateSelfIntroduction({ selfIntroduction: text }: Op.UpdateSelfIntroductionMutationVariables, { world, me }) {
      // The minimum ignores surrounding spaces but the maximum counts them. Nineteen letters
      // padded with spaces are refused, and so are 1000 letters followed by a space.
      checkInput(text.trim().length >= 20 && text.length <= 1000, "UpdateSelfIntroduction");
      rewardingFirstFills(world, me, () => submitSelfIntroduction(world, me, text));
      return true;
    },
    updateCompanyInfo({ input }: Op.UpdateCompanyInfoMutationVariables, { world, me }) {
      checkInput(isShort(input.companyName), "UpdateCompanyInfo");
      // The visibility setting is written directly, whereas the name itself goes through
      // submitItem. The check above comes first, so a name that is too long leaves the setting
      // alone too.
      me.profile.companyNamePublicSetting = input.companyNamePublicSetting;
      rewardingFirstFills(world, me, () => submitItem(me, "CompanyName", [input.companyName]));
      return true;
    },
    updateJobInfo({ input: { jobCategoryId, jobDetail } }: Op.UpdateJobInfoMutationVariables, { world, me }) {
      // The category must be one of the known jobCategories, so no unknown id can be stored from
      // here.
      checkInput(isShort(jobDetail) && jobCategories.some(({ id }) => id === jobCategoryId), "UpdateJobInfo");
      // Runs outside the callback, so the category change is already made when rewardingFirstFills
      // starts and only the job detail is part of the write it wraps.
      changeJobCategory(me, jobCategoryId);
      rewardingFirstFills(world, me, () => submitItem(me, "JobDetail", [jobDetail]));
      return true;
    },
    createProfileItemWithScreening({ input }: Op.CreateProfileItemWithScreeningMutationVariables, { world, me }) {
      // Applies the limit to each value separately, and an empty list passes.
      checkInput(input.values.every(isShort), "CreateProfileItem");
      rewardingFirstFills(world, me, () => submitItem(me, input.type, input.values));
      return true;
    },
    updateProfileTraits({ input }: Op.UpdateProfileTraitsMutationVariables, { me }) {
      // Replaces the traits as a whole, so the input has to carry those that should remain.
      me.profile.profileTraits = input.profileTraits;
      return true;
    },

    removeProfileImage({ removeProfileImageInput: input }: Op.RemoveProfileImageMutationVariables, { me }) {
      const photo = me.photos.find(({ id }) => id === input.profileImageId);
      if (!photo) throw refusal("RemoveProfileImageUsecaseError:NotFound", "画像が見つかりません");
      // The main photo cannot be removed, so this mutation never leaves a member without it.
      if (photo.isMain) throw refusal("RemoveProfileImageUsecaseError:Main", "メイン写真は削除できません");
      // Compares by identity with the photo found above and assigns a new array instead of
      // altering the old one.
      me.photos = me.photos.filter((other) => other !== photo);
      return true;
    },

    hobbyTags: ({ hobbyTagCategoryId }: Op.HobbyTagsQueryVariables, { world }) =>
      publishedTags(world).filter((tag) => tag.hobbyTagCategoryId === hobbyTagCategoryId),
    searchHobbyTags: ({ input }: Op.SearchHobbyTagsQueryVariables, { world }) => searchTags(world, input.keyword),
    createUserHobbyTag({ hobbyTagId }: Op.CreateUserHobbyTagMutationVariables, { world, me }) {
      attachTag(world, me, hobbyTagId);
      return true;
    },
    deleteUserHobbyTag({ hobbyTagId }: Op.DeleteUserHobbyTagMutationVariables, { me }) {
      // Matches on the id of the nested hobbyTag. Removing a tag the member does not have changes
      // nothing and still succeeds.
      me.userHobbyTags = me.userHobbyTags.filter(({ hobbyTag }) => hobbyTag.id !== hobbyTagId);
      return true;
    },
    createHobbyTag({ input }: Op.CreateHobbyTagMutationVariables, { world, me }) {
      proposeTag(world, me, input);
      return true;
    },
  },
};
