import { type ApolloCache, type DocumentNode, type InMemoryCache, useQuery } from "@apollo/client";
import { useEffect, useRef, useState } from "react";
import { afterChange } from "../requests/afterChange";
import { listFieldOf, mergePage } from "./mergePage";
import type { Paging } from "./paging";

type Options<Answer, Item> = {
  query: DocumentNode;
  /** Of the first page. The merged list lies in the cache under `{ input }`. */
  input: object;
  paging: Paging<Answer, Item>;
  /** Of the first read. By default a held list shows at once, and the server's first page replaces it. */
  fetchPolicy?: "cache-and-network" | "network-only" | "cache-first";
  skip?: boolean;
  /** A further page has failed. The list stays: see `retryPage`. */
  onPageFailed?(error: unknown): void;
};

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** What stands in no list any more would otherwise be held until the member leaves. */
function forgetUnlisted(cache: ApolloCache<object>) {
  const whenIdle = globalThis.requestIdleCallback ?? setTimeout; // Not every browser has the first.
  whenIdle(() => (cache as InMemoryCache).gc({ resetResultCache: true }));
}

/**
 * A list that the server gives in pages. None of its actions rejects.
 * Keep the list's footer at one height: a list whose length changes reports its end again, and would ask for a failed
 * page over and over.
 */
export function usePagedList<Answer, Item extends { id: unknown }>(options: Options<Answer, Item>) {
  const { query, input, paging, fetchPolicy = "cache-and-network", skip, onPageFailed } = options;
  const variables = { input };
  const { data, error, loading, client } = useQuery<Answer>(query, {
    variables,
    fetchPolicy,
    skip,
    nextFetchPolicy: (_, { reason, initialFetchPolicy }) =>
      reason === "variables-changed" ? initialFetchPolicy : "cache-first",
  });
  const [loadingFetchMore, setLoadingFetchMore] = useState(false);
  const [failedPage, setFailedPage] = useState<object>();
  const [runningRefreshes, setRunningRefreshes] = useState(0);

  // Refs, because a list can report its end twice before it is drawn again.
  const awaitedPage = useRef<object>(undefined);
  const emptyPage = useRef<object>(undefined);

  const inputKey = JSON.stringify(input);
  useEffect(() => {
    awaitedPage.current = emptyPage.current = undefined;
  }, [inputKey]);

  // Left in the cache, the list would stand in for the next visit's first read as soon as that has failed.
  useEffect(() => {
    if (fetchPolicy !== "network-only") return;
    return () => void client.cache.evict({ fieldName: listFieldOf(query).name.value, broadcast: false });
  }, [client, query, fetchPolicy, inputKey]);

  // As the hook above reads it (`true`): the cache would work out a second copy of every item.
  const readHeld = () => client.readQuery({ query, variables }, true) as Answer | null;

  const merge = (page: Answer, place: "inFront" | "atEnd") =>
    mergePage(client.cache, { query, variables, paging }, page, place);

  function countHeld() {
    const held = readHeld();
    return held ? paging.itemsOf(held).length : 0;
  }

  function nextInput() {
    const held = readHeld();
    return held ? paging.inputAfter(held) : undefined;
  }

  /** Tells whether a page has come that brought nothing. */
  async function readNextPage() {
    const asked = nextInput();
    // A page that was asked for before the list was replaced does not hold up the one that is next now.
    if (!asked || isSame(asked, awaitedPage.current) || isSame(asked, emptyPage.current)) return false;
    awaitedPage.current = asked;
    setFailedPage(undefined);
    setLoadingFetchMore(true);

    const outcome = await client
      .query<Answer>({
        query,
        variables: { input: { ...input, ...asked } },
        fetchPolicy: "no-cache",
        context: afterChange,
      })
      .then(
        (answer) => ({ page: answer.data }),
        (failure: unknown) => ({ failure }),
      );

    const isAwaited = awaitedPage.current === asked;
    if (isAwaited) awaitedPage.current = undefined;
    setLoadingFetchMore(!!awaitedPage.current);
    // Another screen may have replaced the list meanwhile: the page would leave a gap under it.
    if (!isAwaited || !isSame(asked, nextInput())) return false;

    if ("failure" in outcome) {
      setFailedPage({ ...input, ...asked });
      onPageFailed?.(outcome.failure);
      return false;
    }
    const countBefore = countHeld();
    merge(outcome.page, "atEnd");
    // All its items can have been in front before: then they are held already.
    const isEmpty = countHeld() === countBefore;
    if (isEmpty && isSame(asked, nextInput())) emptyPage.current = asked;
    return isEmpty;
  }

  async function fetchMore() {
    // A list that has not grown does not report its end again. A server that never ends is not asked for ever.
    for (let emptyPages = 0; emptyPages < 10 && (await readNextPage()); emptyPages++);
  }

  async function readFirstPage(fetchPolicy: "network-only" | "no-cache") {
    const reading = client.query<Answer>({ query, variables, fetchPolicy, context: afterChange });
    return (await reading.catch(() => undefined))?.data;
  }

  /** Replaces the list by the server's first page. Tells whether that came. */
  async function refresh() {
    // The page under way will be dropped, and a list that stays as long does not report its end again.
    if (awaitedPage.current) setFailedPage({ ...input, ...awaitedPage.current });
    awaitedPage.current = emptyPage.current = undefined;
    const held = readHeld();
    setRunningRefreshes((count) => count + 1);
    const page = await readFirstPage("network-only");
    setRunningRefreshes((count) => count - 1);
    if (page && held && paging.itemsOf(held).length > paging.itemsOf(page).length) forgetUnlisted(client.cache);
    return !!page;
  }

  /**
   * Brings the first page up to date, unnoticed: what is new comes in front, and the later pages stay. Nothing to do
   * while the first read runs.
   */
  async function mergeFirstPage() {
    const page = loading ? undefined : await readFirstPage("no-cache");
    if (page) merge(page, "inFront");
  }

  const isRefreshing = runningRefreshes > 0;
  const next = data && paging.inputAfter(data);
  return {
    data,
    /** Nothing until there is a list to show. */
    items: data && paging.itemsOf(data),
    hasNextPage: !!next,
    /** Until the first read has ended, also while a held list shows. */
    isFirstLoading: loading,
    /** There is no list, and none is on its way. `refresh` tries again. */
    failed: !data && !!error && !isRefreshing,
    isRefreshing,
    loadingFetchMore,
    fetchMore,
    /** Only while the next page is lost. The list does not report its end again by itself. */
    retryPage: next && isSame(failedPage, { ...input, ...next }) ? fetchMore : undefined,
    refresh,
    mergeFirstPage,
  };
}
