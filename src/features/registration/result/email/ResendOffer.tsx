/*
 * Offers to send the code again, and adds the advice on missing mail once that has been tried.
 * `useResendEmailCode` sets `hasResent` before it sends, so the advice appears even if the sending
 * fails.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { EmailCaution } from "./EmailCaution";

/** Stands under the code's cells. */
export function ResendOffer({ hasResent, onResend }: { hasResent: boolean; onResend(): void }) {
  return (
    <>
      <Layout flexDirection="row" alignItems="center" gap={8}>
        <Text fontSize={14} color={theme.colors.text.secondary} style={{ flexShrink: 1 }}>
          メールが届きませんでしたか？
        </Text>
        <Link text="再送信" fontSize={14} hitSlop={12} onPress={onResend} />
      </Layout>
      {hasResent && <EmailCaution />}
    </>
  );
}
