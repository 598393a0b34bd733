import { useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { useEffect } from "react";
import type { RootRouteProp, RootStackParamList } from "~/core/navigation/routes";
import { showToast } from "~/ui/overlays/toasts";
import { remindOfIncomeProof } from "../save/incomeDialogs";

/** The editor slides away first. */
const ANNOUNCE_AFTER_MS = 500;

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
      if (needsIncomeProof)
        remindOfIncomeProof().then((answer) => answer === "提出する" && navigation.navigate("MemberStatus"));
      // Or the next save would go unannounced if it brought the same.
      navigation.setParams({ addedBonusTicketCount: undefined, showAlertReSubmitIncomeConfirm: undefined });
    }, ANNOUNCE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isFocused, ticketCount, needsIncomeProof, navigation]);
}
