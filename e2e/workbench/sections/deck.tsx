// The swipe deck with made-up cards, to feel it without a member or a server. Each thing that it tells is noted.
import { useState } from "react";
import { getFixedUser } from "~/features/pickup/tutorial/sampleMembers";
import { UserProfileCard } from "~/features/profile-cards/deck/UserProfileCard";
import type { DeckUser, RenderCard } from "~/features/swipe-deck/deckProps";
import { SwipeableCardsTemplate } from "~/features/swipe-deck/SwipeableCardsTemplate";
import { SWIPE_FROM_SCREEN_NAME } from "~/member/pickup/constants";
import { shouldSuperLikeUserIdVar } from "~/member/pickup/deckRequests";
import { Container, Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { SCREEN_PADDING_PX, viewportHeight } from "~/ui/theme/sizes";
import { note, Notes, Opener, Row } from "../Bench";

/**
 * Shared by the deck and the super-like request, so that both name the same screen.
 */
const screenName = SWIPE_FROM_SCREEN_NAME.pickup;

/**
 * The two samples take turns, and each copy gets its own id and nickname: place 0 is "あおい" with id
 * 1 from getFixedUser(true), place 1 is "はやと" with id 2 from getFixedUser(false). The ids must
 * differ, as the notes tell the cards apart by them alone.
 */
const madeUp = ["あおい", "はやと", "さくら", "れん", "ひなた", "そうた"].map((nickname, place): DeckUser => {
  const sample = getFixedUser(place % 2 === 0);
  return { ...sample, id: place + 1, profile: { ...sample.profile, nickname } };
});

/**
 * Kept outside the component, so it stays the same function at every render. The picture takes 45%
 * of the viewport's height: 360 of 800.
 */
const renderCard: RenderCard<DeckUser> = ({ data, ...card }) => (
  <UserProfileCard
    {...card}
    user={data}
    backgroundStyle={{ height: 0.45 * viewportHeight }}
    renderCardHeader={() => <Layout h={SCREEN_PADDING_PX} />}
  />
);

/**
 * Taking the deck off unmounts it, so dealing again starts a new one with the list as it then
 * stands. Refusing only changes a prop of the deck in place. Reversing makes a new array, which
 * leaves madeUp as it was, and a second press brings back the first order.
 */
export function DeckSection() {
  const [isShown, setShown] = useState(true);
  const [isRefusing, setRefusing] = useState(false);
  const [users, setUsers] = useState(madeUp);

  // Built without Bench, whose scroll view would compete with the swipes and give the deck no
  // fixed height to fill.
  return (
    <Container>
      <Layout p={8}>
        <Row>
          <Opener label={isShown ? "外す" : "配る"} onPress={() => setShown(!isShown)} />
          <Opener label={isRefusing ? "通す" : "止める"} onPress={() => setRefusing(!isRefusing)} />
          {/* Under the same list number, as no screen should: a card that is about to fly is then refused. */}
          <Opener label="逆順" onPress={() => setUsers(users.toReversed())} />
        </Row>
      </Layout>
      <Layout flex={1}>
        {isShown && (
          <SwipeableCardsTemplate
            users={users}
            listId={1}
            fromScreenName={screenName}
            renderCard={renderCard}
            renderNoMoreCard={() => <Text align="center">カードは以上です</Text>}
            onSwipedLeft={async ({ userId }) => note(`Skip ${userId}`)}
            onSwipedRight={async ({ userId, approachType }) => note(`${approachType} ${userId}`)}
            onNoMoreCards={() => note("終わり")}
            cancelSwipe={isRefusing}
            onCancel={() => note("止めた")}
            onPressSuperLike={({ id }) => shouldSuperLikeUserIdVar({ userId: id, targetScreenName: screenName })}
          />
        )}
      </Layout>
      <Notes />
    </Container>
  );
}
