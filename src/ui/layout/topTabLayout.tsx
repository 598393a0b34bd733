import { useIsFocused } from "@react-navigation/native";
import type { ReactNode } from "react";
import { SheetGround } from "../overlays/sheet/SheetGround";

function TopTabGround({ children }: { children: ReactNode }) {
  return <SheetGround isCovered={!useIsFocused()}>{children}</SheetGround>;
}

/** The `screenLayout` of top tabs. The one that is not in front stays beside it, with everybody in it. */
export const topTabLayout = ({ children }: { children: ReactNode }) => <TopTabGround>{children}</TopTabGround>;
