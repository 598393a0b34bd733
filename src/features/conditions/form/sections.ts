/*
 * Decides which inputs the form shows, under which titles and in which order. Five of the six
 * sections are the same for everyone; the last one depends on the member and the screen.
 */
import type { InputName } from "../inputs/inputTable";

type Section = { title: string; inputs: InputName[]; gap?: number };

/** For a man these need the Platinum plan; a woman finds them among the others. */
export const platinumInputs: InputName[] = ["ProfileImagePublicSetting", "CommunicationType"];

export function sectionsOf(form: { isMan: boolean; isApproachFilterScreen: boolean }): Section[] {
  // Built anew on each call, because `unshift` and `push` change the array in place; a shared one
  // would grow with every draw. For a woman on the search it ends with five names: the approached
  // switch, these two, then the two of `platinumInputs`.
  const others: InputName[] = ["HasSelfIntroduction", "HasSubProfileImages"];
  if (!form.isApproachFilterScreen) others.unshift("ShouldShowApproachedUsers");
  if (!form.isMan) others.push(...platinumInputs);

  return [
    { title: "基本情報", inputs: ["Age", "Height", "BodyShapeInput", "ResidencePrefecture", "BirthPrefecture"] },
    { title: "認証", inputs: ["IsIdentified", "IsIncomeConfirmed", "IsJobCertified"], gap: 16 },
    { title: "仕事・学歴", inputs: ["JobCategoryInput", "IncomeInput", "GraduationInput"] },
    {
      title: "ライフスタイル",
      inputs: ["MbtiInput", "HousemateInput", "HolidayInput", "DrinkingInput", "SmokingInput"],
    },
    {
      title: "恋愛・結婚",
      inputs: [
        "MarriageHistoryInput",
        "MarriageViewInput",
        "ChildrenExistInput",
        "WantChildInput",
        "HouseWorkInput",
        "FirstDatePaymentPreferenceInput",
      ],
    },
    { title: "その他", inputs: others, gap: 16 },
  ];
}
