import { FullWindowNotice } from "./FullWindowNotice";

export function MaintenanceScreen() {
  return (
    <FullWindowNotice
      title="メンテナンス中..."
      text={"ただいまシステムメンテナンス中です。\n残り数分で終了予定ですので、しばらくお待ちください。"}
    />
  );
}
