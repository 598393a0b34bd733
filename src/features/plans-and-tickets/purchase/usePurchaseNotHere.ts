import { askToConfirm, tellUntilRead } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import type { GuidanceEmail } from "./guidanceEmails";
import { useEmailSendWithModal } from "./useEmailSendWithModal";
import { useIsTestAccount } from "./useIsTestAccount";

const title = "アプリでは購入できません";

/**
 * The last step of every purchase. The server takes no receipt of a store, so money paid there would buy nothing:
 * this says so, and offers the e-mail that leads to the web. It changes neither plan nor balance.
 */
export function usePurchaseNotHere(email: GuidanceEmail, { offersEmail }: { offersEmail: boolean }) {
  const { sendEmailWithModal } = useEmailSendWithModal(email);
  const isTestAccount = useIsTestAccount();

  // Alerts wait in line, so without the lock a second tap would bring the same question again.
  return useOneAtATime(async () => {
    if (!offersEmail || isTestAccount) return tellUntilRead({ title, message: "料金は発生していません" });
    const question = { title, message: "Webでの購入方法をメールでお送りします", okText: "メールを送信する" };
    if (await askToConfirm(question)) await sendEmailWithModal();
  }).run;
}
