/*
 * Shows the form for proving an income: the last rejection reason, the accepted papers, the
 * picture areas and the submit button. State and sending live in useIncomeConfirmation. Pressing
 * an area does not open the picture chooser directly but goes through the document guide first.
 */
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { SEVERAL_INCOMES_HELP_URL } from "~/core/settings/webAddresses";
import { Layout } from "~/ui/layout/Layout";
import { BulletText } from "~/ui/notices/BulletText";
import { Link } from "~/ui/press/Link";
import { ImageAreaList } from "../documents/areas/ImageAreaList";
import { FailedReasonBox, FormEnd, FormPage, Frame, Heading, Note } from "../documents/formPieces";
import { HEADING_FONT_SIZE, NOTE_FONT_SIZE } from "../intro/fontSizes";
import { openIncomeDocumentBottomSheet } from "./IncomeDocumentGuide";
import { INCOME_FAILED_REASON_MESSAGES, incomeDocuments } from "./incomeDocuments";
import { useIncomeConfirmation } from "./useIncomeConfirmation";

/**
 * The press handler awaits nothing, so a link that fails to open is reported here instead of
 * becoming an unhandled rejection.
 */
const openHelp = () => openURL(SEVERAL_INCOMES_HELP_URL).catch(reportError);

export function IncomeConfirmation() {
  const { list, failedReason, canSubmit, submit } = useIncomeConfirmation();
  // The area id is kept in the callback, so the chooser opened after the guide fills the area that
  // was pressed. For a new area, list.add() runs first and its result is that id.
  const openGuide = (areaId: string) => openIncomeDocumentBottomSheet(() => list.openChooser(areaId));

  return (
    <FormPage>
      <Layout gap={16}>
        <FailedReasonBox reason={failedReason} messages={INCOME_FAILED_REASON_MESSAGES} />
        <Heading>以下の年収証明書(最新年度)をご提出ください</Heading>
        <Frame>
          {incomeDocuments.map(({ label }) => (
            <BulletText key={label} fontSize={HEADING_FONT_SIZE}>
              {label}
            </BulletText>
          ))}
          <Layout mt={4}>
            <Note>※マイナンバーの記載は隠してご提出ください</Note>
            <Note>
              ※複数提出する場合は
              <Link inline text="こちら" fontSize={NOTE_FONT_SIZE} lineHeight={21} onPress={openHelp} />
              をご参照ください
            </Note>
          </Layout>
        </Frame>
      </Layout>
      <ImageAreaList list={list} gap={12} onEmptyPress={openGuide} onAddPress={() => openGuide(list.add())} />
      <FormEnd label="年収証明書類を提出する" disabled={!canSubmit} onPress={submit} />
    </FormPage>
  );
}
