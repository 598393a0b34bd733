/*
 * Draws the call screen. A loading overlay fills it until useVideoCall gives a call; CallView then
 * joins through useCallEngine and lays out both videos, the bars and the partner's profile. The
 * engine's state decides which video fills the screen and which are replaced by a picture. Hanging
 * up from the bars or the back button goes through the same hangUp, which asks first.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import type { ResizedProfileImage } from "~/api/records";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { ProfileIcon } from "~/features/profile/photos/ProfileIcon";
import { useScreenKeptOn, VideoView } from "~/platform/outside/videoCall";
import { addBackListener } from "~/platform/window/backButton";
import { VideoMuteIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { useLayout } from "~/ui/layout/useLayout";
import { theme } from "~/ui/theme/colors";
import { LoadingOverLay } from "~/ui/waiting/LoadingOverLay";
import { CallHeader } from "./CallHeader";
import { useCallEngine } from "./useCallEngine";
import { UserProfileModal } from "./UserProfileModal";
import { type ActiveCall, useVideoCall } from "./useVideoCall";
import { MicBadge, VideoCallOverLay } from "./VideoCallOverLay";

const { colors } = theme;

export function VideoCall() {
  // Stands here and not in CallView, so that it also works while the call is being prepared.
  useDetectScreenshot("VideoCall", { blackoutForAndroid: true });
  // Becomes undefined again as soon as the call ends. That removes CallView, and its removal is
  // what leaves the channel.
  const call = useVideoCall();
  return (
    <Layout flex={1} backgroundColor={colors.background.base}>
      {call ? <CallView {...call} /> : <LoadingOverLay />}
    </Layout>
  );
}

function CallView(call: ActiveCall) {
  const { currentUser, partner, partnerId, endsAt, hangUp } = call;
  const controls = useCallEngine(call);
  const { mine, target } = controls;
  const [isProfileOpen, setProfileOpen] = useState(false);
  useScreenKeptOn();

  // Returning true marks the press as handled, so the back button asks about hanging up and does
  // not close the screen by itself.
  useOnFocus(() =>
    addBackListener(() => {
      hangUp();
      return true;
    }),
  );

  // Later siblings lie over earlier ones: the partner, then the member's own picture, then the
  // bars and the profile. Alone, the member fills the screen; once the partner is online, the own
  // picture shrinks to the small frame. User id 0 stands for the member's own video.
  return (
    <>
      {target.isOnline &&
        (target.muteVideo ? (
          <MuteVideoOverlay
            profileImage={getMainProfileImageForDisplay(partner?.resizedProfileImages)}
            isPrivate={!!partner?.isProfileImagePrivate}
          />
        ) : (
          <VideoView userId={partnerId} />
        ))}
      <Layout style={target.isOnline ? styles.smallFrame : StyleSheet.absoluteFill}>
        {mine.muteVideo ? (
          <MuteVideoOverlay
            profileImage={getMainProfileImageForDisplay(currentUser.resizedProfileImages, false)}
            backgroundColor={colors.background.disabled}
          />
        ) : (
          <VideoView userId={0} />
        )}
        {target.isOnline && (
          <Layout position="absolute" right={8} bottom={8}>
            <MicBadge whose="自分" isMuted={mine.muteAudio} />
          </Layout>
        )}
      </Layout>
      <VideoCallOverLay
        {...controls}
        header={<CallHeader partner={partner} endsAt={endsAt} onPressIcon={() => setProfileOpen(true)} />}
        onEndCall={hangUp}
      />
      {partner && <UserProfileModal user={partner} isVisible={isProfileOpen} onClose={() => setProfileOpen(false)} />}
    </>
  );
}

type MuteProps = { profileImage: ResizedProfileImage | undefined; isPrivate?: boolean; backgroundColor?: string };

/** Stands in for a video that is switched off. */
function MuteVideoOverlay({ profileImage, isPrivate, backgroundColor = "rgba(62, 58, 57, 0.1)" }: MuteProps) {
  // The icon takes 55% of the measured width, so one component suits both the full screen and the
  // small frame: 400 wide gives 220, 128 wide gives about 70. While no width is known, 300 is
  // assumed, which gives 165.
  const { width, onLayout } = useLayout();
  return (
    <Layout
      onLayout={onLayout}
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
      style={StyleSheet.absoluteFill}
    >
      {profileImage ? (
        <ProfileIcon profileImage={profileImage} isPrivate={isPrivate} size={0.55 * (width || 300)} />
      ) : (
        <VideoMuteIcon size={40} />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  smallFrame: {
    position: "absolute",
    right: 16,
    bottom: 120,
    width: "32%",
    height: "24%",
    borderRadius: 20,
    overflow: "hidden",
  },
});
