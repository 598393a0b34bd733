import { CommonActions } from "@react-navigation/native";
import type { ScreenNavigation } from "~/core/navigation/go";
import { authVar } from "~/core/signIn/signInRecord";
import { endSignIn } from "~/member/leaving/useLogout";
import { signUpInputVar, updateSignUpInput } from "../sign-up/signUpInput";

/** The screens of the login stay as they are: it is still running in one of them. */
function dropScreensBelowWelcome(navigation: ScreenNavigation) {
  const stack = navigation.getState()?.routes ?? [];
  const position = stack.findIndex(({ name }) => name === "Welcome");
  if (position <= 0) return;
  const routes = stack.slice(position).map(({ key, name, params }) => ({ key, name, params }));
  navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
}

/**
 * A banned member, or one who followed the login link, is still signed in on the welcome screen. That ends only here,
 * once the server has answered somebody else's login. `memberId` is missing for a person without an account.
 */
export async function makeWayFor(memberId: number | undefined, navigation: ScreenNavigation) {
  const held = authVar();
  if (!held || held.id === memberId) return;

  // The sign-up input goes with the sign-in, but these are the newcomer's own choices.
  const { referralCode, campaignCode, isCelebrity } = signUpInputVar();
  dropScreensBelowWelcome(navigation);
  await Promise.all([endSignIn(), updateSignUpInput({ referralCode, campaignCode, isCelebrity })]);
}
