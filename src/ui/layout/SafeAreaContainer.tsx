import { type Edge, SafeAreaView } from "react-native-safe-area-context";
import { type LayoutProps, toViewProps } from "./Layout";

/** A `Container` that keeps clear of status bar, cut-outs and the system's navigation. */
export function SafeAreaContainer({ edges, ...props }: LayoutProps & { edges?: Edge[] }) {
  return <SafeAreaView edges={edges} {...toViewProps({ ...props, w: "100%", h: "100%" })} />;
}
