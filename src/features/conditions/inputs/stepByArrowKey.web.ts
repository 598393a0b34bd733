import type { KeyboardEvent } from "react";

const steps: Partial<Record<string, 1 | -1>> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

export const stepByArrowKey: typeof import("./stepByArrowKey").stepByArrowKey = (step) => ({
  onKeyDown(event: KeyboardEvent) {
    const by = steps[event.key];
    // With one of these keys, an arrow goes back a page.
    if (!by || event.altKey || event.metaKey) return;
    event.preventDefault();
    step(by);
  },
});
