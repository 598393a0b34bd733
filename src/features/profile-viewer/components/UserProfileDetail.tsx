/*
 * Renders one member's page: the profile when a user is known, otherwise the top band with a
 * loading view or a failure. On mount it asks its parent to read the member, and the result comes
 * back through the reading prop. The action overlay is mounted beside either state, so the parent
 * can play it through the ref at any time.
 */
import { type Ref, useEffect, useEffectEvent } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ProfileInfo } from "~/features/profile/body/ProfileInfo";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { EyeCloseIcon } from "~/ui/icons/plain";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { theme } from "~/ui/theme/colors";
import { viewportHeight } from "~/ui/theme/sizes";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { type OverlayPlayer, SwipedAnimationOverlay } from "../actions/SwipedAnimationOverlay";
import { type PageScrollListeners, usePageScroll } from "../usePageScroll";
import { type Reading, useShownUser } from "../useProfileReads";
import { actionBarReach } from "./ActionBar";
import { TopBand } from "./TopBand";

type Props = PageScrollListeners & {
  userId: number;
  isInView: boolean;
  showOnlineStatus?: boolean;
  reading: Reading | undefined;
  onRead(userId: number): void;
  overlayRef: Ref<OverlayPlayer>;
};

/** One page of the viewer. It shows what is known of its member at once, and asks the server anew. */
export function UserProfileDetail(props: Props) {
  const { userId, isInView, showOnlineStatus, reading, onRead, overlayRef } = props;
  const { featureFlags } = useCurrentUser();
  // Lifts the profile's alert clear of the action bar: with an inset of 34 it sits at 34 + 96 + 16
  // = 146.
  const { bottom } = useSafeAreaInsets();
  // A known user wins over a failed reading, so a failed refresh leaves the profile on screen and
  // the failure view is for pages with nothing to show.
  const user = useShownUser(userId, reading);
  const scrollViewProps = usePageScroll(isInView, props);

  // The effect event calls the latest onRead without being a dependency. A new callback from the
  // parent therefore starts no new read; only another userId does.
  const read = useEffectEvent(onRead);
  useEffect(() => read(userId), [userId]);

  // Both the caller and the member's feature flag must agree before the status is passed to the
  // band.
  const showsStatus = showOnlineStatus && featureFlags.featureFlagOnlineStatus;

  return (
    <>
      {user ? (
        <ProfileInfo
          user={user}
          isMatched={user.isMatched}
          enablePinchZoom
          enableScrollProfileImageCarousel={false}
          showRankPopup={isInView}
          renderTop={() => <TopBand onlineStatus={showsStatus ? user.onlineStatus : undefined} />}
          alertBottom={bottom + actionBarReach + 16}
          scrollViewProps={scrollViewProps}
        />
      ) : (
        <>
          <TopBand />
          {reading?.hasFailed ? (
            <Failure refusal={reading.refusal} onRetry={() => onRead(userId)} />
          ) : (
            <LoadingFullScreen />
          )}
        </>
      )}
      <SwipedAnimationOverlay ref={overlayRef} iconPositionFromTop={0.36 * viewportHeight} />
    </>
  );
}

/**
 * A refusal text becomes the title. Without one the general error view appears, and both offer the
 * same retry.
 */
function Failure({ refusal, onRetry }: { refusal?: string; onRetry(): void }) {
  if (!refusal) return <ErrorRetryView onRetry={onRetry} />;
  // The connection is not to blame, so its picture and its advice stay away.
  const icon = <EyeCloseIcon size={40} color={theme.colors.icon.secondary} />;
  return <ErrorRetryView title={refusal} message="" icon={icon} onRetry={onRetry} />;
}
