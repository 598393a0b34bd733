/*
 * Lets a member enter the campaign once the conditions are met and the terms are agreed to. The
 * conditions are worked out from the current user on each render, and those still unmet appear as
 * a list whose rows lead to where they can be fulfilled. The button stays disabled until that list
 * is empty and the box is ticked; the entry itself is left to `onEnter`.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { openTab } from "~/core/navigation/go";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { identityRoad } from "~/member/model/certificationRoads";
import { CheckBoxWithLabel } from "~/ui/forms/CheckBox";
import { InfoIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { ChoiceList } from "../ChoiceList";
import { NUMBER_OF_ENOUGH_PROFILE_INPUT_RATE } from "./round";

function useUnmetConditions() {
  const navigation = useNavigation();
  const { currentUser, isIdentified, featureFlags } = useCurrentUser();
  // A missing profile rate counts as 0. The rate is met at the limit itself, not only above it.
  const conditions = [
    {
      label: "本人確認",
      isMet: isIdentified,
      // The target depends on the identification status and the feature flags, so it is worked out
      // at the press.
      onPress: () => navigation.navigate(identityRoad(currentUser?.identificationStatus, featureFlags)),
    },
    {
      label: `プロフィール入力率${NUMBER_OF_ENOUGH_PROFILE_INPUT_RATE}%以上`,
      isMet: (currentUser?.profileInputRate ?? 0) >= NUMBER_OF_ENOUGH_PROFILE_INPUT_RATE,
      onPress: () => openTab("MyPage"),
    },
  ];
  // The rows keep their order and their `onPress`, so the result can go straight to ChoiceList.
  return conditions.filter(({ isMet }) => !isMet);
}

export function EntryForm({ onEnter }: { onEnter(): void }) {
  const unmet = useUnmetConditions();
  // The consent lives only in this form: it starts unticked and is gone once the form is
  // unmounted.
  const [isAgreed, setAgreed] = useState(false);
  return (
    <Layout gap={20}>
      {unmet.length > 0 && (
        <>
          <AlertBoxContainer type="infoWithoutShadow" style={{ gap: 8 }}>
            <InfoIcon size={18} color={theme.colors.icon.primary} />
            <Text fontSize={12} lineHeight={18} style={{ flex: 1 }}>
              条件を満たしていないため応募ができません。下記からお手続きをお願いします
            </Text>
          </AlertBoxContainer>
          <ChoiceList choices={unmet} />
        </>
      )}
      <CheckBoxWithLabel
        label="応募条件・注意事項について了解しました"
        labelStyle={{ fontSize: 14 }}
        value={isAgreed}
        onChange={setAgreed}
      />
      <PrimaryButton buttonLabel="応募する" disabled={unmet.length > 0 || !isAgreed} onPress={() => onEnter()} />
    </Layout>
  );
}
