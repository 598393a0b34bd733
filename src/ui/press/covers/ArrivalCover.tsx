import { useState } from "react";
import { useWhenDue } from "~/core/useWhenDue";
import { PressCover } from "./PressCover";

const DOUBLE_TAP_MS = 300;

/** Covers its parent while that comes in, so that the second half of a double tap does not land on it. */
export function ArrivalCover() {
  const [hasArrived, setArrived] = useState(false);
  useWhenDue(true, DOUBLE_TAP_MS, () => setArrived(true));
  return hasArrived ? null : <PressCover />;
}
