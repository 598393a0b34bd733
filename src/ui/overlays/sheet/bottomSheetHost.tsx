import { Fragment, type ReactNode } from "react";
import { Keyboard } from "react-native";
import { BottomSheet, type BottomSheetProps } from "./BottomSheet";
import { createOverlayStore, useHostedState } from "../overlayStore";
import { SheetGround } from "./SheetGround";

type BottomSheetRequest = Pick<BottomSheetProps, "snapPoints" | "noPadding" | "overhangs"> & {
  /** As for a modal: an element of a component defined elsewhere, drawn outside the navigator. */
  renderContent(): ReactNode;
  id?: string;
  /** Runs once when this sheet has gone, whoever closed or replaced it. */
  onClosed?(): void;
};

type HeldSheet = { key: number; request: BottomSheetRequest; isOpen: boolean; onClosed?(): void };

const store = createOverlayStore<HeldSheet>(() => closeBottomSheet());
let lastKey = 0;

/** Replaces the content of a sheet that is shown. */
export function openBottomSheet(request: BottomSheetRequest) {
  if (!store.isHosted()) return;
  // The window keeps its size under the keyboard, so the sheet would come up behind it.
  Keyboard.dismiss();
  const replaced = store.get();
  store.open({ key: ++lastKey, request, isOpen: true });
  if (replaced) tellClosed(replaced);
}

/** For what happens late: whatever sheet has taken this one's place stays. */
export function closeBottomSheetOf(request: BottomSheetRequest) {
  const shown = store.get();
  if (shown?.request === request && shown.isOpen) closeBottomSheet();
}

/** Dropped, with its `onClosed`, when no sheet is open. */
export function closeBottomSheet(options?: { onClosed?(): void }) {
  const held = store.get();
  if (!held?.isOpen) return;
  store.set({ ...held, isOpen: false, onClosed: options?.onClosed });
  // What was never drawn has no slide to wait for.
  if (store.getDrawn()?.key !== held.key) finishClosing();
}

function finishClosing() {
  const held = store.get();
  if (!held || held.isOpen) return;
  store.set(undefined);
  tellClosed(held);
}

function tellClosed({ onClosed, request }: HeldSheet) {
  onClosed?.();
  request.onClosed?.();
}

export const useBottomSheet = () => ({ openBottomSheet, closeBottomSheet });

/** A modal window covers this host. One that opens sheets mounts another inside itself, which then draws them. */
export function BottomSheetProvider({ children }: { children: ReactNode }) {
  const held = useHostedState(store);
  return (
    <>
      <SheetGround isCovered={!!held}>{children}</SheetGround>
      {held && (
        <BottomSheet
          open={held.isOpen}
          contentKey={held.key}
          snapPoints={held.request.snapPoints}
          noPadding={held.request.noPadding}
          overhangs={held.request.overhangs}
          onClose={closeBottomSheet}
          onClosed={finishClosing}
        >
          <Fragment key={held.key}>{held.request.renderContent()}</Fragment>
        </BottomSheet>
      )}
    </>
  );
}
