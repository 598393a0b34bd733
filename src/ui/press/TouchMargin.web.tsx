import { View } from "react-native";

// The browser ignores `hitSlop`: a child that reaches out by the same margin takes those touches.
export const TouchMargin: typeof import("./TouchMargin").TouchMargin = ({ hitSlop }) => {
  if (!hitSlop) return null;
  const margin = (side: "top" | "right" | "bottom" | "left") =>
    typeof hitSlop === "number" ? hitSlop : (hitSlop[side] ?? 0);
  return (
    <View
      style={{
        position: "absolute",
        top: -margin("top"),
        right: -margin("right"),
        bottom: -margin("bottom"),
        left: -margin("left"),
      }}
    />
  );
};
