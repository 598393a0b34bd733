import { useNavigation } from "@react-navigation/native";
import { type CreateHobbyTagInput, useCreateHobbyTagMutation } from "~/api/generated";
import { goBackIfInFront } from "~/core/navigation/go";
import { serverErrors } from "~/core/serverErrors";
import { showConfirmOnlyOk, showFailureAlert } from "~/ui/overlays/alerts";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

/** Proposes a tag to the operator. It is not attached, and joins the catalogue only once it has passed. */
export function useCreateHobbyTagUsecase() {
  const navigation = useNavigation();
  const [send] = useCreateHobbyTagMutation();

  async function createHobbyTag(input: CreateHobbyTagInput) {
    try {
      await withLoadingAndBackIgnored(() => send({ variables: { input } }));
    } catch (error) {
      return showFailureAlert(error, "エラー", serverErrors(error)[0]?.message ?? "エラーが発生しました");
    }
    showConfirmOnlyOk({
      title: "趣味・興味タグの審査を受け付けました",
      message: "審査完了後、あなたの作成したタグが追加・公開されます",
      okText: "閉じる",
      onOk: () => goBackIfInFront(navigation),
    });
  }

  return { createHobbyTag };
}
