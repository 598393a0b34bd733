// What would be lost, each with its picture.
import type { ReactNode } from "react";
import { DateUtils } from "~/core/dates/dates";
import { numberWithCommas } from "~/core/text/formats";
import { usePrices } from "~/features/plans-and-tickets/prices/usePrices";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import goldPlan from "../../../../../assets/images/withdrawal/gold-plan.webp";
import ladiesPlan from "../../../../../assets/images/withdrawal/ladies-plan.webp";
import platinumPlan from "../../../../../assets/images/withdrawal/platinum-plan.webp";
import ticket from "../../../../../assets/images/withdrawal/ticket.webp";
import { useWithdrawCancel } from "../useWithdrawCancel";

/**
 * The order of the tests decides when several flags are set. The ladies plan wins over the others,
 * and gold counts only without platinum. The platinum picture is also the fallback for a member
 * with none of the three flags.
 */
function usePlanPicture() {
  const { isLadiesMember, isPlatinumMember, isGoldMember } = useCurrentUser();
  if (isLadiesMember) return ladiesPlan;
  return isGoldMember && !isPlatinumMember ? goldPlan : platinumPlan;
}

/**
 * Expects an end that is really set, so the caller leaves the box out when no plan runs. The date
 * pattern does not pad with zeros: 1 July 2026 reads 2026年7月1日.
 */
export function PlanBox({ end }: { end: string }) {
  return (
    <LossBox
      picture={usePlanPicture()}
      title={`有料会員プランは\n${DateUtils.format(end, "yyyy年M月d日")}まで有効です`}
      text={"いま退会すると無効になり\n再登録後に引き継ぎもできません"}
    />
  );
}

export function TicketBox({ count }: { count: number }) {
  const { continueVelmoria } = useWithdrawCancel();
  // The price is rounded down for a single ticket before it is multiplied, so the total is a whole
  // number and a multiple of the price used. Three tickets at 333.4 give 3 * 333 = 999, not 1000.
  const value = count * Math.floor(usePrices().oneTicketPrice);
  // Until the prices have come, no value is better than "0円分".
  const amount = value > 0 ? `${count}枚(${numberWithCommas(value)}円分) ` : `${count}枚`;
  // The button leads out of the withdrawal through the shared cancel hook, so this box offers a
  // way back and not just a warning.
  return (
    <LossBox
      picture={ticket}
      title={`未使用のチケットが\n${amount}残っています\nもう少しお相手をさがしてみませんか?`}
      text={"いま退会すると無効になり\n再登録後に復元もできません"}
    >
      <Layout w="100%" mt={8} gap={8}>
        <PrimaryButton buttonLabel="お相手をさがす" height={44} onPress={continueVelmoria} />
        <Text fontSize={10} color={theme.colors.text.secondary}>
          ※iOS/Android版の価格 (税込)を基準にしています
        </Text>
      </Layout>
    </LossBox>
  );
}

type Props = { picture: PictureSource; title: string; text: string; children?: ReactNode };

/**
 * The frame that both boxes share. Children come below the text, where the ticket box puts its
 * button and price note; the plan box passes none. Line breaks in the title and text are part of
 * the strings.
 */
function LossBox({ picture, title, text, children }: Props) {
  return (
    <AlertBoxContainer type="warn">
      <Layout flex={1} py={8} gap={8} alignItems="center">
        <Image source={picture} width={88} height={64} hideLoading />
        <Text bold align="center" fontSize={14} lineHeight={21}>
          {title}
        </Text>
        <Text align="center" fontSize={12} lineHeight={18}>
          {text}
        </Text>
        {children}
      </Layout>
    </AlertBoxContainer>
  );
}
