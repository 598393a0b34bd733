/*
 * Lays out a record as icon, bubble and time, and picks the bubble by message type. `Row` reads
 * the member's settings and flags and boils them down to a read mark and `isHidden`, so `Body`
 * needs only the record and two booleans. The list supplies whatever depends on neighbouring
 * records, since a row sees only its own.
 */
import { memo, type ReactElement } from "react";
import { StyleSheet } from "react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import appIcon from "../../../../../assets/icon.png";
import { type ChatRecord, CONCIERGE_USER_ID } from "../../model/chatRecords";
import { isRead } from "../../model/messages";
import { bubbleTimeOf } from "../../model/timeTexts";
import { BlurImageMessageBubble, BlurTextBubble } from "./HiddenBubbles";
import { ImageMessageBubble } from "./ImageMessageBubble";
import { readMarkOf } from "./readMark";
import { ReadStatusAndTimeText } from "./ReadStatusAndTimeText";
import { TextBubble } from "./TextBubble";

/**
 * `memo` compares these one by one by identity, so a prop that is a new object or element at each
 * render would redraw every row each time.
 */
type Props = {
  record: ChatRecord;
  /** One element for all rows. */
  partnerIcon: ReactElement;
  /** Said with the time. */
  writer: string;
  isOwn: boolean;
  /**
   * Turns false on its former holder when a newer own message arrives, so that row is redrawn
   * along with the new one.
   */
  isNewestOwn: boolean;
  /** The next record is somebody else's. */
  endsRun: boolean;
};

function Row({ record, partnerIcon, writer, isOwn, isNewestOwn, endsRun }: Props) {
  const { currentUser, featureFlags, needsBlurOpponentMessage } = useCurrentUser();
  // A record without `message` counts as unread, as there is nothing for `isRead` to look at.
  // Either of the two plan flags is enough for `hasPlanFlag`.
  const mark = readMarkOf({
    isOwn,
    isNewestOwn,
    isRead: !!record.message && isRead(record.message),
    isReadStatusDisplayEnabled: !!currentUser?.isReadStatusDisplayEnabled,
    hasPlanFlag: !!(featureFlags.featureFlagPlatinumPlan || featureFlags.featureFlagLadiesPlan),
  });
  // Own rows run in reverse, so the same order of children puts the time to the left of an own
  // bubble and to the right of a received one. The last row of a run has a gap of 12 below it, the
  // others 4.
  return (
    <Layout
      testID={isOwn ? "OwnMessage" : "ReceivedMessage"}
      mb={endsRun ? 12 : 4}
      style={isOwn ? styles.own : styles.received}
    >
      {!isOwn && <Layout mr={4}>{record.user._id === CONCIERGE_USER_ID ? <OperatorIcon /> : partnerIcon}</Layout>}
      <Layout style={styles.bubble}>
        <Body record={record} isOwn={isOwn} isHidden={needsBlurOpponentMessage && !isOwn} />
      </Layout>
      <ReadStatusAndTimeText mark={mark} writer={writer} timeText={bubbleTimeOf(record.createdAt)} />
    </Layout>
  );
}

/**
 * One message: who wrote it, its bubble, and its time on the outer side. By hand: the compiler does not keep the
 * elements of a list, and a new message is to draw its own bubble, not all.
 */
export const MessageRow = memo(Row);

function Body({ record, isOwn, isHidden }: Pick<Props, "record" | "isOwn"> & { isHidden: boolean }) {
  // The two system types come first and ignore `isHidden`, so they stay readable for a member
  // whose received messages are blurred. A type not named here falls to `default` and is treated
  // as text, blurred when hidden.
  switch (record.type) {
    case "CommunicationOptions":
    case "FirstSystemMessageWhenMatch":
      return <TextBubble record={record} isOwn={isOwn} backgroundColor={theme.colors.background.light} />;
    case "Image":
      return isHidden ? (
        <BlurImageMessageBubble address={record.image} />
      ) : (
        <ImageMessageBubble address={record.image} />
      );
    default:
      return isHidden ? <BlurTextBubble /> : <TextBubble record={record} isOwn={isOwn} />;
  }
}

/**
 * Its outer size of 28 equals that of the partner's icon in the list, so bubbles start at the same
 * distance from the edge with either.
 */
function OperatorIcon() {
  return (
    <Layout style={styles.operator}>
      <Image
        source={appIcon}
        accessibilityLabel="ヴェルモリア公式"
        width={20}
        height={20}
        hideLoading
        style={styles.logo}
      />
    </Layout>
  );
}

/**
 * Aligning to the end keeps the icon and the time at the foot of a tall bubble, in both
 * directions.
 */
const row = { alignItems: "flex-end", gap: 4, paddingHorizontal: 10 } as const;

const styles = StyleSheet.create({
  own: { ...row, flexDirection: "row-reverse" },
  received: { ...row, flexDirection: "row" },
  bubble: { maxWidth: "74%", flexShrink: 1 },
  operator: {
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
    borderWidth: 0.5,
    borderColor: theme.colors.border.primary,
  },
  logo: { borderRadius: 10 },
});
