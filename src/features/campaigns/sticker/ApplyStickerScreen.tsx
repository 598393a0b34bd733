/*
 * Presents the sticker campaign and leads to the order form. Three flags from `useStickerStatus`
 * shape it, each governing its own part: the picture button, the congratulation box and the note
 * for those who have applied. The explanation and the list of certification items below are shown
 * whatever the flags say.
 */
import { useNavigation } from "@react-navigation/native";
import { storedPicture } from "~/core/settings/webAddresses";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";
import { Image } from "~/ui/pictures/Image";
import { Link } from "~/ui/press/Link";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { ApplyStickerItemList } from "./ApplyStickerItemList";
import { useStickerStatus } from "./useStickerStatus";

/**
 * Also spread into the inline `Link`, so that it has the same size and colour as the sentence
 * around it.
 */
const smallPrint = { fontSize: 12, lineHeight: 18, color: theme.colors.text.secondary };

/**
 * The picture is the button. It has no text that a screen reader could read, hence the
 * `aria-label` on the `Touchable`.
 */
export function ApplyStickerScreen() {
  const navigation = useNavigation();
  // `canApply` drives both the touch handling and the choice of picture, so the look and the
  // behaviour cannot disagree. `hasApplied` is not treated as its opposite: the screen can show
  // the note and an active button together, which matters because a second application is
  // possible.
  const { canApply, isSecondApplication, hasApplied } = useStickerStatus();
  return (
    <ScreenTemplate enableScrollView enableScroll>
      <Layout py={20} gap={20}>
        {isSecondApplication && (
          <AlertBoxContainer>
            <Layout flex={1} py={4} gap={2}>
              <Text bold fontSize={14} style={brokenByPhrase}>
                トップヴェルモリア獲得おめでとうございます
              </Text>
              <Text fontSize={12}>追加の特別なステッカーがもらえます</Text>
            </Layout>
          </AlertBoxContainer>
        )}
        <Text fontSize={14} lineHeight={22} style={brokenByPhrase}>
          会員様の素敵な出会いを応援するために、ヴェルモリアステッカーを配布しています
        </Text>
        <Layout gap={8}>
          <Touchable
            aria-label="ステッカーを申し込む"
            disabled={!canApply}
            onPress={() => navigation.navigate("ApplyStickerInput")}
          >
            <Image
              source={storedPicture(canApply ? "sticker-apply.jpg" : "sticker-apply-disabled.jpg")}
              width="100%"
              height={80}
              style={{ borderRadius: 8 }}
            />
          </Touchable>
          {hasApplied && (
            <Layout>
              <Text {...smallPrint}>申込済みです。10営業日以内に発送しますので今しばらくお待ちください。</Text>
              <Text {...smallPrint}>
                10営業日を過ぎても発送通知がない場合は、お手数ですが
                <Link {...smallPrint} inline text="お問合せ" onPress={() => navigation.navigate("Inquiry")} />
                からご連絡をお願いいたします。
              </Text>
            </Layout>
          )}
        </Layout>
        <Layout gap={4}>
          <Text bold>2枚のステッカーがもらえます</Text>
          <Text {...smallPrint}>申し込むには本人確認が必要です</Text>
        </Layout>
        <ApplyStickerItemList />
      </Layout>
    </ScreenTemplate>
  );
}
