import type { User } from "~/api/records";

type Advertisement = { id: number; name: string; imageUrl: string; targetUrl: string };
type ListPromotion = { id: number; cardImageUrl: string };

/** `position` is the cell's place in the grid, `userIndex` a member's place among the members. Both count from 0. */
type MemberCell = { __typename: "User"; id: number; user: User; userIndex: number };
export type AdvertisementCell = Advertisement & { __typename: "Advertisement"; slotId: string; position: number };
type PromotionCell = ListPromotion & { __typename: "ListPromotion"; position: number };
export type SearchUserListItem = MemberCell | AdvertisementCell | PromotionCell;

export const builtInPlacement = { startShowingIndex: 7, showInterval: 50, promotionOffset: 25 };

/** Each kind of card takes turns in its own slots. None follows the last member. */
export function insertPromotionsAndAds(
  users: readonly User[],
  promotions: readonly ListPromotion[],
  ads: readonly Advertisement[],
  { startShowingIndex, showInterval, promotionOffset }: typeof builtInPlacement,
) {
  const interval = Math.max(2, showInterval);
  // Advertisements take every other cell then: promotions would leave none to the members.
  const hasPromotionSlots = interval > 2 || ads.length === 0;
  const cells: SearchUserListItem[] = [];
  let [adCount, promotionCount] = [0, 0];

  function cardAt(position: number): SearchUserListItem | undefined {
    if (position < startShowingIndex) return undefined;
    const phase = (position - startShowingIndex) % interval;

    const ad = phase === 0 && ads[adCount++ % ads.length];
    if (ad) return { ...ad, __typename: "Advertisement", slotId: `${ad.id}_${position}`, position };

    const promotion =
      phase === promotionOffset && hasPromotionSlots && promotions[promotionCount++ % promotions.length];
    return promotion ? { ...promotion, __typename: "ListPromotion", position } : undefined;
  }

  users.forEach((user, userIndex) => {
    for (let card = cardAt(cells.length); card; card = cardAt(cells.length)) cells.push(card);
    cells.push({ __typename: "User", id: user.id, user, userIndex });
  });
  return cells;
}

/** The same `seed`, a number from 0 to 1, gives the same order. */
export function shuffled<Item>(items: readonly Item[], seed: number) {
  const order = [...items];
  let state = 1 + Math.floor(seed * 2_147_483_645);
  for (let last = order.length - 1; last > 0; last--) {
    state = (state * 48_271) % 2_147_483_647;
    const other = state % (last + 1);
    [order[last], order[other]] = [order[other]!, order[last]!];
  }
  return order;
}
