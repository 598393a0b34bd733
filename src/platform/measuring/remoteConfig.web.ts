/**
 * Answers undefined, as the phone does when no remote value is new.
 */
export const fetchNewRemoteValues: typeof import("./remoteConfig").fetchNewRemoteValues = async () => undefined;
