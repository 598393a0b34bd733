/*
 * Draws the round button that leads from a match to its video call. A press checks what the member
 * may do, asks for confirmation and then opens the call screen with the match's id; joining is
 * left to that screen.
 */
import { useNavigation } from "@react-navigation/native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { TelIcon } from "~/ui/icons/plain";
import { askToConfirm } from "~/ui/overlays/alerts";
import { CircleButton } from "~/ui/press/Button";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { theme } from "~/ui/theme/colors";
import { useLockedDialogs } from "../common/useLockedDialogs";

const { colors } = theme;

export function VideoCallButton({ matchId, disabled }: { matchId: number; disabled: boolean }) {
  const navigation = useNavigation();
  const { isIdentified, isPaidContentsAvailable } = useCurrentUser();
  const { showCallUnavailableDialog } = useLockedDialogs();

  const call = useOneAtATime(async () => {
    // Either lack ends the press here, with a dialog about what is missing and no question about
    // calling.
    if (!isIdentified || !isPaidContentsAvailable) return showCallUnavailableDialog();
    // The message promises a start with the camera off. The initial muteVideo in useCallEngine
    // keeps that promise, so change the two together.
    const isWanted = await askToConfirm({ title: "通話を開始しますか？", message: "ビデオOFFの状態から始まります" });
    if (isWanted) navigation.navigate("VideoCall", { matchId });
  });

  return (
    <CircleButton
      aria-label="ビデオ通話"
      size={32}
      hitSlop={4}
      backgroundColor={colors.background.primary}
      borderWidth={1}
      borderColor={colors.border.secondary}
      disabledBorderColor={colors.border.secondary}
      disabled={disabled}
      onPress={() => call.run()}
    >
      <TelIcon size={20} color={colors.white} />
    </CircleButton>
  );
}
