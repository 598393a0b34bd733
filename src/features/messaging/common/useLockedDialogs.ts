/*
 * Builds the dialogs that explain why a messaging feature is locked. Each goes through offer,
 * which asks and, if the member agrees, opens the screen where the lack can be made good.
 */
import { useNavigation } from "@react-navigation/native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { askInDialog } from "~/ui/overlays/dialog/askInDialog";

/** Say what the member lacks for writing, reading or calling, and lead there. */
export function useLockedDialogs() {
  const navigation = useNavigation();
  const { isIdentified, isPaidContentsAvailable } = useCurrentUser();

  async function offer(title: string, answer: string, route: "PaidPlan" | "MemberStatus") {
    // The dialog's result is compared with the button's own text, so any other outcome leaves the
    // member where they are.
    if ((await askInDialog({ title, answers: ["今はやめる", answer] })) === answer) navigation.navigate(route);
  }

  function offerWhatIsLacking(titles: { identity: string; plan: string }) {
    // Identity comes first: a member who lacks both hears only of the documents. With nothing
    // lacking, no dialog appears.
    if (!isIdentified) offer(titles.identity, "提出する", "MemberStatus");
    else if (!isPaidContentsAvailable) offer(titles.plan, "変更する", "PaidPlan");
  }

  return {
    showMessageUnavailableDialog() {
      if (!isPaidContentsAvailable) offer("お相手とのやりとりには、有料会員への変更が必要です", "変更する", "PaidPlan");
    },
    showMessageInvisibleDialog: () =>
      offerWhatIsLacking({
        identity: "メッセージを開封するには、本人確認書類の提出が必要です",
        plan: "メッセージを開封するには、有料会員への変更が必要です",
      }),
    showCallUnavailableDialog: () =>
      offerWhatIsLacking({
        identity: "通話を利用するには、本人確認書類の提出が必要です",
        plan: "通話を利用するには、有料会員への変更が必要です",
      }),
  };
}
