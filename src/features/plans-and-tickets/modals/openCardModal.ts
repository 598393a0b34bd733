import type { ReactNode } from "react";
import { openModal } from "~/ui/overlays/modal/modalHost";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

/** Opens a card that only its own buttons close. */
export function openCardModal(id: string, renderContent: () => ReactNode) {
  openModal({ id, modalStyle: { paddingHorizontal: 2 * SCREEN_PADDING_PX }, renderContent });
}
