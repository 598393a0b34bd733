import { type Ref, useRef } from "react";
import { Image, type View } from "react-native";
import { pictureAddress } from "~/platform/pictures/pictureAddress";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { viewportWidth } from "~/ui/theme/sizes";
import background from "../../../../../assets/images/register/passed_background.webp";
import ornamentAbove from "../../../../../assets/images/register/passed_main_dec_avobe.webp";
import ornamentBelow from "../../../../../assets/images/register/passed_main_dec_below.webp";
import frame from "../../../../../assets/images/register/passed_main_frame.webp";
import glasses from "../../../../../assets/images/register/passed_main_tovik.webp";

const frameWidth = 0.9 * viewportWidth;
const glassesWidth = 0.72 * viewportWidth;

/** The frame was drawn 351 wide. All that stands in it keeps its proportion, so the card is the same on every phone. */
const scaled = (length: number) => (length * frameWidth) / 351;
const letters = (size: number) =>
  ({ fontSize: scaled(size), lineHeight: scaled(1.6 * size), align: "center", allowFontScaling: false }) as const;

const ornament = { width: scaled(120), height: scaled(24) };
const behind = { position: "absolute", top: 0, left: 0 } as const;

const pictures = {
  // Without it the shared picture is transparent around the frame, which messengers fill with black.
  background: { source: background, width: viewportWidth, height: (viewportWidth * 844) / 390, ...behind },
  frame: { source: frame, width: frameWidth, height: 1.5 * frameWidth, ...behind },
  ornamentAbove: { source: ornamentAbove, ...ornament },
  glasses: { source: glasses, width: glassesWidth, height: 0.7 * glassesWidth },
  ornamentBelow: { source: ornamentBelow, ...ornament },
};

type PictureName = keyof typeof pictures;
type Props = { ref: Ref<View>; rate: string; onLoaded(): void };

/** The card that is shown, and shared as a picture. `onLoaded` tells that all its pictures are there. */
export function PassedCard({ ref, rate, onLoaded }: Props) {
  const loaded = useRef(new Set<PictureName>());

  function noteLoaded(name: PictureName) {
    if (loaded.current.add(name).size === Object.keys(pictures).length) onLoaded();
  }

  return (
    <Layout
      ref={ref}
      collapsable={false}
      alignItems="center"
      pt={0.2 * frameWidth}
      pb={0.1 * frameWidth}
      style={{ overflow: "hidden" }}
    >
      <Picture name="background" onLoaded={noteLoaded} />
      <Layout w={frameWidth} h={1.5 * frameWidth} pt={0.2 * frameWidth} alignItems="center" gap={scaled(10)}>
        <Picture name="frame" onLoaded={noteLoaded} />
        <Picture name="ornamentAbove" onLoaded={noteLoaded} />
        <Picture name="glasses" onLoaded={noteLoaded} />
        <Picture name="ornamentBelow" onLoaded={noteLoaded} />
        <Text role="heading" bold {...letters(19)} style={{ marginTop: scaled(6) }}>
          {"おめでとうございます\nヴェルモリア会員になりました"}
        </Text>
        <Text {...letters(15)}>
          本日、上位
          <Text bold {...letters(15)} fontSize={scaled(20)} color={theme.colors.primaryHard}>
            {rate}
          </Text>
          %の登録者です
        </Text>
      </Layout>
    </Layout>
  );
}

/** The toolkit's own, because the card is captured. At once, or a picture still coming in would be captured pale. */
function Picture({ name, onLoaded }: { name: PictureName; onLoaded(name: PictureName): void }) {
  const { source, ...style } = pictures[name];
  return (
    <Image
      source={{ uri: pictureAddress(source) }}
      resizeMode="stretch"
      fadeDuration={0}
      onLoadEnd={() => onLoaded(name)}
      style={style}
    />
  );
}
