/*
 * Draws a card's backdrop as one SVG shape with a curved foot, filled with a vertical gradient of
 * three tones chosen by rank. The trust-mode variant draws the same shape and lays an effect image
 * of equal size over it. Both take the same props, so a caller can swap one for the other.
 */
import { useId } from "react";
import Svg, { Defs, LinearGradient, Path, Stop } from "react-native-svg";
import type { VelmoriaRankEnum } from "~/api/generated";
import { isVelmoriaRankEnumValue } from "~/member/model/rank";
import { Layout } from "~/ui/layout/Layout";
import { Image } from "~/ui/pictures/Image";
import trustModeEffect from "../../../../assets/images/trust-mode/rank_background_effect.webp";

/**
 * The order counts: `place / 2` puts the tones at offsets 0, 0.5 and 1, and the gradient runs
 * upwards from the foot. Tones also serve as React keys, so the three must differ.
 */
type Tones = [bottom: string, middle: string, top: string];

const lowest: Tones = ["#FFFAD1", "#E1E299", "#BBB75E"];
const rankTones: Record<VelmoriaRankEnum, Tones> = {
  None: lowest,
  Ashikiri: lowest,
  Star1: lowest,
  Star2: ["#ECF9E3", "#B7D19D", "#75A060"],
  Star3: ["#FCF4E9", "#E2B58B", "#AA785B"],
  Star4: ["#E8F0F2", "#C0E2ED", "#858C94"],
  Star5: ["#F2DDA7", "#DDB868", "#BF9B44"],
};

const designed = { width: 390, height: 438 };
const bowDepth = 28;

type Props = { width?: number; height?: number; rank?: VelmoriaRankEnum };

/** The backdrop of a deck card. Its bow and its gradient keep their places at any size. */
export function RankBackground({ width = designed.width, height = designed.height, rank }: Props) {
  // An id for each instance, so that several backdrops on one page do not pick up each other's
  // gradient.
  const gradient = useId();
  const tones = rank && isVelmoriaRankEnumValue(rank) ? rankTones[rank] : lowest;
  // Where the straight sides end and the bow begins. At the default height of 438 the sides stop
  // at 410 and the curve reaches 438 at x = 196.
  const side = height - bowDepth;
  return (
    <Svg aria-hidden width={width} height={height}>
      <Defs>
        <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1={195} y1={456.665} x2={195} y2={0}>
          {tones.map((tone, place) => (
            <Stop key={tone} offset={place / 2} stopColor={tone} />
          ))}
        </LinearGradient>
      </Defs>
      <Path
        d={`M0 0H${width}V${side}C${width} ${side} 310 ${height} 196 ${height}S0 ${side} 0 ${side}Z`}
        fill={`url(#${gradient})`}
      />
    </Svg>
  );
}

export function RankBackgroundForTrustMode({ width = designed.width, height = designed.height, rank }: Props) {
  return (
    <Layout aria-hidden testID="RankBackgroundForTrustMode" w={width} h={height}>
      <RankBackground width={width} height={height} rank={rank} />
      <Image
        source={trustModeEffect}
        width={width}
        height={height}
        hideLoading
        layoutProps={{ position: "absolute", top: 0, left: 0 }}
      />
    </Layout>
  );
}
