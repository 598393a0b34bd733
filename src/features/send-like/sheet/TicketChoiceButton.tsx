/*
 * Draws one button with icon, label and price. The price is for display only: nothing here
 * compares it with the balance, and `onPress` gets no amount.
 */
import type { ReactNode } from "react";
import { TicketOutlinedIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Button } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";

const { colors } = theme;

/**
 * Gathered by the rest parameter of the button and passed on whole to `PriceLabel`, so a field
 * added here reaches both.
 */
type Price = { ticketCount?: number; isOneTimeFree?: boolean; disabled?: boolean };

type Props = Price & { icon: ReactNode; label: string; backgroundColor?: string; onPress(): void };

/** A choice in a ticket sheet, with its price. */
export function TicketChoiceButton({
  icon,
  label,
  backgroundColor = colors.background.light,
  onPress,
  ...price
}: Props) {
  return (
    <Button
      height={48}
      borderRadius={6}
      activeOpacity={0.8}
      backgroundColor={backgroundColor}
      disabledBackgroundColor={colors.background.primaryDisabled}
      disabled={price.disabled}
      onPress={onPress}
    >
      <Layout flexDirection="row" alignItems="center" justifyContent="center" gap={8}>
        {icon}
        <Text bold color={price.disabled ? colors.text.disable : undefined}>
          {label}
        </Text>
        <PriceLabel {...price} />
      </Layout>
    </Button>
  );
}

/**
 * The order of the cases matters. A one-time free like hides the real price, so `ticketCount` 3
 * with `isOneTimeFree` shows "無料×1". An unknown price shows nothing rather than looking free, and
 * only an exact 0 shows "無料".
 */
function PriceLabel({ ticketCount, isOneTimeFree, disabled }: Price) {
  if (isOneTimeFree) return <FreeBadge label="無料×1" />;
  // A disabled button shows no price, not even a 0, but the one-time free badge above still
  // appears on it.
  if (disabled || ticketCount === undefined) return null;
  if (ticketCount === 0) return <FreeBadge label="無料" />;
  return (
    <Layout flexDirection="row" alignItems="center" gap={2}>
      <TicketOutlinedIcon size={14} color={colors.text.primary} />
      <Text bold fontSize={14} aria-label={`${ticketCount}枚`}>
        {ticketCount}
      </Text>
    </Layout>
  );
}

function FreeBadge({ label }: { label: string }) {
  return (
    <Layout px={6} py={2} borderRadius={6} backgroundColor={colors.white}>
      <Text bold fontSize={14}>
        {label}
      </Text>
    </Layout>
  );
}
