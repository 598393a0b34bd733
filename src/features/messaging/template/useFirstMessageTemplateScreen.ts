/*
 * Holds the form of the template screen, saves it from the header and asks before unsaved text is
 * thrown away. `hasUnsavedText` drives both the question and the save button. A successful save
 * sets `isSaved`, which lifts the guard and lets the screen close, and then writes the text into
 * the member held on the phone.
 */
import { useApolloClient } from "@apollo/client";
import { useIsFocused, useNavigation, usePreventRemove } from "@react-navigation/native";
import { useState } from "react";
import { useForm, useWatch } from "react-hook-form";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { sendOnce } from "~/core/requests/sendOnce";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { changeHeldMember } from "~/member/current/changeHeldMember";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useUpdateUserSettingUsecase } from "~/member/settings/useUpdateUserSettingUsecase";
import { showConfirm, showFailureAlert } from "~/ui/overlays/alerts";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

export function useFirstMessageTemplateScreen() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { firstMessageTemplate: stored, refetchChangedUser } = useCurrentUser();
  const { saveFirstMessageTemplate } = useUpdateUserSettingUsecase();
  // The form takes its default once, so a later change of `stored` does not replace what is being
  // typed.
  const { control } = useForm({ defaultValues: { firstMessageTemplate: stored } });
  const text = useWatch({ control, name: "firstMessageTemplate" });
  const [isSaved, setSaved] = useState(false);
  // `isSaved` lifts the guard by itself, without waiting for `stored` to catch up.
  const hasUnsavedText = text !== stored && !isSaved;

  // `data.action` is the navigation that was held back, and `leave` carries it out unchanged.
  usePreventRemove(hasUnsavedText && isFocused, ({ data }) => {
    const leave = () => navigation.dispatch(data.action);
    // Once nobody is signed in, the screen goes without a question.
    if (currentSignIn() === undefined) return leave();
    showConfirm({
      title: "メッセージテンプレートの編集を終了しますか？",
      message: "編集中の内容は破棄されます",
      okText: "終了",
      okStyle: "destructive",
      onOk: leave,
    });
  });

  // Only the next drawing lifts the guard above.
  useLeaveWhen(isSaved);

  async function onSave() {
    const outcome = await withLoadingAndBackIgnored(() =>
      sendOnce({
        name: `message template ${text}`,
        send: () => saveFirstMessageTemplate(text),
        // True when the member, read anew, already carries this text, which shows that the save
        // got through.
        hasArrived: async () => (await refetchChangedUser())?.userSetting?.firstMessageTemplate === text,
      }),
    );
    // After a failure the text stays in the field and the guard stays up, so the member can try
    // again.
    if (outcome.kind !== "done") return showFailureAlert(outcome.error, "エラーが発生しました");
    setSaved(true);
    changeHeldMember(client, ({ userSetting }) => ({
      userSetting: userSetting && { ...userSetting, firstMessageTemplate: text },
    }));
  }

  useSaveInHeader({ isValid: hasUnsavedText, onSave });
  return { control };
}
