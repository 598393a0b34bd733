import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { closeModal } from "~/ui/overlays/modal/modalHost";

/** The ways out of a modal that tells what a like still lacks. */
export const closeModalAndOpen = (route: "PaidTicket" | "FreeTicket" | "MemberStatus") =>
  closeModal({ onClosed: () => rootNavigationRef.navigate(route) });
