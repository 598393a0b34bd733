/*
 * Draws a rule as the bottom border of an empty box; thickness 0 becomes 1.
 */
import { theme } from "../theme/colors";
import { Layout } from "./Layout";

export function Divider({ thickness, color = theme.colors.border.secondary }: { thickness?: number; color?: string }) {
  return <Layout borderBottomWidth={thickness || 1} borderColor={color} style={{ alignSelf: "stretch" }} />;
}
