import { type DocumentNode, useQuery } from "@apollo/client";
import { useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { readAfterChange } from "~/member/current/serverReads";

/** One of the likes that the server grants for nothing. `field` is the one yes or no that `query` answers. */
export function useFreeLike(query: DocumentNode, field: string) {
  const { data, client } = useQuery<Record<string, unknown>>(query, {
    fetchPolicy: "network-only",
    nextFetchPolicy: "cache-first",
  });
  const [isBeingSpent, setBeingSpent] = useState(false);

  const readAgain = () => void readAfterChange(client, query).catch(reportError);

  /** From the press on it is no longer offered, unless the like fails and the server still has it. */
  function spend<Answer>(send: () => Promise<Answer>) {
    setBeingSpent(true);
    return send()
      .then((answer) => {
        client.writeQuery({ query, data: { [field]: false } });
        return answer;
      })
      .finally(() => {
        setBeingSpent(false);
        readAgain();
      });
  }

  return { isOpen: data?.[field] === true && !isBeingSpent, spend, readAgain };
}
