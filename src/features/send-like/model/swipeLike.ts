/** The options of a mutation that takes its like as a `SwipeInput`. */
export const swipeLike = (targetUserId: number, fromScreenName?: string) => ({
  variables: { input: { targetUserId, swipedType: "Like" as const, ...(fromScreenName && { fromScreenName }) } },
});
