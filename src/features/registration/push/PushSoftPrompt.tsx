/*
 * Fills a whole screen with the case for notifications and offers two answers, accept or later.
 * The layout holds no logic: each button hands over to `usePushSoftPrompt`, which does the work
 * and then moves on to the same next screen for either answer.
 */
import { InactiveBellIcon } from "~/ui/icons/plain";
import { fittingFontSize } from "~/ui/layout/fitting/fittingFontSize";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton, TertiaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import noticePicture from "../../../../assets/images/register/push_notification_soft_prompt_image.webp";
import { usePushSoftPrompt } from "./usePushSoftPrompt";

const { colors } = theme;
/**
 * Used twice, to work out the font size and as the text shown. Both must be the same string, or
 * the size would be fitted to other lines than those drawn.
 */
const title = "審査結果やマッチングを\n見逃さないようにお知らせします";
/**
 * Without `as const` the values would widen to `string`, which flex alignment props do not accept.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

export function PushSoftPrompt() {
  const { allow, putOff } = usePushSoftPrompt();
  return (
    <ScreenTemplate>
      <Layout flex={1} {...centred}>
        <Layout w={56} h={56} borderRadius={28} backgroundColor={colors.background.primary} {...centred}>
          <InactiveBellIcon size={28} color={colors.white} />
        </Layout>
        <Layout mt={20} mb={36}>
          <Text role="heading" bold fontSize={fittingFontSize(title, 20)} lineHeight={30} align="center">
            {title}
          </Text>
        </Layout>
        <Image
          source={noticePicture}
          hideLoading
          width="100%"
          style={{ aspectRatio: 276 / 170 }}
          layoutProps={{ w: "100%", style: { maxWidth: 276 } }}
        />
      </Layout>
      <Layout gap={12}>
        <Text fontSize={14} lineHeight={20} align="center" color={colors.text.secondary}>
          次の画面で許可を押してください
        </Text>
        <PrimaryButton buttonLabel="通知を受け取る" onPress={allow} />
        <TertiaryButton buttonLabel="あとで" onPress={putOff} />
      </Layout>
    </ScreenTemplate>
  );
}
