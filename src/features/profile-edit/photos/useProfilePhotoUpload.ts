/*
 * Takes one photo slot from its open sheet through picking, sending and reading the answer, then
 * hands the result to the caller's callbacks. A picture comes in either through `upload`, called
 * with a source, or from `takeLostPhoto`, which is asked on mount and when the slot changes; both
 * take the same path. The sheet, the reading of the answer and the face check are separate states,
 * so that the face warning can wait until the sheet has gone.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { Constants } from "~/core/settings/constants";
import { takeLostPhoto } from "~/member/pictures/lostPhoto";
import { jpegToSend } from "~/member/pictures/uploadImage";
import { usePickImage } from "~/member/pictures/usePickImage";
import type { Photo } from "./photoPlaces";

export type ProfilePhotoUpload = {
  /**
   * The flags travel as the strings "true" and "false", not as booleans.
   */
  formData: Record<"isMain" | "isAIScreening", `${boolean}`>;
  needsInvalidFaceWarning?: boolean;
  /** Called for every upload that the server accepted; without a record when its answer could not be read. */
  onUploadedImage(record: Photo | undefined, localAddress: string): void;
  /** The picture went out, and no acceptance came back. */
  onUploadFailed(): void;
};

/**
 * A body that is not JSON is reported, and one without a numeric `id` is dropped. Neither throws,
 * so the upload still counts as accepted.
 */
async function readRecord(response: Response): Promise<(Photo & { isValidFace?: boolean }) | undefined> {
  const answer = await response.json().catch(reportError);
  return typeof answer?.id === "number" ? answer : undefined;
}

/** One slot's road from its sheet to the server's answer. */
export function useProfilePhotoUpload(slot: string, request: ProfilePhotoUpload) {
  const { formData, needsInvalidFaceWarning, onUploadedImage, onUploadFailed } = request;
  const { uploading, pickAndUploadImage } = usePickImage({ slot });
  const [sheet, setSheet] = useState<"open" | "leaving" | "gone">("gone");
  const [isReadingAnswer, setReadingAnswer] = useState(false);
  const [isFaceInvalid, setFaceInvalid] = useState(false);

  // `upload` calls this twice. Without the check for "open", the second call could turn "gone"
  // back into "leaving" and hold back the face warning.
  const closeSheet = () => setSheet((state) => (state === "open" ? "leaving" : state));

  async function upload(source: { fromLibrary: boolean } | { address: string }) {
    // Filled in by the callbacks below. A plain object, unlike state, can be read right after the
    // `await`.
    const progress: { isSent?: boolean; accepted?: Response } = {};
    const pickedAddress = await pickAndUploadImage({
      ...source,
      uploadUrl: Constants.API_URL.UPLOAD_PROFILE_IMAGE,
      formData,
      onBeforeUploadImage() {
        progress.isSent = true;
        closeSheet();
      },
      onUploadedImage(response) {
        progress.accepted = response;
        setReadingAnswer(true);
      },
    });
    closeSheet();
    // Nothing went out, so the caller hears of neither success nor failure.
    if (!progress.isSent) return;
    if (!pickedAddress || !progress.accepted) return onUploadFailed();

    const [record, sentAddress] = await Promise.all([
      readRecord(progress.accepted),
      jpegToSend(pickedAddress).catch(reportError),
    ]);
    setReadingAnswer(false);
    // Only an explicit `false` counts. A missing record or field shows no warning, and clears the
    // one from an earlier upload.
    setFaceInvalid(record?.isValidFace === false);
    onUploadedImage(record, sentAddress ?? pickedAddress);
  }

  // Sees the latest `request` without being a dependency, so the effect runs again for another
  // slot and not for new callbacks.
  const sendLostPhoto = useEffectEvent((address: string) => upload({ address }));
  useEffect(() => {
    void takeLostPhoto(slot).then((address) => {
      if (address) void sendLostPhoto(address);
    });
  }, [slot]);

  return {
    upload,
    // Or the slot's former picture would flash up before the new one.
    isSending: uploading || isReadingAnswer,
    isSheetOpen: sheet === "open",
    openSheet: () => setSheet("open"),
    closeSheet,
    noteSheetGone: () => setSheet("gone"),
    isFaceWarningShown: !!needsInvalidFaceWarning && isFaceInvalid && sheet === "gone",
    closeFaceWarning: () => setFaceInvalid(false),
  };
}
