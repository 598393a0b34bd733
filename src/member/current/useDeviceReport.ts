import { useEffect, useRef } from "react";
import {
  CurrentUserDocument,
  LoginWithTokenDocument,
  type LoginWithTokenMutation,
  PlatformType,
  UpdateUserInfoWhenForegroundDocument,
  type UpdateUserInfoWhenForegroundMutation,
  type UserInfoInput,
} from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { getAppVersion } from "~/core/settings/environment";
import { isIos } from "~/core/settings/phone";
import { deviceInfo } from "~/platform/device/deviceInfo";
import { adjustDeviceIdVar } from "../analytics/attribution/attributionDeviceId";
import { appInstanceIdVar } from "../analytics/useAnalytics";
import { UserEvent } from "../analytics/userEvents";
import { useUserEvent } from "../analytics/useUserEvent";
import { useNotificationPermission } from "../permissions/useNotificationPermission";
import { useTrackingPermission } from "../permissions/useTrackingPermission";
import { type Client, heldMember, noteMember, watchForMemberChange } from "./serverReads";

/** Read once: a permission that is given later reaches the server after the next start. Nobody waits for it. */
function useTrackingState() {
  const { getTrackingPermissionStatus, getTrackingAdvertisingId } = useTrackingPermission();
  const state = useRef({ hasTrackingPermission: false, advertisingId: null as string | null });

  useEffect(() => {
    void Promise.all([getTrackingPermissionStatus().catch(() => "denied"), getTrackingAdvertisingId()]).then(
      ([status, advertisingId]) => (state.current = { hasTrackingPermission: status === "granted", advertisingId }),
    );
  }, [getTrackingPermissionStatus, getTrackingAdvertisingId]);

  return () => state.current;
}

function deviceFacts() {
  return {
    appVersion: getAppVersion(),
    platform: isIos ? PlatformType.Ios : PlatformType.Android,
    lastAccessedAt: Date.now(),
    adjustDeviceId: adjustDeviceIdVar(),
    appInstanceId: appInstanceIdVar(),
    deviceName: deviceInfo.modelName || undefined,
    osVersion: deviceInfo.osVersion || undefined,
  };
}

/** A member whose own read has failed is known from this answer on. One asked for before a change would undo it. */
async function askAndHold(client: Client, ask: () => Promise<CurrentUser | null | undefined>) {
  const hasChanged = watchForMemberChange();
  const currentUser = await noteMember(ask());
  const isOutdated = hasChanged() && !!heldMember(client);
  if (currentUser && !isOutdated) client.writeQuery({ query: CurrentUserDocument, data: { currentUser } });
  return currentUser;
}

/** The two operations that tell the server about this phone and bring back the member's record. */
export function useDeviceReport(latestClient: () => Client) {
  const { isNotificationEnabledAsync } = useNotificationPermission();
  const { sendEvent } = useUserEvent();
  const trackingState = useTrackingState();

  async function deviceReport(client: Client): Promise<UserInfoInput> {
    const hasPushNotifyPermission = await isNotificationEnabledAsync();
    if (!hasPushNotifyPermission && heldMember(client)?.hasPushNotifyPermission) sendEvent(UserEvent.PushOff);
    return { ...deviceFacts(), ...trackingState(), hasPushNotifyPermission };
  }

  /** Gives nothing when it fails. */
  async function loginWithToken() {
    const client = latestClient();
    const input = await deviceReport(client);
    const member = await askAndHold(client, async () => {
      const answer = await client
        .mutate<LoginWithTokenMutation>({
          mutation: LoginWithTokenDocument,
          variables: { input },
          fetchPolicy: "no-cache",
        })
        .catch(() => undefined);
      return answer?.data?.loginWithToken;
    });
    if (member) sendEvent(UserEvent.LoginWithToken);
    return member;
  }

  /** A failure reaches the caller. */
  async function updateUserInfoWhenForeground() {
    const client = latestClient();
    const input = await deviceReport(client);
    return askAndHold(client, async () => {
      const answer = await client.mutate<UpdateUserInfoWhenForegroundMutation>({
        mutation: UpdateUserInfoWhenForegroundDocument,
        variables: { input },
        fetchPolicy: "no-cache",
      });
      return answer.data?.updateUserInfoWhenForeground;
    });
  }

  return { loginWithToken, updateUserInfoWhenForeground };
}
