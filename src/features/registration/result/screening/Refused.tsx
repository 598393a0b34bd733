/*
 * Tells a person that the application was turned down and offers the button that closes the
 * account through useRefused. The framed box holds either the operator's message about a celebrity
 * certification or a general text about the screening, followed by the re-registration limit or
 * the reason concerning the photos.
 */
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { Announcement } from "./Announcement";
import { FailedReasonCelebrityCertification, FailedReasonNormal, RestrictReRegisterAlert } from "./failedReasons";
import { useRefused } from "./useRefused";

const textFontSize = 14;

export function Refused() {
  // celebrityReason wins over the other two, and isRestricted over photoReason: at a
  // createdUserCount of 2 with a blurry photo, only the restriction is shown. An empty
  // celebrityReason counts as none and leads to the general text.
  const { celebrityReason, photoReason, isRestricted, leave } = useRefused();
  return (
    <>
      <Layout gap={24}>
        <Announcement
          title="入会見送り"
          text={"誠に恐れ入りますが今回の審査の結果、\n入会を見送りとさせていただくこととなりました。"}
        />
        <Layout p={16} gap={16} borderWidth={1} borderRadius={4} borderColor={theme.colors.border.secondary}>
          {celebrityReason ? (
            <FailedReasonCelebrityCertification textFontSize={textFontSize} reasonText={celebrityReason} />
          ) : (
            <>
              <Text fontSize={textFontSize} lineHeight={1.6 * textFontSize} style={brokenByPhrase}>
                {"ヴェルモリアの審査はAIを用いて行われており、審査通過率は約10％です。\n"}
                審査の基準に関しては恐縮ですがお答えできかねますのでご了承くださいませ。
              </Text>
              {isRestricted ? (
                <RestrictReRegisterAlert textFontSize={textFontSize} />
              ) : (
                <FailedReasonNormal textFontSize={textFontSize} reasonText={photoReason} />
              )}
            </>
          )}
        </Layout>
      </Layout>
      <PrimaryButton buttonLabel="トップ画面に戻る" onPress={leave} />
    </>
  );
}
