/*
 * Builds the top tabs of the first home tab: the search, and beside it either the recommendations
 * or the top picks. usePickupTab decides which second tab exists, which one a link has asked for
 * and whether the pickup may still open. The navigator's layout wraps the tabs so that
 * FollowDefaultTab can reach their navigation, and so that the screens inside can read
 * pickupMayOpen from the context.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from "@react-navigation/material-top-tabs";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Recommend } from "~/features/recommend/Recommend";
import { SearchUser } from "~/features/search-user/grid/SearchUser";
import { TopPicks } from "~/features/top-picks/grid/TopPicks";
import { STANDARDIZED_TERMS } from "~/member/pickup/constants";
import { PickupMayOpenContext } from "~/member/pickup/PickupMayOpenContext";
import { clipped } from "~/ui/layout/fitting/clipped";
import { Layout } from "~/ui/layout/Layout";
import { topTabLayout } from "~/ui/layout/topTabLayout";
import { theme } from "~/ui/theme/colors";
import { viewportWidth } from "~/ui/theme/sizes";
import { topTabOptions } from "~/ui/theme/topTabs";
import { FollowDefaultTab } from "./FollowDefaultTab";
import { TopTabLabel } from "./TopTabLabel";
import { usePickupTab } from "./usePickupTab";

const { colors } = theme;
const TopTab = createMaterialTopTabNavigator<Record<"SearchUser" | "Recommend" | "TopPicks", undefined>>();

/**
 * With lazy a tab is mounted when it is first visited, so the second tab does no work before then.
 * The object stands outside the component to stay the same between drawings.
 */
const screenOptions = { ...topTabOptions, lazy: true };

/**
 * The accessibility label is given separately because tabBarLabel is a function here and offers
 * the navigator no plain string to read out.
 */
const labelled = (label: string, hasDot = false): MaterialTopTabNavigationOptions => ({
  tabBarAccessibilityLabel: label,
  tabBarLabel: ({ focused }) => <TopTabLabel label={label} isFocused={focused} hasDot={hasDot} />,
});

/** The first home tab: the ways to look for people, over which the day's cards slide by themselves. */
export function PickupTab() {
  // askedTab is used twice: as the initial route when the navigator mounts, and through
  // FollowDefaultTab for any name that comes later. When it is undefined the navigator starts on
  // the first screen declared, SearchUser.
  const { pickupMayOpen, secondTab, hasRecommendDot, askedTab, forgetAskedTab } = usePickupTab();

  // The insets hook is called within the JSX, so this return must stay unconditional.
  return (
    <Layout flex={1} pt={useSafeAreaInsets().top} backgroundColor={colors.base}>
      <TopTab.Navigator
        initialRouteName={askedTab}
        initialLayout={{ width: viewportWidth }}
        screenOptions={screenOptions}
        screenLayout={topTabLayout}
        style={clipped}
        layout={({ navigation, children }) => (
          <FollowDefaultTab navigation={navigation} tab={askedTab} onFollowed={forgetAskedTab}>
            <PickupMayOpenContext value={pickupMayOpen}>{children}</PickupMayOpenContext>
          </FollowDefaultTab>
        )}
      >
        <TopTab.Screen name="SearchUser" getComponent={() => SearchUser} options={labelled("さがす")} />
        {secondTab === "Recommend" ? (
          <TopTab.Screen
            name="Recommend"
            getComponent={() => Recommend}
            options={labelled("おすすめ", hasRecommendDot)}
          />
        ) : (
          <TopTab.Screen
            name="TopPicks"
            getComponent={() => TopPicks}
            options={labelled(STANDARDIZED_TERMS.TOP_PICKS)}
          />
        )}
      </TopTab.Navigator>
    </Layout>
  );
}
