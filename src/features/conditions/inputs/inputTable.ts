/*
 * Describes each input of the condition as data: its kind, its title and icon, the field it edits
 * and its options. Small builders make the common kinds of entry and let the compiler check a
 * field against its options. The finished table is read by name, and its `atom` tells the reader
 * which control to draw. Options and labels are worked out once, when the module loads.
 */
import { MBTI_OPTIONS, WANT_CHILD_OPTIONS } from "~/features/profile/model/profileAttributes";
import { enumI18n, type EnumName } from "~/member/labels/labels";
import type { Option } from "~/ui/forms/option";
import type { IconName } from "~/ui/icons/iconNames";
import { type PhotoVisibility, prefectureOptions, prefecturesText } from "../model/choices";
import type { Condition, FieldOfType } from "../model/condition";
import type { RangeName } from "../model/ranges";
import type { Heading } from "./TitleRow";

/**
 * Only fields that hold lists of strings. The job categories are numbers and therefore have an
 * atom without a field.
 */
export type ListField = FieldOfType<string[]>;
/**
 * The fields whose list opens on a page. Their names are also sent to that page as
 * `conditionName`, so a field added here must be one that the route accepts.
 */
type PageField = "residencePrefectures" | "birthPrefectures" | "mbtis";
/**
 * What a single tag of the field may stand for, such as one body shape for `bodyShapes`.
 */
type ValueOf<Field extends ListField> = Condition[Field][number];

/**
 * `atom` tells the kinds apart. A new kind needs its own branch in the switch of `ConditionInput`.
 */
export type Input = Heading &
  (
    | { atom: "range"; range: RangeName }
    | { atom: "switch"; field: FieldOfType<boolean> }
    | { atom: "tags"; field: ListField; options: Option<string>[] }
    | { atom: "row"; field: PageField; options: Option<string>[]; textOf(values: string[]): string }
    | { atom: "jobs" }
    | { atom: "photos"; options: Option<PhotoVisibility>[] }
  );

/**
 * Names the range without "From" or "To"; the two fields are derived from it where the input is
 * drawn.
 */
const range = (name: RangeName, title: string, iconName: IconName): Input => ({
  atom: "range",
  range: name,
  title,
  iconName,
});

const flag = (field: FieldOfType<boolean>, title: string, iconName: IconName): Input => ({
  atom: "switch",
  field,
  title,
  iconName,
});

/**
 * `NoInfer` lets the first argument alone decide `Field`, so the options are checked against it. A
 * value that the field does not know, such as a misspelt body shape, then fails to compile.
 */
function tags<Field extends ListField>(
  field: Field,
  title: string,
  iconName: IconName,
  options: Option<NoInfer<ValueOf<Field>>>[],
): Input {
  // The result is the wider `Input`, in which the options are plain strings. The link between
  // field and options is checked at the call and is lost afterwards.
  return { atom: "tags", field, title, iconName, options };
}

/**
 * Both prefecture inputs share options and text and differ only in field, title and icon.
 */
const prefectures = (field: PageField, title: string, iconName: IconName): Input => ({
  atom: "row",
  field,
  title,
  iconName,
  options: prefectureOptions(),
  textOf: prefecturesText,
});

/** The values in the order of their tags, labelled as on a profile. */
const labelled = <const Value extends string>(enumName: EnumName, values: Value[]) =>
  values.map((value) => ({ label: enumI18n(enumName, value), value }));

/**
 * The order of the entries has no effect on the form, where `sectionsOf` sets the order.
 * `satisfies` checks every entry against `Input` but keeps the exact keys, which a type annotation
 * would widen to any string.
 */
export const inputTable = {
  Age: range("age", "年齢", "birthday"),
  ResidencePrefecture: prefectures("residencePrefectures", "居住地", "place"),
  Height: range("height", "身長", "height"),
  BodyShapeInput: tags(
    "bodyShapes",
    "体型",
    "weight",
    labelled("BodyShape", ["Slim", "NearSlim", "Normal", "Glamor", "Muscularity", "NearFat", "Fat"]),
  ),
  BirthPrefecture: prefectures("birthPrefectures", "出身地", "birthPrefecture"),
  HousemateInput: tags(
    "housemates",
    "同居人",
    "housemate",
    labelled("Housemate", ["Alone", "Share", "Pets", "Parent", "Other"]),
  ),
  HolidayInput: tags("holidays", "休日", "holiday", labelled("Holiday", ["Weekend", "Weekday", "Irregular", "Other"])),
  DrinkingInput: tags("drinkings", "お酒", "drinking", labelled("Drinking", ["NoDrinking", "Often", "Sometimes"])),
  SmokingInput: tags(
    "smokings",
    "タバコ",
    "smoking",
    labelled("Smoking", ["NoSmoking", "Cigarette", "ECigarette", "DependsPerson", "CanStop", "Often"]),
  ),
  IncomeInput: range("income", "年収", "income"),
  IsIdentified: flag("isIdentified", "本人確認", "identifyBadge"),
  IsIncomeConfirmed: flag("isIncomeConfirmed", "年収証明", "incomeConfirmBadge"),
  JobCategoryInput: { atom: "jobs", title: "職業", iconName: "jobCategory" },
  IsJobCertified: flag("isJobCertified", "職業証明", "jobCertifyBadge"),
  GraduationInput: tags("graduations", "最終学歴", "university", [
    { label: "大学", value: "University" },
    { label: "大学院", value: "GraduateSchool" },
    { label: "短大", value: "JuniorCollege" },
    { label: "専門学校", value: "TechnicalCollege" },
    { label: "高校", value: "HighSchool" },
    { label: "その他", value: "Other" },
  ]),
  MarriageHistoryInput: tags(
    "marriageHistories",
    "結婚歴",
    "marriageHistory",
    labelled("MarriageHistory", ["Unmarried", "Divorce", "Bereavement"]),
  ),
  MarriageViewInput: tags(
    "marriageViews",
    "結婚への意思",
    "marriageView",
    labelled("MarriageView", ["Now", "FewYears", "GoodPerson", "Talk", "NotThinking"]),
  ),
  ChildrenExistInput: tags(
    "childrenExists",
    "子どもの有無",
    "childrenExist",
    labelled("ChildrenExist", ["No", "Together", "Separated"]),
  ),
  WantChildInput: tags("wantChilds", "子どもの希望", "wantChild", WANT_CHILD_OPTIONS),
  HouseWorkInput: tags(
    "houseWorks",
    "家事・育児",
    "houseWork",
    labelled("HouseWork", ["Positive", "NearPositive", "NearNegative", "Negative"]),
  ),
  FirstDatePaymentPreferenceInput: tags(
    "firstDatePaymentPreferences",
    "初回デート費用",
    "wallet",
    labelled("FirstDatePaymentPreference", [
      "MalePaysAll",
      "MalePaysMore",
      "FemalePaysAll",
      "FemalePaysMore",
      "Split",
      "WhoeverHasMoney",
      "DecideWithPartner",
    ]),
  ),
  ShouldShowApproachedUsers: flag("shouldShowApproachedUsers", "いいね済みのお相手を含める", "approached"),
  CommunicationType: tags(
    "communicationTypes",
    "希望のやりとり",
    "communicationType",
    labelled("CommunicationTypeEnum", ["Message", "Call", "Date"]),
  ),
  HasSelfIntroduction: flag("hasSelfIntroduction", "自己紹介ありのみ表示", "selfIntroduction"),
  HasSubProfileImages: flag("hasSubProfileImages", "サブ写真ありのみ表示", "image"),
  MbtiInput: {
    atom: "row",
    field: "mbtis",
    title: "16タイプ",
    iconName: "mbti",
    options: MBTI_OPTIONS,
    // Shows the values themselves, not their labels. With nothing chosen the joined text is empty,
    // and `ChoiceText` puts `NOT_SPECIFIED` in its place.
    textOf: (types) => types.join(", "),
  },
  ProfileImagePublicSetting: {
    atom: "photos",
    title: "写真公開設定",
    iconName: "eyeOpen",
    options: [
      { label: "公開", value: "All" },
      { label: "マッチング後公開 / 非公開", value: "MatchedOrPrivate" },
    ],
  },
} satisfies Record<string, Input>;

/**
 * Taken from the table's keys, so a section that names an input without an entry does not compile.
 */
export type InputName = keyof typeof inputTable;
