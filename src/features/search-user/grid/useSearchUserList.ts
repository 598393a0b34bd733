import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { FlatList } from "react-native";
import { useGetActiveListPromotionQuery, useSearchUserAdvertisementsQuery } from "~/api/generated";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { sleepByPromise } from "~/core/sleep";
import { useBlockedIds } from "~/member/blocking/blockedIds";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { withLoading } from "~/ui/waiting/loading";
import { areResultsHourOld } from "../searchState";
import { builtInPlacement, insertPromotionsAndAds, type SearchUserListItem, shuffled } from "./placement";
import { useSearchPages } from "./useSearchPages";

/** The members whom somebody without identity verification sees without a blur. */
export const NUMBER_OF_DISPLAY_SEARCH_USERS_FOR_NO_IDENTIFIED = 20;

/** After this, a slow answer no longer keeps the member from the cards that are there. */
const blockingMs = 3000;

/** What stands between the members. A reading that fails counts as none. */
function useCardsBetween() {
  const promotionRead = useGetActiveListPromotionQuery({ fetchPolicy: "cache-and-network" });
  const adRead = useSearchUserAdvertisementsQuery();
  // The order follows from a seed, so a new copy of the same answer moves nothing under the finger.
  const [seed, setSeed] = useState(Math.random);
  const advertised = adRead.data?.searchUserAdvertisements;

  return {
    isSettled: !!promotionRead.data || !!promotionRead.error,
    promotions: promotionRead.data?.getActiveListPromotion?.activeListPromotions ?? [],
    ads: shuffled(advertised?.advertisements ?? [], seed),
    settings: advertised?.settings ?? builtInPlacement,
    reshuffleAds: () => setSeed(Math.random()),
    retryFailed() {
      for (const read of [promotionRead, adRead]) if (read.error) read.refetch().catch(() => {});
    },
  };
}

/** The grid's cells. */
export function useSearchUserList() {
  const navigation = useNavigation();
  const { isIdentified } = useCurrentUser();
  const flatListRef = useRef<FlatList<SearchUserListItem>>(null);
  const pages = useSearchPages();
  const between = useCardsBetween();
  const blockedIds = useBlockedIds();

  const members = (pages.items ?? []).filter(({ id }) => !blockedIds.includes(id));
  const cells = insertPromotionsAndAds(members, between.promotions, between.ads, between.settings);

  /** The place of this member's cell. For one who has been blocked since, that of the member who moved up. */
  function positionOf(userId: number | undefined) {
    const found = pages.items ?? [];
    const place = found.findIndex(({ id }) => id === userId);
    if (place < 0) return undefined;
    const shown = found.slice(place).find(({ id }) => !blockedIds.includes(id)) ?? members.at(-1);
    return cells.findIndex((cell) => cell.__typename === "User" && cell.id === shown?.id);
  }

  const scrollToTop = () => flatListRef.current?.scrollToOffset({ offset: 0, animated: false });

  /** Tells whether the first page came. If not, the held pages stay, unless they are outdated. */
  function refresh() {
    between.reshuffleAds();
    return pages.refresh();
  }

  async function readFirstPage() {
    const hasCome = await refresh();
    if (!hasCome) scrollToTop();
    return hasCome;
  }

  async function startOver() {
    // Left far down, the shorter list would stand at its end for a moment and ask for a second page.
    scrollToTop();
    const hasCome = await refresh();
    // A late failure changes nothing, and the member may be far down by then.
    if (hasCome) scrollToTop();
    return hasCome;
  }

  function retry() {
    between.retryFailed();
    void readFirstPage();
  }

  // It also runs while another screen covers the grid.
  const refetch = () =>
    withLoading(
      () => Promise.race([startOver(), sleepByPromise(blockingMs)]),
      () => navigation.isFocused(),
    );
  useOnFocus(() => {
    if (pages.failed) retry();
    else if (pages.areOutdated() || (areResultsHourOld() && !pages.isRefreshing)) void refetch();
  });

  const endsWithoutIdentity = useRef(false);
  function fetchMore() {
    endsWithoutIdentity.current = !isIdentified;
    if (!isIdentified) return;
    if (pages.areOutdated()) void refetch();
    else void pages.fetchMore();
  }

  // The list reports its end only once, and the box that stands there leads to the identity check.
  const goOnFromEnd = useEffectEvent(() => endsWithoutIdentity.current && fetchMore());
  useEffect(() => {
    if (isIdentified) goOnFromEnd();
  }, [isIdentified]);

  return {
    flatListRef,
    members,
    cells: pages.items && between.isSettled ? cells : undefined,
    positionOf,
    failed: pages.failed,
    retry,
    hasMoreUsers: !isIdentified && members.length > NUMBER_OF_DISPLAY_SEARCH_USERS_FOR_NO_IDENTIFIED,
    loadingFetchMore: pages.loadingFetchMore,
    fetchMore,
    retryPage: pages.retryPage && fetchMore,
    readFirstPage,
    /** Reads the first page and goes back to the top. */
    startOver,
    /** The same under the loading overlay, which a slow answer does not keep up. */
    refetch,
  };
}
