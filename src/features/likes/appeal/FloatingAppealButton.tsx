/*
 * Draws the floating button that opens the appeal sheet. The outer component settles who gets it
 * before the inner one mounts, so the appeal is read only for a man with the feature flag. The
 * inner one follows the running appeal in the cache: while it runs, the button is a wide one with
 * a countdown, otherwise a round one with at most one bubble above it. Both shapes press the same
 * opener, which asks the server again before the sheet comes up.
 */
import { StyleSheet } from "react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { AppealIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import { CountDownTimer } from "~/ui/sale-banner/CountDownTimer";
import { theme } from "~/ui/theme/colors";
import twoFreeLabel from "../../../../assets/icons/label/2-free-appeal-badge.webp";
import freeLabel from "../../../../assets/icons/label/free-appeal.webp";
import campaignBubble from "../../../../assets/images/appeal/appeal-campaign.webp";
import campaignStrip from "../../../../assets/images/appeal/appeal-campaign2.webp";
import { countOf, useFreeAppeals, useRunningAppeal } from "./appealReads";
import { APPEAL_DURATION_MS } from "./appealTerms";
import { useOpenAppeal } from "./useOpenAppeal";

const ICON_SIZE = 28;

/** Floats at the lower right of its parent, for the men to whom the appeal is offered. */
export function FloatingAppealButton() {
  const { isMan, featureFlags } = useCurrentUser();
  if (!isMan || !featureFlags.featureFlagAppeal) return null;
  return <AppealButton isCampaign={!!featureFlags.featureFlagGWAppealEffectUp2026} />;
}

/**
 * The hooks stand above the return for an automatic appeal, because React needs the same hooks in
 * the same order at every render. During such an appeal nothing is drawn, neither countdown nor
 * button.
 */
function AppealButton({ isCampaign }: { isCampaign: boolean }) {
  const appeal = useRunningAppeal();
  // The count is 0, 1 or 2, one for each flag in FreeAppeals. There is a bubble for 1 and for 2,
  // and a campaign takes the place of both. A further kind of free appeal would need a picture for
  // 3.
  const freeCount = countOf(useFreeAppeals());
  const openAppeal = useOpenAppeal();
  if (appeal?.isAutoAppeal) return null;

  return (
    <Layout style={styles.floating}>
      {appeal ? (
        <>
          <Touchable style={[styles.button, styles.running]} onPress={openAppeal}>
            <AppealIcon size={ICON_SIZE} />
            <TimeLeft endedAt={Number(appeal.endedAt)} />
          </Touchable>
          {isCampaign && (
            <Image source={campaignStrip} accessibilityLabel="キャンペーン中" width={68} height={14} hideLoading />
          )}
        </>
      ) : (
        <>
          <Touchable aria-label="アピール" style={[styles.button, styles.round]} onPress={openAppeal}>
            <AppealIcon size={ICON_SIZE} />
          </Touchable>
          {isCampaign && <Bubble picture={campaignBubble} says="キャンペーン実施中" />}
          {!isCampaign && freeCount === 1 && <Bubble picture={freeLabel} says="無料" />}
          {!isCampaign && freeCount === 2 && <Bubble picture={twoFreeLabel} says="無料×2" />}
        </>
      )}
    </Layout>
  );
}

/**
 * The end is in milliseconds since the epoch, the form that useRunningAppeal compares with
 * Date.now(). The cap of 3,599,999 ms is 59 minutes and 59 seconds, the most that minutes and
 * seconds can show without an hour.
 */
function TimeLeft({ endedAt }: { endedAt: number }) {
  return (
    <Layout alignItems="center">
      <Text bold fontSize={12} color="#D0A841">
        アピール中
      </Text>
      <CountDownTimer
        endTime={endedAt}
        displayFormat="MS"
        // With the phone's clock behind, a full hour and more would read as a few minutes.
        atMostMs={APPEAL_DURATION_MS - 1}
        prefixProps={{ text: "あと" }}
        backgroundColor="transparent"
        px={0}
      />
    </Layout>
  );
}

/**
 * The words are drawn into the picture, so they are repeated as its label for screen readers.
 */
function Bubble({ picture, says }: { picture: PictureSource; says: string }) {
  return (
    <Layout style={styles.bubble}>
      <Image source={picture} accessibilityLabel={says} width={60} height={40} hideLoading />
    </Layout>
  );
}

/**
 * The bubble starts 30 above the box and is 40 high, so it covers the top 10 of the button;
 * without pointerEvents "none" it would take the presses there. The box hangs on its right edge,
 * so the wider running shape grows to the left.
 */
const styles = StyleSheet.create({
  floating: { position: "absolute", right: 14, bottom: 12, alignItems: "center", gap: 2, zIndex: 1 },
  button: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: theme.colors.white,
    boxShadow: "0 2px 8px rgba(62, 58, 57, 0.3)",
  },
  round: { width: 56, height: 56, borderRadius: 28 },
  running: { flexDirection: "row", gap: 8, height: 56, paddingHorizontal: 12, borderRadius: 12 },
  bubble: { position: "absolute", top: -30, pointerEvents: "none" },
});
