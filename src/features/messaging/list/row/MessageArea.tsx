/*
 * Draws the second line of a match row: an icon or tag, a short text and the time. `MessageArea`
 * gathers the member, the match and the list's flags, and `rowFactsOf` turns them into plain
 * facts. `hasNoConversation` then picks `FirstMessageLabel` or `LatestMessage`, which only lay
 * those facts out. Rules on what may be read or counts as unread belong in `rowFactsOf`.
 */
import { StyleSheet } from "react-native";
import type { ApproachType } from "~/api/generated";
import type { MatchWithOpponentUser } from "~/api/records";
import { useDrawnAt } from "~/core/dates/useDrawnAt";
import { displayedGradeOf } from "~/features/send-like/model/approachTypes";
import { gradeLooks } from "~/features/send-like/model/gradeLooks";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { AppIcon } from "~/ui/icons/AppIcon";
import { BackIcon, HeartIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { rowFactsOf } from "./rowFacts";

const { text, background } = theme.colors;

type Props = { match: MatchWithOpponentUser; hasUserMessage: boolean; isOverTimeLimit: boolean };

/** What was said last, by whom and when. */
export function MessageArea({ match, ...list }: Props) {
  // `needsBlurOpponentMessage` is passed on to `rowFactsOf`, which swaps the text itself, so
  // `preview` can be drawn as it comes.
  const { currentUser, needsBlurOpponentMessage } = useCurrentUser();
  const now = useDrawnAt(match);
  const facts = rowFactsOf(match, { ...list, myId: currentUser?.id, now, needsBlurOpponentMessage });
  return (
    <Layout flex={1} flexDirection="row" alignItems="center">
      <Layout flexDirection="row" alignItems="center" gap={4} style={styles.shrinking}>
        {facts.hasNoConversation ? (
          <FirstMessageLabel approachType={match.approachType} {...facts} />
        ) : (
          <LatestMessage {...facts} />
        )}
      </Layout>
      <Text fontSize={12} color={text.secondary} style={{ flexShrink: 0 }}>
        ・{facts.time}
      </Text>
    </Layout>
  );
}

type Facts = ReturnType<typeof rowFactsOf>;

/**
 * A reminder replaces the words but not the icon: a match with a grade keeps that grade's icon
 * beside "メッセージを送りませんか？". Without a grade the icon is a heart.
 */
function FirstMessageLabel({ approachType, isUnread, needsRemind }: Facts & { approachType: ApproachType }) {
  const grade = displayedGradeOf(approachType);
  const label = grade ? `${gradeLooks[grade].label}マッチング成立` : "メッセージを送りましょう";
  return (
    <>
      <Layout>
        {grade ? <AppIcon icon={gradeLooks[grade].icon} size={14} /> : <HeartIcon size={14} color={text.primary} />}
      </Layout>
      <Text fontSize={14} lineHeight={18} bold={isUnread} numberOfLines={1} style={styles.shrinking}>
        {needsRemind ? "メッセージを送りませんか？" : label}
      </Text>
    </>
  );
}

/**
 * The reply arrow and the "未返信" tag depend on who wrote last. A message whose `userId` is null
 * gets neither, but if it is marked as the system's, its text still takes the primary colour.
 */
function LatestMessage({ isOwnLast, isPartnerLast, isSystemLast, isUnread, preview }: Facts) {
  return (
    <>
      {isOwnLast && (
        <Layout role="img" aria-label="返信済み">
          <BackIcon size={14} color={text.secondary} />
        </Layout>
      )}
      {isPartnerLast && (
        <Layout px={4} borderRadius={4} backgroundColor={background.error}>
          <Text bold fontSize={12} lineHeight={18} color={text.error}>
            未返信
          </Text>
        </Layout>
      )}
      <Text
        fontSize={14}
        color={isSystemLast || isUnread ? text.primary : text.secondary}
        numberOfLines={1}
        style={styles.shrinking}
      >
        {preview}
      </Text>
    </>
  );
}

/**
 * React Native does not shrink flex children by default. The text and the box around it both need
 * this, so that a long preview is cut short and the time, which must not shrink, stays in the row.
 */
const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } });
