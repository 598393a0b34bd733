/*
 * Asks for the job category from sections of tags that come from the server's master data. Until
 * the sections are there, the step shows a spinner, or a retry view if loading has failed.
 */
import { ScrollView } from "react-native";
import { SectionedTagList } from "~/ui/forms/SectionedTagList";
import { Layout } from "~/ui/layout/Layout";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { Step } from "./Step";
import { useJobCategoryStep } from "./useJobCategoryStep";

export function RegistrationJobCategory() {
  const { sections, hasFailed, retry, jobCategoryId, choose, isAnswered, next } = useJobCategoryStep();
  // The list's negative side margin cancels the screen padding, so it scrolls from edge to edge;
  // the content container puts the same padding back inside.
  return (
    <Step title={"職業を\n教えてください"} isAnswered={isAnswered} onNext={next}>
      {sections ? (
        <Layout flex={1} mb={12} mx={-SCREEN_PADDING_PX}>
          <ScrollView contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_PX, paddingBottom: 24 }}>
            <Layout mt={-24}>
              <SectionedTagList sections={sections} selectedIds={[jobCategoryId]} onPressTag={choose} showRadio />
            </Layout>
          </ScrollView>
        </Layout>
      ) : hasFailed ? (
        <ErrorRetryView onRetry={retry} />
      ) : (
        <LoadingFullScreen />
      )}
    </Step>
  );
}
