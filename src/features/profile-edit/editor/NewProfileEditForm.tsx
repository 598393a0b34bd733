/*
 * Puts the sections of the editor in order and ties them to one form. `useMyProfileEdit` makes
 * that form and the save in the header; its `control` is handed to the sections that edit fields
 * in place. The self introduction and the feature flags come from other hooks, and the rows that
 * open a screen of their own read from `currentUser`. What is drawn therefore mixes unsaved edits
 * with recorded values, and a new row has to pick the right one.
 */
import { useController } from "react-hook-form";
import type { CurrentUser } from "~/api/records";
import { isEmptyStrAfterTrim } from "~/core/text/textChecks";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useMasterData } from "~/member/master/useMasterData";
import { TextInput } from "~/ui/forms/TextInput";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";
import { BasicInfoForm } from "../form/BasicInfoForm";
import { JobForm } from "../form/JobForm";
import { LifestyleForm } from "../form/LifestyleForm";
import { LoveForm } from "../form/LoveForm";
import { MyVelmoriaForm } from "../form/MyVelmoriaForm";
import { RecentActivityForm } from "../form/RecentActivityForm";
import type { ProfileFormControl } from "../form/useUpdateProfileForm";
import { HobbyTagForm } from "../hobby-tags/HobbyTagForm";
import { useSelfIntroduction } from "../texts/useSelfIntroduction";
import { CelebrityBadgeSwitch } from "../visibility/CelebrityBadgeSwitch";
import { PrivateProfileImageCheckBox } from "../visibility/PrivateProfileImageCheckBox";
import { ReferralComment } from "../visibility/ReferralComment";
import { IncomeRow } from "./IncomeRow";
import { useMyProfileEdit } from "./useMyProfileEdit";

export function NewProfileEditForm({ currentUser }: { currentUser: CurrentUser }) {
  // `forgetIncomeEdit` is passed down to the income row, which hands it on to the hook that deals
  // with income.
  const { control, saved, forgetIncomeEdit } = useMyProfileEdit(currentUser);
  // The checkbox is no form control itself, so the field is bound here, and its `onChange` marks
  // the setting as edited.
  const { field: photoPrivacy } = useController({ control, name: "profileImagePublicSetting" });
  const { featureFlags, isPlatinumMember, isLadiesMember } = useCurrentUser();
  const { selfIntroductionValue, selfIntroductionStatus, onPressSelfIntroduction } = useSelfIntroduction();
  const { ambassadorReferralThemes } = useMasterData().ambassadorReferralTheme;
  // This is the saved setting, not the one being edited. If "All" is saved and the member changes
  // the box, `photoPrivacy.value` moves at once while this stays "All" until a save.
  const profileImagePublicSetting = saved.profileImagePublicSetting ?? "All";
  const isCelebrityCertified = !!currentUser.isCelebrityCertified;
  // There is no `isFromRegistration` here, so the sections treat the member as already registered:
  // the required rows are drawn and the bonus badges can show.
  const section = { control, currentUser };

  return (
    <Layout>
      <PrivateProfileImageCheckBox
        value={photoPrivacy.value ?? "All"}
        loggedInUser={{ isCelebrityCertified, isPlatinumMember, isLadiesMember, profileImagePublicSetting }}
        onChange={photoPrivacy.onChange}
      />
      <NicknameField control={control} />
      {isCelebrityCertified && featureFlags.featureFlagCelebrityBadgeVisibleSetting && (
        // Its upper line falls on the line under the nickname.
        <Layout mt={-1}>
          <CelebrityBadgeSwitch control={control} />
        </Layout>
      )}
      <MyVelmoriaForm
        currentUser={currentUser}
        selfIntroduction={selfIntroductionValue}
        selfIntroductionStatus={selfIntroductionStatus}
        onPress={onPressSelfIntroduction}
      />
      {featureFlags.featureFlagReferralComment && (
        <ReferralComment
          control={control}
          saved={saved}
          receivedAmbassadorReferralComments={currentUser.receivedAmbassadorReferralComments ?? []}
          ambassadorReferralThemes={ambassadorReferralThemes}
        />
      )}
      <HobbyTagForm />
      <RecentActivityForm {...section} />
      <BasicInfoForm {...section} />
      <JobForm {...section} incomeRow={<IncomeRow {...section} onRestored={forgetIncomeEdit} />} />
      <LifestyleForm {...section} />
      <LoveForm {...section} />
    </Layout>
  );
}

/**
 * A name of spaces only counts as blank, as does null, which is read as "". The form is then not
 * valid, and the header is told so through `isValid`.
 */
const notBlank = { validate: (text?: string | null) => !isEmptyStrAfterTrim(text ?? "") };

function NicknameField({ control }: { control: ProfileFormControl }) {
  return (
    <Layout mt={32}>
      <TextInput
        control={control}
        name="nickname"
        rules={notBlank}
        label="ニックネーム"
        labelStyle={{ fontSize: 18, fontWeight: "bold", lineHeight: 26 }}
        required
        placeholder="ニックネーム"
        maxLength={10}
        h={46}
        borderColor={theme.colors.border.secondary}
      />
    </Layout>
  );
}
