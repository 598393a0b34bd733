/*
 * Runs the real step from `afterChange` inside an Apollo client whose last link is a fake line.
 * Each request that gets through to the line leaves a function in `requests`, in order of sending,
 * so a test picks which answer comes first, last or not at all. What `read` resolves to and what
 * the cache then holds show whose answer won.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, Observable } from "@apollo/client";
import { afterChange, createAfterChangeStep } from "./afterChange";

const query = gql`
  query Page($page: Int) {
    text(page: $page)
  }
`;

function setUp() {
  const requests: ((text: string | Error) => Promise<void>)[] = [];
  const line = new ApolloLink(
    () =>
      new Observable((reader) => {
        requests.push(async (text) => {
          // An error closes the observer, so the `complete` further down then does nothing.
          if (text instanceof Error) reader.error(text);
          else reader.next({ data: { text } });
          reader.complete();
          // Gives the client a turn to pass the answer on and write its cache before the test
          // looks.
          await new Promise((resolve) => setTimeout(resolve));
        });
      }),
  );
  const client = new ApolloClient({ link: createAfterChangeStep().concat(line), cache: new InMemoryCache() });
  const read = (page: number, context?: object) =>
    client.query({ query, variables: { page }, fetchPolicy: "network-only", context }).then(
      ({ data }) => data.text,
      () => "failed",
    );
  return { client, requests, read, held: (page: number) => client.readQuery({ query, variables: { page } })?.text };
}

test.each([
  { what: "comes first", order: [0, 1], newer: "new", ends: "new", isHeld: "new" },
  { what: "comes last", order: [1, 0], newer: "new", ends: "new", isHeld: "new" },
  { what: "never comes", order: [1], newer: "new", ends: "new", isHeld: "new" },
  { what: "outlives a failure", order: [1, 0], newer: new Error(), ends: "failed", isHeld: undefined },
])("an answer from before the change that $what is never held", async ({ order, newer, ends, isHeld }) => {
  const { requests, read, held } = setUp();
  const readings = Promise.all([read(1), read(1, afterChange), read(1)]);
  // The third reading joins the first through the client's own deduplication. The second opts out,
  // so place 0 is the older request and place 1 the newer.
  expect(requests).toHaveLength(2);

  for (const place of order) {
    await requests[place]?.(place === 0 ? "old" : newer);
    expect(held(1)).not.toBe("old");
  }
  expect(await readings).toEqual([ends, ends, ends]);
  expect(held(1)).toBe(isHeld);
});

test("a reading with other variables keeps its own answer", async () => {
  const { requests, read } = setUp();
  const readings = Promise.all([read(2), read(1, afterChange)]);
  // The newer request is answered first, yet page 2 still waits for its own: the variables are
  // part of what makes two readings the same question.
  await requests[1]?.("first page");
  await requests[0]?.("second page");
  expect(await readings).toEqual(["second page", "first page"]);
});

test("a screen whose first reading is still under way shows the newer answer, and stays with it", async () => {
  const { client, requests, read } = setUp();
  const shown: string[] = [];
  client.watchQuery({ query, variables: { page: 1 } }).subscribe(({ data }) => shown.push(data.text));
  void read(1, afterChange);
  await requests[1]?.("sale closed");
  await requests[0]?.("sale open");
  expect(shown).toEqual(["sale closed"]);
});
