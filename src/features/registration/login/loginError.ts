import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { serverErrors } from "~/core/serverErrors";
import { showAlertDialog, showConfirmOnlyOk } from "~/ui/overlays/alerts";

/** Also for a wrong code and a failed LINE or Apple login: the server's own message is never shown here. */
export const showLoginFailure = () => showAlertDialog("エラー", "認証コードの送信に失敗しました。");

function returnToWelcome() {
  if (rootNavigationRef.isReady()) rootNavigationRef.navigate("Welcome", undefined, { pop: true });
}

export function handleLoginError(error: unknown) {
  const wasTurnedDownTwice = serverErrors(error).some(({ message }) => message === "SuspendedSignUp");
  if (!wasTurnedDownTwice) return showLoginFailure();

  showConfirmOnlyOk({
    title: "登録できません",
    message: "2回お見送りした場合、一定期間再登録を制限させていただいています。",
    okText: "TOPに戻る",
    onOk: returnToWelcome,
  });
}
