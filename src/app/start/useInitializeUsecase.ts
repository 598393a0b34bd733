import { useEffect, useEffectEvent, useState } from "react";
import { writeToSupport } from "~/core/links/writeToSupport";
import { useAuth } from "~/core/signIn/AuthProvider";
import { globalErrorVar } from "~/core/signIn/refusedSignIn";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showAlertWithButtons } from "~/ui/overlays/alerts";
import { restart, restartAdvice } from "../lastResort";
import { memberStack, signedOutStack, type Stack, withStartLink } from "./firstStack";
import { hideSplash } from "./useSplash";

function tellCannotStart(): undefined {
  // The notice that asks for a new login tells that one.
  if (globalErrorVar().isUnauthorized) return;
  hideSplash();
  showAlertWithButtons({
    isForWholeApp: true,
    title: "通信エラーが発生しました",
    message: restartAdvice,
    buttons: [
      { text: "アプリを再起動する", onPress: restart },
      // It comes back: behind it there is only a spinner that nothing would end.
      { text: "サポートに問い合わせ", onPress: () => void writeToSupport().then(tellCannotStart) },
    ],
  });
}

/** Chooses the screens that the navigator begins with: at the start, and again after maintenance has taken it away. */
export function useInitializeUsecase(isClosedForMaintenance: boolean) {
  const { auth, loaded } = useAuth();
  const { currentUser, loginWithToken } = useCurrentUser();
  const memberId = auth?.id;

  const [firstStack, setFirstStack] = useState<Stack>();
  const [isOutdated, setOutdated] = useState(false);
  if (firstStack && isClosedForMaintenance && !isOutdated) setOutdated(true);

  // Every sign-in is confirmed with the server, but after a login in the running app that login leads the way.
  const confirmAndChoose = useEffectEvent(async () => {
    const signIn = currentSignIn();
    const member = auth && (await loginWithToken());
    if (firstStack || signIn !== currentSignIn()) return undefined;
    if (auth && !member) return tellCannotStart();

    const stack = member ? await withStartLink(await memberStack(member.status)) : await signedOutStack();
    return signIn === currentSignIn() ? stack : undefined;
  });
  useEffect(() => {
    if (loaded) confirmAndChoose().then((stack) => stack && setFirstStack(stack));
  }, [loaded, memberId]);

  const stackOfNow = useEffectEvent(async (): Promise<Stack> => {
    if (!auth) return signedOutStack();
    return currentUser ? memberStack(currentUser.status) : [{ name: "Home" }];
  });
  useEffect(() => {
    if (!isOutdated || isClosedForMaintenance) return;
    let isWanted = true;
    stackOfNow().then((stack) => {
      if (!isWanted) return;
      setFirstStack(stack);
      setOutdated(false);
    });
    return () => {
      isWanted = false;
    };
  }, [isOutdated, isClosedForMaintenance, memberId]);

  return { firstStack, isMaintenanceShown: isOutdated };
}
