// The first two steps of the sign-up stand alone on the stack, so each says itself where "back" leads.
import { useNavigation } from "@react-navigation/native";
import { goBackOnto, type ScreenNavigation } from "~/core/navigation/go";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { addBackListener } from "~/platform/window/backButton";
import { clearLastScreen } from "../sign-up/progress";
import { updateSignUpInput } from "../sign-up/signUpInput";

export function leaveSignUp(navigation: ScreenNavigation) {
  // Otherwise the next start reopens the wizard that this person has left.
  void clearLastScreen();
  void updateSignUpInput({ isCelebrity: undefined });
  goBackOnto(navigation, [{ name: "Welcome" }]);
}

export const returnToStart = (navigation: ScreenNavigation) => goBackOnto(navigation, [{ name: "RegistrationStart" }]);

/** The phone's back button would end the app, and whoever took the wrong login could never reach the other one. */
export function useBackButton(goBack: (navigation: ScreenNavigation) => void) {
  const navigation = useNavigation();
  useOnFocus(() =>
    addBackListener(() => {
      goBack(navigation);
      return true;
    }),
  );
}
