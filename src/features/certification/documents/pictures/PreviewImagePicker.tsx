/*
 * Joins a slot to a chooser of its own: a press on the empty slot opens the chooser, a pick goes
 * to onChange, and a removal calls onChange with undefined.
 */
import { type ReactNode, useState } from "react";
import type { SlotProps } from "./documentPicture";
import { PictureChooser } from "./PictureChooser";
import { PictureSlot, type SlotShape } from "./PictureSlot";

/**
 * The result of useHeldPicture fits in here as it is.
 */
type Props = SlotProps & SlotShape & { allowsEditing?: boolean; children?: ReactNode };

/** A slot that is filled from the library or the system's camera. */
export function PreviewImagePicker({ allowsEditing, onChange, ...slot }: Props) {
  const [isChoosing, setChoosing] = useState(false);
  return (
    <>
      <PictureSlot {...slot} onEmptyPress={() => setChoosing(true)} onRemove={() => onChange(undefined)} />
      <PictureChooser
        isVisible={isChoosing}
        allowsEditing={allowsEditing}
        onPicked={onChange}
        onClose={() => setChoosing(false)}
      />
    </>
  );
}
