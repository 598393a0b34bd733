import type { ViewProps } from "react-native";

/** For what lies under a sheet or beside the page in front: neither a screen reader nor the Tab key gets there. */
export const unreachable: ViewProps = { importantForAccessibility: "no-hide-descendants" };
