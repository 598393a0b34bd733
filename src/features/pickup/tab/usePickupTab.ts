/*
 * Collects what the first home tab needs: which second tab to show, which tab a link has asked
 * for, and whether the pickup is still about to open. The check in useShowPickupModal comes first,
 * and only once it has decided against the pickup does isReady let this tab show notices of its
 * own.
 */
import { useReactiveVar } from "@apollo/client";
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import type { HomeTabParamList } from "~/core/navigation/routes";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";
import { hasVisitedRecommendVar, useInitRecommendTabBadge } from "~/features/recommend/visitMark";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useHomeScreens } from "~/member/current/useHomeScreens";
import { useModalHandlerForPickupTopTabs } from "./useModalHandlerForPickupTopTabs";
import { useShowPickupModal } from "./useShowPickupModal";

export function usePickupTab() {
  const navigation = useNavigation<NavigationProp<HomeTabParamList, "PickupTab">>();
  const { params } = useRoute<RouteProp<HomeTabParamList, "PickupTab">>();
  const defaultTabName = params?.defaultTabName;
  const { featureFlags, isUserLoaded } = useCurrentUser();
  useHomeScreens();
  useInitRecommendTabBadge();
  // The dot needs exactly false. A value that is not yet known, such as undefined, draws none.
  const hasVisitedRecommend = useReactiveVar(hasVisitedRecommendVar);
  useDetectScreenshot("PickupTopTabs");
  // The two differ over time: isReady stays true after the first refusal, while mayOpen turns true
  // again whenever the tab is left.
  const { isReady, mayOpen } = useShowPickupModal(params);
  useModalHandlerForPickupTopTabs({ isReady });

  const secondTab = featureFlags.featureFlagRecommendTab ? "Recommend" : "TopPicks";
  // Either name stands for whichever second tab exists. A link to TopPicks opens Recommend while
  // the flag is on, and any other name leads to SearchUser.
  const meansSecondTab = defaultTabName === "TopPicks" || defaultTabName === "Recommend";
  // Which the second tab is, only the member's record says.
  const isAsked = !!defaultTabName && isUserLoaded;

  return {
    pickupMayOpen: mayOpen,
    secondTab,
    hasRecommendDot: hasVisitedRecommend === false,
    askedTab: isAsked ? (meansSecondTab ? secondTab : "SearchUser") : undefined,
    /** So that the same name counts again when it arrives again. */
    forgetAskedTab: () => navigation.setParams({ defaultTabName: undefined }),
  } as const;
}
