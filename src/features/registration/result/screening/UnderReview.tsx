/*
 * Shows that the application is still being reviewed, with a button to the notification screen.
 * Below it comes an invitation to identify oneself early, but only while useUnderReview offers it;
 * both buttons just navigate, so this component keeps no state.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton, SecondaryButton } from "~/ui/press/Button";
import screeningPicture from "../../../../../assets/images/register/screening_image.webp";
import { Announcement } from "./Announcement";
import { useUnderReview } from "./useUnderReview";

export function UnderReview() {
  // offersIdentification is false as long as the query has no data, so the screen can first appear
  // with the notification button alone and gain the second block later.
  const { offersIdentification, openNotificationSettings, openIdentification } = useUnderReview();
  return (
    <>
      <Layout alignItems="center" gap={40}>
        <Announcement
          title="入会審査中"
          text={"審査に数日いただく場合があります。\n完了後にプッシュ通知やメールにてお知らせします"}
        />
        <Image source={screeningPicture} hideLoading width={200} height={200} />
      </Layout>
      <Layout gap={32}>
        <PrimaryButton buttonLabel="通知を設定する" onPress={openNotificationSettings} />
        {offersIdentification && (
          <Layout gap={12}>
            <Text fontSize={13} lineHeight={20} align="center">
              審査通過後スムーズにマッチングをしませんか？✨
            </Text>
            <SecondaryButton buttonLabel="身分証明を行う" onPress={openIdentification} />
          </Layout>
        )}
      </Layout>
    </>
  );
}
