import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";

export function useRefetchMemberOnFocus() {
  const { refetchCurrentUser } = useCurrentUser();
  useOnFocus(() => void refetchCurrentUser().catch(() => {})); // What is held stays on screen.
}
