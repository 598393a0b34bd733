/*
 * Draws one section in two states, decided by isAvailable. With it, the tags toggle categories and
 * the count and the pill open the full list; without it, the same controls look unselected and
 * each press opens the certificate question instead. The selection belongs to the hook whose
 * result comes in as props, so this component holds nothing but whether the question is up. Saving
 * is left to the screen that called the hook.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { MAX_SELECTABLE_JOB_CATEGORY_COUNT } from "~/features/certification/trust-mode/choiceRule";
import type { useTrustModeJobCategorySelection } from "~/features/certification/trust-mode/useTrustModeJobCategorySelection";
import { MorePill } from "~/features/conditions/inputs/ConditionTagSelector";
import { TitleRow } from "~/features/conditions/inputs/TitleRow";
import { PressableTag } from "~/ui/forms/PressableTag";
import { AppIcon } from "~/ui/icons/AppIcon";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { TrustModeJobCertificationModal } from "./TrustModeJobCertificationModal";

const { text } = theme.colors;

/** The jobs of which a certified member is dealt extra cards. Any press of another member asks for a certificate. */
export function TrustModeJobCategorySection(jobs: ReturnType<typeof useTrustModeJobCategorySelection>) {
  // The whole hook result is spread into the props by the caller, so a member renamed in the hook
  // has to be renamed here too.
  const { isAvailable, selectedIds } = jobs;
  const navigation = useNavigation();
  const [isAsking, setAsking] = useState(false);
  const ask = () => setAsking(true);
  // The list screen gets the current ids and the setter as route parameters, so a change made
  // there lands in the same selection that is drawn and saved here.
  const openAllJobs = () =>
    navigation.navigate("TrustModeJobCategoryModal", { selectedIds, onChangeSelectedIds: jobs.setSelectedIds });
  const onPressMore = isAvailable ? openAllJobs : ask;
  // Applies only to members who may choose. For others nothing needs loading, and the controls
  // must stay pressable so that they can ask. While a first load runs the tags are drawn but
  // disabled; if it fails, the retry view takes their place. A failure after a successful load
  // leaves the tags standing.
  const isUnread = isAvailable && !jobs.isLoaded;

  return (
    <Layout mt={12} gap={16}>
      {isAvailable && <Divider />}
      <Layout gap={8}>
        <Layout flexDirection="row" alignItems="center" gap={4}>
          <AppIcon icon={isAvailable ? "certifiedBadge" : "lock"} size={20} />
          <Text bold>職業・年収証明済み会員特典</Text>
        </Layout>
        {isAvailable && (
          <Text fontSize={14} lineHeight={21} color={text.secondary}>
            設定した職業のお相手が、毎日ピックアップに最大5名追加紹介されます
          </Text>
        )}
      </Layout>
      {isUnread && jobs.hasFailed ? (
        <ErrorRetryView onRetry={jobs.retry} />
      ) : (
        <>
          <TitleRow iconName="jobCategory" title={isAvailable ? "追加紹介されたい職業" : "職業"}>
            <Touchable hitSlop={10} disabled={isUnread} onPress={onPressMore}>
              <Layout flexDirection="row" alignItems="center" gap={2}>
                <Text fontSize={14} color={isAvailable && !isUnread ? text.primary : text.disable}>
                  {isAvailable ? `${selectedIds.length}/${MAX_SELECTABLE_JOB_CATEGORY_COUNT}選択中` : "気にしない"}
                </Text>
                {isAvailable && <AppIcon icon="right" size={14} />}
              </Layout>
            </Touchable>
          </TitleRow>
          <Layout flexDirection="row" alignItems="center" gap={8} style={{ flexWrap: "wrap" }}>
            {jobs.displayOptions.map((option) => (
              <PressableTag
                key={option.value}
                {...option}
                active={isAvailable && selectedIds.includes(option.value)}
                disabled={isUnread}
                onPress={isAvailable ? jobs.handlePressTag : ask}
              />
            ))}
            <MorePill disabled={isUnread} onPress={onPressMore} />
          </Layout>
        </>
      )}
      <TrustModeJobCertificationModal
        visible={isAsking}
        onClose={() => setAsking(false)}
        onPressCertify={() => {
          // The question is hidden by hand because isAsking outlives the navigation: this screen
          // can stay mounted under the next one, and the modal would still be up.
          setAsking(false);
          navigation.navigate("MemberStatus");
        }}
      />
    </Layout>
  );
}
