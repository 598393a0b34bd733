// What is drawn over the live picture. Each fills a camera area that is `width` wide and 4/3 of that high.
import { StyleSheet } from "react-native";
import Svg, { Circle, Path, Rect } from "react-native-svg";
import { pen } from "~/ui/icons/drawn/Drawing";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { CARD_PROPORTION } from "./cardFrame";
import { PaperRow } from "./papers";

const { white } = theme.colors;

/** The four corners of a box, `inset` inside it, each with arms of `arm`. */
function cornersOf(width: number, height: number, inset: number, arm: number) {
  const [near, right, bottom] = [inset, width - inset, height - inset];
  // Each corner starts with its own absolute move, so the four can be joined into one path. With
  // an inset of 1 and arms of 20 the first is `M1 21V1h20`: up to the corner, then to the right.
  return [
    `M${near} ${near + arm}V${near}h${arm}`,
    `M${right} ${near + arm}V${near}h${-arm}`,
    `M${near} ${bottom - arm}V${bottom}h${arm}`,
    `M${right} ${bottom - arm}V${bottom}h${-arm}`,
  ].join("");
}

export function CardGuide({ width }: { width: number }) {
  // Shares its proportion with `framedPart`, so the frame on the screen and the crop agree. At a
  // width of 390 the area is 520 high and the frame 246, and the two bands, which grow equally,
  // get 137 each and keep it in the middle.
  const height = width * CARD_PROPORTION;
  const band = { flex: 1, alignItems: "center", backgroundColor: "rgba(0, 0, 0, 0.7)" } as const;
  return (
    <Layout style={StyleSheet.absoluteFill}>
      <Layout {...band}>
        <Text color={white} style={{ position: "absolute", bottom: 20 }}>
          枠に合わせて書類を撮影してください
        </Text>
      </Layout>
      <Svg width={width} height={height}>
        <Path d={cornersOf(width, height, 1, 20)} {...pen(white, 2)} />
      </Svg>
      <Layout {...band} justifyContent="center">
        <Layout w={Math.min(350, width)}>
          <PaperRow width={80} color={white} />
        </Layout>
      </Layout>
    </Layout>
  );
}

/**
 * The visible breadth of the dark rim. The line is drawn twice as thick, 46, because it is centred
 * on the picture's border.
 */
const EDGE = 23;
/**
 * A fixed size: the circle stays 250 across whatever the width.
 */
const FACE_RADIUS = 125;

export function FaceGuide({ width }: { width: number }) {
  const height = (width * 4) / 3;
  // The face sits above the centre. At a width of 390 the height is 520 and the middle 182, so the
  // circle begins at 57 and the arrow 30 below that, at 87.
  const middle = 0.35 * height;
  return (
    <Layout alignItems="center" style={StyleSheet.absoluteFill}>
      <Svg width={width} height={height}>
        {/* Half of this line lies outside the picture. */}
        <Rect width={width} height={height} fill="none" stroke="rgba(0, 0, 0, 0.6)" strokeWidth={2 * EDGE} />
        <Path d={cornersOf(width, height, 21.5, 60)} {...pen(white, 3)} />
        <Circle cx={width / 2} cy={middle} r={FACE_RADIUS} strokeDasharray="6 8" {...pen(white, 2)} />
      </Svg>
      <Layout position="absolute" top={middle - FACE_RADIUS + 30} alignItems="center">
        <Text fontSize={24} color={white}>
          ↑
        </Text>
        <Text color={white}>頭</Text>
      </Layout>
    </Layout>
  );
}
