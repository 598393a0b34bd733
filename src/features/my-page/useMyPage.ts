/*
 * Gathers what the member's page needs: the current user, the finished menu, a way to open routes
 * and the space to leave at the bottom. It also sets up the header buttons and asks for fresh data
 * at each look. The menu is rebuilt from held values at every draw, so an answer that changes one
 * of them reaches the rows without further wiring.
 */
import { useRoute } from "@react-navigation/native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { FootprintCountDocument, useFootprintCountQuery } from "~/api/generated";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { useOpenRoute } from "~/core/navigation/useOpenRoute";
import { isDevelopmentAppEnv } from "~/core/settings/environment";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import { readAgain } from "~/member/current/serverReads";
import { useUnreadCount } from "~/member/current/unreadCounters";
import { useHomeScreens } from "~/member/current/useHomeScreens";
import { useTicket } from "~/member/tickets/TicketProvider";
import { menuEntries } from "./menuEntries";
import { useShowHeaderRight } from "./useShowHeaderRight";

export function useMyPage() {
  const member = useCompositedCurrentUser();
  const unreadCount = useUnreadCount();
  const { refetchTicketCount } = useTicket();
  // Reads only the cache and sends no request of its own; `readAgain` below is given the same
  // client and document. Until a count is held, `visitorCount` falls back to 0 and the footprint
  // row loses its texts.
  const { data, client } = useFootprintCountQuery({ fetchPolicy: "cache-only" });
  const { bottom } = useSafeAreaInsets();
  // Under any other route name the bottom inset is handed out in full; under this one it is 0.
  const hasTabBar = useRoute().name === "MyPage";

  useShowHeaderRight();
  useHomeScreens();
  useOnEachLook(() => {
    // What is held stays on screen when one of these fails.
    void Promise.allSettled([
      member.refetchCurrentUser(),
      member.refetchOffers(),
      refetchTicketCount(),
      readAgain(client, FootprintCountDocument),
    ]);
  });

  // The spread of `member` stands first so that the fields named after it win where both have the
  // same key.
  return {
    currentUser: member.currentUser,
    menu: menuEntries({
      ...member,
      unreadCount,
      memberStatus: member.currentUser?.memberStatus,
      isCelebrityCertified: !!member.currentUser?.isCelebrityCertified,
      visitorCount: data?.footprintCount ?? 0,
      isDevelopment: isDevelopmentAppEnv,
    }),
    open: useOpenRoute(),
    bottomInset: hasTabBar ? 0 : bottom,
  };
}
