/*
 * Shows which identity papers are accepted. The row of four pictures serves both the form, where
 * it stands in a frame with the papers that are not accepted, and the camera's card guide, which
 * draws it smaller than its band and in white.
 */
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import licence from "../../../../assets/images/illust_drive.webp";
import myNumberCard from "../../../../assets/images/illust_mynumber.webp";
import passport from "../../../../assets/images/illust_passport.webp";
import residenceCard from "../../../../assets/images/illust_residence_card.webp";
import { Document, Frame, Heading, Note } from "../documents/formPieces";

/**
 * The label is also the React key in the row, so no two papers may share one.
 */
const papers = [
  { source: licence, label: "運転免許証" },
  { source: passport, label: "パスポート" },
  { source: myNumberCard, label: "マイナンバー" },
  { source: residenceCard, label: "在留カード" },
];

/** The four papers that prove an identity, side by side. */
export function PaperRow(look: { width: number; color?: string }) {
  // The caller's `look` is the same for all four; it comes last and would win over a paper's own
  // fields.
  return (
    <Layout w="100%" flexDirection="row" justifyContent="space-around">
      {papers.map((paper) => (
        <Document key={paper.label} {...paper} {...look} />
      ))}
    </Layout>
  );
}

export function AvailableOfficialCertificates() {
  return (
    <Layout gap={24}>
      <Heading>以下の中から公的証明書をご提出ください</Heading>
      <Frame>
        <Text fontSize={14} fontWeight="600" style={{ backgroundColor: theme.colors.background.base }}>
          使用できる公的証明書
        </Text>
        <PaperRow width={64} />
        {/* The browser would take the middle of this word for the end of a phrase. */}
        <Note>{"マイナンバー通知カード、年金手帳、障\u2060が\u2060い\u2060者手帳、学生証は使用できません"}</Note>
      </Frame>
    </Layout>
  );
}
