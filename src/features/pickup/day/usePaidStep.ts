import { useState } from "react";
import { useOneAtATime } from "~/ui/press/useOneAtATime";

/** A paid change of the day that is chosen in a modal or sheet, and sent once that has closed. */
export function usePaidStep<Args extends unknown[]>(action: (...args: Args) => Promise<void>) {
  const [isChosen, setChosen] = useState(false);
  const { run, busy } = useOneAtATime((...args: Args) => action(...args).finally(() => setChosen(false)));
  return { choose: () => setChosen(true), run, isSending: busy, isUnderWay: isChosen || busy };
}
