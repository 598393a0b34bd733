/*
 * Returns the function that saves the profile form. It works out the questions from the held
 * member and the form, and goes on only when all are agreed to. It then reads the member afresh,
 * sends the values, and reads once more. On success the edits are forgotten and the agreed
 * questions choose the next screen; on failure the edits stay.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { type UpdateProfileInput, useUpdateProfilesMutation } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { navigateWithReset } from "~/core/navigation/go";
import type { RootNavigationProp, RootRouteProp } from "~/core/navigation/routes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { agreesToAll } from "./incomeDialogs";
import { questionsOfSave, type SaveQuestion, screenAfterSave } from "./saveQuestions";
import { forgetUnreadSaves, noteUnreadSave } from "./unreadSaves";
import { useReadForSave } from "./useReadForSave";

/**
 * `valuesToSend` is called twice in an attempt: without a record to find the questions, then with
 * the fresh one, if it could be read, for the request.
 */
type Form = { valuesToSend(latest?: CurrentUser): UpdateProfileInput; forgetEdits(): void };

/** One attempt to save the editor's form: the questions, the request, and the way to the next screen. */
export function useUpdateProfile(member: CurrentUser, { valuesToSend, forgetEdits }: Form) {
  const navigation = useNavigation<RootNavigationProp>();
  const from = useRoute<RootRouteProp<"MyProfileEdit">>().params?.from;
  const { refetchChangedUser } = useCurrentUser();
  const readForSave = useReadForSave();
  const [updateProfiles] = useUpdateProfilesMutation();

  /** Gives the number of tickets that the save has earned. */
  async function save() {
    // Must precede `valuesToSend`, which needs the record as it is now to fill the whole form.
    const latest = await readForSave();
    const updateProfileInput = valuesToSend(latest);
    const { data } = await updateProfiles({ variables: { updateProfileInput } });
    // Noted before the next reading begins. If that reading fails, the note stays, and the
    // accepted values are still known although the held record is old.
    noteUnreadSave(latest ?? member, updateProfileInput);
    // The second argument of `then` takes a failed reading: it is reported, the note is kept, and
    // the save still counts as done.
    await refetchChangedUser().then(forgetUnreadSaves, reportError);
    return data?.updateProfiles?.addedBonusTicketCount ?? 0;
  }

  function moveOn(agreed: SaveQuestion[], addedBonusTicketCount: number) {
    switch (screenAfterSave(agreed, from)) {
      case "Screening":
        return navigateWithReset(navigation, "Screening");
      case "FreeTicket":
        // `pop` goes back to a "FreeTicket" screen that is already in the stack, instead of
        // putting a second one on top.
        return navigation.navigate("FreeTicket", { addedBonusTicketCount }, { pop: true });
      case "MyProfileDetail":
        return navigation.navigate(
          "MyProfileDetail",
          { addedBonusTicketCount, showAlertReSubmitIncomeConfirm: agreed.includes("raisedIncome") },
          { pop: true },
        );
    }
  }

  return async () => {
    const questions = questionsOfSave(member, valuesToSend());
    // A refusal ends the attempt before anything is sent, with the edits kept.
    if (!(await agreesToAll(questions))) return;

    let earnedTickets: number;
    try {
      earnedTickets = await withLoadingAndBackIgnored(save);
    } catch (error) {
      refetchChangedUser().catch(reportError); // Perhaps only the answer was lost.
      return showFailureAlert(error, "プロフィールの更新に失敗しました");
    }
    forgetEdits();
    // A member who has left the editor during the save is not pulled away to another screen.
    if (navigation.isFocused()) moveOn(questions, earnedTickets);
  };
}
