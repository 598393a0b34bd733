/*
 * Draws one received like as a profile card for the deck. Above the profile stands a coloured
 * label for a higher like, or an empty strip where there is no grade to show, and a menu lies over
 * that header.
 */
import type { LayoutChangeEvent } from "react-native";
import { UserProfileCard } from "~/features/profile-cards/deck/UserProfileCard";
import { checkCarriesMessage, displayedGradeOf, type HigherGrade } from "~/features/send-like/model/approachTypes";
import { gradeLooks } from "~/features/send-like/model/gradeLooks";
import { CardHeaderMenu } from "~/features/swipe-deck/CardHeaderMenu";
import { AppIcon } from "~/ui/icons/AppIcon";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { SCREEN_PADDING_PX, viewportHeight } from "~/ui/theme/sizes";
import type { ReceivedLike } from "./receivedLikes";

/**
 * Slightly under half the viewport: at a height of 800 it is 376 - 16 = 360.
 */
const backgroundStyle = { height: 0.47 * viewportHeight - 16 };

type Props = {
  user: ReceivedLike;
  isActive: boolean;
  onCardLayout(event: LayoutChangeEvent): void;
  onBlocked(): void;
};

/**
 * `isActive` and `onCardLayout` pass through `card` untouched.
 */
export function ApproachCard({ user, onBlocked, ...card }: Props) {
  // A like with a message has its reveal in place of a label.
  const grade = checkCarriesMessage(user.approachType) ? undefined : displayedGradeOf(user.approachType);
  // The menu's `top` follows the height of the header. The label takes 20 for its line, 8 of
  // padding and 16 of margin, 44 in all, against 20 for the empty strip; the difference of 24 is
  // also that between 56 and 32. A change to the label's height must be carried over to `top`.
  return (
    <UserProfileCard
      {...card}
      user={user}
      backgroundStyle={backgroundStyle}
      renderCardHeader={() => (
        <>
          {grade ? <ApproachTypeNoticeLabel grade={grade} /> : <Layout h={20} />}
          {/* Beside the header, not in it: on Android nothing takes a touch outside its parent. */}
          <Layout position="absolute" top={grade ? 56 : 32} right={SCREEN_PADDING_PX + 12} style={{ zIndex: 1 }}>
            <CardHeaderMenu user={user} refetch={onBlocked} />
          </Layout>
        </>
      )}
    />
  );
}

/**
 * The negative side margins take back the screen padding, so the coloured band reaches beyond the
 * content below it.
 */
function ApproachTypeNoticeLabel({ grade }: { grade: HigherGrade }) {
  const { label, icon, backgroundColor } = gradeLooks[grade];
  return (
    <Layout
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={4}
      py={4}
      mx={-SCREEN_PADDING_PX}
      mb={16}
      backgroundColor={backgroundColor}
    >
      <AppIcon icon={icon} size={16} />
      <Text fontSize={14} lineHeight={20} fontWeight={600}>{`${label}が届いています`}</Text>
    </Layout>
  );
}
