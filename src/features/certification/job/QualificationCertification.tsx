/*
 * Shows the form for proving a job with a licence: the papers accepted for the chosen category and
 * a single picture to submit.
 */
import type { RootRouteProp } from "~/core/navigation/routes";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Heading, Note } from "../documents/formPieces";
import { PreviewImagePicker } from "../documents/pictures/PreviewImagePicker";
import { NOTE_FONT_SIZE } from "../intro/fontSizes";
import { QualificationCertificationJobCategories } from "./jobDocuments";
import { JobFormPage, WHOLE_PAPER_NOTE } from "./JobFormPage";
import { useQualificationCertification } from "./useQualificationCertification";

export function QualificationCertification({ route }: { route: RootRouteProp<"QualificationCertification"> }) {
  const jobCategoryId = route.params?.jobCategoryId;
  const { licence, canSubmit, submit } = useQualificationCertification(jobCategoryId);
  // The same table decides on the previous screen whether this form is offered.
  const papers = QualificationCertificationJobCategories[jobCategoryId];

  // Stays undefined for a category without an entry, and JobFormPage then leaves out its head
  // while the picker and the button remain.
  const accepted = papers && (
    <>
      <Heading>{papers}</Heading>
      <Text fontSize={NOTE_FONT_SIZE} fontWeight="300">
        氏名が記載された最新年度のものが対象
      </Text>
    </>
  );
  return (
    <JobFormPage accepted={accepted} canSubmit={canSubmit} onSubmit={submit}>
      <Layout>
        <PreviewImagePicker {...licence} />
        <Note style={{ marginTop: 16 }}>{WHOLE_PAPER_NOTE}</Note>
      </Layout>
    </JobFormPage>
  );
}
