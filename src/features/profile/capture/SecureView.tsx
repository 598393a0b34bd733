import { View, type ViewProps } from "react-native";
import { isProductionAppEnv } from "~/core/settings/environment";
import { theme } from "~/ui/theme/colors";

/**
 * Stands around every member's photo. Android can only keep a whole window out of screen captures,
 * so the protection itself is asked for by the screen, with `useDetectScreenshot`.
 */
export function SecureView({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[isProductionAppEnv && { backgroundColor: theme.colors.white }, style]} />;
}
