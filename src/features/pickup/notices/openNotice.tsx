import { type ReactNode, useEffect, useEffectEvent } from "react";
import { type CardRequest, openCardModal } from "~/ui/overlays/modal/openCardModal";
import type { PickupNotice } from "./model/pickupNotices";

type Notice = Pick<CardRequest, "modalProps" | "sideMargin"> & {
  content: ReactNode;
  /** At the content's first drawing. A request that the host has dropped shows nothing, and its notice stays due. */
  onShown?(): void;
};

export function openNotice(id: PickupNotice, { content, sideMargin, onShown, modalProps }: Notice) {
  openCardModal({
    id,
    modalProps,
    sideMargin,
    renderContent: () => <Shown onShown={onShown}>{content}</Shown>,
  });
}

function Shown({ onShown, children }: Pick<Notice, "onShown"> & { children: ReactNode }) {
  const tell = useEffectEvent(() => onShown?.());
  useEffect(() => tell(), []);
  return children;
}
