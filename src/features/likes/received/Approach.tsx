import { useIsFocused } from "@react-navigation/native";
import { SwipeableCardsTemplate } from "~/features/swipe-deck/SwipeableCardsTemplate";
import { SWIPE_FROM_SCREEN_NAME } from "~/member/pickup/constants";
import { Layout } from "~/ui/layout/Layout";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { ApproachCard } from "./ApproachCard";
import { ApproachHeader } from "./ApproachHeader";
import { MatchedPopup } from "./MatchedPopup";
import { NoLikesView } from "./NoLikesView";
import { useApproach } from "./useApproach";

/** The home tab on which the member answers the likes received. */
export function Approach() {
  const { reading, retry, readFilteredList, deck, popup, ...actions } = useApproach();
  // A new function at each swipe would draw two whole profiles anew in mid-throw.
  const onBlocked = useSteadyCallback(actions.onBlocked);
  const isFocused = useIsFocused();
  return (
    <Layout flex={1}>
      <ApproachHeader readFilteredList={readFilteredList} />
      <SwipeableCardsTemplate
        {...deck}
        fromScreenName={SWIPE_FROM_SCREEN_NAME.approach}
        renderCard={({ data, ...card }) => <ApproachCard {...card} user={data} onBlocked={onBlocked} />}
        renderNoMoreCard={() =>
          reading === "failed" ? <ErrorRetryView onRetry={retry} /> : reading === "done" && <NoLikesView />
        }
      />
      {/* A second tap on what has just closed, or on the list before, must not answer a like. */}
      {isFocused && <ArrivalCover key={deck.listId} />}
      {popup && <MatchedPopup key={popup.matchId} {...popup} />}
    </Layout>
  );
}
