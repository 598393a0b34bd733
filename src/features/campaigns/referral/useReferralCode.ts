import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useGetOrCreateReferralCodeMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { openShareSheet } from "~/platform/outside/share";
import { copyAndTell } from "~/ui/overlays/copyAndTell";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { invitationWith } from "./invitation";

/** `code` is empty while it is asked for, which happens at every focus once the member's identity is verified. */
export function useReferralCode() {
  const { isIdentified } = useCurrentUser();
  const isFocused = useIsFocused();
  const [requestCode, { data }] = useGetOrCreateReferralCodeMutation({ fetchPolicy: "network-only" });
  const code = data?.getOrCreateReferralCode?.code ?? "";

  useEffect(() => {
    if (isFocused && isIdentified) requestCode({ variables: { type: "Ambassador" } }).catch(reportError);
  }, [isFocused, isIdentified, requestCode]);

  // A share sheet that is open refuses a second one.
  const sharing = useOneAtATime(() => openShareSheet(invitationWith(code)).catch(() => false));

  return {
    code,
    copyToClipboard: () => void (code && copyAndTell(code)),
    openShare: () => void sharing.run(),
  };
}
