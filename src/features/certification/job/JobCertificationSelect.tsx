/*
 * Lets the member confirm or change the job category and sends them to the matching form.
 * Categories with an entry in QualificationCertificationJobCategories offer a choice between a
 * licence and the workplace, asked in a bottom sheet; the others go straight to the workplace
 * form. The chosen category travels on as a route parameter.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { JobCategoryPicker } from "~/features/profile-edit/job/JobCategoryPicker";
import { WithOwnRecord } from "~/member/current/WithOwnRecord";
import { useMasterData } from "~/member/master/useMasterData";
import { WithMasterData } from "~/member/master/WithMasterData";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { closeBottomSheet, openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { PrimaryButton } from "~/ui/press/Button";
import { ChoiceSheet } from "../documents/ChoiceSheet";
import { Heading, Note } from "../documents/formPieces";
import { useCheckStatus } from "../documents/useCheckStatus";
import { QualificationCertificationJobCategories } from "./jobDocuments";

/**
 * Both are route names taking the same jobCategoryId parameter, which lets one function open
 * either.
 */
type Form = "QualificationCertification" | "CompanyCertification";

function askForMethod(open: (form: Form) => void) {
  // Returns a handler instead of acting at once, so each choice carries its own destination. The
  // sheet is told to close before the navigation, which would otherwise leave it over the new
  // screen.
  const leadingTo = (form: Form) => () => {
    closeBottomSheet();
    open(form);
  };
  const choices = [
    { label: "資格で証明する", caption: "免許証・資格証明書など", onPress: leadingTo("QualificationCertification") },
    { label: "所属先で証明する", caption: "名刺・在職証明書・社員証など", onPress: leadingTo("CompanyCertification") },
  ];
  openBottomSheet({
    snapPoints: [280],
    renderContent: () => <ChoiceSheet title="どちらで証明しますか？" choices={choices} />,
  });
}

export function JobCertificationSelect() {
  useCheckStatus({ status: "jobCertificationStatus", needsIdentity: true });
  // The order of the wrappers gives Choice both the master data and the member's record before it
  // mounts.
  return (
    <WithMasterData>
      <WithOwnRecord>{({ profile }) => <Choice profileCategoryId={profile.jobCategoryId} />}</WithOwnRecord>
    </WithMasterData>
  );
}

function Choice({ profileCategoryId }: { profileCategoryId: number | null | undefined }) {
  const navigation = useNavigation();
  const { jobCategory } = useMasterData();
  // The profile's category is only the starting value: a later change of the record does not
  // overwrite what the member has picked here.
  const [jobCategoryId, setJobCategoryId] = useState(profileCategoryId);

  function goOn() {
    // Mirrors the disabled button and also narrows the type, so the navigation below gets a number
    // and not null or undefined.
    if (!jobCategoryId) return;
    const open = (form: Form) => navigation.navigate(form, { jobCategoryId });
    if (QualificationCertificationJobCategories[jobCategoryId]) askForMethod(open);
    else open("CompanyCertification");
  }

  // The sections are built from the profile's category, not from the current choice, so they do
  // not shift while the member is picking.
  return (
    <ScreenTemplate>
      <Layout pt={24} gap={24}>
        <Heading fontWeight="300">選択中の職種に基づき、職業証明を行います</Heading>
        <Layout>
          <Note>選択中の職種</Note>
          <JobCategoryPicker
            pageTitle="職業証明"
            sections={jobCategory.getJobCategorySections(profileCategoryId)}
            value={jobCategoryId}
            onChange={setJobCategoryId}
          />
          <Note style={{ marginTop: 8 }}>変更するとプロフィールにも反映されます</Note>
        </Layout>
      </Layout>
      <Layout mb={30}>
        <PrimaryButton buttonLabel="書類提出へ進む" disabled={!jobCategoryId} onPress={goOn} />
      </Layout>
    </ScreenTemplate>
  );
}
