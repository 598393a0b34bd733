/*
 * Draws the form for the preferred ages and, where the flag allows, the extra job categories, with
 * all state and saving left to usePickUpSetting. Edits are held in memory and saved when the
 * screen unmounts, provided the same sign-in still holds. The button appears only for a member who
 * came with the tutorial due; it completes the tutorial, saves and then goes home.
 */
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ConditionInput } from "~/features/conditions/inputs/ConditionInput";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { TrustModeJobCategorySection } from "./TrustModeJobCategorySection";
import { usePickUpSetting } from "./usePickUpSetting";

/** Whom the day's cards should favour. */
export function PickUpSetting() {
  // setAge takes a field name and a value from the input, and ignores anything but a number for
  // ageFrom or ageTo.
  const { showsRegion, showsTrustMode, ages, setAge, jobs, endsTutorial, start } = usePickUpSetting();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: theme.colors.base }}
      contentContainerStyle={{ padding: SCREEN_PADDING_PX, paddingBottom: SCREEN_PADDING_PX + bottom, gap: 12 }}
    >
      {showsRegion && <Text fontSize={18}>地域</Text>}
      <ConditionInput name="Age" formValues={ages} setValue={setAge} />
      <Text fontSize={12}>ご希望条件以外のお相手が表示される場合もあります</Text>
      {showsTrustMode && <TrustModeJobCategorySection {...jobs} />}
      {endsTutorial && (
        <Layout mt={16}>
          <PrimaryButton buttonLabel="はじめましょう" disabled={start.busy} onPress={() => start.run()} />
        </Layout>
      )}
    </ScrollView>
  );
}
