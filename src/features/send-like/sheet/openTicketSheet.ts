import type { ReactNode } from "react";
import { closeBottomSheet, closeBottomSheetOf, openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { viewportHeight } from "~/ui/theme/sizes";

/** Closes the sheet, and runs `action` once it has gone. */
export type Choose = (action: () => unknown) => void;

type TicketSheet = {
  id: string;
  snapPoint?: number;
  /** Gives a `UsingTicketItemHalfModal` whose buttons all go through `choose`. */
  renderContent(choose: Choose): ReactNode;
  /** Runs once the sheet has gone, with or without a choice. */
  onClosed?(): void;
};

/** One opening gives one choice: a second press, on whichever button, would spend the tickets twice. */
export function openTicketSheet({ snapPoint = 0.8 * viewportHeight, renderContent, ...request }: TicketSheet) {
  let hasChosen = false;
  let isWithdrawn = false;
  const choose: Choose = (action) => {
    if (hasChosen) return;
    hasChosen = true;
    closeBottomSheet({ onClosed: () => isWithdrawn || action() });
  };
  const sheet = {
    ...request,
    snapPoints: [snapPoint],
    noPadding: true,
    overhangs: true,
    renderContent: () => renderContent(choose),
  };
  openBottomSheet(sheet);

  return {
    /** Closes the sheet, and drops a choice that still waits for it to go. */
    withdraw() {
      isWithdrawn = true;
      closeBottomSheetOf(sheet);
    },
  };
}
