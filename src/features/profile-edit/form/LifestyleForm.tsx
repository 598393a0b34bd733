/*
 * Draws the lifestyle part of the profile from a table, one optional picker for each entry. A new
 * choice needs only a new entry, as long as its name is a form field, a bonus item and an icon at
 * once.
 */
import { Drinking, Holiday, Housemate, Mbti, Smoking } from "~/api/generated";
import { enumToOptions } from "~/member/master/options";
import { Layout } from "~/ui/layout/Layout";
import { ProfileSectionLabel } from "../rows/ProfileSectionLabel";
import { ChoiceRow, type SectionProps } from "./fieldRows";

/**
 * `as const` keeps the names as literals. As plain strings they would not fit the types of `name`
 * and `icon`.
 */
const rows = [
  { name: "mbti", label: "16タイプ", items: enumToOptions(Mbti, "Mbti") },
  { name: "housemate", label: "同居人", items: enumToOptions(Housemate, "Housemate") },
  { name: "holiday", label: "休日", items: enumToOptions(Holiday, "Holiday") },
  { name: "drinking", label: "お酒", items: enumToOptions(Drinking, "Drinking") },
  { name: "smoking", label: "タバコ", items: enumToOptions(Smoking, "Smoking") },
] as const;

export function LifestyleForm(section: SectionProps) {
  return (
    <Layout>
      <ProfileSectionLabel>ライフスタイル</ProfileSectionLabel>
      {rows.map((row) => (
        <ChoiceRow key={row.name} {...section} {...row} icon={row.name} />
      ))}
    </Layout>
  );
}
