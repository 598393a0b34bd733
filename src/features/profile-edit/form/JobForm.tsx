/*
 * Draws the work and education part of the profile. Job, company name and qualifications are shown
 * from the record and edited on screens of their own, so they take no `control` and are not
 * changed by unsaved edits here. Graduation and school name are fields of the form and are edited
 * in place. The income row is handed in ready made, which keeps its dialogs and its link to the
 * form out of this section.
 */
import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { Graduation } from "~/api/generated";
import { getJobTextInProfile, getStatusLabelProps } from "~/features/profile/model/profileTexts";
import { NOT_SET } from "~/member/labels/labels";
import { enumToOptions } from "~/member/master/options";
import { Layout } from "~/ui/layout/Layout";
import { PressableRow, RowChevron, RowValue } from "../rows/PressableRow";
import { ProfileItemsWithScreeningBox } from "../rows/ProfileItemsWithScreeningBox";
import { ProfileSectionLabel } from "../rows/ProfileSectionLabel";
import { getProfileItemWithScreeningFirstValue, getProfileItemWithScreeningTypeLabel } from "../texts/profileItemTypes";
import { RequiredChoiceRow, type SectionProps, TextRow } from "./fieldRows";
import { firstFillBadge, type FormOwner } from "./firstFill";

/**
 * Built once at load, as the choices do not depend on the member.
 */
const graduations = enumToOptions(Graduation, "Graduation");

/** Only the editor has an `incomeRow` to hand in. */
export function JobForm({ incomeRow, ...section }: SectionProps & { incomeRow?: ReactNode }) {
  // Without an `incomeRow` nothing is drawn between company and qualifications. An applicant also
  // goes without graduation, because `RequiredChoiceRow` returns null for one, but still gets the
  // other rows.
  return (
    <Layout>
      <ProfileSectionLabel>仕事・学歴</ProfileSectionLabel>
      <JobArea {...section} />
      <CompanyNameArea {...section} />
      {incomeRow}
      <ProfileItemsWithScreeningBox
        title={getProfileItemWithScreeningTypeLabel("Qualification")}
        titleIcon="qualification"
        profileItemWithScreening={section.currentUser.profile.qualificationForMe}
        inputScreenName="QualificationInput"
        isFromRegistration={section.isFromRegistration}
        badge={firstFillBadge(section, "qualificationInput")}
      />
      <RequiredChoiceRow {...section} name="graduation" label="最終学歴" icon="graduation" items={graduations} />
      <TextRow {...section} name="universityName" label="学校名" icon="school" maxLength={30} placeholder="未入力" />
    </Layout>
  );
}

/**
 * The text is made from two parts of the record, the first value of the screened job detail and
 * the name of the job category, which may be missing. The status comes from the screened item
 * alone. The badge asks for "jobDetail", a key of the bonus status and not the name of a form
 * field.
 */
function JobArea(owner: FormOwner) {
  const navigation = useNavigation();
  const { jobDetailForMe, jobCategory } = owner.currentUser.profile;
  const jobText = getJobTextInProfile(getProfileItemWithScreeningFirstValue(jobDetailForMe), jobCategory?.name);
  return (
    <PressableRow
      title="職業"
      icon="company"
      status={getStatusLabelProps(jobDetailForMe)}
      onPress={() => navigation.navigate("JobInfoInput")}
    >
      <RowValue text={jobText} placeholder={NOT_SET} />
      {firstFillBadge(owner, "jobDetail")}
      <RowChevron />
    </PressableRow>
  );
}

/**
 * Works as the job row does, but with a single source: the first value of the screened item gives
 * the text and the same item gives the status.
 */
function CompanyNameArea(owner: FormOwner) {
  const navigation = useNavigation();
  const { companyNameForMe } = owner.currentUser.profile;
  return (
    <PressableRow
      title={getProfileItemWithScreeningTypeLabel("CompanyName")}
      icon="company"
      status={getStatusLabelProps(companyNameForMe)}
      onPress={() => navigation.navigate("CompanyInfoInput")}
    >
      <RowValue text={getProfileItemWithScreeningFirstValue(companyNameForMe)} placeholder={NOT_SET} />
      {firstFillBadge(owner, "companyName")}
      <RowChevron />
    </PressableRow>
  );
}
