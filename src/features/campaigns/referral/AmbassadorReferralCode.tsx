/*
 * Shows the member's referral code in a card with ways to copy and share it. The code and both
 * actions arrive as props from the caller, while the identity state is read here. A member who is
 * not identified sees, in place of the code, an alert that leads to the MemberStatus screen.
 */
import { useNavigation } from "@react-navigation/native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { CopyIcon, ShareIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxWithButton } from "~/ui/notices/AlertBox";
import { PrimaryButton } from "~/ui/press/Button";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import type { useReferralCode } from "./useReferralCode";

const { colors } = theme;

/**
 * The props are the hook's own return type, so the caller can spread its result, and a change in
 * the hook shows up here as a type error.
 */
export function AmbassadorReferralCode({ code, copyToClipboard, openShare }: ReturnType<typeof useReferralCode>) {
  const navigation = useNavigation();
  const { isIdentified } = useCurrentUser();
  // The button's content is drawn by hand, so its colour has to follow the same test on `code`
  // that disables the button.
  const shareColor = code ? colors.white : colors.text.disable;
  // Identification only chooses between the code row and the alert. The share button looks at the
  // code alone, so an empty one disables it in both cases.
  return (
    <Layout
      p={16}
      gap={16}
      borderRadius={8}
      borderWidth={1}
      borderColor={colors.border.secondary}
      backgroundColor={colors.background.base}
    >
      <Text role="heading" bold align="center">
        推薦コードをシェアしましょう
      </Text>
      {isIdentified ? (
        <CodeRow code={code} onCopy={copyToClipboard} />
      ) : (
        <AlertBoxWithButton
          type="error"
          title="利用には本人確認が必要です"
          buttonLabel="提出"
          style={{ paddingLeft: 12, paddingRight: 12 }}
          onPress={() => navigation.navigate("MemberStatus")}
        />
      )}
      <PrimaryButton borderRadius={6} disabled={!code} onPress={openShare}>
        <Layout flexDirection="row" justifyContent="center" alignItems="center" gap={8}>
          <ShareIcon size={18} color={shareColor} />
          <Text bold color={shareColor}>
            コードをシェアする
          </Text>
        </Layout>
      </PrimaryButton>
    </Layout>
  );
}

/**
 * An empty code is shown as "-", which keeps the box at its height.
 */
function CodeRow({ code, onCopy }: { code: string; onCopy(): void }) {
  // The empty first column balances the copy link: 25% and 50% leave 25% on the right, so the code
  // box sits in the middle. `hitSlop` widens the small link's touch area by 10 on each side.
  return (
    <Layout flexDirection="row" alignItems="center">
      <Layout w="25%" />
      <Layout w="50%" py={8} borderRadius={4} borderWidth={0.5} borderColor={colors.border.primary}>
        <Text testID="ReferralCode" bold selectable align="center" fontSize={20} lineHeight={28}>
          {code || "-"}
        </Text>
      </Layout>
      <Touchable
        hitSlop={10}
        onPress={onCopy}
        style={{ flexDirection: "row", alignItems: "center", gap: 4, paddingLeft: 10 }}
      >
        <CopyIcon size={14} color={colors.text.secondary} />
        <Text fontSize={12} color={colors.text.secondary} style={{ textDecorationLine: "underline" }}>
          コピー
        </Text>
      </Touchable>
    </Layout>
  );
}
