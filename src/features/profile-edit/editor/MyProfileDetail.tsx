/*
 * Shows the member's own record above a floating button that leads to the editor. Until there is a
 * record, the button stands alone. A new `photosKey` makes React mount the profile afresh, so any
 * state kept inside it is lost.
 */
import { ProfileInfo } from "~/features/profile/body/ProfileInfo";
import { FloatingBand } from "~/ui/layout/FloatingBand";
import { Layout } from "~/ui/layout/Layout";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { useMyProfileDetail } from "./useMyProfileDetail";

/** The member's own profile as others see it. */
export function MyProfileDetail() {
  const { member, photosKey, openEditor } = useMyProfileDetail();
  return (
    <Layout flex={1} backgroundColor={theme.colors.background.base}>
      {member && <ProfileInfo key={photosKey} user={member} isMyProfile enablePinchZoom />}
      <FloatingBand>
        <PrimaryButton buttonLabel="プロフィールを編集する" onPress={openEditor} />
      </FloatingBand>
    </Layout>
  );
}
