/*
 * Shows the login methods in a bottom sheet and marks the one used last on this device. The parent
 * decides whether the sheet is open. A press goes to `useLoginMethods`, which runs the login and
 * calls `onClose` a second after it has ended.
 */
import { isIos } from "~/core/settings/phone";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BottomSheet } from "~/ui/overlays/sheet/BottomSheet";
import { Image } from "~/ui/pictures/Image";
import { viewportHeight } from "~/ui/theme/sizes";
import secureIcon from "../../../../assets/images/register/secure_icon.webp";
import { useLastLoginProvider } from "../sign-up/lastLoginMethod";
import { useLoginMethods } from "./useLoginMethods";
import { AppleLoginButton, LineLoginButton, PhoneLoginButton } from "./WelcomeButtons";

/**
 * One resting height, 60% of the viewport: 480 on a height of 800.
 */
const snapPoints = [0.6 * viewportHeight];

export function LoginBottomSheet({ open, onClose }: { open: boolean; onClose(): void }) {
  const { continueWithLine, continueWithApple, continueWithPhone } = useLoginMethods({ open, onClose });
  // Undefined until the store has answered, so no button is marked at first. A login stored later
  // shows only once this component is mounted anew.
  const lastProvider = useLastLoginProvider();
  return (
    <BottomSheet open={open} onClose={onClose} snapPoints={snapPoints} title="新規登録またはログイン" titleGap={8}>
      <Layout gap={24}>
        <Layout alignItems="center" gap={8}>
          <Image source={secureIcon} width={48} height={48} hideLoading />
          <Text align="center" fontSize={14} lineHeight={21}>
            {"認証してもSNSや外部などに利用状況は\n公開されませんのでご安心ください"}
          </Text>
        </Layout>
        <Layout gap={16}>
          <LineLoginButton showLastLogin={lastProvider === "Line"} onPress={continueWithLine} />
          {isIos && <AppleLoginButton showLastLogin={lastProvider === "Apple"} onPress={continueWithApple} />}
          <PhoneLoginButton showLastLogin={lastProvider === "Phone"} onPress={continueWithPhone} />
        </Layout>
      </Layout>
    </BottomSheet>
  );
}
