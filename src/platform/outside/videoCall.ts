import { useKeepAwake } from "expo-keep-awake";
import { createElement, type ReactElement } from "react";
import { PermissionsAndroid, Platform, StyleSheet } from "react-native";
import {
  ChannelProfileType,
  ClientRoleType,
  ConnectionStateType,
  createAgoraRtcEngine,
  type IRtcEngineEventHandler,
  RemoteVideoState,
  RtcTextureView,
} from "react-native-agora";

type RtcProps = { appId: string; channel: string; token: string; uid: number };

/** What the others in the channel do. Somebody may mute before they are reported as joined. */
export type CallEvents = {
  onUserJoined(userId: number): void;
  onUserOffline(userId: number): void;
  onUserMuteAudio(userId: number, muted: boolean): void;
  onUserMuteVideo(userId: number, muted: boolean): void;
  /** The engine has given the channel up: nobody will come. */
  onFailed(error: Error): void;
};

export type CallEngine = {
  isSpeakerAvailable: boolean;
  muteAudio(muted: boolean): void;
  muteVideo(muted: boolean): void;
  switchSpeaker(isOn: boolean): void;
  leave(): void;
};

/** The call goes on whatever the answer is. */
export async function requestCameraAndAudioPermission() {
  const { CAMERA, RECORD_AUDIO, BLUETOOTH_CONNECT } = PermissionsAndroid.PERMISSIONS;
  // Android 12 brought this one, without which Bluetooth earphones stay silent.
  const forEarphones = Number(Platform.Version) < 31 ? [] : [BLUETOOTH_CONNECT];
  try {
    await PermissionsAndroid.requestMultiple([CAMERA, RECORD_AUDIO, ...forEarphones]);
  } catch {
    // Nor does it matter when nobody could be asked.
  }
}

/** Nobody touches the phone during a call, and once it sleeps Android takes camera and microphone away. */
export const useScreenKeptOn = () => useKeepAwake(undefined, { suppressDeactivateWarnings: true });

/** The engine never raises. A step that fails answers a negative number, the text of an exception, or nothing. */
function check(step: string, answer: unknown) {
  if (typeof answer !== "number" || answer < 0) throw new Error(`The video call failed at ${step} (${answer}).`);
}

function handlerFor(events: CallEvents): IRtcEngineEventHandler {
  return {
    onUserJoined(_connection, userId) {
      // Everybody joins with the camera off, and the engine says nothing of a video that has never begun.
      events.onUserMuteVideo(userId, true);
      events.onUserJoined(userId);
    },
    onRemoteVideoStateChanged(_connection, userId, state) {
      const { RemoteVideoStateStarting, RemoteVideoStateDecoding } = RemoteVideoState;
      if (state === RemoteVideoStateStarting || state === RemoteVideoStateDecoding)
        events.onUserMuteVideo(userId, false);
    },
    onUserOffline: (_connection, userId) => events.onUserOffline(userId),
    onUserMuteAudio: (_connection, userId, muted) => events.onUserMuteAudio(userId, muted),
    onUserMuteVideo: (_connection, userId, muted) => events.onUserMuteVideo(userId, muted),
    // Whether the channel takes the member shows only after `joinChannel` has answered.
    onConnectionStateChanged(_connection, state, reason) {
      if (state === ConnectionStateType.ConnectionStateFailed)
        events.onFailed(new Error(`The video call has no channel (${reason}).`));
    },
  };
}

/** Joins with the microphone on, and the camera and the speaker off. Raises when a step fails. */
export function joinCall({ appId, channel, token, uid }: RtcProps, events: CallEvents): CallEngine {
  const engine = createAgoraRtcEngine();
  const handler = handlerFor(events);
  const channelProfile = ChannelProfileType.ChannelProfileCommunication;

  function leave() {
    engine.leaveChannel();
    engine.unregisterEventHandler(handler);
    engine.removeAllListeners();
    engine.release();
  }

  function join() {
    check("initialize", engine.initialize({ appId, channelProfile }));
    engine.registerEventHandler(handler);
    check("enableAudio", engine.enableAudio());
    check("enableVideo", engine.enableVideo());
    check("enableLocalVideo", engine.enableLocalVideo(true));
    check("enableLocalAudio", engine.enableLocalAudio(true));
    check("muteLocalVideoStream", engine.muteLocalVideoStream(true));
    // No sooner: until video is enabled the engine expects a voice call, whose sound goes to the earpiece.
    const isSpeakerAvailable = engine.isSpeakerphoneEnabled();
    // Joining takes the default route, whatever was switched before.
    engine.setDefaultAudioRouteToSpeakerphone(false);
    const clientRoleType = ClientRoleType.ClientRoleBroadcaster;
    check(
      "joinChannel",
      engine.joinChannel(token, channel, uid, { channelProfile, clientRoleType, publishCameraTrack: false }),
    );
    return isSpeakerAvailable;
  }

  try {
    return {
      isSpeakerAvailable: join(),
      muteAudio: (muted) => engine.muteLocalAudioStream(muted),
      muteVideo(muted) {
        // Muting alone only stops the sending: the camera would go on filming for the preview.
        if (muted) engine.stopPreview();
        else engine.startPreview();
        engine.updateChannelMediaOptions({ publishCameraTrack: !muted });
        engine.muteLocalVideoStream(muted);
      },
      switchSpeaker: (isOn) => engine.setEnableSpeakerphone(isOn),
      leave,
    };
  } catch (error) {
    leave();
    throw error;
  }
}

/**
 * Fills its parent with that user's video; 0 is the member's own camera.
 * A texture, because a surface takes no rounded corners and does not stack with another.
 */
export const VideoView = ({ userId }: { userId: number }): ReactElement =>
  createElement(RtcTextureView, { canvas: { uid: userId }, style: StyleSheet.absoluteFill });
