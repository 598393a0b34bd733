/*
 * Draws the self introduction as one pressable block with its screening status, and under it a tip
 * about length. The text and the status come in as props, and a press only calls `onPress`, so
 * nothing is edited or saved here. The caller decides where the press leads.
 */
import type { ScreeningStatus } from "~/api/generated";
import { isSelfIntroductionEmptyOrThan100Char } from "~/features/profile/model/profileTexts";
import { NOT_SET } from "~/member/labels/labels";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { StatusLabel, type StatusLabelProps } from "~/ui/notices/StatusLabel";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { ProfileEditIcon } from "../photos/photoIcons";
import { RowChevron, RowValue } from "../rows/PressableRow";
import { ProfileItemBoxContainer, ruledBelow } from "../rows/ProfileItemBoxContainer";
import { ProfileSectionLabel, SectionHint, SectionTitle } from "../rows/ProfileSectionLabel";
import { ROW_HEIGHT } from "../rows/rowLook";
import { firstFillBadge, type FormOwner } from "./firstFill";

/**
 * `FormOwner` is part of the props because the bonus badge depends on the member's record and on
 * whether an applicant is looking.
 */
type Props = FormOwner & {
  selfIntroduction?: string | null;
  selfIntroductionStatus?: ScreeningStatus;
  onPress(): void;
};

/**
 * A status without an entry gets no label. That covers "None", which stands in when no status is
 * passed.
 */
const statusLabels: Partial<Record<ScreeningStatus, StatusLabelProps>> = {
  Screening: { type: "Waiting", text: "審査中" },
  Failed: { type: "Error", text: "否認" },
};

/** The section of the self introduction. */
export function MyVelmoriaForm(props: Props) {
  // An applicant never gets the tip, whatever the text.
  const isTipDue = !props.isFromRegistration && isSelfIntroductionEmptyOrThan100Char(props.selfIntroduction);
  return (
    <Layout>
      <ProfileSectionLabel isTextOnly={false}>
        <SectionTitle>自己紹介</SectionTitle>
        <SectionHint>趣味・休日の過ごし方や仕事について等、あなたの魅力が伝わる内容を記入してみましょう</SectionHint>
      </ProfileSectionLabel>
      <SelfIntroductionBlock {...props} />
      {isTipDue && <LengthTip />}
    </Layout>
  );
}

/**
 * `owner` collects the remaining props, which hold what the badge needs. The right edge shows
 * either the badge or the chevron. The `NOT_SET` placeholder appears only when both text and badge
 * are missing, so an empty text with a ticket still to earn shows the badge alone.
 */
function SelfIntroductionBlock({ selfIntroduction, selfIntroductionStatus = "None", onPress, ...owner }: Props) {
  const status = statusLabels[selfIntroductionStatus];
  // Line breaks become spaces so that the two lines of preview are not used up by short or empty
  // lines: "a\r\nb" turns into "a b". The optional "\r" keeps a Windows break from leaving a stray
  // character.
  const text = selfIntroduction?.replace(/\r?\n/g, " ") ?? "";
  const badge = firstFillBadge(owner, "selfIntroduction");
  return (
    <Touchable
      aria-label={["自己紹介", status?.text, text || NOT_SET].filter(Boolean).join(" ")}
      onPress={() => onPress()}
    >
      <ProfileItemBoxContainer style={[ruledBelow, { minHeight: ROW_HEIGHT, gap: 8, paddingVertical: 8 }]}>
        {status && <StatusLabel {...status} />}
        <Text fontSize={14} lineHeight={21} numberOfLines={2} style={{ flex: 1 }}>
          {text}
        </Text>
        <Layout flexDirection="row" alignItems="center" gap={3}>
          {!badge && !text && <RowValue placeholder={NOT_SET} />}
          {badge ?? <RowChevron />}
        </Layout>
      </ProfileItemBoxContainer>
    </Touchable>
  );
}

/**
 * Takes no props and holds no condition; the section decides when it is due. `flexShrink` lets the
 * sentence wrap beside the icon instead of running past the edge.
 */
function LengthTip() {
  return (
    <Layout
      mt={12}
      px={12}
      py={8}
      gap={8}
      flexDirection="row"
      alignItems="center"
      borderRadius={8}
      backgroundColor={theme.colors.background.light}
    >
      <ProfileEditIcon />
      <Text fontSize={12} lineHeight={18} style={[brokenByPhrase, { flexShrink: 1 }]}>
        100文字以上設定するとマッチング率が高まる傾向があります
      </Text>
    </Layout>
  );
}
