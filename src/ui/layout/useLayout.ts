import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** Give `onLayout` to a view to learn its width. */
export function useLayout() {
  const [width, setWidth] = useState<number>();
  const onLayout = (event: LayoutChangeEvent) => setWidth(event.nativeEvent.layout.width);
  return { completeLayout: width !== undefined, width: width ?? 0, onLayout };
}
