/*
 * Builds the boxes that offer free tickets, each a title, a description and a button on a coloured
 * ground. One shared box does the layout, and each section fills in its texts and what a press
 * starts. Two sections navigate to another screen, while the LINE one starts the account link
 * through its hook. The referral section also asks the server for the size of its reward.
 */
import { useNavigation } from "@react-navigation/native";
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { useGetAmbassadorReferralRewardTicketInfoQuery } from "~/api/generated";
import { BonusTicketCountEnum } from "~/member/tickets/bonusTickets";
import { LineIcon } from "~/ui/icons/drawn/logins";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { useHandleLineLink } from "./useHandleLineLink";

const { colors } = theme;

/**
 * Five minutes in milliseconds: 300,000 / 1,000 / 60 = 5.
 */
const REWARD_POLL_MS = 300_000;

/**
 * The gradient runs from left to right, so gold is lightest in the middle. The line ground repeats
 * one colour because a gradient takes at least two, which gives a flat surface. The keys are also
 * the allowed values of the ground prop.
 */
const grounds = { gold: ["#f6eed8", "#FDF9EF", "#f6eed8"], line: ["#F2FBF6", "#F2FBF6"] } as const;

type Props = { title: string; description: string; ground?: keyof typeof grounds; button: ReactNode };

function FreeTicketBox({ title, description, ground = "gold", button }: Props) {
  return (
    <LinearGradient
      colors={grounds[ground]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={{ padding: 20, borderRadius: 8 }}
    >
      <Layout mb={12} gap={4}>
        <Text bold align="center">
          {title}
        </Text>
        <Text align="center" fontSize={13} lineHeight={20}>
          {description}
        </Text>
      </Layout>
      {button}
    </LinearGradient>
  );
}

/**
 * Plain text button shared by the profile and referral boxes. The LINE box builds its own, as it
 * needs an icon and other colours.
 */
function OfferButton({ label, onPress }: { label: string; onPress(): void }) {
  return <PrimaryButton height={52} borderRadius={6} buttonLabel={label} onPress={onPress} />;
}

export function ProfileCompletionSection() {
  const navigation = useNavigation();
  return (
    <FreeTicketBox
      title="プロフィールを充実させましょう"
      description={"プロフィールの項目を新しく入力すると、\nチケットをプレゼント"}
      button={
        <OfferButton label="入力する" onPress={() => navigation.navigate("MyProfileEdit", { from: "FreeTicket" })} />
      }
    />
  );
}

export function LineLinkSection() {
  const { handleLineLink } = useHandleLineLink();
  // Used for both the background and the border, so that the button shows no edge in another
  // colour.
  const green = colors.external.line.background;
  return (
    <FreeTicketBox
      ground="line"
      title="公式LINEを友だち追加しましょう"
      description={`友だち追加で、チケット${BonusTicketCountEnum.LineAccountLinked}枚をプレゼント。\nLINE限定のお得情報もお届けします`}
      button={
        <PrimaryButton
          height={56}
          borderRadius={6}
          backgroundColor={green}
          borderColor={green}
          onPress={() => handleLineLink()}
        >
          <Layout flexDirection="row" alignItems="center" justifyContent="center" gap={8}>
            <LineIcon />
            <Text bold color={colors.white}>
              友だち追加する
            </Text>
          </Layout>
        </PrimaryButton>
      }
    />
  );
}

export function AmbassadorReferralSection() {
  const navigation = useNavigation();
  // Polling goes on while the section is mounted, so a changed reward appears without leaving the
  // page.
  const { data } = useGetAmbassadorReferralRewardTicketInfoQuery({ pollInterval: REWARD_POLL_MS });
  const count = data?.getAmbassadorReferralRewardTicketInfo?.ticketCount;
  // The type is tested rather than the truth of the value, so a count of 0 is still printed as a
  // number. While loading, or after a failed query without data, the sentence leaves the number
  // out: 3 gives "チケット3枚をプレゼント", undefined gives "チケットをプレゼント".
  const reward =
    typeof count === "number"
      ? `ご友人推薦で、チケット${count}枚をプレゼント。`
      : "ご友人推薦で、チケットをプレゼント。";
  return (
    <FreeTicketBox
      title="ご友人推薦をしましょう"
      description={`${reward}\nご友人の審査も通りやすくなります`}
      button={
        <OfferButton label="推薦する" onPress={() => navigation.navigate("AmbassadorReferral", { fromMyPage: true })} />
      }
    />
  );
}
