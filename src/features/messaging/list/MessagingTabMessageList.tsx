/*
 * Lists the conversations, with pinning on each row. `useMessagingTabMessageList` takes pages of
 * matches from `useMatchList`, passes each through `withAskedPin` and sorts the result before
 * `MatchList` draws it. A pin press goes to `toggleFavorite` and also raises a counter, which puts
 * a fresh `ArrivalCover` over the list.
 */
import { useState } from "react";
import { AcceptedMatchesHavingUserMessageDocument, type AcceptedMatchesHavingUserMessageQuery } from "~/api/generated";
import type { MatchWithOpponentUser } from "~/api/records";
import { useRefetchOnForeground } from "~/core/foreground/refetchOnForeground";
import { byPageNumber } from "~/core/pagedList/paging";
import { tick } from "~/platform/window/haptics";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { theme } from "~/ui/theme/colors";
import { useToggleFavoriteUsecase } from "../common/useToggleFavoriteUsecase";
import { sortConversations } from "../model/matches";
import { MatchList } from "./MatchList";
import { MessageListAlertSection } from "./offers/MessageListAlertSection";
import { MessageListItem } from "./row/MessageListItem";
import { useMatchList } from "./useMatchList";

/**
 * Stands outside the hook, so each render hands `useMatchList` the same object.
 */
const paging = byPageNumber<AcceptedMatchesHavingUserMessageQuery>("acceptedMatchesHavingUserMessage", "matches");

/**
 * The pins are applied before the sort, so the order is worked out from the matches as
 * `withAskedPin` returns them. `map` also makes a new array, which keeps the in-place `sort` off
 * the array that `useMatchList` gave.
 */
function useMessagingTabMessageList() {
  const { list, matches, openRoom, openProfile } = useMatchList(AcceptedMatchesHavingUserMessageDocument, paging);
  // Else whoever has gone would stay among the later pages.
  useRefetchOnForeground(list.refresh);
  const { toggleFavorite, withAskedPin } = useToggleFavoriteUsecase();
  // Serves as the cover's key as well as its switch. At 0 there is no cover; going from 1 to 2
  // changes the key, so React mounts a new cover instead of keeping the one from the press before.
  const [pinPresses, setPinPresses] = useState(0);

  function togglePin(match: MatchWithOpponentUser) {
    tick();
    setPinPresses((count) => count + 1);
    toggleFavorite(match);
  }

  return {
    list,
    matches: matches?.map(withAskedPin).sort(sortConversations),
    openRoom,
    openProfile,
    togglePin,
    pinPresses,
  };
}

/** The matches in which the member has written. */
export function MessagingTabMessageList() {
  const { list, matches, openRoom, openProfile, togglePin, pinPresses } = useMessagingTabMessageList();
  return (
    <Layout flex={1}>
      <MessageListAlertSection />
      <MatchList
        list={list}
        items={matches}
        renderItem={(match) => (
          <MessageListItem
            match={match}
            onPressItem={openRoom}
            onPressIcon={openProfile}
            onPressPinButton={togglePin}
          />
        )}
        whenEmpty={
          <Text fontSize={14} align="center" color={theme.colors.text.secondary} style={{ marginTop: 48 }}>
            やりとりしているメッセージはありません
          </Text>
        }
      />
      {/* A pin moves its row away, and puts another match under the finger. */}
      {pinPresses > 0 && <ArrivalCover key={pinPresses} />}
    </Layout>
  );
}
