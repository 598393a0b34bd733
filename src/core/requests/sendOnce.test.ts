/*
 * Plays out `sendOnce` against a fake server that only counts what it has taken. A scripted fate
 * decides whether each send and each look gets through, and the test compares what the caller is
 * told with what the server took. Doubts outlive a single call, so the sign-in is cleared and set
 * anew before each test.
 */
import { ApolloError } from "@apollo/client";
import { clearAuth, setAuth } from "../signIn/signInRecord";
import { sendOnce } from "./sendOnce";

type Fate = "ok" | "refused" | "cut" | "lost";

const cut = new ApolloError({ networkError: new TypeError("Network request failed") });
const refusal = new ApolloError({
  graphQLErrors: [{ message: "no", extensions: { code: "ApplyUsecaseError:Invalid" } }],
});

/** A server that has taken so many, on a line whose next sends and looks meet these fates. */
function line({ sends = [], looks = [] }: { sends?: Fate[]; looks?: Fate[] }) {
  const server = { taken: 0 };
  const fates = { sends: [...sends], looks: [...looks] };

  function attempt() {
    // Kept per attempt: a later call may look with this attempt's `hasArrived`, which must compare
    // with the count from before its own send.
    const before = server.taken;
    return sendOnce({
      name: "application",
      async send() {
        const fate = fates.sends.shift() ?? "ok";
        // "lost" counts as taken and still throws, while "cut" throws without arriving. The sender
        // sees the same error for both.
        if (fate === "ok" || fate === "lost") server.taken++;
        if (fate !== "ok") throw fate === "refused" ? refusal : cut;
      },
      async hasArrived() {
        if (fates.looks.shift() === "cut") throw cut;
        return server.taken > before;
      },
    });
  }
  return { server, attempt };
}

beforeEach(async () => {
  await clearAuth();
  await setAuth({ userId: 1, accessToken: "taro" });
});

// In the fourth row the first send arrives, but its answer and the look fail: "unclear". The
// second attempt looks first, finds 1 > 0 and sends nothing. The third has no doubt left and
// sends, which makes 2.
test.each<{ sends: Fate[]; looks: Fate[]; told: string[]; taken: number }>([
  { sends: ["refused"], looks: [], told: ["refused", "done"], taken: 1 },
  { sends: ["cut"], looks: [], told: ["unclear", "done"], taken: 1 },
  { sends: ["lost"], looks: [], told: ["done", "done"], taken: 2 },
  { sends: ["lost"], looks: ["cut"], told: ["unclear", "done earlier", "done"], taken: 2 },
  { sends: ["lost"], looks: ["cut", "cut"], told: ["unclear", "unclear", "done earlier"], taken: 1 },
  { sends: ["cut"], looks: ["cut", "cut"], told: ["unclear", "unclear", "done"], taken: 1 },
  { sends: ["cut", "lost"], looks: ["cut", "ok", "cut"], told: ["unclear", "unclear", "done earlier"], taken: 1 },
])("sends that are $sends and looks that are $looks end as $told", async ({ sends, looks, told, taken }) => {
  const { server, attempt } = line({ sends, looks });
  for (const expected of told) {
    const outcome = await attempt();
    expect("wasEarlier" in outcome ? "done earlier" : outcome.kind).toBe(expected);
  }
  expect(server.taken).toBe(taken);
});

test("one member's doubt is not the next one's, even if it arises only after they have left", async () => {
  // The second "cut" is there to catch a leak: if this doubt reached the next member, their
  // attempt would look first and end as "unclear".
  const taro = line({ sends: ["lost"], looks: ["cut", "cut"] });
  const attempt = taro.attempt();
  await setAuth({ userId: 2, accessToken: "hana" });
  expect((await attempt).kind).toBe("unclear");

  const hana = line({});
  expect(await hana.attempt()).toEqual({ kind: "done" });
  expect(hana.server.taken).toBe(1);
});
