import type { ViewStyle } from "react-native";

/** For a tab that is not in front. The phone itself takes it away. */
export const unseenTab: ViewStyle = {};
