/*
 * Draws the front of a list as a stack with the action buttons over it, and an end page once the
 * list is used up. `useCardSwiper` owns the place in the list and answers both throws and button
 * presses, while `useStackMotion` holds the values that let the card behind follow the one in
 * front. Both ways of acting meet at the top card, which the hook reaches through the `topCard`
 * ref.
 */
import { ScrollView } from "react-native";
import { useSayWhoIsInFront } from "~/features/profile-viewer/useSayWhoIsInFront";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { SWIPE_FROM_SCREEN_NAME } from "~/member/pickup/constants";
import { Layout } from "~/ui/layout/Layout";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { viewportHeight } from "~/ui/theme/sizes";
import { useStackMotion } from "./card/stackMotion";
import { SwipeableCard } from "./card/SwipeableCard";
import { IsTopCardLeavingContext } from "./CardHeaderMenu";
import type { DeckUser } from "./deckProps";
import { PickupCardBottomButtons } from "./PickupCardBottomButtons";
import { type ListProps, useCardSwiper } from "./useCardSwiper";

/**
 * A fortieth of the height: 20 on a viewport of 800.
 */
const CARD_MARGIN_TOP = 0.025 * viewportHeight;

/** The stack of one list. Only the top card and the one behind it are mounted. */
export function CardSwiper<User extends DeckUser>(deck: ListProps<User>) {
  const { topIndex, topCard, isWaiting, refusalOf, onThrow, onGone, onRefused, tryAction, offerHigherLikes } =
    useCardSwiper(deck);
  // Undefined once the index has passed the last user. The hooks below still run then, as they
  // must on every render, hence the optional reads and the late return.
  const topUser = deck.users[topIndex];
  useSayWhoIsInFront(topUser?.id, topUser?.profile.nickname, deck.latestTopId);
  const stack = useStackMotion();
  const blursPreloadCards = useCurrentUser().currentUser?.abTestContinuousBlur === "B";
  // Of five users, `topIndex` 4 leaves the last card alone, and 5 leaves none, which brings up the
  // end page.
  const mounted = deck.users.slice(topIndex, topIndex + 2);

  if (mounted.length === 0) {
    return (
      <Layout flex={1}>
        <ScrollView contentContainerStyle={{ flexGrow: 1, paddingTop: CARD_MARGIN_TOP }}>
          {deck.renderNoMoreCard()}
        </ScrollView>
        <ArrivalCover />
      </Layout>
    );
  }

  // A function, because a ref causes no redraw: the card is asked at the moment of the press. With
  // no card on the ref the answer is true, which counts as leaving.
  return (
    <IsTopCardLeavingContext value={() => !topCard.current?.isAtRest()}>
      <Layout flex={1} style={{ overflow: "hidden" }}>
        {mounted.map((user, behind) => {
          const isPreload = !!user.isPreloadContinuousPickup;
          // Keyed by user, so the card behind stays mounted when it moves up: with `topIndex` 3
          // its index is 3 + 1, afterwards 4 + 0. The ref passes to it at that point.
          return (
            <SwipeableCard
              key={user.id}
              ref={behind === 0 ? topCard : undefined}
              index={topIndex + behind}
              id={user.id}
              data={user}
              stack={stack}
              isActive={behind === 0}
              refusal={refusalOf(user)}
              disableSwipe={isPreload}
              isBlur={isPreload && blursPreloadCards}
              renderCard={deck.renderCard}
              onThrow={onThrow}
              onGone={onGone}
              onRefused={onRefused}
            />
          );
        })}
      </Layout>
      <PickupCardBottomButtons
        disabled={deck.cancelSwipe || isWaiting}
        showSuperLike={!!deck.onPressSuperLike}
        isSuperLikeFree={deck.isSuperLikeFree}
        hasBottomSpace={deck.fromScreenName === SWIPE_FROM_SCREEN_NAME.pickup}
        onPressSkip={() => tryAction("skip")}
        onPressLike={() => tryAction("like")}
        onPressSuperLike={offerHigherLikes}
      />
    </IsTopCardLeavingContext>
  );
}
