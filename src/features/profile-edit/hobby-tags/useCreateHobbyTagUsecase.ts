/*
 * Sends the proposal, tells the member that it was received, and leaves the screen once that
 * notice is closed.
 */
import { useState } from "react";
import { type CreateHobbyTagInput, useCreateHobbyTagMutation } from "~/api/generated";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { serverErrors } from "~/core/serverErrors";
import { showFailureAlert, tellUntilRead } from "~/ui/overlays/alerts";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

/** Proposes a tag to the operator. It is not attached, and joins the catalogue only once it has passed. */
export function useCreateHobbyTagUsecase() {
  const [isTold, setTold] = useState(false);
  useLeaveWhen(isTold);
  const [send] = useCreateHobbyTagMutation();

  async function createHobbyTag(input: CreateHobbyTagInput) {
    try {
      await withLoadingAndBackIgnored(() => send({ variables: { input } }));
    } catch (error) {
      // Returning here leaves isTold false, so the form stays. The alert shows the message of the
      // first server error, or a general one if there is none.
      return showFailureAlert(error, "エラー", serverErrors(error)[0]?.message ?? "エラーが発生しました");
    }
    const notice = {
      title: "趣味・興味タグの審査を受け付けました",
      message: "審査完了後、あなたの作成したタグが追加・公開されます",
      okText: "閉じる",
    };
    // The notice is not awaited, so createHobbyTag is done while it is still open.
    void tellUntilRead(notice).then(() => setTold(true));
  }

  return { createHobbyTag };
}
