/*
 * Draws one titled, sideways-scrolling row of member cards, with Platinum decoration where it
 * applies. The viewer's sex and plan decide about the badge and about how much of the top picks is
 * open. For a man without Platinum the row is cut short and ends in a blurred card that leads to
 * the plan, while other cards report their member to the caller.
 */
import { Image as Background } from "expo-image";
import type { ReactNode } from "react";
import { type GestureResponderEvent, StyleSheet } from "react-native";
import type { User } from "~/api/records";
import { cardWidth, listCardHeight } from "~/features/profile-cards/grid/cardSizes";
import { UserProfileCardList } from "~/features/profile-cards/grid/UserProfileCardList";
import { TOP_PICKS_CONSTANTS } from "~/features/top-picks/constants";
import { MemberCard } from "~/features/top-picks/grid/MemberCard";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useToPaidPlanScreen } from "~/member/status/useToPaidPlanScreen";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import platinumBackground from "../../../assets/images/recommend/platinum_background.webp";
import platinumBadge from "../../../assets/images/recommend/platinum_badge.webp";
import platinumText from "../../../assets/images/recommend/platinum_text.webp";
import viewAllIcon from "../../../assets/images/recommend/view_all_toppicks_icon.webp";

/**
 * Both the number of open cards and the index of the locked one. If it were 3, indexes 0 to 2
 * would be open, index 3 locked, and the slice would keep four members.
 */
const LOCKED_POSITION = TOP_PICKS_CONSTANTS.NUMBER_OF_DISPLAY_TOP_PICKS_FOR_UNAVAILABLE;
/** Above and below the cards, for their new-member marks and their shadows. */
const CARD_MARGIN_PX = 8;

// In a browser the top tabs follow every finger that moves sideways, also one that is scrolling a row.
const keepFromTopTabs = (event: GestureResponderEvent) => event.stopPropagation();

type Props = {
  title: string;
  description?: ReactNode;
  users: User[];
  /**
   * Shows the badge and background to men; it does not itself lock any card.
   */
  isPlatinumContent?: boolean;
  /**
   * Gives the background to everyone, and the locked card to men without Platinum.
   */
  isTopPicks?: boolean;
  onPressProfile(user: User): void;
  /**
   * Without it the heading has no icon for viewing the whole list.
   */
  onPressViewAll?(): void;
};

/** One row of the tab. Without members it is left out. */
export function RecommendContent(props: Props) {
  const { title, description, users, isPlatinumContent, isTopPicks, onPressProfile, onPressViewAll } = props;
  const { isMan, isPlatinumMember } = useCurrentUser();
  // Has to stay below the hook above, since a row may go from empty to filled between renders and
  // hooks must run in the same order.
  if (users.length === 0) return null;

  const hasBadge = isPlatinumContent && isMan;
  // When there are no more members than open positions, the locked index is never reached and no
  // locked card appears.
  const isLimited = isTopPicks && isMan && !isPlatinumMember;
  // The card reports an object holding the user, while the row's caller expects the user itself.
  const onPress = ({ user }: { user: User }) => onPressProfile(user);

  // The bottom padding is reduced by the margin kept inside the card area: 10 here plus 8 there
  // makes 18, the same as above the title.
  return (
    <Layout role="group" aria-label={title} pt={18} pb={18 - CARD_MARGIN_PX} mb={16} gap={10}>
      {(isTopPicks || hasBadge) && <Background source={platinumBackground} style={StyleSheet.absoluteFill} />}
      <Layout flexDirection="row" alignItems="center" px={SCREEN_PADDING_PX} gap={10}>
        {hasBadge && <Image source={platinumBadge} width={30} height={24} hideLoading />}
        <Layout flex={1} gap={4}>
          <Text role="heading" bold fontSize={18} lineHeight={24} style={brokenByPhrase}>
            {title}
          </Text>
          {description}
        </Layout>
        {onPressViewAll && (
          <Touchable aria-label="トップピックスをすべて見る" hitSlop={8} onPress={onPressViewAll}>
            <Image source={viewAllIcon} width={24} height={24} hideLoading />
          </Touchable>
        )}
      </Layout>
      {/* With a height of its own, the page need not measure the row again while it scrolls. */}
      <Layout h={listCardHeight + 2 * CARD_MARGIN_PX} onTouchMove={keepFromTopTabs}>
        <UserProfileCardList
          horizontal
          users={isLimited ? users.slice(0, LOCKED_POSITION + 1) : users}
          cardHeight={listCardHeight}
          itemLength={cardWidth}
          itemSpacing={16}
          style={{ paddingTop: CARD_MARGIN_PX }}
          renderCard={({ item, index }) =>
            isLimited && index === LOCKED_POSITION ? (
              <LockedCard user={item} />
            ) : (
              <MemberCard user={item} isBlurred={false} onPress={onPress} />
            )
          }
        />
      </Layout>
    </Layout>
  );
}

/**
 * The blurred card gets no press handler; the picture laid over its lower part is what opens the
 * plan. The height is that of a normal card, so the row stays even.
 */
function LockedCard({ user }: { user: User }) {
  const { directToPaidPlatinumPlan } = useToPaidPlanScreen();
  return (
    <Layout h={listCardHeight}>
      <MemberCard user={user} isBlurred />
      <Touchable
        aria-label="プラチナプランでもっと見る"
        activeOpacity={0.9}
        onPress={directToPaidPlatinumPlan}
        style={{ position: "absolute", bottom: 16 }}
      >
        <Image source={platinumText} width={cardWidth} height={cardWidth / 1.18} hideLoading />
      </Touchable>
    </Layout>
  );
}
