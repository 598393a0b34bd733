import { useApolloClient } from "@apollo/client";
import { useState } from "react";
import { OtherUserDocument, useOtherUserQuery } from "~/api/generated";
import { refusalOfOperation } from "~/core/serverErrors";
import { readAgain } from "~/member/current/serverReads";

/** How the last reading of a member went. A refusal stands until the server shows that member again. */
export type Reading = { hasFailed?: boolean; refusal?: string };

/** The pages ask the server through this, so that the buttons know of a refusal as soon as the page does. */
export function useProfileReads() {
  const client = useApolloClient();
  const [readings, setReadings] = useState<Record<number, Reading | undefined>>({});

  function read(userId: number) {
    const note = ({ hasFailed, refusal }: Reading) =>
      setReadings((all) => ({ ...all, [userId]: { hasFailed, refusal: refusal ?? all[userId]?.refusal } }));

    note({ hasFailed: false });
    readAgain(client, OtherUserDocument, { input: { userId } }).then(
      () => setReadings((all) => ({ ...all, [userId]: undefined })),
      (error) => note({ hasFailed: true, refusal: refusalOfOperation(error) }),
    );
  }

  return { readings, read };
}

/** The member's record from the cache. It outlasts a lost connection, but not a refusal. */
export function useShownUser(userId: number | undefined, reading: Reading | undefined) {
  const { data } = useOtherUserQuery({
    variables: { input: { userId: userId ?? 0 } },
    skip: userId === undefined,
    fetchPolicy: "cache-only",
  });
  return reading?.refusal ? undefined : data?.otherUser;
}
