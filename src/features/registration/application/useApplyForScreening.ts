/*
 * Sends the application for screening and leads on to the next screen. A pending celebrity sign-up
 * turns off to the certification before anything is sent. Otherwise the mutation goes through
 * sendOnce, and only the outcome "done" leads further: the held status is filled in if needed, the
 * analytics events go out, and the navigation is reset.
 */
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { type ApplyForScreeningInput, useApplyForScreeningV2Mutation, type UserStatus } from "~/api/generated";
import { navigateWithReset } from "~/core/navigation/go";
import { sendOnce } from "~/core/requests/sendOnce";
import { isCelebritySignUpPending } from "~/core/store/deviceStore";
import { useUserEvent } from "~/member/analytics/useUserEvent";
import { changeHeldMember } from "~/member/current/changeHeldMember";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { heldMember, readChangedCurrentUser } from "~/member/current/serverReads";
import { hasProvenIdentity } from "~/member/model/screening";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";
import { applicationEvents } from "./applicationEvents";

/**
 * An absent member counts as not applied, just like the status Unscreened. Every other status
 * shows that an application has gone through.
 */
const hasApplied = (member: { status: UserStatus } | undefined) => !!member && member.status !== "Unscreened";

export function useApplyForScreening() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();
  const { sendEvent } = useUserEvent();
  const [sendApplication] = useApplyForScreeningV2Mutation();

  /** A celebrity applies at the end of the certification instead, from which the way back leads here. */
  function openCelebrityCertification() {
    const isIdentified = hasProvenIdentity(currentUser);
    navigation.navigate(isIdentified ? "CelebrityPhotoCapture" : "CelebrityBasicInfo");
  }

  const { run, busy } = useOneAtATime(async (input: ApplyForScreeningInput) => {
    if (await isCelebritySignUpPending()) return openCelebrityCertification();
    const outcome = await sendOnce({
      name: "applyForScreening",
      send: () => sendApplication({ variables: { input } }),
      // Judges by the member's status as read from the server, not by what the mutation answered.
      hasArrived: async () => hasApplied(await readChangedCurrentUser(client)),
    });
    // Returning here keeps the person on the step, with the held status and the analytics
    // untouched.
    if (outcome.kind !== "done") return showFailureAlert(outcome.error, "プロフィール登録に失敗しました。");

    // Without a status that it knows, the next screen would stay empty. A reading may have brought the result already.
    if (!hasApplied(heldMember(client))) changeHeldMember(client, () => ({ status: "Screening" }));
    applicationEvents(currentUser).forEach((event) => sendEvent(event));
    navigateWithReset(navigation, "Screening");
  });
  // The busy state spans the whole run, from the celebrity check to the reset of the navigation.
  useAppLoading(busy);

  return { applyForScreening: run };
}
