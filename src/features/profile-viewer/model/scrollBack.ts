/** So many members after the one that was opened are still in sight when the list comes back. */
const stillInSight = 3;

/** Whether the list that opened the viewer at `userId` must scroll to show the member of page `index`. */
export function needsScrollBack(index: number, { userIds, userId }: { userIds: readonly number[]; userId: number }) {
  const opening = openingIndexOf(userIds, userId);
  return index < opening || index > opening + stillInSight;
}

export const openingIndexOf = (userIds: readonly number[], userId: number) => Math.max(userIds.indexOf(userId), 0);
