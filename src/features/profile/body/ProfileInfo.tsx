import type { ReactNode } from "react";
import type { ScrollViewProps } from "react-native";
import { ScrollView } from "react-native-gesture-handler";
import type { AnyUser } from "~/api/records";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportHeight } from "~/ui/theme/sizes";
import { MemberPhotos } from "../photos/MemberPhotos";
import { IdentityAlert } from "./IdentityAlert";
import { PickupCardNameBox } from "./NameBox";
import { PickupCardContent } from "./PickupCardContent";
import { useProfileInfo } from "./useProfileInfo";

type ProfileInfoProps = {
  user: AnyUser;
  isMatched?: boolean;
  isMyProfile?: boolean;
  /** Off, the photos are paged by taps alone, and a swipe is left to whatever holds the profile. */
  enableScrollProfileImageCarousel?: boolean;
  /** Leave it off in a modal window, which lies above the zoomed copy. */
  enablePinchZoom?: boolean;
  /** Off for a page that is drawn before it is seen: the balloon runs only once. */
  showRankPopup?: boolean;
  renderTop?(): ReactNode;
  /** Room under the identity alert, for buttons that float over the profile. */
  alertBottom?: number;
  scrollViewProps?: ScrollViewProps;
};

const block = { px: SCREEN_PADDING_PX, pt: 16, pb: 6 };

/** A member's whole profile: photos, name box and sections. It fills its parent and scrolls. */
export function ProfileInfo(props: ProfileInfoProps) {
  const { user, isMatched = false, isMyProfile = false, renderTop, scrollViewProps } = props;
  const { enableScrollProfileImageCarousel = true, enablePinchZoom, showRankPopup = true } = props;
  const { profileNameInfo, profileDetailInfo } = useProfileInfo({ user, isMatched, isMyProfile });

  return (
    <Layout flex={1}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ flexGrow: 1 }} {...scrollViewProps}>
        {renderTop?.()}
        <MemberPhotos
          profileImages={user.resizedProfileImages}
          isPrivate={user.isProfileImagePrivate}
          isMyProfile={isMyProfile}
          isMatched={isMatched}
          scrollable={enableScrollProfileImageCarousel}
          enablePinchZoom={enablePinchZoom}
        />
        <Layout backgroundColor={theme.colors.background.base} style={{ flexGrow: 1 }}>
          <Layout {...block}>
            <PickupCardNameBox {...profileNameInfo} showRankPopup={showRankPopup} />
          </Layout>
          <Layout {...block}>
            <PickupCardContent {...profileDetailInfo} isMyProfile={isMyProfile} />
            <Layout h={viewportHeight / 4} />
          </Layout>
        </Layout>
      </ScrollView>
      {isMatched && user.resizedProfileImages[0]?.publicSetting === "Matched" && (
        <IdentityAlert roomBelow={props.alertBottom} />
      )}
    </Layout>
  );
}
