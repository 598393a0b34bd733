/*
 * Tells the member that the day's cards are over and offers what to do next. The current user is
 * reduced to one key by suggestionFor, the key picks a text, a picture and up to two steps from a
 * table, and each step becomes a button that navigates to its own route. The caller chooses the
 * size, which changes the heading and the picture's edge but not the suggestion.
 */
import { useNavigation } from "@react-navigation/native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { AppIcon } from "~/ui/icons/AppIcon";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { RoundButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";
import letter from "../../../../assets/images/illust_letter.webp";
import evening from "../../../../assets/screen/pickup_image.webp";
import { type Suggestion, suggestionFor } from "./model/suggestion";

const { colors } = theme;

/**
 * The const assertion keeps route and icon as literal types. Without it they would widen to
 * string, and the typed uses in StepButton would lose their check.
 */
const proof = (label: string) => ({ label, route: "MemberStatus", icon: "identifier", iconSize: 16 }) as const;
const identity = proof("本人確認を提出する");
const plan = { label: "有料会員に変更する", route: "PaidPlan", icon: "plan", iconSize: 14 } as const;

type Step = typeof identity | typeof plan;

/**
 * Keyed by the return type of suggestionFor, so a new outcome there does not compile until it has
 * an entry here. An empty steps list draws no button.
 */
const suggestions: Record<Suggestion, { text: string; picture: PictureSource; steps: Step[] }> = {
  identityAndPlan: {
    text: "本人確認の提出と有料会員へ変更をしてお相手とやりとりをしましょう。",
    picture: letter,
    steps: [identity, plan],
  },
  identity: { text: "本人確認をしてお相手とやりとりをしましょう。", picture: letter, steps: [identity] },
  plan: { text: "有料会員へ変更をしてお相手とやりとりをしましょう。", picture: letter, steps: [plan] },
  job: {
    text: "職業証明をしましょう。\nお相手とのマッチング率が向上します。",
    picture: evening,
    steps: [proof("職業証明書類を提出する")],
  },
  income: {
    text: "年収証明をしましょう。\nお相手とのマッチング率が向上します。",
    picture: evening,
    steps: [proof("年収証明書類を提出する")],
  },
  tomorrow: {
    text: "明日もまたお越しください。\nヴェルモリアはあなたの訪問を心よりお待ちしております。",
    picture: evening,
    steps: [],
  },
};

const sizes = {
  Small: { heading: "本日は以上です", fontSize: 22, lineHeight: 28, edge: 100 },
  Medium: { heading: "本日のピックアップは\n以上です", fontSize: 26, lineHeight: 34, edge: 200 },
};

export function SuggestPatternArea({ size }: { size: keyof typeof sizes }) {
  const { text, picture, steps } = suggestions[suggestionFor(useCurrentUser())];
  // What remains after heading and edge is the font size and line height, which go to the heading
  // as they are. The picture's vertical margin follows its edge: 0.16 * 100 gives 16, and 0.16 *
  // 200 gives 32.
  const { heading, edge, ...headingLook } = sizes[size];
  return (
    <Layout alignItems="center">
      <Text role="heading" {...headingLook} align="center">
        {heading}
      </Text>
      <Text fontSize={14} lineHeight={21} align="center" style={[{ marginVertical: 8 }, brokenByPhrase]}>
        {text}
      </Text>
      <Image
        source={picture}
        width={edge}
        height={edge}
        contentFit="contain"
        hideLoading
        layoutProps={{ my: 0.16 * edge }}
      />
      <Layout gap={16}>
        {steps.map((step, place) => (
          <StepButton key={step.label} step={step} isFilled={place === 0} />
        ))}
      </Layout>
    </Layout>
  );
}

/**
 * The caller fills the first step and outlines the rest, so for identityAndPlan the identity
 * button is filled and the plan button is outlined.
 */
function StepButton({ step, isFilled }: { step: Step; isFilled: boolean }) {
  const navigation = useNavigation();
  const color = isFilled ? colors.white : colors.text.primary;
  return (
    <RoundButton
      label={step.label}
      color={color}
      backgroundColor={isFilled ? colors.primary : colors.base}
      borderColor={isFilled ? colors.primary : colors.border.active}
      renderIcon={() => <AppIcon icon={step.icon} size={step.iconSize} color={color} />}
      onPress={() => navigation.navigate(step.route)}
    />
  );
}
