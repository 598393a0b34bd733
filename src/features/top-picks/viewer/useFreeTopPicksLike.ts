import { useEffect, useEffectEvent, useRef, useState } from "react";
import {
  GetIsTopPicksFreeLikableDocument,
  type GetIsTopPicksFreeLikableQuery,
  useFreeLikeTopPicksMutation,
} from "~/api/generated";
import { DateUtils, isToday } from "~/core/dates/dates";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import { sleepByPromise } from "~/core/sleep";
import { readAfterChange } from "~/member/current/serverReads";
import { useOneAtATime } from "~/ui/press/useOneAtATime";

/** How long a like waits to learn whether it is free. */
const patienceMs = 3000;

type Question = { askedAt: Date; answer: Promise<boolean>; isAnswered?: true };

/**
 * The day's free like. The server is asked at every opening, at every return to the app and after every use, and a like
 * waits for that answer. When none comes, the like is what the heart shows.
 */
export function useFreeTopPicksLike() {
  const [sendFreeLike, { client }] = useFreeLikeTopPicksMutation();
  const [isOpen, setOpen] = useState(false);
  const lastUse = useRef<Promise<unknown>>(undefined);
  const latest = useRef<Question>(undefined);

  async function readIsOpen() {
    await Promise.allSettled([lastUse.current]);
    const answer = await readAfterChange<GetIsTopPicksFreeLikableQuery>(client, GetIsTopPicksFreeLikableDocument);
    return !!answer.getIsTopPicksFreeLikable;
  }

  function ask() {
    const question: Question = { askedAt: DateUtils.now(), answer: readIsOpen() };
    latest.current = question;
    question.answer.then(
      (answer) => {
        question.isAnswered = true;
        if (latest.current === question) setOpen(answer);
      },
      () => {
        if (latest.current === question) latest.current = undefined;
      },
    );
    return question;
  }

  const askAtOpening = useEffectEvent(ask);
  useEffect(() => void askAtOpening(), []);
  useOnForeground(ask);

  const wait = useOneAtATime(({ answer }: Question) =>
    Promise.race([answer, sleepByPromise(patienceMs).then(() => isOpen)]).catch(() => isOpen),
  );

  async function checkIsOpen() {
    const held = latest.current;
    const question = held && isToday(held.askedAt) ? held : ask();
    return question.isAnswered ? question.answer : !!(await wait.run(question));
  }

  function send(targetUserId: number) {
    setOpen(false);
    const sent = sendFreeLike({ variables: { input: { targetUserId } } });
    lastUse.current = sent;
    ask();
    return sent;
  }

  return { isOpen, isBeingChecked: wait.busy, checkIsOpen, send };
}
