import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useAcceptedMatchesQuery } from "~/api/generated";
import { goBackIfInFront, openTab } from "~/core/navigation/go";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { useNewsHandler } from "~/features/news/queue/useNewsHandler";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";

const MAX_SHOWN_PARTNERS = 3;

function nextStep(isMan: boolean, isAnybodyWaiting: boolean) {
  if (isMan)
    return isAnybodyWaiting ? "お相手とのやりとりを進めましょう！" : "マッチングしたらやりとりを始めましょう。";
  return isAnybodyWaiting ? "お相手とのやりとりをはじめましょう！" : "お相手とのやりとりが可能になりました。";
}

export function useIdentifyPassed() {
  const navigation = useNavigation();
  const { isMan, isUserLoaded } = useCurrentUser();
  const { finishCurrentNewsHandle } = useNewsHandler();
  // Whichever way the screen is left. By the end of its fade the next news may be up, and that one would be ended.
  useEffect(
    () => navigation.addListener("beforeRemove", finishCurrentNewsHandle),
    [navigation, finishCurrentNewsHandle],
  );

  // The cached page is often older than the messages that wait.
  const { data } = useAcceptedMatchesQuery({ variables: { input: { page: 1 } }, fetchPolicy: "cache-and-network" });

  const matches = (isUserLoaded && data?.acceptedMatches.matches) || [];
  const waiting = matches.filter(({ unreadMessageCount }) => !!unreadMessageCount).slice(0, MAX_SHOWN_PARTNERS);

  function goOn() {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    const [first, second] = waiting;
    if (first) openTab("MessageList");
    if (first && !second) rootNavigationRef.navigate("MessageRoom", { matchId: first.id });
  }

  return {
    waiting,
    message: `本人確認のお手続きありがとうございました。\n${nextStep(isMan, waiting.length > 0)}`,
    goOn,
    close: () => goBackIfInFront(navigation),
  };
}
