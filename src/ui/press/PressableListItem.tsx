/*
 * Draws a row with the caller's content at the left and an arrow at the right. Its height follows
 * the content, and its role is "button", so `renderLeft` must not hold another button.
 */
import type { ReactNode } from "react";
import { RightIcon } from "../icons/plain";
import { Layout } from "../layout/Layout";
import { theme } from "../theme/colors";
import { Touchable } from "./Touchable";

export function PressableListItem({ renderLeft, onPress }: { renderLeft(): ReactNode; onPress?(): void }) {
  return (
    <Touchable onPress={onPress} activeOpacity={0.8} style={{ flexDirection: "row", alignItems: "center" }}>
      <Layout flex={1} flexDirection="row" alignItems="center" gap={8} py={16}>
        {renderLeft()}
      </Layout>
      <RightIcon size={14} color={theme.colors.icon.active} />
    </Touchable>
  );
}
