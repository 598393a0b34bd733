import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { reportError } from "~/core/crash/crashReporter";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useSaveAnnouncements } from "./useSaveAnnouncements";

export function useMyProfileDetail() {
  const navigation = useNavigation<RootNavigationProp>();
  const { currentUser, refetchCurrentUser } = useCurrentUser();

  const nickname = currentUser?.profile.nickname ?? "";
  useLayoutEffect(() => navigation.setOptions({ title: nickname }), [navigation, nickname]);

  useOnFocus(() => void refetchCurrentUser().catch(reportError));
  useSaveAnnouncements();

  return {
    member: currentUser,
    /** Changes when the carousel has to start again from its first photo, and not with every reading. */
    photosKey: `${currentUser?.resizedProfileImages.map(({ id }) => id)} ${currentUser?.isProfileImagePrivate}`,
    // An editor may still lie below. Were a second one opened, the first would keep old values and could save them.
    openEditor: () => navigation.navigate("MyProfileEdit", undefined, { pop: true }),
  };
}
