import { StyleSheet } from "react-native";
import type { MatchWithOpponentUser } from "~/api/records";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import appIcon from "../../../../../assets/icon.png";
import { PartnerIcon } from "../../common/PartnerIcon";
import { useOpenPartnerProfile } from "../../common/useOpenPartnerProfile";
import { type ChatRecord, CONCIERGE_USER_ID } from "../../model/chatRecords";
import { isRead } from "../../model/messages";
import { bubbleTimeOf } from "../../model/timeTexts";
import { BlurImageMessageBubble, BlurTextBubble } from "./HiddenBubbles";
import { ImageMessageBubble } from "./ImageMessageBubble";
import { readMarkOf } from "./readMark";
import { ReadStatusAndTimeText } from "./ReadStatusAndTimeText";
import { TextBubble } from "./TextBubble";

type Props = {
  record: ChatRecord;
  match: MatchWithOpponentUser;
  isOwn: boolean;
  isNewestOwn: boolean;
  /** The next record is somebody else's. */
  endsRun: boolean;
};

/** One message: who wrote it, its bubble, and its time on the outer side. */
export function MessageRow({ record, match, isOwn, isNewestOwn, endsRun }: Props) {
  const { currentUser, featureFlags, needsBlurOpponentMessage } = useCurrentUser();
  const mark = readMarkOf({
    isOwn,
    isNewestOwn,
    isRead: !!record.message && isRead(record.message),
    isReadStatusDisplayEnabled: !!currentUser?.isReadStatusDisplayEnabled,
    hasPlanFlag: !!(featureFlags.featureFlagPlatinumPlan || featureFlags.featureFlagLadiesPlan),
  });
  return (
    <Layout
      testID={isOwn ? "OwnMessage" : "ReceivedMessage"}
      mb={endsRun ? 12 : 4}
      style={isOwn ? styles.own : styles.received}
    >
      {!isOwn && <Avatar record={record} match={match} />}
      <Layout style={styles.bubble}>
        <Body record={record} isOwn={isOwn} isHidden={needsBlurOpponentMessage && !isOwn} />
      </Layout>
      <ReadStatusAndTimeText mark={mark} timeText={bubbleTimeOf(record.createdAt)} />
    </Layout>
  );
}

function Body({ record, isOwn, isHidden }: Pick<Props, "record" | "isOwn"> & { isHidden: boolean }) {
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

function Avatar({ record, match }: Pick<Props, "record" | "match">) {
  const openProfile = useOpenPartnerProfile();
  return (
    <Layout mr={4}>
      {record.user._id === CONCIERGE_USER_ID ? (
        <Layout style={styles.operator}>
          <Image
            source={appIcon}
            accessibilityLabel={record.user.name}
            width={20}
            height={20}
            hideLoading
            style={styles.logo}
          />
        </Layout>
      ) : (
        <PartnerIcon
          user={match.opponentUser}
          size={28}
          isInactive={match.isInactive}
          onPress={() => openProfile(match)}
        />
      )}
    </Layout>
  );
}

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
