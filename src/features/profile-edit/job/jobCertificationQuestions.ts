// A job certification holds for one category and one company, so a certified member is asked before changing either.
import { agreesToSave } from "../input-page/agreesToSave";

const description = "再度提出すると、職業証明バッジの付与が反映されます";

export const agreesToChangeJobCategory = () =>
  agreesToSave({ title: "職業分類を変更すると、職業証明が再度必要になります", description });

export const agreesToChangeCompanyName = () =>
  agreesToSave({ title: "会社名を変更すると、職業証明が再度必要になります", description });
