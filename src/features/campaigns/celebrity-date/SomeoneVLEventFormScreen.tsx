/*
 * Shows a web form whose address and title come ready-made in the route parameters; nothing is
 * filled in here.
 */
import { useRoute } from "@react-navigation/native";
import type { RootRouteProp } from "~/core/navigation/routes";
import { WebViewTemplate } from "~/ui/layout/WebViewTemplate";

export function SomeoneVLEventFormScreen() {
  const { eventFormUrl, title } = useRoute<RootRouteProp<"SomeoneVLEventForm">>().params;
  return <WebViewTemplate uri={eventFormUrl} title={title} />;
}
