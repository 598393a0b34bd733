/*
 * Lets the member edit the job category and a text about the job. The master data and the member's
 * record are both awaited before the form is drawn. useJobInfoInputScreen supplies the state of
 * both parts.
 */
import type { CurrentUser } from "~/api/records";
import { WithOwnRecord } from "~/member/current/WithOwnRecord";
import { WithMasterData } from "~/member/master/WithMasterData";
import { Layout } from "~/ui/layout/Layout";
import { InputPage } from "../input-page/InputPage";
import { SectionHint } from "../rows/ProfileSectionLabel";
import { getProfileItemWithScreeningFirstValue } from "../texts/profileItemTypes";
import { JobCategoryPicker } from "./JobCategoryPicker";
import { ScreenedTextField } from "./ScreenedTextField";
import { useJobInfoInputScreen } from "./useJobInfoInputScreen";

export function JobInfoInputScreen() {
  return (
    <WithMasterData>
      <WithOwnRecord>{(member) => <JobInfoForm member={member} />}</WithOwnRecord>
    </WithMasterData>
  );
}

function JobInfoForm({ member }: { member: CurrentUser }) {
  // Only the job text is bound through the control here; the category goes in as categoryId and
  // comes back through chooseCategory.
  const { control, sections, categoryId, chooseCategory } = useJobInfoInputScreen(member);
  // The item decides whether the text can be edited now, and also gives its starting value.
  const item = member.profile.jobDetailForMe;
  return (
    <InputPage>
      <JobCategoryPicker label="職業分類" sections={sections} value={categoryId} onChange={chooseCategory} />
      <Layout gap={8}>
        <ScreenedTextField
          control={control}
          name="jobDetail"
          label="職業詳細"
          item={item}
          defaultValue={getProfileItemWithScreeningFirstValue(item)}
        />
        <SectionHint>
          {"会社や職種の詳細についてアピールしたいことを書きましょう\n例) 5大商社、GAFAM、IT企業役員、事業責任者、PR"}
        </SectionHint>
      </Layout>
    </InputPage>
  );
}
