/*
 * Shows a member's rank as a row of coloured stars, with an optional balloon above. The rank
 * string is narrowed to a known enum value and looked up in one table for the number of stars,
 * their colour and the balloon's text. Screen readers get the row as a single image, 星4 for Star4.
 */
import type { VelmoriaRankEnum } from "~/api/generated";
import { isVelmoriaRankEnumValue } from "~/member/model/rank";
import { type StarColor, StarIcon } from "~/ui/icons/drawn/badges";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BalloonPopup } from "~/ui/notices/BalloonPopup";

/**
 * Keyed by the whole enum, so a new rank will not compile until it has a look. Without a
 * `popupText` there is no balloon, whatever `enablePopup` says.
 */
const looks: Record<VelmoriaRankEnum, { stars: number; color: StarColor; popupText?: string }> = {
  None: { stars: 1, color: "yellow" },
  Ashikiri: { stars: 1, color: "yellow" },
  Star1: { stars: 1, color: "yellow" },
  Star2: { stars: 2, color: "green" },
  Star3: { stars: 3, color: "bronze" },
  Star4: { stars: 4, color: "silver", popupText: "会員の25%" },
  Star5: { stars: 5, color: "gold", popupText: "会員の10%" },
};

type Props = { rank: string; size?: number; space?: number; enablePopup?: boolean };

export function RankStars({ rank, size = 24, space = 4, enablePopup = false }: Props) {
  // A rank this build does not know is drawn as Star1: one yellow star, no balloon.
  const { stars, color, popupText } = looks[isVelmoriaRankEnumValue(rank) ? rank : "Star1"];
  return (
    <Layout alignItems="center">
      {enablePopup && !!popupText && (
        <BalloonPopup style={{ top: -32 }}>
          <Text fontSize={12} align="center">
            {popupText}
          </Text>
        </BalloonPopup>
      )}
      <Layout accessible role="img" aria-label={`星${stars}`} flexDirection="row" gap={space}>
        {Array.from({ length: stars }, (_, place) => (
          <StarIcon key={place} size={size} color={color} />
        ))}
      </Layout>
    </Layout>
  );
}
