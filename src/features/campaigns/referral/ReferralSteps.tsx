/*
 * Draws a three-step guide to referring a friend: a small title banner, then a bordered box with
 * one block per step. Data runs one way. The parent passes `isMan` and the reward, a builder turns
 * them into a list of steps, and each step is spread as props into a single view component.
 * Nothing is fetched or kept in state here, so a changed reward shows on the next render by the
 * parent.
 */
import { Fragment } from "react";
import Svg, { Line, Polygon } from "react-native-svg";
import type { GetAmbassadorReferralRewardTicketInfoQuery } from "~/api/generated";
import { decorative } from "~/ui/icons/iconProps";
import { GiftIcon } from "~/ui/icons/plain";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import shareIcon from "../../../../assets/images/ambassador/desc1.webp";
import enterIcon from "../../../../assets/images/ambassador/desc2.webp";
import planIcon from "../../../../assets/images/ambassador/desc3.webp";
import manShares from "../../../../assets/images/ambassador/how_to_use/man_01.webp";
import manEnters from "../../../../assets/images/ambassador/how_to_use/man_02.webp";
import manJoins from "../../../../assets/images/ambassador/how_to_use/man_03.webp";
import womanShares from "../../../../assets/images/ambassador/how_to_use/woman_01.webp";
import womanEnters from "../../../../assets/images/ambassador/how_to_use/woman_02.webp";
import womanJoins from "../../../../assets/images/ambassador/how_to_use/woman_03.webp";
import { FullWidthPicture } from "../FullWidthPicture";

const { colors } = theme;

type Reward = GetAmbassadorReferralRewardTicketInfoQuery["getAmbassadorReferralRewardTicketInfo"];

/**
 * `title` doubles as the React key in the list, so two steps must not share one. A step without
 * `note` or `gift` simply has no such line.
 */
type Step = {
  title: string;
  icon: PictureSource;
  note?: string;
  /**
   * Spread whole into `FullWidthPicture`, so the key names must stay those of that component's
   * props. The ratio is width over height: 74 / 21 is about 3.5, a wide strip.
   */
  image: { source: PictureSource; aspectRatio: number };
  /**
   * Share of the box that the picture may take, centred; `StepView` falls back to 100% when it is
   * left out.
   */
  imageWidth?: `${number}%`;
  gift?: string;
};

/**
 * Names an amount only when both parts are there. A count of 3 with the value text "900円" gives
 * "3枚(900円分)". A reward that has not loaded, a count of 0 or an empty value text gives the
 * sentence without figures, so no half-filled brackets appear.
 */
function createReferralTicketRewardText(reward: Reward) {
  return reward?.ticketCount && reward.ticketValueText
    ? `あなたとご友人に${reward.ticketCount}枚(${reward.ticketValueText}分)のチケットをプレゼント`
    : "あなたとご友人にチケットをプレゼント";
}

/**
 * The array order is the order on screen. `isMan` swaps only the pictures; the wording, including
 * the note on the last step, is the same for both. The reward reaches only the last step.
 */
const createReferralSteps = (isMan: boolean, reward: Reward): Step[] => [
  {
    title: "コードをご友人に共有",
    icon: shareIcon,
    image: { source: isMan ? manShares : womanShares, aspectRatio: 74 / 21 },
  },
  {
    title: "「特典コードを入力してはじめる」から\n登録・入会へ",
    icon: enterIcon,
    image: { source: isMan ? manEnters : womanEnters, aspectRatio: 2.28 },
    imageWidth: "80%",
    gift: "推薦入会で審査に通りやすく",
  },
  {
    title: "ご友人が有料プランに加入",
    icon: planIcon,
    note: "※男性の会員様のみ対象",
    image: { source: isMan ? manJoins : womanJoins, aspectRatio: 39 / 11 },
    gift: createReferralTicketRewardText(reward),
  },
];

/**
 * The rule is drawn before each step except the first, so three steps get two rules and none hangs
 * at either end.
 */
export function ReferralSteps({ isMan, reward }: { isMan: boolean; reward: Reward }) {
  return (
    <Layout>
      <DescTitleBanner />
      <Layout p={14} gap={16} borderWidth={1} borderColor="#DDB868" backgroundColor={colors.background.base}>
        {createReferralSteps(isMan, reward).map((step, place) => (
          <Fragment key={step.title}>
            {place > 0 && <DashedRule />}
            <StepView {...step} />
          </Fragment>
        ))}
      </Layout>
    </Layout>
  );
}

/**
 * `!!` turns an empty `note` or `gift` into `false`; otherwise the empty string itself would be
 * handed to React outside a `Text`.
 */
function StepView({ title, icon, note, image, imageWidth = "100%", gift }: Step) {
  return (
    <Layout gap={12}>
      <Layout flexDirection="row" alignItems="center" gap={8}>
        <Image source={icon} width={32} height={32} hideLoading />
        <Layout flex={1}>
          <Text bold fontSize={13} lineHeight={20}>
            {title}
          </Text>
          {!!note && (
            <Text fontSize={11} color={colors.text.secondary}>
              {note}
            </Text>
          )}
        </Layout>
      </Layout>
      <Layout w={imageWidth} style={{ alignSelf: "center" }}>
        <FullWidthPicture {...image} contentFit="contain" />
      </Layout>
      {!!gift && (
        <Layout
          flexDirection="row"
          justifyContent="center"
          alignItems="center"
          p={10}
          gap={8}
          borderRadius={8}
          backgroundColor={colors.background.light}
        >
          <GiftIcon size={18} color={colors.icon.primary} />
          <Text bold fontSize={12} lineHeight={18} style={[{ flexShrink: 1 }, brokenByPhrase]}>
            {gift}
          </Text>
        </Layout>
      )}
    </Layout>
  );
}

/**
 * The line has the default stroke width of 1 and is centred on y = 1, so it covers 0.5 to 1.5 and
 * fits in the height of 2 without being cut.
 */
function DashedRule() {
  return (
    <Svg {...decorative} width="100%" height={2}>
      <Line x1="0" x2="100%" y1={1} y2={1} stroke={colors.primary} strokeOpacity={0.8} strokeDasharray="5 5" />
    </Svg>
  );
}

/**
 * The shape lies behind the text because it is positioned absolutely and comes first. Its right
 * end slants from 110 at the top to 130 at the bottom. The size 130 by 20 stands in the outer box,
 * the `Svg` and the polygon points, so all three change together.
 */
function DescTitleBanner() {
  return (
    <Layout w={130} h={20} px={11} justifyContent="center">
      <Layout position="absolute" left={0} top={0} style={{ filter: "drop-shadow(0px 1px 1px rgba(0,0,0,0.15))" }}>
        <Svg {...decorative} width={130} height={20}>
          <Polygon points="0,0 110,0 130,20 0,20" fill="#DDB868" />
        </Svg>
      </Layout>
      <Text bold fontSize={10} color={colors.white} numberOfLines={1}>
        ご友人推薦の使い方
      </Text>
    </Layout>
  );
}
