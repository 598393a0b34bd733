import type { DimensionValue } from "react-native";

export type Length = number | `${number}px` | `${number}%` | "auto";

/** The browser takes "40px" as it is; Android only takes the number. */
export function toDimension(length: Length | undefined): DimensionValue | undefined {
  if (typeof length !== "string" || length === "auto" || length.endsWith("%")) return length as DimensionValue;
  return parseFloat(length);
}

/** One to four lengths in the order top, right, bottom, left, such as "8px 20px". */
export function toPadding(text: string) {
  const [top, right = top, bottom = top, left = right] = (text.trim().split(/\s+/) as Length[]).map(toDimension);
  return { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
}
