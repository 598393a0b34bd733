/*
 * Draws the icon of one certification and, when the popup is enabled, lets a tap explain it. The
 * kind selects an entry of the table, which supplies the icon, its text and its default look. The
 * tap sets the local state that mounts the balloon, and the balloon's fade-out callback clears it,
 * so that a later tap can mount it again.
 */
import { useState } from "react";
import type { ViewProps } from "react-native";
import { IdentifyBadgeIcon, IncomeConfirmBadgeIcon, JobCertifyBadgeIcon } from "~/ui/icons/drawn/badges";
import type { IconProps } from "~/ui/icons/iconProps";
import { CelebrityIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BalloonPopup } from "~/ui/notices/BalloonPopup";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

const badges = {
  identity: { Icon: IdentifyBadgeIcon, text: "本人確認済み", defaults: {} },
  job: { Icon: JobCertifyBadgeIcon, text: "職業証明済み", defaults: {} },
  income: { Icon: IncomeConfirmBadgeIcon, text: "年収証明済み", defaults: {} },
  celebrity: { Icon: CelebrityIcon, text: "著名人認証済み", defaults: { size: 20, color: theme.colors.icon.active } },
};

type Props = IconProps & {
  kind: keyof typeof badges;
  /** A tap then says in a balloon what the icon means. */
  enablePopup?: boolean;
  /** Of the balloon. */
  style?: ViewProps["style"];
  tailStyle?: ViewProps["style"];
};

/** The icon of one certification. */
export function BadgeWithBalloon({ kind, enablePopup, style, tailStyle, ...look }: Props) {
  const [isBalloonShown, setBalloonShown] = useState(false);
  const { Icon, text, defaults } = badges[kind];
  // The caller's look is spread last and wins over the defaults: a celebrity icon given size 18 is
  // drawn at 18, not at 20.
  const icon = <Icon {...defaults} {...look} />;
  // The state hook stands above this return because hooks must run in the same order on each
  // render.
  if (!enablePopup) return icon;

  return (
    <Layout>
      <Touchable aria-label={text} hitSlop={10} onPress={() => setBalloonShown(true)}>
        {icon}
      </Touchable>
      {isBalloonShown && (
        <BalloonPopup
          style={[{ top: -32, left: -44, minWidth: 104, height: 24 }, style]}
          tailStyle={tailStyle}
          onFadeOut={() => setBalloonShown(false)}
        >
          <Text fontSize={12} align="center">
            {text}
          </Text>
        </BalloonPopup>
      )}
    </Layout>
  );
}
