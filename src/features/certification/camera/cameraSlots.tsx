/*
 * Joins a picture slot to the camera panel: a press on the empty slot opens the panel, and a
 * captured picture goes through `onChange` to the owner of the form. Two variants are exported,
 * one for papers and one for selfies.
 */
import { useState } from "react";
import { Keyboard } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { viewportWidth } from "~/ui/theme/sizes";
import { Note } from "../documents/formPieces";
import type { SlotProps } from "../documents/pictures/documentPicture";
import { PictureSlot, type SlotShape } from "../documents/pictures/PictureSlot";
import { CameraPanel } from "./CameraPanel";

/**
 * Holds only whether the panel is open. The picture stays with the caller, who gets undefined when
 * it is removed.
 */
function CameraSlot({ isSelfie, onChange, ...slot }: SlotProps & SlotShape & { isSelfie: boolean }) {
  const [isOpen, setOpen] = useState(false);

  function open() {
    // A text field on the same form may still have the keyboard up.
    Keyboard.dismiss();
    setOpen(true);
  }

  return (
    <>
      <PictureSlot {...slot} onEmptyPress={open} onRemove={() => onChange(undefined)} />
      <CameraPanel isVisible={isOpen} isSelfie={isSelfie} onCaptured={onChange} onClose={() => setOpen(false)} />
    </>
  );
}

/** The slot for an identity paper, above what the photo has to show. */
export function PreviewIdentityImageCapture(props: SlotProps & SlotShape) {
  return (
    <Layout>
      <CameraSlot {...props} isSelfie={false} />
      <Layout mt={16} gap={2}>
        <Note fontWeight="600">顔写真を含めて証明書は全体を撮影してください。</Note>
        <Note>一部が見えない場合は承認できません</Note>
      </Layout>
    </Layout>
  );
}

/**
 * On a viewport 390 wide the empty slot is 273 by 364, upright like the camera area.
 */
const selfieWidth = 0.7 * viewportWidth;

export function PreviewSelfieCapture(props: SlotProps) {
  return (
    <Layout>
      <CameraSlot {...props} isSelfie emptySize={{ width: selfieWidth, height: (selfieWidth * 4) / 3 }} />
    </Layout>
  );
}

export const SELFIE_REQUEST = "本人確認書類との照合のため、ご自身の顔写真を撮影してください";
export const SELFIE_HINT = "顔全体が写るように撮影してください";
