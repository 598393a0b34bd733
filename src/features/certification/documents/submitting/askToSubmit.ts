import { Keyboard } from "react-native";
import { askInDialog } from "~/ui/overlays/dialog/askInDialog";

export const usualQuestion = {
  title: "こちらの書類で提出をしますか",
  description: "提出前に正しい書類かご確認ください。",
};

export async function askToSubmit(question = usualQuestion) {
  // The overlay does not cover the keyboard, and what is typed from now on would not be sent.
  Keyboard.dismiss();
  return (await askInDialog({ ...question, answers: ["キャンセル", "提出する"] })) === "提出する";
}
