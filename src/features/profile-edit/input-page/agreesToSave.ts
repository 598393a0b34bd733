import { askInDialog } from "~/ui/overlays/dialog/askInDialog";

/** Tells what a save would bring about. A dialog that closes without a button counts as a no. */
export async function agreesToSave(consequence: { title: string; description: string }) {
  return (await askInDialog({ ...consequence, answers: ["今はやめる", "保存する"] })) === "保存する";
}
