import { createContext, useContext } from "react";
import { Text, type TextProps } from "~/ui/layout/Text";

export const SheetTitleIdContext = createContext<string | undefined>(undefined);

/** A screen reader calls the sheet by it. */
export function SheetTitle(props: TextProps) {
  return <Text id={useContext(SheetTitleIdContext)} role="heading" bold align="center" {...props} />;
}
