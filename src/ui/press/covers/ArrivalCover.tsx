import { useState } from "react";
import { useWhenDue } from "~/core/useWhenDue";
import { PressCover } from "./PressCover";

/** What closes at a press stays over the screen for as long, or the second half would land beneath it. */
export const DOUBLE_TAP_MS = 300;

/** Covers its parent while that comes in, so that the second half of a double tap does not land on it. */
export function ArrivalCover({ durationMs = DOUBLE_TAP_MS }) {
  const [hasArrived, setArrived] = useState(false);
  useWhenDue(true, durationMs, () => setArrived(true));
  return hasArrived ? null : <PressCover />;
}
