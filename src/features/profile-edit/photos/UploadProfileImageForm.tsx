/*
 * Lays out six photo slots and keeps them in step with the member's stored photos.
 * `usePhotoPlaces` supplies the places and the ways to change them; each slot reports its upload
 * or removal there, and a failed upload makes it read again. From the same places come the
 * warnings above the slots and the validity told to the owner.
 */
import { useEffect, useEffectEvent } from "react";
import { AlertCircle } from "~/ui/icons/drawn/marks";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";
import { theme } from "~/ui/theme/colors";
import { hasEnoughPhotos, isFlagged, MAIN_PLACE, type Photo, photosToWarnOf } from "./photoPlaces";
import { ProfileImageDeniedReasonJP } from "./photoReasons";
import { PreviewProfileImagePicker } from "./PreviewProfileImagePicker";
import { usePhotoPlaces } from "./usePhotoPlaces";

type Props = {
  /** Has new photos checked automatically, and tells the member of those that were flagged. */
  isAIScreening: boolean;
  needsInvalidFaceWarning?: boolean;
  /**
   * Left out or 0, any number will do. Otherwise the main photo must be there and counts as one of
   * them.
   */
  requiredNumberOfImages?: number;
  /** Called at the start and with every change. */
  setValid?(isValid: boolean): void;
};

/**
 * Neighbours stand 4 + 4 = 8 apart, while the negative margin around the grid brings the outer
 * slots flush with its edges.
 */
const SLOT_MARGIN_PX = 4;

/** The member's main photo and five sub photos. Each upload and removal is saved at once. */
export function UploadProfileImageForm(props: Props) {
  const { isAIScreening, needsInvalidFaceWarning, requiredNumberOfImages, setValid } = props;
  const { places, pictureOf, addPhoto, removePhoto, readAgain } = usePhotoPlaces();

  const isValid = hasEnoughPhotos(places, requiredNumberOfImages);
  // Calls the newest `setValid` without making it a dependency, so an owner that passes a new
  // function with each render does not set off the effect each time.
  const tellValidity = useEffectEvent((value: boolean) => setValid?.(value));
  useEffect(() => {
    tellValidity(isValid);
  }, [isValid]);

  // A plain function, not a component: a component type created in here would be new on every
  // render, and its slots would lose their upload state.
  function slot(place: number) {
    // Undefined for an empty place, which then has no address to show and nothing to remove.
    const photo = places[place];
    const isMain = place === MAIN_PLACE;
    return (
      <Layout flex={1} m={SLOT_MARGIN_PX}>
        <PreviewProfileImagePicker
          name={isMain ? "メイン写真" : `サブ写真${place}`}
          defaultImageUrl={photo && pictureOf(photo)}
          isMainImage={isMain}
          replaceOnly={isMain}
          formData={{ isMain: `${isMain}`, isAIScreening: `${isAIScreening}` }}
          hintIconType={isAIScreening && isFlagged(photo) ? "warn" : undefined}
          needsInvalidFaceWarning={needsInvalidFaceWarning}
          onUploadedImage={(uploaded, localAddress) => addPhoto(place, localAddress, uploaded)}
          onUploadFailed={readAgain}
          onRemove={() => photo && removePhoto(photo)}
        />
      </Layout>
    );
  }

  // The rows share 330 as 10 to 4.7, about 224 and 106. The main photo takes two thirds of the
  // upper row's width, so the sub slots are a third wide in both rows.
  return (
    <Layout>
      {isAIScreening && photosToWarnOf(places).map((photo) => <FlaggedPhotoWarning key={photo.id} photo={photo} />)}
      <Layout h={330} mx={-SLOT_MARGIN_PX}>
        <Layout flex={10} flexDirection="row">
          <Layout flex={2}>{slot(MAIN_PLACE)}</Layout>
          <Layout flex={1}>
            {slot(1)}
            {slot(2)}
          </Layout>
        </Layout>
        <Layout flex={4.7} flexDirection="row">
          {slot(3)}
          {slot(4)}
          {slot(5)}
        </Layout>
      </Layout>
    </Layout>
  );
}

/**
 * When no reason is given, the box shows its mark without a text.
 */
function FlaggedPhotoWarning({ photo: { aiDeniedReason } }: { photo: Photo }) {
  return (
    <AlertBoxContainer type="warn" style={{ minHeight: 56, marginBottom: 4, paddingHorizontal: 12, gap: 8 }}>
      <AlertCircle size={18} color={theme.colors.icon.warn} />
      <Text bold fontSize={12} lineHeight={18} style={{ flex: 1 }}>
        {aiDeniedReason && ProfileImageDeniedReasonJP[aiDeniedReason]}
      </Text>
    </AlertBoxContainer>
  );
}
