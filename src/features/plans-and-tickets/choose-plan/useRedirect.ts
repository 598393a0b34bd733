import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { navigateWithReset } from "~/core/navigation/go";
import type { RootNavigationProp } from "~/core/navigation/routes";

export type Redirect = "myPage" | "myPlan" | "back";

const resetToMyPage = (navigation: RootNavigationProp) => navigateWithReset(navigation, "Home", { screen: "MyPage" });

/** Sends away a member who does not belong on this screen. That waits while they are busy on another one above it. */
export function useRedirect(redirect: Redirect | undefined) {
  const navigation = useNavigation<RootNavigationProp>();
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);

  useEffect(() => {
    if (!redirect || !isFocused || hasLeft.current) return;
    hasLeft.current = true;
    if (redirect === "myPlan") navigation.replace("MyPlan");
    else if (redirect === "back" && navigation.canGoBack()) navigation.goBack();
    else resetToMyPage(navigation);
  }, [redirect, isFocused, navigation]);
}
