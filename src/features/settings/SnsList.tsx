/*
 * Lists the official accounts as settings rows; a press opens the account's address and logs the
 * press. The kind beside each label is both the key into the addresses and the value that is
 * logged.
 */
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { OFFICIAL_SNS_URLS } from "~/core/settings/webAddresses";
import { useEventLog } from "~/member/analytics/useEventLog";
import { SettingsList } from "./SettingsList";

type SnsKind = keyof typeof OFFICIAL_SNS_URLS;

const accounts: { label: string; snsKind: SnsKind }[] = [
  { label: "公式LINEアカウント", snsKind: "Line" },
  { label: "公式Instagram", snsKind: "Instagram" },
  { label: "公式X", snsKind: "X" },
  { label: "公式Youtubeチャンネル", snsKind: "Youtube" },
];

export function SnsList() {
  const { writeEventLog } = useEventLog();

  function open(snsKind: SnsKind) {
    openURL(OFFICIAL_SNS_URLS[snsKind]).catch(reportError);
    // Not chained to the opening, so the press is logged even when the address fails to open.
    void writeEventLog({ eventName: "ClickOfficialSns", metaData: { snsKind, screenName: "SnsList" } });
  }

  return (
    <SettingsList rows={accounts.map(({ label, snsKind }) => ({ subText: label, onPress: () => open(snsKind) }))} />
  );
}
