/*
 * Reads the round named by the route and sends the member's entry for it. An entry runs as pause,
 * mutation, cache write, `onEntered`, and then a fresh read. The cache write changes what the
 * query returns, so the screen can show the entry before that read answers.
 */
import { useRoute } from "@react-navigation/native";
import { SomeoneDocument, type SomeoneQuery, useEntrySomeoneMutation, useSomeoneQuery } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import type { RootRouteProp } from "~/core/navigation/routes";
import { sleepByPromise } from "~/core/sleep";
import { readAfterChange } from "~/member/current/serverReads";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoading } from "~/ui/waiting/loading";
import { roundIdOf, type Someone } from "./round";

const PAUSE_BEFORE_ENTRY_MS = 1000;

export function useSomeoneVLEntryScreen({ onEntered }: { onEntered(): void }) {
  const someoneId = roundIdOf(useRoute<RootRouteProp<"SomeoneVLEntry">>().params.someoneId);
  // The 0 only fills the type; `roundIdOf` never gives 0, and the query is skipped without an id.
  const variables = { someoneId: someoneId ?? 0 };
  const { data, client } = useSomeoneQuery({
    variables,
    skip: !someoneId,
    fetchPolicy: "cache-and-network",
    nextFetchPolicy: "cache-first",
  });
  const [entrySomeone] = useEntrySomeoneMutation();

  async function send(round: Someone) {
    await sleepByPromise(PAUSE_BEFORE_ENTRY_MS);
    await entrySomeone({ variables: { entrySomeoneInput: { someoneId: Number(round.id) } } });
  }

  // The cache is written under the query's own document and variables, or the screen would not see
  // it. A failed mutation skips the write and `onEntered`.
  const entry = useOneAtATime(async (round: Someone) => {
    try {
      await withLoading(() => send(round));
      client.writeQuery<SomeoneQuery>({
        query: SomeoneDocument,
        variables,
        data: { someone: { ...round, isEntered: true } },
      });
      onEntered();
    } catch (error) {
      showFailureAlert(error, "エラーが発生しました");
    }
    // Also after a failure: only the answer may have been lost.
    readAfterChange(client, SomeoneDocument, variables).catch(reportError);
  });

  return { someone: data?.someone, enter: entry.run };
}
