// What is left to a member when the app can neither start nor draw.
import { restartApp } from "~/platform/device/restart";

export const restartAdvice =
  "通信環境をご確認の上、アプリを再起動してください。\n問題が解決しない場合はサポートまでご連絡ください。";

export const restart = () => restartApp().catch(() => {});
