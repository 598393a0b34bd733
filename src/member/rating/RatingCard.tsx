/*
 * Draws the rating card and passes presses on to the callbacks it is given. The rate alone picks
 * the face: without one a request and the stars, from 4 up thanks and the way to the store, below
 * that the way to an inquiry. The stars stay in every face, so a new press can still change the
 * rate and with it the buttons.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Button, type ButtonProps } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { RateInput } from "./RateInput";

const { colors } = theme;

const texts = {
  unrated: {
    title: "ヴェルモリア評価のお願い",
    body: "今後の参考のために★をタップして、\nヴェルモリアの評価にご協力お願いいたします。",
  },
  pleased: {
    title: "ご評価いただき\nありがとうございます！",
    body: "AppStoreでもヴェルモリアを評価いただけると、\n今後の運営の励みになります。\nご協力よろしくお願いいたします。",
  },
  displeased: {
    title: "ご意見・ご要望はございますか？",
    body: "会員様からいただいたご意見・ご要望は、弊社の\nサービス改善に活かしてまいります。",
  },
};

// The longest lines fill the card exactly: in a slightly wider font their last character would wrap.
const slack = { marginHorizontal: -10 };

type Props = {
  /**
   * Undefined until a star is pressed. The buttons are absent until then, so the three callbacks
   * after `onRate` cannot run without a rate.
   */
  rate: number | undefined;
  onRate(rate: number): void;
  onLater(): void;
  onReview(): void;
  onInquiry(): void;
};

export function RatingCard({ rate, onRate, onLater, onReview, onInquiry }: Props) {
  // 4 and 5 are pleased, 1 to 3 displeased. Undefined and 0 both count as unrated.
  const isPleased = !!rate && rate >= 4;
  const { title, body } = rate ? texts[isPleased ? "pleased" : "displeased"] : texts.unrated;

  return (
    <Layout
      w={310}
      px={20}
      py={32}
      gap={16}
      borderRadius={10}
      backgroundColor={colors.base}
      style={{ alignSelf: "center" }}
    >
      <Text role="heading" fontSize={18} lineHeight={isPleased ? 27 : 26} align="center" style={slack}>
        {title}
      </Text>
      <RateInput rate={rate} onChange={onRate} />
      <Text fontSize={12} lineHeight={18} align="center" style={slack}>
        {body}
      </Text>
      {!!rate && (
        <Layout mt={8} flexDirection="row" gap={16}>
          <Choice label="あとで" borderWidth={0.5} borderColor={colors.gray} onPress={onLater} />
          <Choice
            label={isPleased ? "レビュー" : "はい"}
            color={colors.white}
            backgroundColor={colors.primary}
            onPress={isPleased ? onReview : onInquiry}
          />
        </Layout>
      )}
    </Layout>
  );
}

/**
 * `rest` is spread first, so the height, radius and touch margin set here win over the caller's.
 * Margins of 6 on both sides stay within the gap of 16 between two buttons.
 */
function Choice({ label, color, ...rest }: ButtonProps & { label: string; color?: string }) {
  return (
    <Layout flex={1}>
      <Button {...rest} height={37} borderRadius={20} hitSlop={6}>
        <Text align="center" color={color} numberOfLines={1}>
          {label}
        </Text>
      </Button>
    </Layout>
  );
}
