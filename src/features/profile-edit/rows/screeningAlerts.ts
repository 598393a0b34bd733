// What a tap answers on something that cannot be changed until the operator has looked at it.
import { showAlert } from "~/ui/overlays/alerts";

/** For the short screened texts, whose label reads "確認中". */
export function showUnderCheckAlert() {
  showAlert({
    title: "ただいま確認中です",
    message: "よりみなさまに安全にご利用いただくために、確認を必須にしています。承認されるまで少々お待ちください。",
  });
}

/** For the self introduction and the income, whose label reads "審査中". */
export function showUnderReviewAlert() {
  showAlert({
    title: "ただいま審査中です",
    message: "よりみなさまに安全にご利用いただくために、審査を必須にしています。\n承認されるまで少々お待ちください。",
    okText: "閉じる",
  });
}
