/*
 * Lays out the choice between an e-mail that leads to a cheaper web purchase and buying at the
 * regular price. The texts and the picture are fixed, except for the name of what is being bought.
 * The component holds no state and closes nothing itself: each press goes to a callback, and the
 * opener decides what follows.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { Image } from "~/ui/pictures/Image";
import { RoundPrimaryButton, RoundSecondaryButton } from "~/ui/press/RoundButtons";
import specialOffer from "../../../../assets/images/webPurchaseGuidance/special_offer.webp";

type Props = {
  /**
   * Placed in the middle of a Japanese sentence, directly before the object particle, so it should
   * be a noun phrase.
   */
  purchaseTargetText: string;
  onPressClose(): void;
  onPressSendEmail(): void;
  onPressNormalPurchase(): void;
};

export function WebPurchaseGuidanceModalContent(props: Props) {
  // Each line doubles as its React key, so the three must stay different.
  const lines = [
    "キャンペーンメールに記載のリンクから",
    `${props.purchaseTargetText}を最安値で購入できます。`,
    "メールを送信しますか？",
  ];
  return (
    <Layout w="100%" style={{ maxWidth: 294, alignSelf: "center" }}>
      <ModalContentTemplate
        wrapProps={{ px: 24 }}
        renderImage={() => <Image source={specialOffer} width="100%" height={147} hideLoading />}
        renderDescription={() => (
          <>
            <Text bold align="center" lineHeight={22}>
              メール経由の購入が最安値です
            </Text>
            <Layout gap={4}>
              {lines.map((line) => (
                <Text key={line} bold align="center" fontSize={12}>
                  {line}
                </Text>
              ))}
            </Layout>
          </>
        )}
        renderSubmitButton={() => (
          <Layout w="100%" gap={8}>
            <RoundPrimaryButton label="メールを送信する" onPress={props.onPressSendEmail} />
            <RoundSecondaryButton label="通常価格で購入する" onPress={props.onPressNormalPurchase} />
          </Layout>
        )}
        onPressClose={props.onPressClose}
      />
    </Layout>
  );
}
