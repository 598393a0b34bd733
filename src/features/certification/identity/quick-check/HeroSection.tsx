/*
 * Draws the panel at the head of the identity check's introduction: a headline, a picture of two
 * cards plus a face scan, and a list of what the member gains. It takes no props and keeps no
 * state.
 */
import { Path } from "react-native-svg";
import { Drawing, pen } from "~/ui/icons/drawn/Drawing";
import { CheckCircleIcon } from "~/ui/icons/drawn/marks";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import licence from "../../../../../assets/images/illust_drive.webp";
import myNumberCard from "../../../../../assets/images/illust_mynumber.webp";
import faceScan from "../../../../../assets/images/illust_photo_face_scan.webp";

/**
 * Each text is also its row's React key, so no two may be the same.
 */
const gains = ["本人確認バッジがプロフィールに表示", "やりとりやさがす機能を利用可能", "マッチング率がアップ"];

/**
 * Shared by both cards so that they stay the same size. `as const` keeps "contain" a literal type,
 * where a plain string would be too wide for the prop.
 */
const card = { width: 72, height: 48, contentFit: "contain", hideLoading: true } as const;

export function HeroSection() {
  // The row is 222 wide and its parts take 85 + 20 + 85 = 190, which leaves a gap of 16 on either
  // side of the plus sign. In the 85 by 64 box the cards overlap: the licence is held to the lower
  // right corner, 13 in from the left, and lies on top because it comes later.
  return (
    <Layout
      px={16}
      py={16}
      gap={16}
      alignItems="center"
      borderRadius={4}
      backgroundColor={theme.colors.background.light}
    >
      <Text fontSize={18} fontWeight="600" lineHeight={28} align="center">
        {"顔写真付き身分証と顔認証で\n信頼性とマッチング率をアップ"}
      </Text>
      <Layout w={222} flexDirection="row" alignItems="center" justifyContent="space-between">
        <Layout w={85} h={64}>
          <Image
            {...card}
            source={myNumberCard}
            layoutProps={{ position: "absolute", top: 3, style: { transform: [{ rotate: "-14.114deg" }] } }}
          />
          <Image {...card} source={licence} layoutProps={{ position: "absolute", right: 0, bottom: 0 }} />
        </Layout>
        <Drawing box={[20, 20]} size={20}>
          <Path d="M10 2v16M2 10h16" {...pen(theme.colors.icon.active, 2)} />
        </Drawing>
        <Image source={faceScan} width={85} height={64} hideLoading />
      </Layout>
      <Layout gap={8}>
        {gains.map((gain) => (
          <Layout key={gain} flexDirection="row" alignItems="center" gap={8}>
            <CheckCircleIcon size={20} />
            <Text fontSize={14} fontWeight="600" style={{ flexShrink: 1 }}>
              {gain}
            </Text>
          </Layout>
        ))}
      </Layout>
    </Layout>
  );
}
