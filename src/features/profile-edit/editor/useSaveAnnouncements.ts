// What a save has brought is told by the screen that the editor leads to, and each parameter is taken out as it is
// told: the next save would go unannounced if it brought the same.
import { useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import type { RootRouteProp, RootStackParamList } from "~/core/navigation/routes";
import { useWhenDue } from "~/core/useWhenDue";
import { showToast } from "~/ui/overlays/toasts";
import { remindOfIncomeProof } from "../save/incomeDialogs";

/** The editor slides away first. */
const ANNOUNCE_AFTER_MS = 500;

function useAnnouncement(news: number | boolean | undefined, announce: () => void) {
  const isFocused = useIsFocused();
  useWhenDue(isFocused && news, ANNOUNCE_AFTER_MS, () => announce());
}

export function useBonusTicketToast() {
  type Screen = "MyProfileDetail" | "FreeTicket";
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParamList, Screen>>();
  const ticketCount = useRoute<RootRouteProp<Screen>>().params?.addedBonusTicketCount;

  useAnnouncement(ticketCount, () => {
    showToast({ type: "addedBonusTicket", text1: `プロフィール項目入力によりチケット${ticketCount}枚プレゼント` });
    navigation.setParams({ addedBonusTicketCount: undefined });
  });
}

/** For the preview: the tickets, and the need to prove a new income. */
export function useSaveAnnouncements() {
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParamList, "MyProfileDetail">>();
  const { params } = useRoute<RootRouteProp<"MyProfileDetail">>();

  useBonusTicketToast();
  useAnnouncement(params?.showAlertReSubmitIncomeConfirm, () => {
    remindOfIncomeProof().then((answer) => answer === "提出する" && navigation.navigate("MemberStatus"));
    navigation.setParams({ showAlertReSubmitIncomeConfirm: undefined });
  });
}
