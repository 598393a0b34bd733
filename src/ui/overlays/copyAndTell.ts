import { setStringAsync } from "expo-clipboard";
import { showAlertDialog } from "./alerts";

/** A browser can refuse the clipboard. */
export async function copyAndTell(text: string) {
  const isCopied = await setStringAsync(text).catch(() => false);
  showAlertDialog(isCopied ? "コピーしました" : "コピーできませんでした");
}
