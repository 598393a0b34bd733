import Svg, { type SvgProps } from "react-native-svg";
import { decorative } from "../iconProps";

type DrawingProps = SvgProps & { box: [width: number, height: number]; size: number; height?: number };

/** Fits shapes laid out on the grid `box` into a frame `size` wide, which is square unless it gets a `height`. */
export function Drawing({ box, size, height = size, ...rest }: DrawingProps) {
  return <Svg {...decorative} width={size} height={height} viewBox={`0 0 ${box.join(" ")}`} {...rest} />;
}

/** Draws outlines. A width of a sixteenth of the box matches the plain icons. */
export function pen(stroke: string, strokeWidth: number) {
  return { fill: "none", stroke, strokeWidth, strokeLinecap: "round", strokeLinejoin: "round" } as const;
}
