/*
 * Lays out the introduction to the identity check: the panel, two steps and the result as cards,
 * the privacy notice, and the button that starts the check. The work behind the button, and the
 * sending away of a member who has nothing to submit, are in useIdentificationIntro.
 */
import { IdentifyBadgeIcon } from "~/ui/icons/drawn/badges";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { PrimaryButton } from "~/ui/press/Button";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { BenefitCard } from "../../intro/BenefitCard";
import { PrivacyNotice } from "../../intro/PrivacyNotice";
import { HeroSection } from "./HeroSection";
import { useIdentificationIntro } from "./useIdentificationIntro";

export function IdentificationIntro() {
  // `run` gets the birthday, asks for the camera, creates the session and opens its page, in that
  // order. `busy` disables the button meanwhile, since every run that gets through creates another
  // session.
  const start = useIdentificationIntro();
  return (
    <ScreenTemplate enableScrollView enableScroll>
      <Layout pt={16} pb={20} gap={16}>
        <HeroSection />
        <BenefitCard
          tag="ステップ1"
          title="顔写真付き身分証を提出"
          description="運転免許証・マイナンバーカードなど、有効な公的証明書をアップロードしてください"
        />
        <BenefitCard
          tag="ステップ2"
          title="顔認証の実施"
          description="スマートフォンのカメラを使って、本人確認のための顔認証を行います"
        />
        <BenefitCard
          tag="確認完了"
          isTagLit
          icon={<IdentifyBadgeIcon size={32} />}
          title="本人確認バッジを取得"
          description="確認後に完了のお知らせが届き、本人確認バッジがプロフィールに表示されます"
        />
        <PrivacyNotice isForQuickTrust />
        <Layout mt={24} mx={SCREEN_PADDING_PX}>
          <PrimaryButton
            buttonLabel="本人確認をする"
            height={56}
            borderRadius={6}
            disabled={start.busy}
            onPress={() => start.run()}
          />
        </Layout>
      </Layout>
    </ScreenTemplate>
  );
}
