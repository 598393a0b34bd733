import { type ReactNode, useSyncExternalStore } from "react";
import { Modal, type ModalProps } from "./Modal";
import { createOverlayStore, type Reach, useHostedState } from "../overlayStore";

export type ModalRequest = Reach & {
  /**
   * Gives an element of a component defined elsewhere, and calls no hooks.
   * It is drawn outside the navigator: hand `navigation` in, or use the functions of `core/navigation`.
   */
  renderContent(): ReactNode;
  modalStyle?: ModalProps["style"];
  modalProps?: Pick<
    ModalProps,
    "animationType" | "animationInTiming" | "animationOutTiming" | "backdropOpacity" | "onBackdropPress"
  > & { onFinalize?(): void };
  id?: string;
};

type HeldModal = { key: number; request: ModalRequest; isOpen: boolean; onClosed?(): void };

const store = createOverlayStore<HeldModal>(() => closeModal());
let lastKey = 0;

/** True from an accepted open until that modal has gone. */
export const isModalShownNow = () => store.get() !== undefined;

/** Dropped while another modal is shown or hiding: open the next one from `onClosed`. */
export function openModal(request: ModalRequest) {
  if (store.isHosted() && !isModalShownNow()) store.open({ key: ++lastKey, request, isOpen: true }, request);
}

/** Dropped, with its `onClosed`, when no modal is open. */
export function closeModal(options?: { onClosed?(): void }) {
  const held = store.get();
  if (!held?.isOpen) return;
  store.set({ ...held, isOpen: false, onClosed: options?.onClosed });
  // What was never drawn has no hide to wait for.
  if (store.getDrawn()?.key !== held.key) finishClosing();
}

function finishClosing() {
  const held = store.get();
  store.set(undefined);
  held?.onClosed?.();
  held?.request.modalProps?.onFinalize?.();
}

export function useModal() {
  return { openModal, closeModal, isModalShown: useSyncExternalStore(store.subscribe, isModalShownNow) };
}

export function ModalProvider({ children }: { children: ReactNode }) {
  const held = useHostedState(store);
  const { onFinalize, backdropOpacity = 0.7, ...modalProps } = held?.request.modalProps ?? {};
  return (
    <>
      {children}
      {held && (
        <Modal
          key={held.key}
          {...modalProps}
          isVisible={held.isOpen}
          backdropOpacity={backdropOpacity}
          style={held.request.modalStyle}
          onModalHide={finishClosing}
        >
          {held.request.renderContent()}
        </Modal>
      )}
    </>
  );
}
