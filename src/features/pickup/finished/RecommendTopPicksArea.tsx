/*
 * Draws the start of the top picks as a horizontal row of cards and decides where a press leads. A
 * woman or a platinum member goes on to the profiles, and other members get the platinum modal
 * instead. The position to scroll back to comes through a shared reactive variable, which the row
 * clears once the scroll is done, so that a handled position is not passed in again.
 */
import { useReactiveVar } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { cardWidth } from "~/features/profile-cards/grid/cardSizes";
import { ProfileCardForList } from "~/features/profile-cards/grid/SmallCard";
import { UserProfileCardList } from "~/features/profile-cards/grid/UserProfileCardList";
import { useModalToPlatinum } from "~/features/top-picks/offers/useModalToPlatinum";
import { useTopPicks } from "~/features/top-picks/TopPicksProvider";
import { topPicksRowScrollBackVar } from "~/features/top-picks/topPicksScrollBack";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { STANDARDIZED_TERMS } from "~/member/pickup/constants";
import { Fading } from "~/ui/layout/Fading";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { RoundSecondaryButton } from "~/ui/press/RoundButtons";

/**
 * Also the limit for the footer: with 10 picks there is no button, with 11 the row shows 10 and
 * the button follows them.
 */
const shownCount = 10;
/**
 * Shared by the list, the cards and the footer's box, so that the button stands level with the
 * middle of the cards.
 */
const cardHeight = 222;

/** The first of today's top picks, in a row. */
export function RecommendTopPicksArea() {
  const navigation = useNavigation();
  const { topPicksUsers } = useTopPicks();
  const { isWoman, isPlatinumMember } = useCurrentUser();
  const { showModalToPlatinum } = useModalToPlatinum();
  const position = useReactiveVar(topPicksRowScrollBackVar);

  // The membership check comes before any navigation. The ids are those of the whole list, not of
  // the cards in the row: with 14 picks, 14 ids are handed over though 10 cards are drawn.
  function open(userId: number) {
    if (!isWoman && !isPlatinumMember) return showModalToPlatinum();
    const userIds = topPicksUsers.map(({ id }) => id);
    navigation.navigate("ProfileDetailForTopPicks", { userIds, userId, isFromHorizontalList: true });
  }

  const more = (
    <Layout h={cardHeight} justifyContent="center">
      <RoundSecondaryButton label="もっと見る" onPress={() => navigation.navigate("TopPicksList")} />
    </Layout>
  );

  return (
    <Layout>
      <Text role="heading" bold align="center">
        {STANDARDIZED_TERMS.TOP_PICKS}
      </Text>
      <UserProfileCardList
        horizontal
        users={topPicksUsers.slice(0, shownCount)}
        cardHeight={cardHeight}
        itemLength={cardWidth}
        itemSpacing={16}
        style={{ paddingVertical: 16 }}
        scrollBack={{ position, onDone: () => topPicksRowScrollBackVar(undefined) }}
        renderCard={({ item }) => (
          <Fading>
            <ProfileCardForList
              user={item}
              height={cardHeight}
              isNewUser={item.isNewUser}
              onPressProfileArea={() => open(item.id)}
            />
          </Fading>
        )}
        renderListFooter={() => (topPicksUsers.length > shownCount ? more : null)}
      />
    </Layout>
  );
}
