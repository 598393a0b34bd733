/*
 * Builds the home screen's four bottom tabs. Each tab's options come together in three layers:
 * defaults shared by all, a fixed entry per tab, and the unread badge, which is worked out anew at
 * each render. The navigator also styles every scene that is not in front, and hands two of Home's
 * route parameters on to the pickup tab.
 */
import { type BottomTabNavigationOptions, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { useRoute } from "@react-navigation/native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { HomeTabParamList, RootRouteProp } from "~/core/navigation/routes";
import { Approach } from "~/features/likes/received/Approach";
import { MessageList } from "~/features/messaging/list/MessageList";
import { MyPage } from "~/features/my-page/MyPage";
import { PickupTab } from "~/features/pickup/tab/PickupTab";
import { AppIcon } from "~/ui/icons/AppIcon";
import type { IconName } from "~/ui/icons/iconNames";
import { theme } from "~/ui/theme/colors";
import { PickupIcon } from "./PickupIcon";
import { unseenTab } from "./unseenTab";
import { useStatusWatch } from "./useStatusWatch";
import { useTabBadges } from "./useTabBadges";

const { colors } = theme;
const Tab = createBottomTabNavigator<HomeTabParamList, "HomeTab">();

// Japanese labels stand taller than the package's own bar allows for.
const tabBarHeight = 56;

/**
 * These come in through screenOptions, so whatever a tab sets in its own options wins over them.
 */
const tabDefaults: BottomTabNavigationOptions = {
  tabBarLabelStyle: { lineHeight: 14 },
  tabBarActiveTintColor: colors.icon.active,
  tabBarInactiveTintColor: colors.text.disable,
  tabBarBadgeStyle: {
    color: colors.white,
    backgroundColor: colors.icon.primary,
    minWidth: 16,
    minHeight: 16,
    maxWidth: 32,
    maxHeight: 16,
    fontSize: 8,
    lineHeight: 16,
    // A long count grows away from the icon instead of over it.
    start: 21,
    end: "auto",
  },
  headerStyle: { backgroundColor: colors.base },
  headerTintColor: colors.text.primary,
};

/**
 * The bar passes in the active or inactive tint as `color`, so the icon always matches its label.
 */
const labelled = (tabBarLabel: string, icon: IconName): BottomTabNavigationOptions => ({
  tabBarLabel,
  tabBarIcon: ({ color }) => <AppIcon icon={icon} size={24} color={color} />,
});

/**
 * The Record type makes a tab without an entry a compile error. `title` is the header's text and
 * may differ from the shorter label. `popToTopOnBlur` returns a tab's nested stack to its first
 * screen when the member switches away.
 */
const options: Record<keyof HomeTabParamList, BottomTabNavigationOptions> = {
  PickupTab: {
    tabBarLabel: "ピックアップ",
    tabBarIcon: ({ color }) => <PickupIcon color={color} />,
    headerShown: false,
  },
  Approach: { ...labelled("いいね", "heart"), title: "お相手からのいいね", headerShown: false, popToTopOnBlur: true },
  MessageList: { ...labelled("やりとり", "chat"), title: "やりとり" },
  MyPage: {
    ...labelled("マイページ", "mypage"),
    title: "マイページ",
    headerRightContainerStyle: { paddingRight: 12 },
    popToTopOnBlur: true,
  },
};

export function HomeTabNavigation() {
  useStatusWatch("Home");
  // A height set by hand replaces the bar's own reckoning, so the bottom inset has to be added:
  // with an inset of 34 the bar is 56 + 34 = 90 high. Without it the labels would slide under the
  // system's home indicator.
  const tabBarStyle = {
    height: tabBarHeight + useSafeAreaInsets().bottom,
    paddingTop: 2,
    backgroundColor: colors.base,
  };
  const badges = useTabBadges();
  // A badge of 3 on Approach is read out as "いいね 未読3件". Without a badge the label stays undefined.
  const optionsOf = (tab: keyof HomeTabParamList): BottomTabNavigationOptions => ({
    ...options[tab],
    tabBarBadge: badges[tab],
    tabBarAccessibilityLabel: badges[tab] ? `${options[tab].tabBarLabel} 未読${badges[tab]}件` : undefined,
  });
  // Only these two: the pickup's own navigator would look for a `screen` among its own.
  const { defaultTabName, skipPickupModal } = useRoute<RootRouteProp<"Home">>().params ?? {};

  return (
    <Tab.Navigator
      id="HomeTab"
      screenOptions={({ navigation, route }) => {
        // The route at `index` is the tab in front. For that one the comparison yields false,
        // which counts as no style; the others get `unseenTab`.
        const { routes, index } = navigation.getState();
        return { ...tabDefaults, tabBarStyle, sceneStyle: routes[index]?.key !== route.key && unseenTab };
      }}
    >
      <Tab.Screen
        name="PickupTab"
        getComponent={() => PickupTab}
        options={optionsOf("PickupTab")}
        initialParams={{ defaultTabName, skipPickupModal }}
        listeners={({ navigation }) => ({
          // A second press would scroll and reset what the tab holds.
          tabPress(event) {
            // Only a press on the tab already in front is stopped; from another tab it switches as
            // usual.
            if (navigation.isFocused()) event.preventDefault();
          },
        })}
      />
      <Tab.Screen name="Approach" getComponent={() => Approach} options={optionsOf("Approach")} />
      <Tab.Screen name="MessageList" getComponent={() => MessageList} options={optionsOf("MessageList")} />
      <Tab.Screen name="MyPage" getComponent={() => MyPage} options={optionsOf("MyPage")} />
    </Tab.Navigator>
  );
}
