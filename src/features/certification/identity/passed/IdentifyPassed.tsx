/*
 * Draws the page that tells a member that the identity check is complete, and offers two ways on.
 * All that varies comes from useIdentifyPassed: the message, the matches that wait and the
 * handlers of both presses. The page itself keeps no state and only chooses between profile
 * pictures and a drawing.
 */
import { LinearGradient } from "expo-linear-gradient";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { ProfileIcon } from "~/features/profile/photos/ProfileIcon";
import { Layout } from "~/ui/layout/Layout";
import { SafeAreaContainer } from "~/ui/layout/SafeAreaContainer";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import letter from "../../../../../assets/images/illust_letter.webp";
import { useIdentifyPassed } from "./useIdentifyPassed";

const { background, icon, surface, white } = theme.colors;

export function IdentifyPassed() {
  // `waiting` holds at most three matches, each with unread messages. It is also empty until the
  // member and the matches have loaded, so the letter can show first and give way to the pictures.
  // `goOn` leaves the screen, then opens the message list if somebody waits, and the room on top
  // of it if exactly one match does; `close` only goes back.
  const { waiting, message, goOn, close } = useIdentifyPassed();

  // The two empty Layouts share the spare height as 1 to 3: of 400 spare pixels, 100 go above the
  // heading and 300 between the pictures and the buttons.
  return (
    <LinearGradient colors={[surface.accent.secondary, background.primary]} style={{ flex: 1 }}>
      <SafeAreaContainer edges={["top", "bottom"]} px={SCREEN_PADDING_PX}>
        <Layout flex={1} />
        <Layout alignItems="center" gap={8}>
          <Text role="heading" fontSize={26} lineHeight={39} color={white}>
            本人確認完了
          </Text>
          <Text fontSize={14} lineHeight={21} align="center" color={white}>
            {message}
          </Text>
          <Layout mt={32} mb={40} flexDirection="row" gap={16}>
            {waiting.map(({ id, opponentUser }) => (
              <ProfileIcon
                key={id}
                size={80}
                profileImage={getMainProfileImageForDisplay(opponentUser?.resizedProfileImages)}
              />
            ))}
            {waiting.length === 0 && (
              <Image source={letter} width={200} height={200} contentFit="contain" hideLoading />
            )}
          </Layout>
        </Layout>
        <Layout flex={3} />
        <Layout pb={24} gap={20} alignItems="center">
          <PrimaryButton
            buttonLabel="ピックアップを見る"
            color={icon.primary}
            backgroundColor={background.base}
            borderColor={background.base}
            onPress={goOn}
          />
          <Link text="続ける" fontSize={14} color={white} hitSlop={12} onPress={close} />
        </Layout>
      </SafeAreaContainer>
      <ArrivalCover />
    </LinearGradient>
  );
}
