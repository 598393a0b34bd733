import { useState } from "react";
import { useOnFocus } from "~/core/navigation/useOnFocus";

// A keyboard that opens while the screen slides in makes both stutter.
const SLIDE_IN_MS = 300;

/** For a screen's first field: true from shortly after the screen has come to the front until it is left. */
export function useAutoFocus() {
  const [autoFocus, setAutoFocus] = useState(false);

  useOnFocus(() => {
    const timer = setTimeout(() => setAutoFocus(true), SLIDE_IN_MS);
    return () => {
      clearTimeout(timer);
      setAutoFocus(false);
    };
  });

  return { autoFocus };
}
