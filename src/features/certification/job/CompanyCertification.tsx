/*
 * Shows the form for proving a job through the workplace: pictures of the paper, the company name
 * and whether that name is public. The outer component checks the status and waits for the
 * member's record; the inner one then holds the form state. The surrounding page, with its
 * rejection message and submit button, comes from JobFormPage.
 */
import type { CurrentUser } from "~/api/records";
import type { RootRouteProp } from "~/core/navigation/routes";
import { companyNameVisibilities } from "~/features/profile-edit/job/companyNameVisibilities";
import { WithOwnRecord } from "~/member/current/WithOwnRecord";
import { RadioSelect } from "~/ui/forms/RadioSelect";
import { TextInput } from "~/ui/forms/TextInput";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BulletText } from "~/ui/notices/BulletText";
import { theme } from "~/ui/theme/colors";
import businessCard from "../../../../assets/images/company-certification/business_card.webp";
import employeeCard from "../../../../assets/images/company-certification/employee_card.webp";
import employmentCertificate from "../../../../assets/images/company-certification/employment_certificate.webp";
import registerExtract from "../../../../assets/images/company-certification/register_extract.webp";
import withholdingSlip from "../../../../assets/images/company-certification/withholding_slip.webp";
import { ImageAreaList } from "../documents/areas/ImageAreaList";
import { Document, Note } from "../documents/formPieces";
import { notBlank } from "../documents/NameFields";
import { useCheckStatus } from "../documents/useCheckStatus";
import { NOTE_FONT_SIZE } from "../intro/fontSizes";
import { JobFormPage, WHOLE_PAPER_NOTE } from "./JobFormPage";
import { useCompanyCertification } from "./useCompanyCertification";

/**
 * Looks like the notes around it, but goes to BulletText, which takes its style as separate props.
 */
const bullet = { fontSize: NOTE_FONT_SIZE, color: theme.colors.text.secondary, style: brokenByPhrase };

export function CompanyCertification({ route }: { route: RootRouteProp<"CompanyCertification"> }) {
  // The category chosen on the previous screen arrives as a route parameter. The optional chaining
  // covers a route opened without parameters, which would otherwise throw here.
  const jobCategoryId = route.params?.jobCategoryId;
  // Runs outside WithOwnRecord, so the check does not depend on the record being there. A missing
  // category is passed as lacksParams, since the form cannot be submitted for an unknown job.
  useCheckStatus({ status: "jobCertificationStatus", needsIdentity: true, lacksParams: !jobCategoryId });
  return <WithOwnRecord>{(member) => <Form member={member} jobCategoryId={jobCategoryId} />}</WithOwnRecord>;
}

/**
 * Kept as a component of its own because useCompanyCertification needs the member, and a hook may
 * not be called inside the render callback above.
 */
function Form({ member, jobCategoryId }: { member: CurrentUser; jobCategoryId: number }) {
  const { list, control, canSubmit, submit } = useCompanyCertification(member, jobCategoryId);
  // Unlike the income form, areas open the chooser directly and no guide comes between. Both
  // fields write to the same control, so their names must match the form values in
  // useCompanyCertification. The company name must not be blank and stops at 30 characters.
  return (
    <JobFormPage accepted={<UsableDocuments />} canSubmit={canSubmit} onSubmit={submit}>
      <Layout gap={16}>
        <ImageAreaList list={list} gap={16} onEmptyPress={list.openChooser} onAddPress={list.add} />
        <Layout gap={4}>
          <BulletText {...bullet}>{WHOLE_PAPER_NOTE}</BulletText>
          <BulletText {...bullet}>書類にマイナンバーの記載がある場合は、塗りつぶす等して隠してください</BulletText>
        </Layout>
      </Layout>
      <Layout gap={8}>
        <TextInput
          control={control}
          name="companyName"
          rules={notBlank}
          label="会社名（所属先）"
          required
          placeholder="会社名（所属先）"
          maxLength={30}
        />
        <Note>提出する書類に記載の会社名と一致している必要があります</Note>
      </Layout>
      <Layout gap={12}>
        <RadioSelect
          control={control}
          name="companyNamePublicSetting"
          label="会社名（所属先）の公開設定"
          labelStyle={{ fontWeight: "bold" }}
          required
          options={companyNameVisibilities()}
        />
        <Note>公開した方がマッチング率は高い傾向があります</Note>
      </Layout>
    </JobFormPage>
  );
}

/**
 * Two fixed rows, three papers and then two, rather than wrapping, so the second row stays centred
 * under the first.
 */
function UsableDocuments() {
  return (
    <>
      <Text fontSize={14} fontWeight="600">
        使用できる職業証明書
      </Text>
      <Layout py={8} gap={12}>
        <Layout flexDirection="row" justifyContent="center" gap={16}>
          <Document source={businessCard} label="名刺" />
          <Document source={employeeCard} label="社員証" />
          <Document source={withholdingSlip} label="源泉徴収書" />
        </Layout>
        <Layout flexDirection="row" justifyContent="center" gap={16}>
          <Document source={employmentCertificate} label="在籍証明書" />
          <Document source={registerExtract} label="登記簿謄本" />
        </Layout>
      </Layout>
      <Text fontSize={NOTE_FONT_SIZE} fontWeight="300">
        氏名・所属先が記載された最新年度のものが対象
      </Text>
    </>
  );
}
