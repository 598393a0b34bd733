/*
 * Joins a picture slot with the steps of choosing and uploading a profile photo. A press opens the
 * action sheet, whose two actions start an upload from the library or the camera.
 * `useProfilePhotoUpload` holds the state of the sheet, the sending and the face warning, and the
 * rest is drawn from it. The outcome goes to the owner through `onUploadedImage` or
 * `onUploadFailed`, and the picture shown is the `defaultImageUrl` that comes back.
 */
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { viewportWidth } from "~/ui/theme/sizes";
import { ActionSheet, ActionSheetModal } from "./ActionSheet";
import { InvalidFaceWarningModal } from "./InvalidFaceWarningModal";
import { PhotoHint } from "./samplePictures";
import { PickedImagePreviewer, type PickedImagePreviewerProps } from "./PickedImagePreviewer";
import { type ProfilePhotoUpload, useProfilePhotoUpload } from "./useProfilePhotoUpload";

type Props = ProfilePhotoUpload &
  Pick<PickedImagePreviewerProps, "defaultImageUrl" | "isMainImage" | "replaceOnly" | "hintIconType" | "onRemove"> & {
    /**
     * Spoken by a screen reader, and also handed to the upload hook as the slot's identity, by
     * which a lost photo finds its way back. Two slots on a screen should not share one.
     */
    name: string;
  };

/** One profile photo slot. It keeps no picture of its own: every reading of the member may sort the photos anew. */
export function PreviewProfileImagePicker(props: Props) {
  const { formData, needsInvalidFaceWarning, onUploadedImage, onUploadFailed, ...view } = props;
  const { featureFlags } = useCurrentUser();
  const slot = useProfilePhotoUpload(view.name, {
    formData,
    needsInvalidFaceWarning,
    onUploadedImage,
    onUploadFailed,
  });
  // The form data holds strings, and "false" would be truthy, hence the comparison. The label
  // speaks of analysis only if the feature flag is on too.
  const isAnalysed = formData.isAIScreening === "true" && featureFlags.featureFlagAIScreeningProfileImage;

  return (
    <>
      <PickedImagePreviewer
        {...view}
        onPress={slot.openSheet}
        uploading={slot.isSending && <SendingLabel isMainImage={view.isMainImage} isAnalysed={isAnalysed} />}
      />
      <ActionSheetModal isVisible={slot.isSheetOpen} onClose={slot.closeSheet} onModalHide={slot.noteSheetGone}>
        <PhotoHint isMainImage={view.isMainImage} />
        <ActionSheet
          actionItems={[
            { label: "ライブラリから選ぶ", onPress: () => slot.upload({ fromLibrary: true }) },
            { label: "写真を撮る", onPress: () => slot.upload({ fromLibrary: false }) },
          ]}
          onCancel={slot.closeSheet}
        />
      </ActionSheetModal>
      <InvalidFaceWarningModal isVisible={slot.isFaceWarningShown} onClose={slot.closeFaceWarning} />
    </>
  );
}

function SendingLabel({ isMainImage, isAnalysed }: { isMainImage?: boolean; isAnalysed: boolean }) {
  // Sub slots are small and get one short line, smaller still on narrow screens: 10 at a width of
  // 320, 12 at 390.
  if (!isMainImage || !isAnalysed) {
    return (
      <Text fontSize={viewportWidth < 360 ? 10 : 12} align="center">
        {isAnalysed ? "AI解析中" : "アップロード中"}
      </Text>
    );
  }
  return (
    <>
      <Text bold fontSize={14} align="center">
        AIが解析しています
      </Text>
      <Text fontSize={11} lineHeight={17} align="center" color={theme.colors.text.secondary}>
        {"入会審査で通過できない要素がないか\n写真を解析しています"}
      </Text>
    </>
  );
}
