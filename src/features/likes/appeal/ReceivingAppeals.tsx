/*
 * Draws the block of appealing members: a heading with an info button, and a row of round photos
 * that scrolls sideways. It holds no state. useReceivingAppeals fetches the users, drops the
 * blocked ones and renders the block when at least one is left, so there is no view for an empty
 * list here. A press on a photo hands up the user's id, and that hook opens the profile together
 * with the ids of the other users shown.
 */
import { ImageBackground } from "expo-image";
import { FlatList, StyleSheet } from "react-native";
import type { User } from "~/api/records";
import { SecureView } from "~/features/profile/capture/SecureView";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { enumI18n } from "~/member/labels/labels";
import { CertifiedBadgeIcon } from "~/ui/icons/drawn/badges";
import { HeartIcon, InfoIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { renderRowScroll } from "~/ui/layout/renderRowScroll";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { isNarrowPhone, SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import background from "../../../../assets/images/appeal/appeal-bg.webp";
import { openReceivingAppealInfoModal } from "./receivingAppealInfoModal";

const { colors } = theme;

type Props = { users: User[]; onPressUser(userId: number): void };

/** Stands inside the grid's side margins, and reaches over them. */
export function ReceivingAppeals({ users, onPressUser }: Props) {
  // The title is held to one line and may shrink, so on a narrow phone it is cut short before it
  // pushes out the pill and the info button. The automatic left margin moves that button to the
  // far end.
  return (
    <ImageBackground source={background} style={styles.block}>
      <Layout px={16} flexDirection="row" alignItems="center" gap={6}>
        <Text bold numberOfLines={1} fontSize={isNarrowPhone ? 15 : 16} style={{ flexShrink: 1 }}>
          あなたにアピール中のお相手
        </Text>
        <Layout style={styles.pill}>
          <HeartIcon size={11} color={colors.primary} fillColor={colors.primary} />
          <Text fontSize={isNarrowPhone ? 12 : 14}>いいね無料</Text>
        </Layout>
        <Touchable
          aria-label="アピールとは"
          hitSlop={12}
          style={{ marginLeft: "auto" }}
          onPress={openReceivingAppealInfoModal}
        >
          <InfoIcon size={16} />
        </Touchable>
      </Layout>
      <FlatList
        horizontal
        renderScrollComponent={renderRowScroll}
        data={users}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <AppealUserIcon user={item} onPress={() => onPressUser(item.id)} />}
        contentContainerStyle={{ paddingHorizontal: 16, gap: 16 }}
        showsHorizontalScrollIndicator={false}
      />
    </ImageBackground>
  );
}

/**
 * The badge is a sibling of SecureView, not its child: the photo's style hides what lies outside
 * the circle, and would cut off a badge in the corner.
 */
function AppealUserIcon({ user, onPress }: { user: User; onPress(): void }) {
  // There may be no photo to show. The white circle of 64 by 64 then stays empty, and the row
  // keeps its height.
  const photo = getMainProfileImageForDisplay(user.resizedProfileImages);
  return (
    <Touchable testID={`AppealUser-${user.id}`} activeOpacity={0.9} style={styles.user} onPress={onPress}>
      <Layout>
        <SecureView style={styles.photo}>
          {photo && <Image source={photo.imageUrlMedium} width={64} height={64} hideLoading />}
        </SecureView>
        {user.isTrustMode && (
          <Layout position="absolute" top={0} right={0}>
            <CertifiedBadgeIcon size={16} />
          </Layout>
        )}
      </Layout>
      <Text fontSize={11}>{`${user.age}歳 ${enumI18n("Prefecture", user.profile.residencePrefecture)}`}</Text>
    </Touchable>
  );
}

/**
 * The block is as wide as the viewport and moves left by the parent's side margin. With a viewport
 * of 390 and a margin of 16, it starts 16 before the parent's content and ends at the right edge
 * of the screen. The inner space of 16 is set on the heading and on the list's content, not here,
 * so that photos can scroll right up to the edges.
 */
const styles = StyleSheet.create({
  block: {
    width: viewportWidth,
    marginLeft: -SCREEN_PADDING_PX,
    paddingVertical: 16,
    gap: 12,
    backgroundColor: colors.background.appeal,
  },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 2,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  user: { alignItems: "center", gap: 4 },
  photo: { width: 64, height: 64, borderRadius: 32, overflow: "hidden", backgroundColor: colors.white },
});
