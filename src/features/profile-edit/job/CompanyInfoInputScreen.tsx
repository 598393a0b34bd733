/*
 * Lets the member edit the company name and choose who can see it. WithOwnRecord supplies the
 * member, from whom useCompanyInfoInputScreen makes the control that both fields share. The form
 * is a component of its own so that this hook runs with a member at hand.
 */
import type { CurrentUser } from "~/api/records";
import { WithOwnRecord } from "~/member/current/WithOwnRecord";
import { RadioSelect } from "~/ui/forms/RadioSelect";
import { Layout } from "~/ui/layout/Layout";
import { InputPage } from "../input-page/InputPage";
import { SectionHint } from "../rows/ProfileSectionLabel";
import { getProfileItemWithScreeningFirstValue } from "../texts/profileItemTypes";
import { companyNameVisibilities } from "./companyNameVisibilities";
import { ScreenedTextField } from "./ScreenedTextField";
import { useCompanyInfoInputScreen } from "./useCompanyInfoInputScreen";

export function CompanyInfoInputScreen() {
  return <WithOwnRecord>{(member) => <CompanyInfoForm member={member} />}</WithOwnRecord>;
}

function CompanyInfoForm({ member }: { member: CurrentUser }) {
  const control = useCompanyInfoInputScreen(member);
  // One item gives the field its starting text and its screening status. While that status is
  // "Screening" the name is drawn as plain text, but the visibility choice below remains an input.
  const item = member.profile.companyNameForMe;
  return (
    <InputPage>
      <Layout gap={8}>
        <ScreenedTextField
          control={control}
          name="companyName"
          label="会社名（所属先）"
          item={item}
          defaultValue={getProfileItemWithScreeningFirstValue(item)}
        />
        <SectionHint>会社名は職業証明時に必要になります</SectionHint>
      </Layout>
      <Layout gap={12}>
        <RadioSelect
          control={control}
          name="companyNamePublicSetting"
          label="会社名（所属先）の公開設定"
          labelStyle={{ fontWeight: "bold" }}
          options={companyNameVisibilities()}
        />
        <SectionHint>公開した方がマッチング率は高い傾向があります</SectionHint>
      </Layout>
    </InputPage>
  );
}
