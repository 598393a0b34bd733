/*
 * Styles top tabs as a flat bar with a hairline below and a thin indicator, in the app's colours.
 */
import type { MaterialTopTabNavigationOptions } from "@react-navigation/material-top-tabs";
import { theme } from "./colors";

const { colors } = theme;

/**
 * Bar and items share it, so that an item fills the bar without outgrowing it.
 */
const barHeight = 44;

/** The look of every bar of top tabs. */
export const topTabOptions: MaterialTopTabNavigationOptions = {
  sceneStyle: { backgroundColor: colors.base },
  tabBarStyle: {
    height: barHeight,
    backgroundColor: colors.base,
    elevation: 0,
    boxShadow: `0 1px 0 ${colors.border.secondary}`,
  },
  tabBarItemStyle: { minHeight: barHeight, padding: 0 },
  tabBarIndicatorStyle: { height: 1, backgroundColor: colors.text.primary },
};
