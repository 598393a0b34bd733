import { useApolloClient } from "@apollo/client";
import { UpdatePushTokenDocument } from "~/api/generated";
import { useNotificationPermission } from "../permissions/useNotificationPermission";
import { heldMember } from "./serverReads";

export function useUpdatePushTokenUsecase() {
  // This client ends with the member's stay, so a token granted after a logout is sent for nobody.
  const client = useApolloClient();
  const { getPushTokenWithRequestPermission } = useNotificationPermission();

  /** Asks the member for the permission if need be, and sends a token that is new. A failed sending reaches the caller. */
  async function updatePushTokenWithRequestPermission() {
    const member = heldMember(client);
    if (!member) return;
    const expoPushToken = await getPushTokenWithRequestPermission();
    if (!expoPushToken || expoPushToken === member.expoPushToken) return;
    await client.mutate({ mutation: UpdatePushTokenDocument, variables: { expoPushToken } });
  }

  return { updatePushTokenWithRequestPermission };
}
