const pageSize = 20;

/** One page of a list, counted from 1. */
export function pageOf<T>(all: T[], page?: number | null) {
  const currentPage = Math.max(page ?? 1, 1);
  const currentOffset = (currentPage - 1) * pageSize;
  const hasNextPage = all.length > currentOffset + pageSize;
  return {
    items: all.slice(currentOffset, currentOffset + pageSize),
    pageInfo: { currentPage, currentOffset, currentLimit: pageSize, hasNextPage },
  };
}

/** The page behind a cursor, which names the last item seen and, in case that one has gone, its place. */
export function pageAfter<T extends { id: number }>(all: T[], cursor?: string | null, size = pageSize) {
  const [lastId, lastPlace = 0] = cursor?.split("@").map(Number) ?? [];
  const start = all.findIndex(({ id }) => id === lastId) + 1 || lastPlace;
  const items = all.slice(start, start + size);
  const last = items.at(-1);
  return {
    items,
    pageInfo: {
      hasNextPage: all.length > start + size,
      endCursor: last ? `${last.id}@${start + items.length - 1}` : null,
    },
  };
}
