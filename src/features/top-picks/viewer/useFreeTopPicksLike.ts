import { useEffect, useEffectEvent, useRef, useState } from "react";
import {
  GetIsTopPicksFreeLikableDocument,
  type GetIsTopPicksFreeLikableQuery,
  useFreeLikeTopPicksMutation,
} from "~/api/generated";
import { type Client, readAfterChange } from "~/member/current/serverReads";

/** A failed answer counts as no. */
const readIsOpen = (client: Client) =>
  readAfterChange<GetIsTopPicksFreeLikableQuery>(client, GetIsTopPicksFreeLikableDocument).then(
    (answer) => !!answer.getIsTopPicksFreeLikable,
    () => false,
  );

/**
 * The day's free like. The server is asked at every opening and after every use, and a like waits for that answer:
 * nobody pays for a like that was free, or is refused one that no longer is.
 */
export function useFreeTopPicksLike() {
  const [sendFreeLike, { client }] = useFreeLikeTopPicksMutation();
  const [isOpen, setOpen] = useState(false);
  const latestAnswer = useRef<Promise<boolean>>(undefined);

  function follow(answer: Promise<boolean>) {
    latestAnswer.current = answer;
    void answer.then(setOpen);
  }

  const askAtOpening = useEffectEvent(() => follow(readIsOpen(client)));
  useEffect(() => askAtOpening(), []);

  function send(targetUserId: number) {
    setOpen(false);
    const sent = sendFreeLike({ variables: { input: { targetUserId } } });
    follow(Promise.allSettled([sent]).then(() => readIsOpen(client)));
    return sent;
  }

  return { isOpen, checkIsOpen: async () => !!(await latestAnswer.current), send };
}
