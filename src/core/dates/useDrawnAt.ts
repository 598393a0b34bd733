import { useState } from "react";
import { useOnForeground } from "../foreground/useOnForeground";
import { useOnFocus } from "../navigation/useOnFocus";

// The compiler keeps a call's result until one of its arguments changes.
const presentAfter = (..._causes: unknown[]) => Date.now();

/** The present, for figures that do not tick: taken anew when `subject` changes and when the member comes back. */
export function useDrawnAt(subject: unknown) {
  const [visits, setVisits] = useState(0);
  const countVisit = () => setVisits((count) => count + 1);
  useOnFocus(countVisit);
  useOnForeground(countVisit);
  return presentAfter(subject, visits);
}
