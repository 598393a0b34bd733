import { Fragment, type ReactNode } from "react";
import { Keyboard } from "react-native";
import { BottomSheet, type BottomSheetProps } from "./BottomSheet";
import { createOverlayStore, useHostedState } from "../overlayStore";

type BottomSheetRequest = Pick<BottomSheetProps, "snapPoints" | "noPadding" | "overhangs"> & {
  /** As for a modal: an element of a component defined elsewhere, drawn outside the navigator. */
  renderContent(): ReactNode;
  id?: string;
};

const REMOVE_AFTER_MS = 300;

const store = createOverlayStore<{ key: number; request: BottomSheetRequest; isOpen: boolean }>();
let lastKey = 0;

/** Replaces the content of a sheet that is shown. */
export function openBottomSheet(request: BottomSheetRequest) {
  if (!store.isHosted()) return;
  // The window keeps its size under the keyboard, so the sheet would come up behind it.
  Keyboard.dismiss();
  store.set({ key: ++lastKey, request, isOpen: true });
}

/** For what happens late: whatever sheet has taken this one's place stays. */
export function closeBottomSheetOf(request: BottomSheetRequest) {
  const shown = store.get();
  if (shown?.request === request && shown.isOpen) closeBottomSheet();
}

/** `onClosed` runs once the content has gone, also when no sheet was shown. */
export function closeBottomSheet(options?: { onClosed?(): void }) {
  if (!store.isHosted()) return;
  const closed = store.get();
  if (closed) store.set({ ...closed, isOpen: false });
  setTimeout(() => {
    // A sheet that was opened meanwhile stays.
    if (store.get()?.key === closed?.key) store.set(undefined);
    options?.onClosed?.();
  }, REMOVE_AFTER_MS);
}

export const useBottomSheet = () => ({ openBottomSheet, closeBottomSheet });

/** A modal window covers this host. One that opens sheets mounts another inside itself, which then draws them. */
export function BottomSheetProvider({ children }: { children: ReactNode }) {
  const held = useHostedState(store);
  return (
    <>
      {children}
      {held && (
        <BottomSheet
          open={held.isOpen}
          contentKey={held.key}
          snapPoints={held.request.snapPoints}
          noPadding={held.request.noPadding}
          overhangs={held.request.overhangs}
          onClose={closeBottomSheet}
        >
          <Fragment key={held.key}>{held.request.renderContent()}</Fragment>
        </BottomSheet>
      )}
    </>
  );
}
