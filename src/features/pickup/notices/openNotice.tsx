import { type ReactNode, useEffect, useEffectEvent } from "react";
import { type ModalRequest, openModal } from "~/ui/overlays/modal/modalHost";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import type { PickupNotice } from "./model/pickupNotices";

type Notice = Pick<ModalRequest, "modalProps"> & {
  content: ReactNode;
  sideMargin?: number;
  /** At the content's first drawing. A request that the host has dropped shows nothing, and its notice stays due. */
  onShown?(): void;
};

export function openNotice(
  id: PickupNotice,
  { content, sideMargin = 2 * SCREEN_PADDING_PX, onShown, modalProps }: Notice,
) {
  openModal({
    id,
    modalProps,
    modalStyle: { marginHorizontal: sideMargin },
    renderContent: () => <Shown onShown={onShown}>{content}</Shown>,
  });
}

function Shown({ onShown, children }: Pick<Notice, "onShown"> & { children: ReactNode }) {
  const tell = useEffectEvent(() => onShown?.());
  useEffect(() => tell(), []);
  return children;
}
