// The ways in, and the login methods of the sheet.
import type { ReactNode } from "react";
import { AppleIcon, LineIcon } from "~/ui/icons/drawn/logins";
import { PhoneIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Button } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";

const { colors } = theme;

type Props = { onPress(): void };
/**
 * Only the login methods can carry the mark of the last login; left out, it counts as false.
 */
type MethodProps = Props & { showLastLogin?: boolean };

/** Without a `fill` it is white with a dark line. */
function WayInButton(props: MethodProps & { label: string; fill?: string; icon?: ReactNode }) {
  // The icon is placed absolutely, so the label stays centred on the whole button with or without
  // it. The mark adds a second line of 13 below the label's 24, and the button grows from 50 to 52
  // to give it room.
  const { label, fill, icon, showLastLogin, onPress } = props;
  // `fill` decides the text colour here and the border below: white text without a border, or
  // primary text with a border of 1.
  const color = fill ? colors.text.white : colors.text.primary;
  return (
    <Button
      height={showLastLogin ? 52 : 50}
      borderRadius={6}
      backgroundColor={fill}
      borderWidth={fill ? 0 : 1}
      borderColor={colors.border.ink}
      onPress={onPress}
    >
      {icon && (
        <Layout position="absolute" left={24}>
          {icon}
        </Layout>
      )}
      <Text bold align="center" lineHeight={24} numberOfLines={1} color={color}>
        {label}
      </Text>
      {showLastLogin && (
        <Text align="center" fontSize={12} fontWeight={600} lineHeight={13} color={color}>
          前回ログイン
        </Text>
      )}
    </Button>
  );
}

/**
 * In each of these buttons the fixed label and colours follow the spread, so props cannot override
 * them.
 */
export function RegisterButton(props: Props) {
  return <WayInButton {...props} label="新規登録またはログイン" fill={colors.primary} />;
}

export function RegisterWithReferralCodeButton(props: Props) {
  return <WayInButton {...props} label="特典コードを入力してはじめる" />;
}

export function CelebrityRegisterButton(props: Props) {
  return <WayInButton {...props} label="著名人としてはじめる" />;
}

export function LineLoginButton(props: MethodProps) {
  return <WayInButton {...props} label="LINEで続ける" fill={colors.external.line.background} icon={<LineIcon />} />;
}

/**
 * No `fill`, so this one gets the white look with the dark line.
 */
export function AppleLoginButton(props: MethodProps) {
  return <WayInButton {...props} label="Appleで続ける" icon={<AppleIcon />} />;
}

export function PhoneLoginButton(props: MethodProps) {
  // The icon does not follow `fill` by itself: its white has to be changed together with the
  // button's colour.
  const icon = <PhoneIcon size={24} color={colors.white} />;
  return <WayInButton {...props} label="電話番号で続ける" fill={colors.primary} icon={icon} />;
}
