/*
 * Lays a transparent touch layer over the countdown and a locked MessageInput. The layer is drawn
 * last and fills the whole, so it receives the presses and opens the dialog from useLockedDialogs.
 */
import { StyleSheet } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { Touchable } from "~/ui/press/Touchable";
import { useLockedDialogs } from "../../common/useLockedDialogs";
import { type Limit, MatchLimitPopup } from "./MatchLimitPopup";
import { MessageInput } from "./MessageInput";

/** Looks like the composer, and answers every press with what the member lacks. */
export function LockedComposer({ matchId, limit }: { matchId: number; limit: Limit }) {
  const { showMessageUnavailableDialog: explain } = useLockedDialogs();
  // The covered input is hidden from screen readers, which would otherwise offer a field that
  // cannot be edited; they meet the labelled layer instead.
  return (
    <Layout>
      <MatchLimitPopup {...limit} />
      <Layout aria-hidden>
        <MessageInput matchId={matchId} isLocked onSend={explain} onPressImageAction={explain} />
      </Layout>
      <Touchable aria-label="メッセージを入力" onPress={explain} style={StyleSheet.absoluteFill} />
    </Layout>
  );
}
