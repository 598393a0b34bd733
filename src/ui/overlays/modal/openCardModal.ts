import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { type ModalRequest, openModal } from "./modalHost";

export type CardRequest = Omit<ModalRequest, "modalStyle"> & { sideMargin?: number };

/** Opens a modal whose content fills the screen's width but for a margin at either side. */
export function openCardModal({ sideMargin = 2 * SCREEN_PADDING_PX, ...request }: CardRequest) {
  openModal({ ...request, modalStyle: { marginHorizontal: sideMargin } });
}
