import type { Ref } from "react";
import { View, type ViewProps, type ViewStyle } from "react-native";
import { type Length, toDimension } from "./length";

const styleNames = [
  "position",
  "top",
  "right",
  "bottom",
  "left",
  "flex",
  "flexDirection",
  "alignItems",
  "justifyContent",
  "backgroundColor",
  "borderRadius",
  "borderColor",
  "borderWidth",
  "borderBottomWidth",
  "gap",
  "columnGap",
  "rowGap",
] as const;

/** Padding and margin: of all sides, of an axis, of one side. The narrower one wins, also when it is 0. */
type Spacing = Partial<Record<`${"p" | "m"}${"" | "x" | "y" | "t" | "r" | "b" | "l"}`, number>>;

export type LayoutProps = ViewProps &
  Spacing &
  Pick<ViewStyle, (typeof styleNames)[number]> & { w?: Length; h?: Length; ref?: Ref<View> };

/** Sorts the properties into those that make the look and those that are the view's own. */
export function toViewProps({ w, h, p, px, py, pt, pr, pb, pl, m, mx, my, mt, mr, mb, ml, ...rest }: LayoutProps) {
  const look: Record<string, unknown> = {
    width: toDimension(w),
    height: toDimension(h),
    paddingTop: pt ?? py ?? p,
    paddingRight: pr ?? px ?? p,
    paddingBottom: pb ?? py ?? p,
    paddingLeft: pl ?? px ?? p,
    marginTop: mt ?? my ?? m,
    marginRight: mr ?? mx ?? m,
    marginBottom: mb ?? my ?? m,
    marginLeft: ml ?? mx ?? m,
  };
  for (const name of styleNames) {
    look[name] = rest[name];
    delete rest[name];
  }
  return { ...rest, style: [look as ViewStyle, rest.style] };
}

export function Layout(props: LayoutProps) {
  return <View {...toViewProps(props)} />;
}

export function Container(props: LayoutProps) {
  return <Layout {...props} w="100%" h="100%" />;
}
