import { useEffect, useState } from "react";
import { PressCover } from "./PressCover";

const DOUBLE_TAP_MS = 300;

/** Covers its parent while that comes in, so that the second half of a double tap does not land on it. */
export function ArrivalCover() {
  const [hasArrived, setArrived] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setArrived(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return hasArrived ? null : <PressCover />;
}
