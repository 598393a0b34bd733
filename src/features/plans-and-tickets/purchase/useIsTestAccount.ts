import { useCurrentUser } from "~/member/current/CurrentUserProvider";

/** Such an account must not be led to the web. */
export const useIsTestAccount = () => useCurrentUser().currentUser?.accountType === "Test";
