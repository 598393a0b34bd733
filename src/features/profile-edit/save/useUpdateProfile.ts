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

/** One attempt to save the editor's form: the questions, the request, and the way to the next screen. */
export function useUpdateProfile(member: CurrentUser, onSaved: () => void) {
  const navigation = useNavigation<RootNavigationProp>();
  const from = useRoute<RootRouteProp<"MyProfileEdit">>().params?.from;
  const { refetchChangedUser } = useCurrentUser();
  const [updateProfiles] = useUpdateProfilesMutation();

  /** Gives the number of tickets that the save has earned. */
  async function save(updateProfileInput: UpdateProfileInput) {
    const { data } = await updateProfiles({ variables: { updateProfileInput } });
    noteUnreadSave(member, updateProfileInput);
    await refetchChangedUser().then(forgetUnreadSaves, reportError);
    return data?.updateProfiles?.addedBonusTicketCount ?? 0;
  }

  function moveOn(agreed: SaveQuestion[], addedBonusTicketCount: number) {
    switch (screenAfterSave(agreed, from)) {
      case "Screening":
        return navigateWithReset(navigation, "Screening");
      case "FreeTicket":
        return navigation.navigate("FreeTicket", { addedBonusTicketCount }, { pop: true });
      case "MyProfileDetail":
        return navigation.navigate(
          "MyProfileDetail",
          { addedBonusTicketCount, showAlertReSubmitIncomeConfirm: agreed.includes("raisedIncome") },
          { pop: true },
        );
    }
  }

  return async (input: UpdateProfileInput) => {
    const questions = questionsOfSave(member, input);
    if (!(await agreesToAll(questions))) return;

    let earnedTickets: number;
    try {
      earnedTickets = await withLoadingAndBackIgnored(() => save(input));
    } catch (error) {
      refetchChangedUser().catch(reportError); // Perhaps only the answer was lost.
      return showFailureAlert(error, "プロフィールの更新に失敗しました");
    }
    onSaved();
    if (navigation.isFocused()) moveOn(questions, earnedTickets);
  };
}
