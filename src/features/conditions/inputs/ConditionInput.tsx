/*
 * Turns the name of an input into the control that edits it. `inputTable` gives the input's kind,
 * and the switch on `atom` picks a slider, a switch, tags or a row that opens a page. Values are
 * read through `valueOf`, which fills gaps with the defaults, and changes go back through
 * `setValue` under the name of their field. Job categories and photo visibility have branches of
 * their own because their options or values must be converted first.
 */
import { useMasterData } from "~/member/master/useMasterData";
import { Switch } from "~/ui/forms/Switch";
import { shownPhotoVisibilities, storedPhotoVisibilities } from "../model/choices";
import { type Condition, conditionDefault, type ConditionDraft, type ConditionField } from "../model/condition";
import { ConditionSlider } from "./ConditionSlider";
import { ConditionTagSelector } from "./ConditionTagSelector";
import { type Input, type InputName, inputTable, type ListField } from "./inputTable";
import { SelectionRow } from "./SelectionRow";
import { type Heading, TitleRow } from "./TitleRow";
import { useTagPage } from "./useTagPage";

/**
 * Further jobs are reached through the pill after the last tag, which opens the page with the full
 * list.
 */
const SHOWN_JOB_COUNT = 7;

/**
 * The field's name fixes the type of its value, so a switch cannot be given a list.
 */
export type SetConditionValue = <Field extends ConditionField>(field: Field, value: Condition[Field]) => void;

export type ConditionInputProps = {
  formValues: ConditionDraft;
  /** A range calls it twice in a row, for its two ends: the second call must see the first. */
  setValue: SetConditionValue;
  disabled?: boolean;
};

/** One input of a condition. It keeps nothing: it shows `formValues` and hands every change to `setValue`. */
export function ConditionInput({ name, formValues, setValue, disabled }: ConditionInputProps & { name: InputName }) {
  // Widened to `Input` so that the switch below can narrow by `atom`; the table's own type is one
  // exact type for each entry.
  const input: Input = inputTable[name];
  // Only null and undefined fall back to the default. A `false` or an empty list is a choice and
  // is kept.
  const valueOf = <Field extends ConditionField>(field: Field) =>
    (formValues[field] ?? conditionDefault[field]) as Condition[Field];
  // The table has checked each list's options against its field.
  const listOf = (field: ListField) => ({
    values: valueOf(field) as string[],
    // The cast is needed because `field` may be any of the list fields here, and the compiler
    // cannot tell which strings belong to it.
    onChange: (values: string[]) => setValue(field, values as Condition[ListField]),
  });
  // The switch does not take these: `TitleRow` has no `disabled`, so there it goes to the `Switch`
  // itself.
  const shared = { title: input.title, iconName: input.iconName, disabled };

  switch (input.atom) {
    case "range": {
      // A range is stored as two fields: the range "age" gives `ageFrom` and `ageTo`. A new range
      // must follow this naming in the condition.
      const [fromField, toField] = [`${input.range}From`, `${input.range}To`] as const;
      return (
        <ConditionSlider
          {...shared}
          range={input.range}
          ends={[valueOf(fromField), valueOf(toField)]}
          onChange={([from, to]) => {
            setValue(fromField, from);
            setValue(toField, to);
          }}
        />
      );
    }
    case "switch":
      return (
        <TitleRow title={input.title} iconName={input.iconName}>
          <Switch
            accessibilityLabel={input.title}
            disabled={disabled}
            value={valueOf(input.field)}
            onChange={(isOn) => setValue(input.field, isOn)}
          />
        </TitleRow>
      );
    case "tags":
      return <ConditionTagSelector {...shared} {...listOf(input.field)} options={input.options} />;
    case "row":
      return (
        <SelectionRow
          {...shared}
          {...listOf(input.field)}
          conditionName={input.field}
          options={input.options}
          choice={input.textOf(valueOf(input.field))}
        />
      );
    // The ids are numbers, so this list cannot go through `listOf`, which deals in strings.
    case "jobs":
      return (
        <JobCategories
          {...shared}
          values={valueOf("jobCategoryIds")}
          onChange={(ids) => setValue("jobCategoryIds", ids)}
        />
      );
    // The tags do not match the stored values one to one, so they are converted on the way in and
    // back on the way out. Both conversions must stay in step.
    case "photos":
      return (
        <ConditionTagSelector
          {...shared}
          options={input.options}
          values={shownPhotoVisibilities(valueOf("profileImagePublicSettings"))}
          onChange={(shown) => setValue("profileImagePublicSettings", storedPhotoVisibilities(shown))}
        />
      );
  }
}

type JobProps = Heading & { values: number[]; disabled?: boolean; onChange(ids: number[]): void };

/**
 * A component and not a part of the switch, since it calls hooks, and hooks may not depend on
 * which branch is taken.
 */
function JobCategories(props: JobProps) {
  const { jobCategory } = useMasterData();
  const { values, onChange } = props;
  // The chosen ids are passed along with the request for the categories. The full list made here
  // serves both the tags and the page; `ConditionTagSelector` does the shortening.
  const options = jobCategory.getJobCategories(...values).map(({ id, name }) => ({ label: name, value: id }));
  const openPage = useTagPage({ conditionName: "jobCategoryIds", options, values, onChange });
  return <ConditionTagSelector {...props} options={options} maxShowCount={SHOWN_JOB_COUNT} onPressMore={openPage} />;
}
