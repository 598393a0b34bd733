import type { ReactNode } from "react";
import { Dialog, type DialogContent } from "./Dialog";
import { createOverlayStore, type Reach, useHostedState } from "../overlayStore";

type DialogRequest = DialogContent &
  Reach & {
    /** Runs once when this dialog has gone, whoever closed or replaced it. Whatever follows a dialog hangs on this. */
    onClosed?(): void;
  };

type HeldDialog = { key: number; contentKey: number; request: DialogRequest; isOpen: boolean };

const store = createOverlayStore<HeldDialog>(closeDialog);
let lastKey = 0;

/** Replaces a dialog that is shown, in place. No button closes it by itself: each calls `closeDialog` first. */
export function openDialog(request: DialogRequest) {
  if (!store.isHosted()) return;
  const replaced = store.get();
  const contentKey = ++lastKey;
  store.open({ key: replaced?.key ?? contentKey, contentKey, request, isOpen: true }, request);
  replaced?.request.onClosed?.();
}

export function closeDialog() {
  const held = store.get();
  if (!held?.isOpen) return;
  store.set({ ...held, isOpen: false });
  // What was never drawn has no hide to wait for.
  if (store.getDrawn()?.key !== held.key) finishClosing();
}

function finishClosing() {
  const held = store.get();
  if (!held || held.isOpen) return;
  store.set(undefined);
  held.request.onClosed?.();
}

export const useDialog = () => ({ openDialog, closeDialog });

export function DialogProvider({ children }: { children: ReactNode }) {
  const held = useHostedState(store);
  return (
    <>
      {held && (
        <Dialog
          key={held.key}
          {...held.request}
          contentKey={held.contentKey}
          visible={held.isOpen}
          onHide={finishClosing}
        />
      )}
      {children}
    </>
  );
}
