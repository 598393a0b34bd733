/*
 * Draws the love and marriage part of the profile. Its rows come from a table in which each name
 * serves as form field, bonus item, icon and React key. The payment row follows on its own. All of
 * them are optional, so "None" is a valid answer.
 */
import {
  ChildrenExist,
  FirstDatePaymentPreference,
  HouseWork,
  MarriageHistory,
  MarriageView,
  WantChild,
} from "~/api/generated";
import { enumToOptions } from "~/member/master/options";
import { Layout } from "~/ui/layout/Layout";
import { ProfileSectionLabel } from "../rows/ProfileSectionLabel";
import { ChoiceRow, type SectionProps } from "./fieldRows";

/**
 * The order of the entries is the order on the screen.
 */
const rows = [
  { name: "marriageHistory", label: "結婚歴", items: enumToOptions(MarriageHistory, "MarriageHistory") },
  { name: "marriageView", label: "結婚への意思", items: enumToOptions(MarriageView, "MarriageView") },
  { name: "childrenExist", label: "子どもの有無", items: enumToOptions(ChildrenExist, "ChildrenExist") },
  { name: "wantChild", label: "子どもの希望", items: enumToOptions(WantChild, "WantChild") },
  { name: "houseWork", label: "家事・育児", items: enumToOptions(HouseWork, "HouseWork") },
] as const;

/**
 * Kept out of the table because its icon, "wallet", differs from its field name.
 */
const payments = enumToOptions(FirstDatePaymentPreference, "FirstDatePaymentPreference");

export function LoveForm(section: SectionProps) {
  return (
    <Layout>
      <ProfileSectionLabel>恋愛・結婚</ProfileSectionLabel>
      {rows.map((row) => (
        <ChoiceRow key={row.name} {...section} {...row} icon={row.name} />
      ))}
      <ChoiceRow {...section} name="firstDatePaymentPreference" label="初回デート費用" icon="wallet" items={payments} />
    </Layout>
  );
}
