import { useApolloClient, useReactiveVar } from "@apollo/client";
import { useEffect, useEffectEvent, useState } from "react";
import { SearchUsersDocument, type SearchUsersQuery } from "~/api/generated";
import { byCursor } from "~/core/pagedList/paging";
import { usePagedList } from "~/core/pagedList/usePagedList";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { heldMember } from "~/member/current/serverReads";
import { areOutdated, firstPageInput, noteResults, readResults, resultsVar } from "../searchState";

const paging = byCursor<SearchUsersQuery>("searchUsers", "users");

/** The members found. The server applies the saved condition and order: only a cursor is sent. */
export function useSearchPages() {
  const client = useApolloClient();
  const preference = useCurrentUser().currentUser?.userSettingPreference;
  const pages = usePagedList({ query: SearchUsersDocument, input: firstPageInput, paging });
  const results = useReactiveVar(resultsVar);
  const [hasRefreshFailed, setRefreshFailed] = useState(false);
  // Shown any longer, they would pass for what the member looks for now.
  const isWithheld = hasRefreshFailed && areOutdated(results, preference);

  const hasFirstResults = !results && preference !== undefined && !!pages.items && !pages.isFirstLoading;
  const noteFirstResults = useEffectEvent(() => noteResults(preference));
  useEffect(() => {
    if (hasFirstResults) noteFirstResults();
  }, [hasFirstResults]);

  return {
    ...pages,
    items: isWithheld ? undefined : pages.items,
    failed: pages.failed || (isWithheld && !pages.isRefreshing),
    /** Asks at the moment of the call: an answer may have come since the last draw. */
    areOutdated: () => areOutdated(resultsVar(), heldMember(client)?.userSettingPreference),
    async refresh() {
      const hasCome = await readResults(client, pages.refresh);
      setRefreshFailed(!hasCome);
      return hasCome;
    },
  };
}
