/*
 * Draws an advertisement in the search grid and reports its presses and views. Both events take
 * their values from the same helper, so they describe a cell alike. The card reports only presses;
 * views come from the handler that the hook gives to the list, because only the list knows which
 * cells are visible.
 */
import { useRef } from "react";
import type { ViewToken } from "react-native";
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { cardWidth, listCardHeight } from "~/features/profile-cards/grid/cardSizes";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import type { AdvertisementCell, SearchUserListItem } from "./placement";

/**
 * The grid counts places from 0 and the events from 1: a cell at place 7 is sent as 8.
 */
const eventValuesOf = ({ id, name, position }: AdvertisementCell) => ({
  surface: "search_user_list",
  advertisementId: id,
  advertisementName: name,
  position: position + 1,
});

export function AdvertisementCard({ advertisement }: { advertisement: AdvertisementCell }) {
  const { sendEvent } = useUserEvent();

  function open() {
    sendEvent(UserEvent.OnPressSearchUserListAdvertisement, eventValuesOf(advertisement));
    // The press is already reported by now, so it counts even if the link fails to open.
    openURL(advertisement.targetUrl).catch(reportError);
  }

  return (
    <Touchable aria-label={`PR ${advertisement.name}`} activeOpacity={0.9} onPress={open}>
      <Image source={advertisement.imageUrl} width={cardWidth} height={listCardHeight} hideLoading />
      <Layout position="absolute" top={0} left={0} px={8} py={2} backgroundColor={`${theme.colors.base}E6`}>
        <Text fontSize={12} fontWeight="600">
          PR
        </Text>
      </Layout>
    </Touchable>
  );
}

/** Gives the grid's `onViewableItemsChanged`, which reports each advertisement once for each place it is seen in. */
export function useAdvertisementImpressions() {
  const { sendEvent } = useUserEvent();
  // A ref keeps the set across renders without causing one. Slots join id and place: advertisement
  // 97 at places 1 and 4 gives 97_1 and 97_4, so two events, while scrolling back to 97_1 sends
  // none.
  const seenSlots = useRef(new Set<string>());

  return ({ viewableItems }: { viewableItems: ViewToken<SearchUserListItem>[] }) => {
    for (const { item } of viewableItems) {
      // The type check comes first, since members and promotions have no `slotId`.
      if (item.__typename !== "Advertisement" || seenSlots.current.has(item.slotId)) continue;
      seenSlots.current.add(item.slotId);
      sendEvent(UserEvent.OnImpressionSearchUserListAdvertisement, eventValuesOf(item));
    }
  };
}
