// The screens with which a new navigator begins, the one in front last.
import type { UserStatus } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { awaitQuickTrustLinkingGateIfNeeded } from "~/core/links/quickTrustLinkingGate";
import { type RouteWithParams, stackFor } from "~/core/navigation/go";
import { isCelebritySignUpPending } from "~/core/store/deviceStore";
import { getLastScreen } from "~/features/registration/sign-up/progress";
import { restoreSignUpInput } from "~/features/registration/sign-up/signUpInput";
import { getDestinationScreenNameByUserStatus } from "~/member/status/firstScreen";
import { readStartLink } from "~/platform/outside/links";
import { openedOutside } from "../links/openedOutside";
import { routeOfLink } from "../links/pathTable";

export type Stack = RouteWithParams[];

const registrationSteps = [
  "RegistrationStart",
  "RegistrationGender",
  "RegistrationBirthday",
  "RegistrationResidencePrefecture",
  "RegistrationNickname",
  "RegistrationGraduation",
  "RegistrationJobCategory",
  "RegistrationIncome",
] as const;

// Signed out, these are a dead end: the account exists, and a login leads back to them.
const stepsOfNewMember = ["RegistrationProfileOptional", "RegistrationPhoto"];

/** An unfinished sign-up goes on where it stopped, with the earlier steps below it. */
export async function signedOutStack(): Promise<Stack> {
  await restoreSignUpInput();
  const lastStep = await getLastScreen();
  if (!lastStep || stepsOfNewMember.includes(lastStep)) return [{ name: "Welcome" }];

  const position = registrationSteps.findIndex((name) => name === lastStep);
  return registrationSteps.slice(0, Math.max(position, 0) + 1).map((name) => ({ name }));
}

export async function memberStack(status: UserStatus): Promise<Stack> {
  if (status !== "Unscreened") return [{ name: getDestinationScreenNameByUserStatus(status) }];

  // The photo step and a celebrity's application still read the answers of the sign-up.
  const [pendingCelebrity] = await Promise.all([isCelebritySignUpPending(), restoreSignUpInput()]);
  return [{ name: getDestinationScreenNameByUserStatus(status, { pendingCelebrity }) }];
}

/** The link that started the app counts only for a member who belongs on the tabs. */
export async function withStartLink(stack: Stack): Promise<Stack> {
  const link = await readStartLink().catch(reportError);
  if (!link) return stack;

  await awaitQuickTrustLinkingGateIfNeeded(link);
  const route = routeOfLink(link);
  return route && stack[0]?.name === "Home" && !openedOutside(route) ? stackFor(route) : stack;
}
