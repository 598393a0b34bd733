import { useEffect, useState } from "react";
import { AppState } from "react-native";
import { onScreenChanged } from "~/core/navigation/screenInFront";
import { onAnswer } from "~/core/requests/fetchInTime";

type Address = string | number | null | undefined;

/** Calls `tryAgain` when the line may be better by now. Gives the function that stops that. */
function waitForBetterLine(failures: number, tryAgain: () => void) {
  // After each failure twice as many answers: a picture that has really gone must not be asked for all the time.
  let answersToCome = 2 ** (failures - 1);
  const stopAnswers = onAnswer(() => --answersToCome === 0 && tryAgain());
  const stopScreens = onScreenChanged(tryAgain);
  const app = AppState.addEventListener("change", (state) => state === "active" && tryAgain());
  return () => {
    stopAnswers();
    stopScreens();
    app.remove();
  };
}

/** Whether the picture at this address could not be loaded, until it is worth another try. */
export function useLostPicture(address: Address) {
  const [fate, setFate] = useState({ address, failures: 0, isLost: false });
  if (fate.address !== address) setFate({ address, failures: 0, isLost: false });

  useEffect(() => {
    if (fate.isLost) return waitForBetterLine(fate.failures, () => setFate({ ...fate, isLost: false }));
  }, [fate]);

  return {
    isLost: fate.isLost && fate.address === address,
    noteLost: () => setFate(({ failures }) => ({ address, failures: failures + 1, isLost: true })),
  };
}
