/*
 * Shows a matched partner's profile, loaded by the user id from the route. The query result feeds
 * the header's title and menu, the plan offer and the body, which falls back to a loading screen,
 * an error with retry, or nothing. Blocking from the header menu sets a flag, and that flag makes
 * the screen leave for home.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import { useOtherUserQuery } from "~/api/generated";
import { goHome } from "~/core/navigation/go";
import type { RootNavigationProp, RootRouteProp } from "~/core/navigation/routes";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { serverMessage } from "~/core/serverErrors";
import { ProfileInfo } from "~/features/profile/body/ProfileInfo";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";
import { ProfileDetailMenuButton } from "~/member/blocking/ProfileDetailMenuButton";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { theme } from "~/ui/theme/colors";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { nicknameOf } from "../model/matches";
import { useSubscriptionPromotionModalForProfileDetail } from "./useSubscriptionPromotionModalForProfileDetail";

function useProfileDetailForMatchedUserScreen() {
  const navigation = useNavigation<RootNavigationProp>();
  const { userId, matchId } = useRoute<RootRouteProp<"ProfileDetailForMatchedUser">>().params;
  const { data, error, loading, refetch } = useOtherUserQuery({
    variables: { input: { userId } },
    fetchPolicy: "cache-and-network",
    nextFetchPolicy: "cache-first",
    notifyOnNetworkStatusChange: true,
  });
  // Null from the server and data not yet there both become undefined, so one check on `user`
  // serves the header, the offer and the body.
  const user = data?.otherUser ?? undefined;
  useDetectScreenshot("ProfileDetailForMatchedUser", { blackoutForAndroid: true });
  useSubscriptionPromotionModalForProfileDetail(user, matchId);

  const [isBlocked, setBlocked] = useState(false);
  useLeaveWhen(isBlocked, goHome);

  useLayoutEffect(() => {
    if (!user) return;
    navigation.setOptions({
      title: nicknameOf(user),
      headerRight: () => (
        <ProfileDetailMenuButton
          targetUser={user}
          iconColor={theme.colors.icon.secondary}
          onBlocked={() => setBlocked(true)}
        />
      ),
    });
  }, [navigation, user]);

  // The failure comes back through `error`; without the catch, a failed retry would also be an
  // unhandled rejection.
  return { user, loading, error, retry: () => void refetch().catch(() => {}) };
}

export function ProfileDetailForMatchedUserScreen() {
  const { user, loading, error, retry } = useProfileDetailForMatchedUserScreen();
  // Data is checked before `loading`: with "cache-and-network" a cached profile stays on screen
  // while the refresh runs, instead of giving way to the loading screen.
  if (user) return <ProfileInfo user={user} isMatched={!!user.isMatched} enablePinchZoom />;
  if (loading) return <LoadingFullScreen />;
  const refusal = serverMessage(error);
  return error ? <ErrorRetryView title={refusal} message={refusal && ""} onRetry={retry} /> : null;
}
