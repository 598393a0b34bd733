/*
 * Drives usePagedList through a real Apollo client and cache, over a link that holds every request
 * open until the test ends it, so a test decides in which order answers arrive. showList mounts
 * the hook and answers its first read; a test then alternates `run`, which starts an action, with
 * `answer`, which ends a request by its place in the shared `requests` array. First pages,
 * refreshes and further pages all count in that one numbering, so an added action shifts the
 * numbers after it.
 */
import { ApolloClient, ApolloLink, ApolloProvider, gql, InMemoryCache, Observable } from "@apollo/client";
import { act, renderHook } from "@testing-library/react-native";
import { createAfterChangeStep } from "../requests/afterChange";
import { byPageNumber } from "./paging";
import { usePagedList } from "./usePagedList";

type Answer = { list: { rows: { id: number }[]; pageInfo: { currentPage: number; hasNextPage: boolean } } };

/**
 * `list` has to be the only top-level field, for mergePage finds the list by the query's first
 * field.
 */
const query = gql`
  query List($input: ListInput!) {
    list(input: $input) {
      rows {
        id
      }
      pageInfo {
        currentPage
        hasNextPage
      }
    }
  }
`;

/**
 * With __typename and id the cache stores a row under a key such as Row:7. The merge tells rows
 * apart by that reference.
 */
const answerOf = (currentPage: number, ids: number[], hasNextPage = true) => ({
  list: {
    __typename: "Page",
    rows: ids.map((id) => ({ __typename: "Row", id })),
    pageInfo: { __typename: "PageInfo", currentPage, hasNextPage },
  },
});

const settle = (happen: () => unknown) =>
  act(async () => {
    // The promise that an action returns is not awaited: fetchMore ends only after its request is
    // answered, which happens in a later step, so waiting here would hang.
    happen();
    // The cache tells its readers one turn later.
    for (let turn = 0; turn < 2; turn++) await new Promise((resolve) => setTimeout(resolve, 5));
  });

/** A list that holds page 1, with rows 1 and 2. Requests are answered by their number, counted from 0. */
async function showList() {
  const requests: { page: number; end(ids?: number[], hasNextPage?: boolean): void }[] = [];
  const line = new ApolloLink(
    ({ variables: { input } }) =>
      new Observable((reader) => {
        function end(ids?: number[], hasNextPage?: boolean) {
          // Calling `answer` without ids makes the request fail; an empty array is a page that
          // came without rows.
          if (!ids) return reader.error(new Error("lost"));
          reader.next({ data: answerOf(input.page, ids, hasNextPage) });
          reader.complete();
        }
        requests.push({ page: input.page, end });
      }),
  );
  const client = new ApolloClient({
    link: createAfterChangeStep().concat(line),
    cache: new InMemoryCache(),
    devtools: { enabled: false },
  });
  const onPageFailed = jest.fn();
  const { result } = renderHook(
    () => usePagedList({ query, input: { page: 1 }, paging: byPageNumber<Answer>("list", "rows"), onPageFailed }),
    { wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider> },
  );
  const answer = (request: number, ids?: number[], hasNextPage?: boolean) =>
    settle(() => requests[request]!.end(ids, hasNextPage));
  await settle(() => {});
  await answer(0, [1, 2]);

  return {
    client,
    answer,
    onPageFailed,
    // result.current is read at the moment of the call, so the action comes from the latest
    // render.
    run: (action: "fetchMore" | "refresh" | "mergeFirstPage") => settle(result.current[action]),
    canRetryPage: () => !!result.current.retryPage,
    ids: () => result.current.items?.map(({ id }) => id),
    askedPages: () => requests.map(({ page }) => page),
  };
}

// The second fetchMore finds page 2 already awaited and sends nothing. Row 2, which comes twice,
// keeps its first place.
test("one further page is read at a time, and a failed one again", async () => {
  const { run, answer, ids, askedPages, canRetryPage, onPageFailed } = await showList();
  await run("fetchMore");
  await run("fetchMore");
  expect(canRetryPage()).toBe(false);
  await answer(1);
  expect(onPageFailed).toHaveBeenCalledTimes(1);
  expect(canRetryPage()).toBe(true);

  await run("fetchMore");
  expect(canRetryPage()).toBe(false);
  await answer(2, [2, 3]);
  expect(ids()).toEqual([1, 2, 3]);
  expect(askedPages()).toEqual([1, 2, 2]);
});

// Rows 9 and 1 against the held 1, 2 and 3 make four different rows out of five, so the pages
// overlap. The held paging info stays, and page 3 is next.
test("page 1, merged in again, brings the new rows in front and keeps the later pages", async () => {
  const { run, answer, ids, askedPages } = await showList();
  await run("fetchMore");
  await answer(1, [3]);
  await run("mergeFirstPage");
  await answer(2, [9, 1]);
  await run("fetchMore");
  expect(ids()).toEqual([9, 1, 2, 3]);
  expect(askedPages()).toEqual([1, 2, 1, 3]);
});

// Two rows and three held ones make five different rows: no overlap. The list becomes page 1
// alone, so page 2 is asked for again.
test("a first page that is all new begins the list anew, for more may lie between", async () => {
  const { run, answer, ids, askedPages } = await showList();
  await run("fetchMore");
  await answer(1, [3]);
  await run("mergeFirstPage");
  await answer(2, [8, 9]);
  await run("fetchMore");
  expect(ids()).toEqual([8, 9]);
  expect(askedPages()).toEqual([1, 2, 1, 2]);
});

// Row 2 overlaps, yet hasNextPage is false, so the page replaces the list and row 1 goes.
test("a first page that is the whole list lets go of what has ended", async () => {
  const { run, answer, ids } = await showList();
  await run("mergeFirstPage");
  await answer(1, [3, 2], false);
  expect(ids()).toEqual([3, 2]);
});

// One fetchMore sends both requests: the count stays at 2 after page 2, so its loop reads on.
test("a page without rows is followed by the next one at once", async () => {
  const { run, answer, ids, askedPages } = await showList();
  await run("fetchMore");
  await answer(1, []);
  await answer(2, [3]);
  expect(ids()).toEqual([1, 2, 3]);
  expect(askedPages()).toEqual([1, 2, 3]);
});

test("a page of rows that have all been in front before is followed by the next one, too", async () => {
  const { run, answer, ids, askedPages } = await showList();
  await run("mergeFirstPage");
  await answer(1, [8, 1]);
  await run("mergeFirstPage");
  await answer(2, [9, 8]);
  await run("fetchMore");
  await answer(3, [1, 2]);
  await answer(4, [3]);
  expect(ids()).toEqual([9, 8, 1, 2, 3]);

  // Beginning anew makes page 2 the next one again. That it brought nothing earlier must not block
  // it.
  await run("mergeFirstPage");
  await answer(5, [20, 21]);
  await run("fetchMore");
  expect(askedPages()).toEqual([1, 1, 1, 2, 3, 1, 2]);
});

test("a page that was asked for before a refresh is dropped, and holds back no other", async () => {
  const { run, answer, ids, canRetryPage } = await showList();
  await run("fetchMore");
  await run("refresh");
  await answer(2, [7, 8]);
  expect(canRetryPage()).toBe(true);
  await run("fetchMore");
  // Requests 1 and 3 both ask for page 2. The hook compares the awaited input by identity, not by
  // content, so the older answer is dropped.
  await answer(1, [3]);
  await answer(3, [9]);
  expect(ids()).toEqual([7, 8, 9]);
});

test("what a replaced list alone held is forgotten, and the list goes on", async () => {
  const { client, run, answer, ids } = await showList();
  await run("fetchMore");
  await answer(1, [3]);
  await run("refresh");
  await answer(2, [7]);
  // Three rows were held and one came, and that shrinking is what sets off the cache's garbage
  // collection.
  expect(Object.keys(client.extract()).filter((id) => id.startsWith("Row"))).toEqual(["Row:7"]);

  await run("fetchMore");
  await answer(3, [8]);
  expect(ids()).toEqual([7, 8]);
});

test("a page is dropped when another screen has replaced the list that it continues", async () => {
  const { client, run, answer, ids } = await showList();
  await run("fetchMore");
  await answer(1, [3]);
  await run("fetchMore");
  // The write leaves page 2 as the next one, so the answer for page 3 no longer fits, though the
  // hook still awaits it.
  await settle(() => client.writeQuery({ query, variables: { input: { page: 1 } }, data: answerOf(1, [7]) }));
  await answer(2, [4]);
  expect(ids()).toEqual([7]);
});
