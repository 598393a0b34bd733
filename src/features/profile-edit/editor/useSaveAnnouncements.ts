import { useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { useEffect } from "react";
import type { RootRouteProp, RootStackParamList } from "~/core/navigation/routes";
import { closeDialog, openDialog } from "~/ui/overlays/dialogHost";
import { showToast } from "~/ui/overlays/toasts";

/** The editor slides away first. */
const ANNOUNCE_AFTER_MS = 500;

function remindOfIncomeProof(onSubmit: () => void) {
  let wantsToSubmit = false;
  function submit() {
    wantsToSubmit = true;
    closeDialog();
  }
  openDialog({
    title: "変更した年収は、年収証明を提出するまで反映されません",
    description: "承認されると、年収証明バッジの付与と変更後の年収が反映されます",
    buttons: [
      { label: "今はやめる", onPress: closeDialog },
      { label: "提出する", style: { fontWeight: "bold" }, onPress: submit },
    ],
    onClosed: () => wantsToSubmit && onSubmit(),
  });
}

/** Tells what the save that led to the preview has brought: tickets, and the need to prove a new income. */
export function useSaveAnnouncements() {
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParamList, "MyProfileDetail">>();
  const { params } = useRoute<RootRouteProp<"MyProfileDetail">>();
  const ticketCount = params?.addedBonusTicketCount;
  const needsIncomeProof = params?.showAlertReSubmitIncomeConfirm;
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused || (!ticketCount && !needsIncomeProof)) return;
    const timer = setTimeout(() => {
      if (ticketCount) {
        showToast({ type: "addedBonusTicket", text1: `プロフィール項目入力によりチケット${ticketCount}枚プレゼント` });
      }
      if (needsIncomeProof) remindOfIncomeProof(() => navigation.navigate("MemberStatus"));
      // Or the next save would go unannounced if it brought the same.
      navigation.setParams({ addedBonusTicketCount: undefined, showAlertReSubmitIncomeConfirm: undefined });
    }, ANNOUNCE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isFocused, ticketCount, needsIncomeProof, navigation]);
}
