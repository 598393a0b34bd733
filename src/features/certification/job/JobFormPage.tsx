/*
 * Frames both job forms alike: a head with the last rejection reason and accepted papers, the
 * form's own fields, and the submit button.
 */
import type { ReactNode } from "react";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { FailedReasonBox, FormEnd, FormPage, Frame, Heading } from "../documents/formPieces";
import { JOB_FAILED_REASON_MESSAGES } from "./jobDocuments";

export const WHOLE_PAPER_NOTE = "書類の各項目は隠さず、全体を撮影してください";

type Props = {
  /** Which papers count. Without it the page has no head. */
  accepted: ReactNode;
  canSubmit: boolean;
  onSubmit(): void;
  children: ReactNode;
};

export function JobFormPage({ accepted, canSubmit, onSubmit, children }: Props) {
  const { failedReasonForJobCertification } = useCurrentUser();
  // The rejection reason sits inside the head, so it disappears too when accepted is empty. The
  // double negation keeps a falsy node such as 0 from being rendered itself.
  return (
    <FormPage bottomOffset={40}>
      {!!accepted && (
        <Layout gap={16}>
          <FailedReasonBox reason={failedReasonForJobCertification} messages={JOB_FAILED_REASON_MESSAGES} />
          <Heading>以下から職業証明書をご提出ください</Heading>
          <Frame>{accepted}</Frame>
        </Layout>
      )}
      {children}
      <FormEnd label="職業証明書類を提出する" disabled={!canSubmit} onPress={onSubmit} />
    </FormPage>
  );
}
