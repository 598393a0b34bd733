import { type NavigationProp, type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import type { HomeTabParamList } from "~/core/navigation/routes";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useHomeScreens } from "~/member/current/useHomeScreens";

export function usePickupTab() {
  const navigation = useNavigation<NavigationProp<HomeTabParamList, "PickupTab">>();
  const { defaultTabName } = useRoute<RouteProp<HomeTabParamList, "PickupTab">>().params ?? {};
  const { featureFlags, isUserLoaded } = useCurrentUser();
  useHomeScreens();
  useDetectScreenshot("PickupTopTabs");

  const secondTab = featureFlags.featureFlagRecommendTab ? "Recommend" : "TopPicks";
  const meansSecondTab = defaultTabName === "TopPicks" || defaultTabName === "Recommend";
  // Which the second tab is, only the member's record says.
  const isAsked = !!defaultTabName && isUserLoaded;

  return {
    secondTab,
    askedTab: isAsked ? (meansSecondTab ? secondTab : "SearchUser") : undefined,
    /** So that the same name counts again when it arrives again. */
    forgetAskedTab: () => navigation.setParams({ defaultTabName: undefined }),
  } as const;
}
