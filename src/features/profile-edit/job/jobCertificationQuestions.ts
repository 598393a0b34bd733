// A job certification holds for one category and one company, so a certified member is asked before changing either.
import { askInDialog } from "~/ui/overlays/askInDialog";

const askingFirst = (title: string) => async (onOk: () => Promise<void>) => {
  const description = "再度提出すると、職業証明バッジの付与が反映されます";
  const answer = await askInDialog({ title, description, answers: ["今はやめる", "保存する"] });
  if (answer === "保存する") await onOk();
};

export const showJobCategoryChangeConfirmDialog = askingFirst("職業分類を変更すると、職業証明が再度必要になります");

export const showCompanyNameChangeConfirmDialog = askingFirst("会社名を変更すると、職業証明が再度必要になります");
