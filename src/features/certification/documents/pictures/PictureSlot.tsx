/*
 * Shows one picture of a form, or an empty box to press. The picture belongs to the caller, which
 * is told of presses and removals; the slot itself remembers just the photo it last showed, to
 * size the box.
 */
import { type ReactNode, useState } from "react";
import { PickedImagePreviewer } from "~/features/profile-edit/photos/PickedImagePreviewer";
import type { Size } from "~/platform/pictures/photos";
import { Layout } from "~/ui/layout/Layout";
import { viewportWidth } from "~/ui/theme/sizes";
import { boxSize } from "./boxSize";
import type { DocumentPicture } from "./documentPicture";

export const SLOT_WIDTH = 0.9 * viewportWidth;

export type SlotShape = {
  /** The box until it has held a picture, whose proportions it then keeps. */
  emptySize?: Size;
  /** The box stays at `emptySize`, whatever it holds. */
  isFixed?: boolean;
};

type Props = SlotShape & {
  picture: DocumentPicture | undefined;
  onEmptyPress(): void;
  onRemove(): void;
  /** Drawn over the slot. */
  children?: ReactNode;
};

/**
 * With a viewport 400 wide the empty box is 360 by 216, and a photo of 4000 by 3000 turns it into
 * 360 by 270.
 */
const usualSize = { width: SLOT_WIDTH, height: 0.6 * SLOT_WIDTH };

export function PictureSlot({ picture, emptySize = usualSize, isFixed, onEmptyPress, onRemove, children }: Props) {
  const [lastShown, setLastShown] = useState(picture?.shown);
  // React allows a component to set its own state while rendering and renders again at once, so
  // the old size is not painted; the comparison ends the loop. A removed picture leaves the state
  // alone, and with it the box.
  if (picture && picture.shown !== lastShown) setLastShown(picture.shown);
  const { width, height } = lastShown && !isFixed ? boxSize(lastShown, SLOT_WIDTH) : emptySize;

  return (
    <Layout w={width} h={height} style={{ alignSelf: "center" }}>
      <PickedImagePreviewer
        defaultImageUrl={picture?.shown.uri}
        cachePolicy="none"
        onPress={onEmptyPress}
        onRemove={onRemove}
      />
      {children}
    </Layout>
  );
}
