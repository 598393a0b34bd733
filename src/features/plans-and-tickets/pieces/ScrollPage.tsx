import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

/** A page within the side margins, whose end stays `pb` clear of the system's navigation. */
export function ScrollPage({ pt = 0, pb, children }: { pt?: number; pb: number; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_PX, paddingTop: pt, paddingBottom: pb + bottom }}
    >
      {children}
    </ScrollView>
  );
}
