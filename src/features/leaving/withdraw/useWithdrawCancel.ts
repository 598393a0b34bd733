import { useNavigation } from "@react-navigation/native";
import { openTab } from "~/core/navigation/go";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";

/** The way out of every step of the withdrawal. It takes the steps off the stack. */
export function useWithdrawCancel() {
  const navigation = useNavigation();
  const { isSuspending } = useCurrentUser();

  function continueVelmoria() {
    if (isSuspending) navigation.navigate("MyPageForSuspend", undefined, { pop: true });
    else openTab("PickupTab", {});
  }

  return { continueVelmoria };
}
