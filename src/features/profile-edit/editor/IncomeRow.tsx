/*
 * Draws the income picker of the editor. The handler from `useIncomeEdit` runs before the picker
 * starts to edit, and `onRestored` goes through to the same hook, so that the form can drop its
 * own income edit.
 */
import { IncomeEnum } from "~/api/generated";
import { enumToOptions } from "~/member/master/options";
import { Picker } from "~/ui/forms/Picker";
import { StatusLabel } from "~/ui/notices/StatusLabel";
import { mustBeChosen, type SectionProps } from "../form/fieldRows";
import { declaredIncomeOf } from "../form/startingProfile";
import { rowLook } from "../rows/rowLook";
import { useIncomeEdit } from "../save/useIncomeEdit";

const incomes = enumToOptions(IncomeEnum, "Income");

export function IncomeRow({ control, currentUser, onRestored }: SectionProps & { onRestored(): void }) {
  // A man has to choose, so `excludeNone` is set for him and "None" breaks the rule; otherwise no
  // rule applies.
  const isMan = currentUser.gender === "Man";
  const { statusLabel, onPressIncome } = useIncomeEdit(currentUser, onRestored);
  return (
    <Picker
      {...rowLook("年収", "income")}
      control={control}
      name="income"
      rules={isMan ? mustBeChosen : undefined}
      items={incomes}
      excludeNone={isMan}
      defaultValue={declaredIncomeOf(currentUser)}
      renderLeftValue={statusLabel && <StatusLabel {...statusLabel} />}
      onBeforeStartEdit={onPressIncome}
    />
  );
}
