import { useRoute } from "@react-navigation/native";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";

type ViewerRoute =
  RootRouteProp<`ProfileDetailFor${"ReceivingAppeal" | "MyLikeList" | "RejectedList" | "FootprintList"}`>;

/** What the viewers over the lists of likes have in common: their members, their name, and the capture guard. */
export function useViewerRoute() {
  const { name: fromScreenName, params: members } = useRoute<ViewerRoute>();
  useDetectScreenshot(fromScreenName, { blackoutForAndroid: true });
  return { members, fromScreenName };
}
