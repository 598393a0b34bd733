import { makeVar, useReactiveVar } from "@apollo/client";
import { useEffect } from "react";
import { AppState } from "react-native";
import { attribution } from "~/platform/measuring/attribution";
import { reportFailure } from "../reportFailure";
import { hasEndedFirstSessionDelayVar } from "./useAttributionInit";

const answerWithinMs = 3000;
const pauseMs = 2000;
const maxAttempts = 5;

/** Empty until the attribution service has given it. It belongs to the phone, so it outlives a logout. */
export const adjustDeviceIdVar = makeVar("");

/** The attribution service's id of this device; null while it has none yet. */
export const getAdid = () => attribution.getDeviceId(answerWithinMs);

/** Gives the function that cancels the series. */
function startAttempts() {
  let isCancelled = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function ask(attempt: number) {
    const id = await getAdid().catch((error) => {
      if (!isCancelled) reportFailure(error, { from: "useSaveAdjustDeviceId.getAdid", attempt });
    });
    if (isCancelled) return;
    if (id) adjustDeviceIdVar(id);
    else if (attempt < maxAttempts) timer = setTimeout(() => ask(attempt + 1), pauseMs);
  }

  if (!adjustDeviceIdVar()) ask(1);
  return () => {
    isCancelled = true;
    clearTimeout(timer);
  };
}

/** The id comes with the service's first session. While it is missing, each return to the app asks anew. */
export function useSaveAttributionDeviceId() {
  const hasSessionBegun = useReactiveVar(hasEndedFirstSessionDelayVar);

  useEffect(() => {
    if (!hasSessionBegun) return;
    let cancelAttempts = startAttempts();
    const listener = AppState.addEventListener("change", (state) => {
      if (state !== "active") return;
      cancelAttempts();
      cancelAttempts = startAttempts();
    });
    return () => {
      listener.remove();
      cancelAttempts();
    };
  }, [hasSessionBegun]);
}
