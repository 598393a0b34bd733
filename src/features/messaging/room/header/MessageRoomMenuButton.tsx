/*
 * Draws a room's menu button and opens an action sheet from which the member can change the
 * favourite, edit the nickname, or block or report the partner. The sheet is built at each press
 * from the match of that moment. Blocking takes a detour through state: its success sets
 * isBlocked, and that is what makes the room give way to the message list.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import type { MatchWithOpponentUser } from "~/api/records";
import { openTab } from "~/core/navigation/go";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { useBlockUsecase } from "~/member/blocking/useBlockUsecase";
import { MenuIcon } from "~/ui/icons/plain";
import { openActionSheet } from "~/ui/overlays/actionSheet";
import { CircleButton } from "~/ui/press/Button";
import { useToggleFavoriteUsecase } from "../../common/useToggleFavoriteUsecase";

export function MessageRoomMenuButton({ match }: { match: MatchWithOpponentUser }) {
  const navigation = useNavigation();
  const { blockUser, loading } = useBlockUsecase();
  const [isBlocked, setBlocked] = useState(false);
  useLeaveWhen(isBlocked, () => openTab("MessageList"));
  const { toggleFavorite, withAskedPin } = useToggleFavoriteUsecase();

  function openMenu() {
    // While a block is under way the button does nothing, so that a second one cannot be started
    // from a new sheet.
    if (loading) return;
    // The label and the toggle use this same value, so the press does what the label said even if
    // the match changes while the sheet is open.
    const shown = withAskedPin(match);
    const { id: matchId, opponentUser: targetUser } = match;
    // An empty nickname becomes null as well, so the edit screen has one form of "none" to deal
    // with.
    const nickname = match.assignedNickname || null;
    openActionSheet([
      {
        label: shown.isFavorited ? "お気に入りから削除する" : "お気に入りに追加する",
        onPress: () => toggleFavorite(shown),
      },
      {
        label: "ニックネームを編集する",
        onPress: () => navigation.navigate("MatchUserNicknameEdit", { targetUser, matchId, nickname }),
      },
      {
        label: "ブロックする",
        isDestructive: true,
        onPress: () => blockUser({ targetUserId: targetUser.id, onBlocked: () => setBlocked(true) }),
      },
      {
        label: "通報する",
        isDestructive: true,
        onPress: () => navigation.navigate("ReportUser", { targetUser, isInactive: !!match.isInactive }),
      },
    ]);
  }

  return (
    <CircleButton aria-label="メニュー" size={32} hitSlop={4} backgroundColor="transparent" onPress={openMenu}>
      <MenuIcon size={20} />
    </CircleButton>
  );
}
