import { CARD_ROW_GAP_PX } from "~/ui/theme/sizes";

/** A member, or one of the tiles that the search mixes in. */
export type CardListItem = {
  __typename?: string;
  id?: number | string;
  position?: number | null;
  slotId?: number | string;
};

/** One promotion may stand at several positions; an advertisement's slot stands once. */
export function cardKeyOf(item: CardListItem) {
  if (item.__typename === "ListPromotion" && "position" in item) return `promo_${item.id}_${item.position}`;
  return item.__typename === "Advertisement" ? `ad_${item.slotId}` : String(item.id);
}

export type CardMeasures = {
  cardHeight: number;
  horizontal?: boolean;
  /** The width of a card in a horizontal row, and the gap after it. */
  itemLength?: number;
  itemSpacing?: number;
};

/** Where a row of the grid lies, or a card of a horizontal row. The first begins at `start`. */
export function placeOf(
  index: number,
  { cardHeight, horizontal, itemLength, itemSpacing = 0 }: CardMeasures,
  start = 0,
) {
  const [length, gap] =
    horizontal && itemLength !== undefined ? [itemLength, itemSpacing] : [cardHeight, CARD_ROW_GAP_PX];
  return { index, length, offset: start + index * (length + gap) };
}
