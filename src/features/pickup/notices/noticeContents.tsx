/*
 * Holds what is drawn inside several of the pickup's modals: the texts, the pictures and what the
 * buttons do. Most of them go through NoticeCard, which fits them into the common modal template,
 * while the bonus uses a template of its own. When a notice is due, and the record that it was
 * shown, are left to the callers.
 */
import type { ReactNode } from "react";
import { closeModalAndOpen } from "~/features/send-like/sheet/closeModalAndOpen";
import { PickUpBonusModalTemplate } from "~/features/swipe-deck/send/PickUpBonusModalTemplate";
import { BonusTicketCountEnum } from "~/member/tickets/bonusTickets";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { SubmitButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";
import incomeBadge from "../../../../assets/images/certificationCompleted/income_certification_background.webp";
import jobBadge from "../../../../assets/images/certificationCompleted/job_certification_background.webp";
import freeSuperLike from "../../../../assets/images/freeSuperLikeModal/header.webp";
import identityCard from "../../../../assets/images/identificationRequestModal/modal.webp";
import present from "../../../../assets/images/pickupBonus/pickup_present_image.webp";
import type { CertificationType } from "./useSeenNotices";

/**
 * Wrapped so that a press event given to the handler does not reach closeModal as an argument.
 */
const close = () => closeModal();
const toMemberStatus = () => closeModalAndOpen("MemberStatus");

/**
 * A picture brings only its source and height, as NoticeCard draws it at the full width. The
 * button is passed in as children because its kind and size differ between notices.
 */
type CardProps = {
  picture?: { source: PictureSource; height: number };
  title: string;
  description: string;
  isNote?: boolean;
  onPressClose?(): void;
  /** The button. */
  children: ReactNode;
};

/**
 * Closing the modal is only the default for onPressClose. A caller that passes its own handler
 * replaces it, and must then see to the closing itself.
 */
function NoticeCard({ picture, title, description, isNote, onPressClose = close, children }: CardProps) {
  // Both looks keep a line height of 1.5 times the font size: 18 for 12 and 21 for 14.
  const look = isNote
    ? { fontSize: 12, lineHeight: 18, color: theme.colors.text.secondary }
    : { fontSize: 14, lineHeight: 21 };
  return (
    <ModalContentTemplate
      title={title}
      // Narrow margins: the longest line must fit on a small phone.
      wrapProps={{ px: 6 }}
      onPressClose={onPressClose}
      renderImage={() => picture && <Image {...picture} width="100%" hideLoading />}
      renderDescription={() => (
        <Text {...look} align="center" style={brokenByPhrase}>
          {description}
        </Text>
      )}
      renderSubmitButton={() => (
        <Layout w="100%" px={18}>
          {children}
        </Layout>
      )}
    />
  );
}

/**
 * The number of people comes from the caller and the number of tickets from BonusTicketCountEnum,
 * but the three days are fixed in the text and do not follow any value.
 */
export function BonusModalContent({ totalNumberOfPickup }: { totalNumberOfPickup: number }) {
  return (
    <PickUpBonusModalTemplate
      imageSource={present}
      title="審査通過後はチャンスです！"
      description={`最初の3日間は特別に\n${totalNumberOfPickup}名がピックアップされます。\n最後までスワイプすると、\nヴェルモリアチケットを${BonusTicketCountEnum.OnboardingALLSwiped}枚プレゼント`}
      primaryLabel="ピックアップを見る"
      onPressTicketInfo={() => closeModalAndOpen("PaidTicket")}
      onClose={close}
    />
  );
}

/**
 * The OK button does the same as the card's own close handler, which is left at its default.
 */
export function FreeSuperLikeModalContent() {
  return (
    <NoticeCard
      picture={{ source: freeSuperLike, height: 160 }}
      title={"本日のピックアップで\nスーパーいいね１回無料"}
      description={"いいねが優先表示され\nマッチング率がアップします"}
    >
      <PrimaryButton buttonLabel="OK" height={38} borderRadius={6} onPress={close} />
    </NoticeCard>
  );
}

/**
 * Indexed by certificationType, so a further type needs an entry here with its title and badge.
 */
const certifications = {
  income: { title: "年収証明が完了しました", source: incomeBadge },
  job: { title: "職業証明が完了しました", source: jobBadge },
};

/**
 * Both certifications share the description and the button. The two handlers are passed on
 * untouched and nothing here closes the modal, so the caller has to do that for either press.
 */
export function CertificationCompletedModalContent(props: {
  certificationType: CertificationType;
  onPressSetJobCategory(): void;
  onPressClose(): void;
}) {
  const { title, source } = certifications[props.certificationType];
  return (
    <NoticeCard
      picture={{ source, height: 150 }}
      title={title}
      description={"特別なバッジで信頼性を高め、\n理想のお相手を追加でご紹介"}
      onPressClose={props.onPressClose}
    >
      <PrimaryButton height={44} borderRadius={4} onPress={props.onPressSetJobCategory}>
        <Text fontSize={14} fontWeight="600" align="center" color={theme.colors.white}>
          お相手の職業を設定する
        </Text>
      </PrimaryButton>
    </NoticeCard>
  );
}

/**
 * The button leads to the same place as the one for the job certification, so the member picks the
 * matching proof there.
 */
export function IdentificationRequestModalContent() {
  return (
    <NoticeCard
      picture={{ source: identityCard, height: 147 }}
      title={"本人確認で、\nマッチングしやすく"}
      description={
        "あなたのプロフィールが注目されています\n今がマッチングのチャンス。\n認証バッジを獲得して\n信頼度をアピールしましょう"
      }
    >
      <SubmitButton label="本人確認をする" onPress={toMemberStatus} />
    </NoticeCard>
  );
}

/**
 * Without a picture, renderImage yields undefined and the card starts with its title. As a note,
 * the description gets the smaller, secondary look.
 */
export function RequestJobCertificationModalContent() {
  return (
    <NoticeCard
      title="職業証明をしましよう"
      description={"推薦によりご入会した会員様には\n職業証明をお願いしています"}
      isNote
    >
      <SubmitButton label="職業証明する" onPress={toMemberStatus} />
    </NoticeCard>
  );
}
