/*
 * Joins the channel of a call and keeps the switches of both sides. Events from the engine go
 * through hear, which updates target and passes joining and leaving on to the session. Presses go
 * through toggle into mine, from where three effects carry them to the engine.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { type CallEngine, joinCall, requestCameraAndAudioPermission } from "~/platform/outside/videoCall";
import type { ActiveCall } from "./useVideoCall";

/** Stays in the channel for as long as its caller is drawn. Nobody there counts but the partner. */
export function useCallEngine({ rtcProps, partnerId, onUserJoined, onUserOffline, onFailed }: ActiveCall) {
  const [engine, setEngine] = useState<CallEngine>();
  // The camera starts off, as the question before the call promises.
  const [mine, setMine] = useState({ muteAudio: false, muteVideo: true, isSpeakerUsed: false });
  const [target, setTarget] = useState({ isOnline: false, muteAudio: false, muteVideo: false });

  const hear = useEffectEvent((userId: number, change: Partial<typeof target>) => {
    if (userId !== partnerId) return;
    setTarget((before) => ({ ...before, ...change }));
    if (change.isOnline === true) onUserJoined();
    // Compared with false on purpose: a mute event carries no isOnline, and a looser test would
    // take it for the partner's leaving.
    if (change.isOnline === false) onUserOffline();
  });

  const fail = useEffectEvent((error: unknown) => {
    reportError(error);
    onFailed();
  });

  const join = useEffectEvent(() =>
    joinCall(rtcProps, {
      onUserJoined: (userId) => hear(userId, { isOnline: true }),
      onUserOffline: (userId) => hear(userId, { isOnline: false }),
      onUserMuteAudio: (userId, muteAudio) => hear(userId, { muteAudio }),
      onUserMuteVideo: (userId, muteVideo) => hear(userId, { muteVideo }),
      onFailed: fail,
    }),
  );

  useEffect(() => {
    let isGone = false;
    let joined: CallEngine | undefined;
    requestCameraAndAudioPermission()
      .then(() => {
        // The permission may be answered after the screen has gone. Joining then would leave
        // nobody to call leave(), as the cleanup has already run.
        if (isGone) return;
        joined = join();
        setEngine(joined);
      })
      .catch(fail);
    return () => {
      isGone = true;
      joined?.leave();
    };
  }, []);

  // These effects also run when the engine arrives, so a switch pressed before joining isn't lost.
  // The void keeps their result from being returned to React as a cleanup.
  useEffect(() => void engine?.muteAudio(mine.muteAudio), [engine, mine.muteAudio]);
  useEffect(() => void engine?.muteVideo(mine.muteVideo), [engine, mine.muteVideo]);
  useEffect(() => void engine?.switchSpeaker(mine.isSpeakerUsed), [engine, mine.isSpeakerUsed]);

  return {
    mine,
    target,
    isSpeakerAvailable: !!engine?.isSpeakerAvailable,
    toggle: (control: keyof typeof mine) => setMine((before) => ({ ...before, [control]: !before[control] })),
  };
}

export type CallControls = ReturnType<typeof useCallEngine>;
