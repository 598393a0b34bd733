import { makeVar } from "@apollo/client";
import { useEffect } from "react";
import { DateUtils } from "~/core/dates/dates";
import { getItem, setItem } from "~/core/store/deviceStore";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";

/** Null until the device store has been read. The tab's label has its dot only while this is false. */
export const hasVisitedRecommendVar = makeVar<boolean | null>(null);

async function readVisitMark() {
  const visitedAt = await getItem<string>(ASYNC_STORAGE_KEY.RECOMMEND_VISITED);
  // The member may have opened the tab meanwhile.
  if (hasVisitedRecommendVar() === null) hasVisitedRecommendVar(!!visitedAt);
}

export function useInitRecommendTabBadge() {
  useEffect(() => void readVisitMark(), []);
}

export function markRecommendVisited() {
  hasVisitedRecommendVar(true);
  void setItem(ASYNC_STORAGE_KEY.RECOMMEND_VISITED, DateUtils.now().toISOString());
}
