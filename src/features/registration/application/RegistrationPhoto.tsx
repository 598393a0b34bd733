/*
 * Shows the registration step for photos, with the upload form, a privacy checkbox and a floating
 * button to apply for screening. The form reports through `setHasMainPhoto` whether it is valid,
 * and that unlocks the button.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { UploadProfileImageForm } from "~/features/profile-edit/photos/UploadProfileImageForm";
import { PrivateProfileImageCheckBox } from "~/features/profile-edit/visibility/PrivateProfileImageCheckBox";
import { FloatingBand } from "~/ui/layout/FloatingBand";
import { Layout } from "~/ui/layout/Layout";
import { PrimaryButton } from "~/ui/press/Button";
import { RegistrationTemplate } from "../wizard/RegistrationTemplate";
import { usePhotoStep } from "./usePhotoStep";

/**
 * Feeds both the notice and the form's own requirement, so the two cannot disagree.
 */
const REQUIRED_PHOTOS = 1;
/**
 * Padding below the content, added to the safe area's inset because the template's own safe area
 * is off; it lets the checkbox scroll clear of the floating button.
 */
const BUTTON_ROOM_PX = 80;

export function RegistrationPhoto() {
  const { hasMainPhoto, setHasMainPhoto, privacy, apply } = usePhotoStep();
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <RegistrationTemplate
        title={"最後にあなたの顔がわかる\n写真を登録しましょう"}
        notice={`メイン画像を含む${REQUIRED_PHOTOS}枚以上の登録が必要です`}
        enableSafeAreaView={false}
        enableScrollView
        enableScroll
      >
        <Layout gap={24} pb={BUTTON_ROOM_PX + bottom}>
          <UploadProfileImageForm
            isAIScreening
            needsInvalidFaceWarning
            requiredNumberOfImages={REQUIRED_PHOTOS}
            setValid={setHasMainPhoto}
          />
          <PrivateProfileImageCheckBox {...privacy} />
        </Layout>
      </RegistrationTemplate>
      <FloatingBand>
        <PrimaryButton buttonLabel="審査に進む" disabled={!hasMainPhoto} onPress={apply} />
      </FloatingBand>
    </>
  );
}
