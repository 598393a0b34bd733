/*
 * Draws the subscription as labelled rows: status, plan, payment method and renewal date. The
 * values arrive as finished text, with "-" where a member has no plan, so nothing is formatted
 * here. The date row can also carry a cancellation note or a pressable renewal warning.
 */
import type { ReactNode } from "react";
import { ExternalLinkIcon } from "~/ui/icons/plain";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import type { subscriptionStatusOf } from "./planStatus";

const { text } = theme.colors;

/**
 * Taken from the return type of subscriptionStatusOf, so a field renamed there fails the type
 * check here instead of leaving an empty row.
 */
type Props = ReturnType<typeof subscriptionStatusOf> & { onPressWarning(): void };

/**
 * The note and the warning do not appear together, because subscriptionStatusOf sets
 * showRenewalWarning only for a subscription that is not cancelled.
 */
export function SubscriptionStatus(props: Props) {
  return (
    <Layout>
      <Row label="ステータス" value={props.status} />
      <Row label="プラン" value={props.plan} />
      <Row label="決済方法" value={props.paymentMethod} />
      <Row label="更新日" value={props.expiredAt}>
        {props.isCancelled && (
          <Text fontSize={12} color={text.secondary}>
            (更新キャンセル済み)
          </Text>
        )}
        {props.showRenewalWarning && (
          <Touchable role="link" onPress={props.onPressWarning} style={{ marginTop: 8 }}>
            <AlertBoxContainer type="infoWithoutShadow" style={{ gap: 6 }}>
              <Text fontSize={12} style={{ flexShrink: 1 }}>
                まもなく有料プランが更新されます
              </Text>
              <ExternalLinkIcon size={12} color={text.primary} />
            </AlertBoxContainer>
          </Touchable>
        )}
      </Row>
    </Layout>
  );
}

/**
 * The value column takes the width the label leaves and aligns to the right; children stack under
 * the value, inside the same row and above the divider.
 */
function Row({ label, value, children }: { label: string; value: string; children?: ReactNode }) {
  return (
    <>
      <Layout py={16} flexDirection="row" gap={12}>
        <Text fontSize={14} lineHeight={22} color={text.secondary}>
          {label}
        </Text>
        <Layout flex={1} alignItems="flex-end">
          <Text lineHeight={22} align="right">
            {value}
          </Text>
          {children}
        </Layout>
      </Layout>
      <Divider thickness={0.5} />
    </>
  );
}
