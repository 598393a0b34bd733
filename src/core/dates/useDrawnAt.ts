import { useState } from "react";
import { useOnEachLook } from "../foreground/useOnEachLook";

// The compiler keeps a call's result until one of its arguments changes.
const presentAfter = (..._causes: unknown[]) => Date.now();

/** The present, for figures that do not tick: taken anew when `subject` changes and when the member comes back. */
export function useDrawnAt(subject: unknown) {
  const [visits, setVisits] = useState(0);
  useOnEachLook(() => setVisits((count) => count + 1));
  return presentAfter(subject, visits);
}
