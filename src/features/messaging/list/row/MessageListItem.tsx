/*
 * Draws one match as a row with three places to press: the icon, the texts and, if asked for, a
 * pin. `Row` passes the whole match to the handler it was given, so one function can serve each
 * row of a list. `ProfileArea` fills the upper line; the lower one holds `MessageArea` and the
 * unread badge, or in "report" mode a note on partners who have left.
 */
import { memo } from "react";
import { StyleSheet } from "react-native";
import type { MatchWithOpponentUser } from "~/api/records";
import { InactiveIcon } from "~/features/profile/photos/PartnerIcon";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { ProfileIconWithBadge } from "~/features/profile/photos/ProfileIconWithBadge";
import { enumI18n } from "~/member/labels/labels";
import { PinIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Badge } from "~/ui/notices/Badge";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { displayNameOf, hasLeft } from "../../model/matches";
import { MessageArea } from "./MessageArea";

const { colors } = theme;

type Props = {
  match: MatchWithOpponentUser;
  /** The list holds matches in which the member has written: nobody is reminded to. */
  hasUserMessage?: boolean;
  /**
   * An empty string hides the label just as leaving it out does.
   */
  limitTimeLabel?: string;
  /**
   * Hides the unread badge, and `rowFactsOf` no longer treats the message as unread either.
   */
  isOverTimeLimit?: boolean;
  /** "report" only says whether the partner has left. */
  messageAreaMode?: "normal" | "report";
  onPressItem(match: MatchWithOpponentUser): void;
  onPressIcon(match: MatchWithOpponentUser): void;
  /** Without it the row has no pin. */
  onPressPinButton?(match: MatchWithOpponentUser): void;
};

/**
 * The pin is positioned absolutely and comes last, so it lies over the touchable texts and takes
 * presses in its corner. The profile line then keeps 28 free on the right: 20 for the pin icon and
 * 8 for the padding on its left.
 */
function Row(props: Props) {
  const { match, hasUserMessage = true, limitTimeLabel, isOverTimeLimit = false, messageAreaMode = "normal" } = props;
  const { onPressItem, onPressIcon, onPressPinButton } = props;
  // In "report" mode the lower line may hold nothing at all; its fixed height of 32 keeps the
  // upper line in place.
  const isNormal = messageAreaMode === "normal";
  return (
    <Layout testID="MessageListItem" style={styles.row}>
      <ProfileIconForMessageList match={match} onPress={() => onPressIcon(match)} />
      <Touchable onPress={() => onPressItem(match)} style={styles.texts}>
        <Layout pr={onPressPinButton ? 28 : 0}>
          <ProfileArea match={match} limitTimeLabel={limitTimeLabel} />
        </Layout>
        <Layout h={32} flexDirection="row" alignItems="center" gap={4}>
          {isNormal && <MessageArea match={match} hasUserMessage={hasUserMessage} isOverTimeLimit={isOverTimeLimit} />}
          {isNormal && !isOverTimeLimit && match.unreadMessageCount > 0 && <Badge count={match.unreadMessageCount} />}
          {!isNormal && hasLeft(match.opponentUser) && (
            <Text fontSize={14} fontWeight="600" color={colors.text.error}>
              退会済み
            </Text>
          )}
        </Layout>
      </Touchable>
      {onPressPinButton && <PinButtonArea isPinned={match.isFavorited} onPress={() => onPressPinButton(match)} />}
    </Layout>
  );
}

/**
 * One match in any list of matches. By hand: the compiler does not keep the elements of a list. A row is drawn again
 * for another match or another function, so hand in functions that stay the same.
 */
export const MessageListItem = memo(Row);

/**
 * `onPress` goes only to the normal icon, so the profile cannot be opened from here once the
 * partner has left or either side has blocked the other. Pressing the texts still calls
 * `onPressItem`.
 */
function ProfileIconForMessageList({ match, onPress }: { match: MatchWithOpponentUser; onPress(): void }) {
  const user = match.opponentUser;
  if (hasLeft(user) || match.isBlockedByMe || match.isBlockedByOpponent) return <InactiveIcon size={64} />;
  return (
    <ProfileIconWithBadge
      profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
      isPrivate={!!user.isProfileImagePrivate}
      showCertifiedBadge={!!user.isTrustMode}
      onPress={onPress}
    />
  );
}

/**
 * The age must not shrink, while the name and the prefecture may. The name is also held to 45% of
 * the width, so a long one is cut short and leaves room for what follows.
 */
function ProfileArea({ match, limitTimeLabel }: Pick<Props, "match" | "limitTimeLabel">) {
  const { age, profile } = match.opponentUser;
  return (
    <Layout flexDirection="row" alignItems="center" gap={4}>
      <Text bold fontSize={18} numberOfLines={1} style={{ maxWidth: "45%", flexShrink: 1 }}>
        {displayNameOf(match)}
      </Text>
      <Text color={colors.text.secondary} style={{ flexShrink: 0 }}>
        {age}歳
      </Text>
      <Text color={colors.text.secondary} numberOfLines={1} style={{ marginLeft: 4, flexShrink: 1 }}>
        {enumI18n("Prefecture", profile.residencePrefecture)}
      </Text>
      {!!limitTimeLabel && (
        <Layout px={4} py={1} borderRadius={8} backgroundColor={colors.background.light}>
          <Text bold fontSize={14}>
            {limitTimeLabel}
          </Text>
        </Layout>
      )}
    </Layout>
  );
}

/**
 * The label names what a press will do, not the present state: a pinned row reads "ピン留めを外す".
 */
function PinButtonArea({ isPinned, onPress }: { isPinned: boolean; onPress(): void }) {
  return (
    <Touchable aria-label={isPinned ? "ピン留めを外す" : "ピン留めする"} onPress={onPress} style={styles.pin}>
      {isPinned ? (
        <PinIcon size={20} borderColor={colors.icon.primary} bgColor={colors.surface.accent.secondary} />
      ) : (
        <PinIcon size={20} />
      )}
    </Touchable>
  );
}

/**
 * The pin's padding of 8 widens its touch area to 36 around an icon of 20. Taking the same 8 off
 * `right` puts the icon itself, not its padding, at the screen margin. Change the two together,
 * along with the 28 that `Row` keeps free.
 */
const styles = StyleSheet.create({
  row: {
    height: 95,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: SCREEN_PADDING_PX,
    backgroundColor: colors.background.base,
    borderBottomWidth: 0.5,
    borderColor: colors.border.secondary,
  },
  texts: {
    flex: 1,
    alignSelf: "stretch",
    justifyContent: "center",
    paddingTop: 4,
    paddingLeft: 16,
    paddingRight: SCREEN_PADDING_PX,
  },
  pin: { position: "absolute", top: 8, right: SCREEN_PADDING_PX - 8, padding: 8 },
});
