/*
 * Fills the deck's place when no received like is left to answer. Men get a promotion of the
 * appeal, with a sample picture and a button that leads to it; everybody else gets the plain
 * picture of a letter. While an appeal is running the button is disabled and says so.
 */
import { StyleSheet } from "react-native";
import { openTab } from "~/core/navigation/go";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { HeartDashedIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { isLowPhone } from "~/ui/theme/sizes";
import { useRunningAppeal } from "../appeal/appealReads";
import { appealSamplePicture } from "../appeal/appealTerms";
import { useOpenAppeal } from "../appeal/useOpenAppeal";
import { LetterEmptyView } from "../lists/LetterEmptyView";

const { colors } = theme;

// On a low screen the button would otherwise lie under the tabs.
const pictureWidth = isLowPhone ? 160 : 270;

/**
 * The promotion is a component of its own so that its hooks run for men only; within one component
 * they could not stand behind a condition.
 */
export function NoLikesView() {
  return useCurrentUser().isMan ? <AppealPromotion /> : <LetterEmptyView who="あなたにいいねした" />;
}

function AppealPromotion() {
  // Only the presence of an appeal counts, so the button stays enabled until one is known to be
  // running.
  const isAppealRunning = !!useRunningAppeal();
  const openAppeal = useOpenAppeal();

  // The tab is changed first, so that the appeal opens with the pickup tab already asked for.
  function leaveForAppeal() {
    openTab("PickupTab", {});
    openAppeal();
  }

  // `flexGrow` fills the space that is left without squeezing the content below its own height.
  // The picture keeps a ratio of 16 to 15: a width of 160 gives a height of 150.
  return (
    <Layout px={30} pb={16} alignItems="center" justifyContent="center" style={{ flexGrow: 1 }}>
      <HeartDashedIcon size={54} color={colors.background.primary} />
      <Text bold fontSize={22} align="center" style={{ marginVertical: 8 }}>
        いいねが届いていません
      </Text>
      <Layout style={styles.tip} />
      <Layout w="100%" p={20} gap={12} alignItems="center" borderRadius={8} backgroundColor={colors.background.appeal}>
        <Layout gap={4}>
          <Text bold lineHeight={24} align="center">
            {"アピールを使って\nいいねを増やしませんか？"}
          </Text>
          <Text fontSize={14} align="center">
            より多くのお相手に表示されます
          </Text>
        </Layout>
        <Layout gap={4} alignItems="center">
          <Image
            source={appealSamplePicture()}
            width={pictureWidth}
            height={(pictureWidth * 15) / 16}
            style={{ borderRadius: 8 }}
          />
          <Text fontSize={12}>お相手からの見え方</Text>
        </Layout>
        <PrimaryButton
          borderRadius={25}
          disabled={isAppealRunning}
          buttonLabel={isAppealRunning ? "アピール中です" : "詳細を見る"}
          onPress={leaveForAppeal}
        />
      </Layout>
    </Layout>
  );
}

/**
 * The tip is an empty view made of borders alone. With the side borders transparent and the bottom
 * one coloured, a triangle 20 wide and 10 high remains, pointing up. Its colour must match the
 * background of the box beneath, or the two no longer look like one shape.
 */
const styles = StyleSheet.create({
  // It overlaps the box by a pixel, or Android leaves a seam.
  tip: {
    marginBottom: -1,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomWidth: 10,
    borderColor: "transparent",
    borderBottomColor: colors.background.appeal,
  },
});
