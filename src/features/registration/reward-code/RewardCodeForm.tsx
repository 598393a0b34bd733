/*
 * Draws the reward-code form that sign-up and signed-in members share: a field with its apply
 * button, the campaigns already held, and the promotion. The screen supplies the list and the
 * function that checks or applies a code. That function goes through
 * useRegistrationReferralCodeInputScreen, which adds the lock and the failure messages, before
 * react-hook-form calls it with the typed values.
 */
import { useForm } from "react-hook-form";
import { ScrollView } from "react-native";
import { TextInput } from "~/ui/forms/TextInput";
import { CheckCircleIcon } from "~/ui/icons/drawn/marks";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { RegistrationTemplate } from "../wizard/RegistrationTemplate";
import { ReferralPromotion } from "./ReferralPromotion";
import type { Campaign } from "./rewardCodes";
import { type SubmitCode, useRegistrationReferralCodeInputScreen } from "./useRegistrationReferralCodeInputScreen";

type Props = {
  onSubmit: SubmitCode;
  /**
   * Left out, it counts as an empty list. Names may repeat, because a row's key joins its position
   * and its name.
   */
  campaignCodes?: readonly Campaign[];
  /** With it, a button at the bottom leads back to the welcome screen. */
  nextButtonLabel?: string;
  /**
   * Matters only together with nextButtonLabel, since without a label there is no button to
   * disable.
   */
  goNextBtnDisabled?: boolean;
};

/**
 * submission holds the screen's own onSubmit. The form must be given the one that the hook returns
 * instead: with the raw function, failures would be neither counted nor shown.
 */
export function RewardCodeForm({ campaignCodes = [], nextButtonLabel, goNextBtnDisabled, ...submission }: Props) {
  const { autoFocus, onSubmit, onPressNext } = useRegistrationReferralCodeInputScreen(submission);
  // The onChange mode keeps isValid up to date while the person types, so the apply button opens
  // as soon as the required field has text. Nothing resets the form after a submission, so the
  // code stays in the field.
  const { control, formState, handleSubmit } = useForm({ mode: "onChange", defaultValues: { code: "" } });

  return (
    <RegistrationTemplate
      title={"特典コードを\n入力してください"}
      notice="お持ちの推薦コードとキャンペーンコードが対象です"
    >
      <Layout flexDirection="row" alignItems="center" gap={12}>
        <Layout flex={1}>
          <TextInput
            control={control}
            name="code"
            rules={{ required: true }}
            accessibilityLabel="特典コード"
            autoCapitalize="none"
            autoCorrect={false}
            autoFocus={autoFocus}
            fontSize={20}
            h={44}
          />
        </Layout>
        <Layout w={69}>
          <PrimaryButton
            buttonLabel="適用"
            height={40}
            borderRadius={20}
            disabled={!formState.isValid}
            onPress={handleSubmit(onSubmit)}
          />
        </Layout>
      </Layout>
      {/* The keyboard leaves little room for these. */}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingVertical: 24, gap: 16 }}>
        {campaignCodes.map((campaign, position) => (
          <CampaignRow key={`${position} ${campaign.name}`} {...campaign} />
        ))}
        <ReferralPromotion />
      </ScrollView>
      {!!nextButtonLabel && (
        <PrimaryButton buttonLabel={nextButtonLabel} disabled={goNextBtnDisabled} onPress={onPressNext} />
      )}
    </RegistrationTemplate>
  );
}

/**
 * A description that is null, missing or empty leaves the name alone in the row; sign-up stores ""
 * for a campaign without one. The double negation turns that "" into false, so no bare string
 * lands outside a Text.
 */
function CampaignRow({ name, description }: Campaign) {
  return (
    <Layout role="listitem" flexDirection="row" gap={8}>
      <CheckCircleIcon />
      <Layout flex={1} gap={2}>
        <Text bold lineHeight={24}>
          {name}
        </Text>
        {!!description && (
          <Text fontSize={13} lineHeight={20} color={theme.colors.text.secondary}>
            {description}
          </Text>
        )}
      </Layout>
    </Layout>
  );
}
