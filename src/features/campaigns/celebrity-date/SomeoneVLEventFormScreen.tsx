import { useRoute } from "@react-navigation/native";
import { openAppLink } from "~/core/links/openAppLink";
import type { RootRouteProp } from "~/core/navigation/routes";
import { WebPage } from "~/platform/outside/WebPage";

export function SomeoneVLEventFormScreen() {
  const { eventFormUrl, title } = useRoute<RootRouteProp<"SomeoneVLEventForm">>().params;
  return <WebPage uri={eventFormUrl} title={title} onAppLink={openAppLink} />;
}
