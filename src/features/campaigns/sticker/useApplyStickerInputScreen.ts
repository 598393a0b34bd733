/*
 * Runs a sticker order from the form to the thank-you notice. A press checks the typed address,
 * opens the confirmation, and only after that sends the application. Success shows a notice and,
 * once it has been read, leaves for the "MyPage" tab; failure shows an alert and stays on the
 * form.
 */
import { useApolloClient } from "@apollo/client";
import { useState } from "react";
import { useForm } from "react-hook-form";
import { Keyboard } from "react-native";
import {
  GetStickerApplicationStatusDocument,
  type GetStickerApplicationStatusQuery,
  useApplyStickerMutation,
} from "~/api/generated";
import { openTab } from "~/core/navigation/go";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { sendOnce } from "~/core/requests/sendOnce";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { type Client, readAfterChange } from "~/member/current/serverReads";
import { showAlertDialogWithError, tellUntilRead } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { openApplyStickerModal } from "./applyStickerModal";
import { problemsOf, type ShippingAddress } from "./shippingAddress";

async function readStatus(client: Client) {
  const answer = await readAfterChange<GetStickerApplicationStatusQuery>(client, GetStickerApplicationStatusDocument);
  return answer.getStickerApplicationStatus?.status;
}

/** A member of the top rank may apply twice, so only a status that has changed tells that an application has arrived. */
async function applyOnce(client: Client, send: () => Promise<unknown>) {
  // Has to be read before sending, as it is what later reads are compared with. If the status was
  // A, another A means nothing has arrived and a B means it has. If this first read fails, nothing
  // is sent.
  const before = await readStatus(client);
  const hasArrived = async () => (await readStatus(client)) !== before;
  const outcome = await sendOnce({ name: "sticker", send, hasArrived });
  // Turns an outcome that is not done into an exception, so the caller handles it in the same
  // `catch` as a failed read.
  if (outcome.kind !== "done") throw outcome.error;
}

export function useApplyStickerInputScreen() {
  const client = useApolloClient();
  const { control, getValues } = useForm<ShippingAddress>({
    defaultValues: { shippmentZipCode: "", shippmentAddress: "" },
  });
  // Those of the last press: typing neither adds nor clears one.
  const [problems, setProblems] = useState<Partial<ShippingAddress>>({});
  const velmoriaRankEnumSnapshot = useCurrentUser().currentUser?.fiveLevelRank ?? "None";
  // Flips once the notice has been read and is the condition on which `useLeaveWhen` acts.
  const [isTold, setTold] = useState(false);
  useLeaveWhen(isTold, () => openTab("MyPage"));
  const [applySticker] = useApplyStickerMutation();

  const application = useOneAtATime(async ({ shippmentZipCode, shippmentAddress }: ShippingAddress) => {
    const input = { shippmentAddress, velmoriaRankEnumSnapshot, shippmentZipCode: Number(shippmentZipCode) };
    try {
      await withLoadingAndBackIgnored(() => applyOnce(client, () => applySticker({ variables: { input } })));
    } catch (error) {
      // Returning here skips the notice, and the typed address is kept for another try.
      return showAlertDialogWithError(error);
    }
    const notice = {
      title: "申込ありがとうございます",
      message: "発送までに最大10日程度のお時間をいただきます。お待ちくださいませ。",
    };
    void tellUntilRead(notice).then(() => setTold(true));
  });

  function submit() {
    const address = getValues();
    const found = problemsOf(address);
    // Also set when nothing was found, which clears the messages of the previous press.
    setProblems(found);
    if (Object.values(found).some(Boolean)) return;
    Keyboard.dismiss();
    // The same `address` object is checked, shown and sent, so what the member confirms is what
    // goes out.
    openApplyStickerModal(address, () => application.run(address));
  }

  return { control, problems, submit, isSending: application.busy };
}
