/*
 * Draws one switch for each entry of a table of push settings. The table yields both the keys for
 * the defaults and the labels of the rows, so the two cannot drift apart.
 */
import { tableOf } from "~/core/tables";
import { useSettingSwitches } from "~/member/settings/useSettingSwitches";
import { SettingsList, switchRow } from "../SettingsList";
import { useRefetchMemberOnFocus } from "./useRefetchMemberOnFocus";

/**
 * `as const` keeps the keys as literal types, by which `positions` and `setPosition` are typed.
 */
const switches = [
  { key: "receiveLikeNotification", label: "いいね受信" },
  { key: "receiveMatchNotification", label: "マッチング" },
  { key: "receiveMessageNotification", label: "メッセージ受信" },
  { key: "receiveVideoCallNotification", label: "ビデオ通話受信" },
  { key: "receiveDailyPickupNotification", label: "ピックアップのお知らせ" },
  { key: "receiveAdminNotification", label: "その他（運営からのお知らせ）" },
] as const;

const keys = switches.map(({ key }) => key);

export function NotificationPush() {
  // A setting that is absent counts as on.
  const { positions, setPosition } = useSettingSwitches({
    whenAbsent: tableOf(keys, () => true),
    keysPerSend: "pressed",
  });
  useRefetchMemberOnFocus();

  return (
    <SettingsList
      rows={switches.map(({ key, label }) => switchRow(label, positions[key], (isOn) => setPosition(key, isOn)))}
    />
  );
}
