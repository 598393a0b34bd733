/*
 * Shows the member's mail address, with a way to change it, above the switches for mail. The
 * positions come from `useSettingSwitches`, which gets the route's `defaultValues` for settings
 * that are absent, and a turned switch goes back through `setPosition`.
 */
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import type { RootStackParamList } from "~/core/navigation/routes";
import { maskEmail } from "~/core/text/formats";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { NOT_SET } from "~/member/labels/labels";
import { useSettingSwitches } from "~/member/settings/useSettingSwitches";
import { RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { SettingsList, switchRow } from "../SettingsList";

export function NotificationEmail({
  navigation,
  route,
}: NativeStackScreenProps<RootStackParamList, "NotificationEmail">) {
  const { currentUser, featureFlags } = useCurrentUser();
  const { positions, setPosition } = useSettingSwitches({
    whenAbsent: route.params.defaultValues,
    keysPerSend: "pressed",
  });
  // `key` is limited to the keys of `positions`, so a row cannot name a setting that the hook does
  // not hold.
  const row = (label: string, key: keyof typeof positions) =>
    switchRow(label, positions[key], (isOn) => setPosition(key, isOn));

  // With the flag each of the two settings has its row. Without it `isEmailEnable` alone is
  // offered, under a more general label.
  return (
    <SettingsList
      rows={[
        {
          subText: "メールアドレス",
          renderRightSide: () => <Address email={currentUser?.email} />,
          onPress: () => navigation.navigate("EmailInput"),
        },
        ...(featureFlags.enableEmailOptOutSettings
          ? [row("運営からのお知らせ", "isEmailEnable"), row("会員特典PR", "isAdvertisingEmailEnable")]
          : [row("メールでお知らせを受け取る", "isEmailEnable")]),
      ]}
    />
  );
}

/**
 * A missing or empty address shows `NOT_SET`. The text may shrink and is cut to one line, so a
 * long address gives way before the arrow does: in a row 300 wide, the block ends at 192.
 */
function Address({ email }: { email: string | null | undefined }) {
  return (
    <Layout ml={8} flexDirection="row" alignItems="center" gap={4} style={{ maxWidth: "64%" }}>
      <Text fontSize={14} numberOfLines={1} color={theme.colors.text.secondary} style={{ flexShrink: 1 }}>
        {email ? maskEmail(email) : NOT_SET}
      </Text>
      <RightIcon size={16} color={theme.colors.icon.active} />
    </Layout>
  );
}
