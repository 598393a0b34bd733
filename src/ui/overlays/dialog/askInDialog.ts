import { closeDialog, openDialog } from "./dialogHost";

type Question<Label> = {
  title: string;
  description?: string;
  /** The last one is the bold one. */
  answers: readonly Label[];
};

/** Gives the label that was pressed once the dialog has gone, and nothing when it was closed in another way. */
export function askInDialog<const Label extends string>({ answers, ...texts }: Question<Label>) {
  return new Promise<Label | undefined>((resolve) => {
    let pressed: Label | undefined;
    openDialog({
      ...texts,
      buttons: answers.map((label) => ({
        label,
        style: label === answers.at(-1) && { fontWeight: "bold" },
        onPress() {
          // The other button can still be hit while the dialog fades.
          pressed ??= label;
          closeDialog();
        },
      })),
      onClosed: () => resolve(pressed),
    });
  });
}
