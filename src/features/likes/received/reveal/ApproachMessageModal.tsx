/*
 * Presents the message that came with a like in two steps: an announcement over the whole screen,
 * then a card with the sender and the text, and a button to close. `usePresentation` supplies the
 * animated styles for all of them, tells when the animation has completed, and is given the
 * callback that notes the message as revealed. Sender and text come with the route, so nothing is
 * loaded here.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { ScrollView, StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { AnyUser } from "~/api/records";
import { goBackIfInFront } from "~/core/navigation/go";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { ProfileIcon } from "~/features/profile/photos/ProfileIcon";
import { enumI18n } from "~/member/labels/labels";
import { MessageLikeIcon } from "~/ui/icons/drawn/likes";
import { CloseIcon, PlaceIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportHeight } from "~/ui/theme/sizes";
import background from "../../../../../assets/images/higher-like/message_like_background.webp";
import { noteRevealed } from "./revealedMessages";
import { usePresentation } from "./usePresentation";

const { colors } = theme;

/** Announces that a like has come with a message, and then lets the message appear. */
export function ApproachMessageModal() {
  const navigation = useNavigation();
  // There is no fallback for missing params, so whoever opens this screen must pass both the user
  // and the message.
  const { user, approachMessage } = useRoute<RootRouteProp<"ApproachMessageModal">>().params;
  const { bottom } = useSafeAreaInsets();
  // The message is noted by its sender and its text together, not by the sender alone.
  const { backdropStyle, announcementStyle, messageStyle, isAnimationCompleted } = usePresentation(() =>
    noteRevealed(user.id, approachMessage),
  );
  useDetectScreenshot("ApproachMessageModal", { blackoutForAndroid: true });

  // Later siblings are drawn over earlier ones, hence backdrop, announcement, card and foot in
  // this order. The announcement is never unmounted, so `aria-hidden` takes it away from screen
  // readers once the animation has completed. Card and foot share `messageStyle` and so appear
  // together, but the button is laid out from the start and must stay disabled until then. The
  // text scrolls within 0.3 of the viewport, 240 at a height of 800, which keeps a long message
  // from pushing the card over the foot.
  return (
    <Layout flex={1} justifyContent="center">
      <Animated.View style={[styles.backdrop, backdropStyle]} />
      <Animated.View aria-hidden={isAnimationCompleted} style={[styles.announcement, announcementStyle]}>
        <Image
          source={background}
          contentPosition="top"
          width="100%"
          height="100%"
          hideLoading
          layoutProps={{ style: StyleSheet.absoluteFill }}
        />
        <Layout alignItems="center" gap={12}>
          <MessageLikeIcon size={64} />
          <Text bold>メッセージが届いています</Text>
        </Layout>
      </Animated.View>
      <Animated.View style={[styles.card, messageStyle]}>
        <Layout p={16} gap={16} borderWidth={1} borderColor={colors.primary}>
          <ProfileBox user={user} />
          <ScrollView style={{ maxHeight: 0.3 * viewportHeight }}>
            <Text lineHeight={24}>{approachMessage}</Text>
          </ScrollView>
        </Layout>
      </Animated.View>
      <Animated.View style={[styles.foot, { bottom: SCREEN_PADDING_PX + bottom }, messageStyle]}>
        <Touchable disabled={!isAnimationCompleted} style={styles.close} onPress={() => goBackIfInFront(navigation)}>
          <CloseIcon size={16} color={colors.text.primary} />
          <Text>閉じる</Text>
        </Touchable>
      </Animated.View>
    </Layout>
  );
}

/**
 * The column beside the photo needs its `flexShrink`: React Native does not shrink a child by
 * default, and a long nickname would run past the edge of the card.
 */
function ProfileBox({ user }: { user: AnyUser }) {
  const fact = { fontSize: 12, color: colors.text.secondary };
  return (
    <Layout flexDirection="row" alignItems="center" gap={12}>
      <ProfileIcon
        size={64}
        profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
        isPrivate={user.isProfileImagePrivate}
      />
      <Layout gap={8} style={{ flexShrink: 1 }}>
        <Text bold>{user.profile.nickname}</Text>
        <Layout flexDirection="row" alignItems="center">
          <Text {...fact}>{`${user.age}歳`}</Text>
          <Layout ml={4} mr={2}>
            <PlaceIcon size={12} color={colors.icon.secondary} />
          </Layout>
          <Text {...fact}>{enumI18n("Prefecture", user.profile.residencePrefecture)}</Text>
        </Layout>
      </Layout>
    </Layout>
  );
}

/**
 * Backdrop, announcement and foot are placed absolutely, which leaves the card as the only child
 * in the normal layout, where the parent centres it. The foot spans the full width to centre its
 * button, and gets its `bottom` at rendering because that depends on the inset: a padding of 16
 * and an inset of 34 give 50. The card's border of 3, its padding of 4 and the thin border of the
 * box inside make a double frame.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.like.superLike.background },
  announcement: { ...StyleSheet.absoluteFill, justifyContent: "center" },
  card: {
    marginHorizontal: 2.5 * SCREEN_PADDING_PX,
    padding: 4,
    borderWidth: 3,
    borderColor: colors.primary,
    backgroundColor: colors.white,
    boxShadow: "0 4px 16px rgba(62, 58, 57, 0.25)",
  },
  foot: { position: "absolute", left: 0, right: 0, alignItems: "center" },
  close: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 24,
    borderRadius: 24,
    // The tab bar shows through the backdrop just here.
    backgroundColor: colors.white,
  },
});
