import { useRef, useState } from "react";

/** The lock of a button that spends or sends: `run` drops every call until the one before has ended. */
export function useOneAtATime<Args extends unknown[], Result>(action: (...args: Args) => Promise<Result>) {
  // `busy` only changes with the next draw; a second press can come sooner.
  const isRunning = useRef(false);
  const [busy, setBusy] = useState(false);

  function setRunning(value: boolean) {
    isRunning.current = value;
    setBusy(value);
  }

  async function run(...args: Args) {
    return isRunning.current ? undefined : whileRunning(setRunning, () => action(...args));
  }

  return { run, busy };
}

async function whileRunning<Result>(setRunning: (value: boolean) => void, action: () => Promise<Result>) {
  setRunning(true);
  try {
    return await action();
  } finally {
    setRunning(false);
  }
}
