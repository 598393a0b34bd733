import { useState } from "react";
import { useForm } from "react-hook-form";
import { Keyboard } from "react-native";
import { useApplyStickerMutation } from "~/api/generated";
import { openTab } from "~/core/navigation/go";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showAlertDialogWithError, showConfirmOnlyOk } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { openApplyStickerModal } from "./applyStickerModal";
import { problemsOf, type ShippingAddress } from "./shippingAddress";

export function useApplyStickerInputScreen() {
  const { control, getValues } = useForm<ShippingAddress>({
    defaultValues: { shippmentZipCode: "", shippmentAddress: "" },
  });
  // Those of the last press: typing neither adds nor clears one.
  const [problems, setProblems] = useState<Partial<ShippingAddress>>({});
  const velmoriaRankEnumSnapshot = useCurrentUser().currentUser?.fiveLevelRank ?? "None";
  const [applySticker] = useApplyStickerMutation();

  const application = useOneAtATime(async ({ shippmentZipCode, shippmentAddress }: ShippingAddress) => {
    const input = { shippmentAddress, velmoriaRankEnumSnapshot, shippmentZipCode: Number(shippmentZipCode) };
    try {
      await withLoadingAndBackIgnored(() => applySticker({ variables: { input } }));
    } catch (error) {
      return showAlertDialogWithError(error);
    }
    showConfirmOnlyOk({
      title: "申込ありがとうございます",
      message: "発送までに最大10日程度のお時間をいただきます。お待ちくださいませ。",
      onOk: () => openTab("MyPage"),
    });
  });

  function submit() {
    const address = getValues();
    const found = problemsOf(address);
    setProblems(found);
    if (Object.values(found).some(Boolean)) return;
    Keyboard.dismiss();
    openApplyStickerModal(address, () => application.run(address));
  }

  return { control, problems, submit, isSending: application.busy };
}
