import { type DocumentNode, useQuery } from "@apollo/client";
import type { User } from "~/api/records";
import { useBlockedIds } from "~/member/blocking/blockedIds";

const firstPage = { input: { cursor: null } };

/** The members of one row, which the answer holds under `field`. Every mount of the tab asks anew. */
export function useRecommendList<Field extends string>(query: DocumentNode, field: Field) {
  const { data, previousData, loading, refetch } = useQuery<Record<Field, { users: User[] }>>(query, {
    variables: firstPage,
    fetchPolicy: "no-cache",
  });
  const blockedIds = useBlockedIds();
  const answer = data ?? previousData;

  return {
    users: (answer?.[field]?.users ?? []).filter(({ id }) => !blockedIds.includes(id)),
    isLoaded: !!answer,
    /** Until the first reading has ended. */
    loading,
    refetch,
  };
}
