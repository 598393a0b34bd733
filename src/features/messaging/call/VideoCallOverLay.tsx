/*
 * Lays the controls of a call over its videos: a top bar with the close button, the given header
 * and the partner's microphone badge, and a bottom bar with the switches and the end button. It
 * holds no state of its own. What it shows comes from useCallEngine through the caller, and a
 * press goes back there through toggle. The close button and the end button both call onEndCall.
 * The close button and the badge are also used by the other views of the call.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ComponentType, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { IconProps } from "~/ui/icons/iconProps";
import {
  CloseIcon,
  HungUpIcon,
  MicIcon,
  MicMuteIcon,
  SpeakerIcon,
  SpeakerMuteIcon,
  VideoIcon,
  VideoMuteIcon,
} from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { CircleButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import type { CallControls } from "./useCallEngine";

const { colors } = theme;

type Props = CallControls & { header: ReactNode; onEndCall(): void };

/** The two bars over the videos. Each icon shows how things are, and its label says what a press does. */
export function VideoCallOverLay({ mine, target, isSpeakerAvailable, toggle, header, onEndCall }: Props) {
  // The insets keep the controls clear of the screen's edges. A bottom inset of 34 gives a padding
  // of 54, while the gradient itself still reaches the edge. In the top bar, the slot of width 32
  // stays even when the partner is offline, so the header doesn't move when the badge appears.
  const insets = useSafeAreaInsets();
  return (
    <>
      <Layout style={[styles.topBar, { top: insets.top + 8 }]}>
        <RoundCloseButton onPress={onEndCall} />
        {header}
        <Layout w={32}>{target.isOnline && <MicBadge whose="お相手" isMuted={target.muteAudio} />}</Layout>
      </Layout>
      <LinearGradient
        colors={["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.5)", "rgba(0, 0, 0, 0.8)"]}
        style={[styles.bottomBar, { paddingBottom: insets.bottom + 20 }]}
      >
        <Control
          label="マイク"
          isOn={!mine.muteAudio}
          icons={[MicIcon, MicMuteIcon]}
          onPress={() => toggle("muteAudio")}
        />
        <Control
          label="カメラ"
          isOn={!mine.muteVideo}
          icons={[VideoIcon, VideoMuteIcon]}
          onPress={() => toggle("muteVideo")}
        />
        {isSpeakerAvailable && (
          <Control
            label="スピーカー"
            isOn={mine.isSpeakerUsed}
            icons={[SpeakerIcon, SpeakerMuteIcon]}
            onPress={() => toggle("isSpeakerUsed")}
          />
        )}
        <CircleButton aria-label="通話を終了" size={64} backgroundColor={colors.text.error} onPress={onEndCall}>
          <HungUpIcon size={32} color={colors.white} />
        </CircleButton>
      </LinearGradient>
    </>
  );
}

type Icon = ComponentType<IconProps>;

/**
 * The icons go in the order on, off. isOn means that the device works, so the mute flags are
 * negated before they are passed in, while isSpeakerUsed goes in as it is.
 */
type ControlProps = { label: string; isOn: boolean; icons: [on: Icon, off: Icon]; onPress(): void };

function Control({ label, isOn, icons: [On, Off], onPress }: ControlProps) {
  // The capital letter matters: JSX would take a lower-case name for a built-in element. With isOn
  // true, マイク shows the first icon and is labelled マイクをオフにする.
  const Shown = isOn ? On : Off;
  return (
    <CircleButton
      aria-label={`${label}を${isOn ? "オフ" : "オン"}にする`}
      size={64}
      backgroundColor={colors.white}
      onPress={onPress}
    >
      <Shown size={28} color={colors.black} />
    </CircleButton>
  );
}

/**
 * The hitSlop widens the touch area by 8 on each side, from 32 to 48.
 */
export function RoundCloseButton({ onPress }: { onPress(): void }) {
  return (
    <CircleButton
      aria-label="閉じる"
      size={32}
      hitSlop={8}
      backgroundColor={colors.background.overlay}
      onPress={onPress}
    >
      <CloseIcon size={18} color={colors.white} />
    </CircleButton>
  );
}

/**
 * One accessible element with a spoken label, since the icon alone would tell a screen reader
 * nothing. A muted partner reads as お相手のマイクはオフ.
 */
export function MicBadge({ whose, isMuted }: { whose: string; isMuted: boolean }) {
  const Shown = isMuted ? MicMuteIcon : MicIcon;
  return (
    <Layout accessible role="img" aria-label={`${whose}のマイクは${isMuted ? "オフ" : "オン"}`} style={styles.badge}>
      <Shown size={18} color={colors.white} />
    </Layout>
  );
}

/**
 * Without "as const", values such as "absolute" would widen to string and no longer fit the style
 * types. The top offset is missing here because it depends on the insets and is added when
 * drawing.
 */
const bar = { position: "absolute", left: 0, right: 0, flexDirection: "row", alignItems: "center" } as const;

const styles = StyleSheet.create({
  topBar: { ...bar, justifyContent: "space-between", gap: 12, paddingHorizontal: 16 },
  bottomBar: { ...bar, bottom: 0, justifyContent: "space-evenly", paddingTop: 32 },
  badge: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: colors.background.overlay,
  },
});
