/*
 * Runs two independent effects for the signed-in member: one sends their properties to analytics,
 * the other sends the remote config to the server. Neither does anything while there is no member.
 */
import { useEffect } from "react";
import { useUpsertFirebaseConfigMutation } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { getAppVersion } from "~/core/settings/environment";
import { isIos } from "~/core/settings/phone";
import { useConfig } from "../configuration/ConfigProvider";
import { useAnalytics } from "./useAnalytics";

function propertiesOf(member: CurrentUser) {
  const values = {
    userId: member.id,
    gender: member.gender,
    age: member.age,
    status: member.status,
    memberStatus: member.memberStatus,
    fiveLevelRank: member.fiveLevelRank,
    hasPushNotifyPermission: member.hasPushNotifyPermission,
    residencePrefecture: member.profile?.residencePrefecture,
    platform: isIos ? "iOS" : "Android",
    appVersion: getAppVersion(),
  };
  // Turns each value into text: 30 becomes "30" and false becomes "false". A null or missing value
  // is sent as the text "null" instead of being left out.
  return Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value ?? null)]));
}

/** Describes the member to the analytics service, and tells the server which remote values their app runs with. */
export function useMemberProperties(currentUser: CurrentUser | null | undefined) {
  const { setUserProps } = useAnalytics();
  useEffect(() => {
    if (currentUser) setUserProps(propertiesOf(currentUser));
  }, [currentUser, setUserProps]);

  // The second effect depends on the id, not on the record, so a refreshed record of the same
  // member does not report the config again.
  const memberId = currentUser?.id;
  const config = useConfig().firebase.remoteConfigs;
  const [reportConfig] = useUpsertFirebaseConfigMutation();
  useEffect(() => {
    if (memberId) reportConfig({ variables: { firebaseConfigInput: { config } } }).catch(() => {});
  }, [memberId, config, reportConfig]);
}
