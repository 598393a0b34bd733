/*
 * Shows the privacy switches that apply to the member. The hook speaks of what is hidden and the
 * labels of what is public, so `row` turns the value round both ways: with `isPickupHidden` true
 * the switch is off, and turning it on calls `setHidden` with false.
 */
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { SettingsList, switchRow } from "../SettingsList";
import { usePrivacySetting } from "./usePrivacySetting";

export function PrivacySetting() {
  const { isCelebrity, hasFootprintRow, hidden, setHidden } = usePrivacySetting();
  // A switch that is on means "shown".
  const row = (label: string, key: keyof typeof hidden) =>
    switchRow(label, !hidden[key], (isOn) => setHidden(key, !isOn));

  // A condition that fails leaves `false` in place of its row. Without the celebrity's mark, the
  // footprint row is the most that remains.
  return (
    <SettingsList
      renderTop={() => isCelebrity && <Lead />}
      rows={[
        isCelebrity && row("ピックアップで公開", "isPickupHidden"),
        isCelebrity && row("さがす・おすすめで公開", "isSearchAndRecommendHidden"),
        hasFootprintRow && row("足あとをつける", "isFootprintHidden"),
      ]}
    />
  );
}

function Lead() {
  return (
    <Layout px={SCREEN_PADDING_PX} pt={16} gap={16}>
      <Text fontSize={14} color={theme.colors.text.secondary}>
        プロフィールの公開範囲を設定できます
      </Text>
      <Divider thickness={0.5} />
    </Layout>
  );
}
