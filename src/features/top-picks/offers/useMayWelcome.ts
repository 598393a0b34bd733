import { use } from "react";
import { PickupMayOpenContext } from "~/member/pickup/PickupMayOpenContext";
import { useModal } from "~/ui/overlays/modal/modalHost";

/** A grid's welcome comes only once: it must neither end up over the pickup, nor be dropped for another modal. */
export function useMayWelcome() {
  const { isModalShown } = useModal();
  return !use(PickupMayOpenContext) && !isModalShown;
}
