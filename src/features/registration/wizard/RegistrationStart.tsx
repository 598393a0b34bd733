/*
 * Shows the opening screen of the sign-up: an introduction, two declarations to tick, links to the
 * legal texts and the start button. `useRegistrationStart` owns the form and decides what the
 * button and links do; the view only binds to it. The button stays disabled until both boxes are
 * ticked. The push permission modal is mounted here too and is driven by the props the hook
 * prepares.
 */
import { CheckBox } from "~/ui/forms/CheckBox";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { viewportHeight } from "~/ui/theme/sizes";
import keyVisual from "../../../../assets/images/register/key_visual.webp";
import background from "../../../../assets/images/register/welcome_background.webp";
import { PushPermissionModal } from "../push/PushPermissionModal";
import { useRegistrationStart } from "./useRegistrationStart";

const { text } = theme.colors;
/**
 * The picture's preferred height, 36 % of the viewport: 288 on a viewport 800 high. It also serves
 * as the corner radius, which is more than half the side and so turns the square into a circle.
 */
const KEY_VISUAL_PX = 0.36 * viewportHeight;

export function RegistrationStart() {
  const { control, hasAgreed, begin, openTerms, openPrivacyPolicy, pushModal } = useRegistrationStart();
  return (
    <ScreenTemplate backgroundImageSourceProp={background}>
      <Introduction />
      <Layout gap={16}>
        <CheckBox control={control} name="over18" label="18歳以上の独身であることを誓約します" fontSize={14} />
        <Layout gap={12}>
          <CheckBox control={control} name="agreePrivacyPolicy" label="以下の全てに同意します" fontSize={14} />
          <Layout flexDirection="row" alignItems="center" gap={12} ml={28} mb={8}>
            <Link text="利用規約" fontSize={14} hitSlop={6} onPress={openTerms} />
            <Text aria-hidden fontSize={14} color={text.placeholder}>
              |
            </Text>
            <Link text="プライバシーポリシー" fontSize={14} hitSlop={6} onPress={openPrivacyPolicy} />
          </Layout>
        </Layout>
        <PrimaryButton buttonLabel="はじめる" disabled={!hasAgreed} onPress={begin} />
      </Layout>
      <PushPermissionModal {...pushModal} />
    </ScreenTemplate>
  );
}

/**
 * Takes the height that the declarations and the button leave over. Only the picture is set to
 * shrink, and its aspect ratio of 1 keeps it round as it does.
 */
function Introduction() {
  return (
    <Layout flex={1} alignItems="center" justifyContent="center" gap={12} py={12}>
      {/* The screen does not scroll: on a low one the picture gives way. */}
      <Image
        source={keyVisual}
        hideLoading
        contentFit="contain"
        width="100%"
        height="100%"
        layoutProps={{
          h: KEY_VISUAL_PX,
          mb: 16,
          borderRadius: KEY_VISUAL_PX,
          style: { aspectRatio: 1, flexShrink: 1, overflow: "hidden" },
        }}
      />
      <Text role="heading" bold fontSize={20} lineHeight={30} align="center">
        ヴェルモリアを始めましょう
      </Text>
      <Text fontSize={14} lineHeight={24} align="center">
        {"ヴェルモリアは出会いの質にこだわった\n審査制恋活・婚活マッチングアプリです。"}
      </Text>
      <Text fontSize={12} lineHeight={20} align="center" color={text.secondary}>
        利用を始めるには審査の通過が必要です
      </Text>
    </Layout>
  );
}
