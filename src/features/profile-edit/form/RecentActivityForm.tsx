/*
 * Draws the recent activity part of the profile, one free text row of up to 100 characters for
 * each entry of a table.
 */
import { Layout } from "~/ui/layout/Layout";
import { ProfileSectionLabel } from "../rows/ProfileSectionLabel";
import { type SectionProps, TextRow } from "./fieldRows";

/**
 * Each name is at once form field, bonus item, icon and key, which `as const` lets the compiler
 * check.
 */
const rows = [
  { name: "recentVisitedTown", label: "行った街" },
  { name: "recentDeliciousFood", label: "食事" },
  { name: "recentViewedMovie", label: "映画/ドラマ" },
  { name: "recentPurchasedItem", label: "購入したもの" },
  { name: "recentFavorite", label: "推し" },
] as const;

export function RecentActivityForm(section: SectionProps) {
  return (
    <Layout>
      <ProfileSectionLabel>近況</ProfileSectionLabel>
      {rows.map(({ name, label }) => (
        <TextRow key={name} {...section} name={name} label={label} icon={name} maxLength={100} />
      ))}
    </Layout>
  );
}
