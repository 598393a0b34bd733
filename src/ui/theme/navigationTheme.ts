/*
 * Puts the app's own background and primary colours into the navigator's default theme.
 */
import { DefaultTheme, type Theme } from "@react-navigation/native";
import { theme } from "./colors";

export const navigationTheme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: theme.colors.base, primary: theme.colors.primary },
};
