/*
 * Draws the tab bar of the plan screen as two picture buttons, Gold and Platinum. It holds no
 * state: the navigator's state says which tab has the focus, and a press asks the navigator to go
 * to the tab of that name. The names must therefore be those under which the screens are
 * registered.
 */
import type { MaterialTopTabBarProps } from "@react-navigation/material-top-tabs";
import { StyleSheet } from "react-native";
import { PaidPlanTabs } from "~/core/navigation/paidPlanTabs";
import { Layout } from "~/ui/layout/Layout";
import { Image } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { viewportWidth } from "~/ui/theme/sizes";
import goldBanner from "../../../../../assets/icons/paid-plan/gold-banner.webp";
import platinumBanner from "../../../../../assets/icons/paid-plan/platinum-banner.webp";

const tabs = [
  {
    name: PaidPlanTabs.GoldMember,
    label: "ゴールドプラン",
    picture: goldBanner,
    color: theme.colors.gold,
    tint: "rgba(255, 215, 0, 0.2)",
  },
  {
    name: PaidPlanTabs.PlatinumMember,
    label: "プラチナプラン",
    picture: platinumBanner,
    color: theme.colors.platinum,
    tint: "rgba(192, 192, 192, 0.2)",
  },
];

/**
 * A window 360 wide gives (360 - 60) / 2 = 150, and from 380 upwards the width stays at 160. The
 * 60 covers the 30 of side padding and the 8 of border and padding around each picture, with 14 to
 * spare.
 */
const pictureWidth = Math.min(160, (viewportWidth - 60) / 2);

export function PlanTabBar({ state, navigation }: MaterialTopTabBarProps) {
  return (
    <Layout role="tablist" h={80} px={15} flexDirection="row" alignItems="center" justifyContent="space-around">
      {tabs.map(({ name, label, picture, color, tint }) => {
        // Compared by name, so the order of the buttons need not match that of the routes.
        const isFocused = state.routes[state.index]?.name === name;
        return (
          <Touchable
            key={name}
            role="tab"
            aria-label={label}
            aria-selected={isFocused}
            onPress={() => navigation.navigate(name)}
            style={[styles.frame, isFocused && [styles.focused, { borderColor: color, backgroundColor: tint }]]}
          >
            <Image
              source={picture}
              width={pictureWidth}
              height={45}
              hideLoading
              style={{ borderRadius: 7, opacity: isFocused ? 1 : 0.8 }}
            />
          </Touchable>
        );
      })}
    </Layout>
  );
}

/**
 * Every frame has its border of 3 from the start, only transparent. Focus merely colours it, and
 * the pictures do not shift.
 */
const styles = StyleSheet.create({
  frame: {
    padding: 1,
    borderWidth: 3,
    borderRadius: 11,
    borderColor: "transparent",
    backgroundColor: "rgba(255, 255, 255, 0.8)",
  },
  focused: { boxShadow: "0 3px 8px rgba(166, 157, 148, 0.55)" },
});
