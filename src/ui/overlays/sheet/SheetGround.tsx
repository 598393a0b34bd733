import type { ReactNode } from "react";
import { View } from "react-native";
import { unreachable } from "./unreachable";

/** Stands around whatever a sheet covers, beside the sheet, and around each top tab, which another one covers. */
export function SheetGround({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  return (
    // Android would drop an uncovered one, and build all screens anew when it is covered.
    <View {...(isCovered && unreachable)} collapsable={false} pointerEvents="box-none" style={{ flex: 1 }}>
      {children}
    </View>
  );
}
