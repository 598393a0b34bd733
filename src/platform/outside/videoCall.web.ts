// A stand-in without sound or picture: pages tell each other who is there, on a channel named like the call's.
import { createElement } from "react";
import { StyleSheet, View } from "react-native";

type VideoCall = typeof import("./videoCall");

type Signal = { type: "joined" | "left" | "muteAudio" | "muteVideo"; userId: number; muted?: boolean };

export const requestCameraAndAudioPermission: VideoCall["requestCameraAndAudioPermission"] = async () => {};

export const useScreenKeptOn: VideoCall["useScreenKeptOn"] = () => {};

export const joinCall: VideoCall["joinCall"] = ({ channel: name, uid }, events) => {
  const channel = new BroadcastChannel(name);
  const present = new Set<number>();
  const mine = { muteAudio: false, muteVideo: true };
  const tell = (signal: Omit<Signal, "userId">) => channel.postMessage({ ...signal, userId: uid });

  function mute(type: keyof typeof mine, muted: boolean) {
    mine[type] = muted;
    tell({ type, muted });
  }

  function announce() {
    mute("muteAudio", mine.muteAudio);
    mute("muteVideo", mine.muteVideo);
    tell({ type: "joined" });
  }

  channel.addEventListener("message", ({ data: { type, userId, muted } }: MessageEvent<Signal>) => {
    if (userId === uid) return;
    if (type === "muteAudio") events.onUserMuteAudio(userId, !!muted);
    if (type === "muteVideo") events.onUserMuteVideo(userId, !!muted);
    if (type === "left" && present.delete(userId)) events.onUserOffline(userId);
    if (type === "joined" && !present.has(userId)) {
      present.add(userId);
      // Whoever comes later has not heard us join.
      announce();
      events.onUserJoined(userId);
    }
  });

  const tellLeft = () => tell({ type: "left" });
  addEventListener("pagehide", tellLeft);
  announce();

  return {
    isSpeakerAvailable: true,
    muteAudio: (muted) => mute("muteAudio", muted),
    muteVideo: (muted) => mute("muteVideo", muted),
    switchSpeaker() {},
    leave() {
      removeEventListener("pagehide", tellLeft);
      tellLeft();
      channel.close();
    },
  };
};

export const VideoView: VideoCall["VideoView"] = ({ userId }) =>
  createElement(View, {
    testID: userId === 0 ? "OwnVideo" : "PartnerVideo",
    style: [StyleSheet.absoluteFill, { backgroundColor: userId === 0 ? "#4A4645" : "#2B2928" }],
  });
