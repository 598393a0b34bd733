/*
 * Lets the member pick the job categories for trust mode and save them. The hook holds the choice
 * and the save, and this component draws tags, a counting button and the limit message. Tags
 * accept a fourth pick here instead of refusing it: the button then reads 4/3 and is disabled, and
 * the message appears until one is taken off.
 */
import { WithMasterData } from "~/member/master/WithMasterData";
import { PressableTag } from "~/ui/forms/PressableTag";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { MAX_SELECTABLE_JOB_CATEGORY_COUNT, OVER_LIMIT_MESSAGE } from "./choiceRule";
import { useTrustModeSelectJobCategoryScreen } from "./useTrustModeSelectJobCategoryScreen";

export function TrustModeSelectJobCategory() {
  const screen = useTrustModeSelectJobCategoryScreen();
  // This comes up only when no saved list is held, and saving without one could overwrite a choice
  // the member has not seen.
  if (screen.hasFailed) return <ErrorRetryView onRetry={screen.retry} />;

  // The live region stays mounted while empty, so a screen reader can announce the message when it
  // appears.
  return (
    <WithMasterData>
      <ScreenTemplate enableScrollView enableScroll>
        <Layout mt={24} flexDirection="row" gap={8} style={{ flexWrap: "wrap" }}>
          {screen.options.map((option) => (
            <PressableTag
              key={option.value}
              {...option}
              active={screen.selectedIds.includes(option.value)}
              disabled={!screen.isLoaded}
              onPress={screen.handlePressTag}
            />
          ))}
        </Layout>
        <Layout mt={64} gap={12} style={{ minHeight: 130 }}>
          <PrimaryButton
            buttonLabel={`職業を選ぶ (${screen.selectedIds.length}/${MAX_SELECTABLE_JOB_CATEGORY_COUNT})`}
            disabled={screen.isDisabledButton}
            onPress={screen.handlePressSubmit}
          />
          <Layout aria-live="polite">
            {screen.isOverMax && (
              <Text fontSize={14} align="center" color={theme.colors.text.error}>
                {OVER_LIMIT_MESSAGE}
              </Text>
            )}
          </Layout>
        </Layout>
      </ScreenTemplate>
    </WithMasterData>
  );
}
