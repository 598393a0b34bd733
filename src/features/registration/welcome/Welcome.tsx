/*
 * Draws the first screen for a person who is not signed in: logo, ways to register, help link,
 * login sheet and celebrity question. `useWelcomeScreen` supplies the state and the actions, and
 * the components here only place them. The login sheet's state lives in a provider around the
 * content.
 */
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { SheetGround } from "~/ui/overlays/sheet/SheetGround";
import { Image } from "~/ui/pictures/Image";
import { Link } from "~/ui/press/Link";
import { CampaignBanner } from "~/ui/sale-banner/CampaignBanner";
import { viewportHeight } from "~/ui/theme/sizes";
import background from "../../../../assets/images/register/welcome_background.webp";
import logo from "../../../../assets/logo.webp";
import { CelebrityRegistrationModal } from "./CelebrityRegistrationModal";
import { LoginBottomSheetProvider } from "./loginBottomSheetContext";
import { useWelcomeScreen } from "./useWelcomeScreen";
import { CelebrityRegisterButton, RegisterButton, RegisterWithReferralCodeButton } from "./WelcomeButtons";

/**
 * A component cannot read a context from a provider that it renders itself, so the content is a
 * component of its own below the provider.
 */
export function Welcome() {
  return (
    <LoginBottomSheetProvider>
      <WelcomeContent />
    </LoginBottomSheetProvider>
  );
}

/**
 * The upper part takes the space that the buttons leave. Its top padding is 18% of the viewport,
 * 144 on a height of 800, and shrinks to 16 when the banner needs the room.
 */
function WelcomeContent() {
  const { showsCampaign, isLoginSheetOpen, loginSheet, register, registerWithCode, celebrity, openHelp } =
    useWelcomeScreen();
  // The sheet and the modal stand beside the ground, not inside it. The modal is mounted even when
  // the celebrity button is not offered, and `isAsking` alone shows it; `stopAsking` must end
  // that, because `register` waits for the modal to hide.
  return (
    <>
      <SheetGround isCovered={isLoginSheetOpen}>
        <ScreenTemplate backgroundImageSourceProp={background}>
          {/* On a short phone the logo gives way, not the buttons. */}
          <Layout flex={1} pt={showsCampaign ? 16 : 0.18 * viewportHeight}>
            {showsCampaign && <CampaignBanner text="今だけ！マッチング率2倍のメッセ付きいいねを使い放題" />}
            <Image
              source={logo}
              accessibilityLabel="ヴェルモリア"
              width="100%"
              height="100%"
              contentFit="contain"
              hideLoading
              layoutProps={{ h: 220, style: { flexShrink: 1 } }}
            />
          </Layout>
          <Layout gap={20} pb={20}>
            <RegisterButton onPress={register} />
            <RegisterWithReferralCodeButton onPress={registerWithCode} />
            {celebrity.isOffered && <CelebrityRegisterButton onPress={celebrity.ask} />}
            <Link
              text="ログイン・新規登録でお困りの方"
              fontSize={14}
              lineHeight={20}
              hitSlop={12}
              touchableOpacityStyleProps={{ alignSelf: "center" }}
              onPress={openHelp}
            />
          </Layout>
        </ScreenTemplate>
      </SheetGround>
      {loginSheet}
      <CelebrityRegistrationModal
        visible={celebrity.isAsking}
        onClose={celebrity.stopAsking}
        onPressCelebrity={celebrity.register}
      />
    </>
  );
}
