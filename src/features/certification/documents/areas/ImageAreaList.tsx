/*
 * Draws the areas of a useImageAreas list as picture slots, with a button for one more while the
 * list allows it. All slots share one chooser, whose picture goes to the area that was last named
 * to openChooser. Presses on an empty slot and on the add button go to the caller, while removals
 * go straight to the list.
 */
import { RemoveIcon } from "~/features/profile-edit/photos/photoIcons";
import { PlusBoldIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Button } from "~/ui/press/Button";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { PictureChooser } from "../pictures/PictureChooser";
import { PictureSlot } from "../pictures/PictureSlot";
import type { ImageAreas } from "./useImageAreas";

const { colors } = theme;

/**
 * An empty slot reports its area's id, which is what list.openChooser takes. The add button has no
 * id to give, since the new area gets one from list.add().
 */
type Props = { list: ImageAreas; gap: number; onEmptyPress(areaId: string): void; onAddPress(): void };

/**
 * The badge that removes a whole area appears from the second area on, and goes once the area has
 * a path, which means its picture is stored. From then on the picture's own cross does the
 * removing.
 */
export function ImageAreaList({ list, gap, onEmptyPress, onAddPress }: Props) {
  return (
    <Layout gap={gap} alignItems="center">
      {list.areas.map((area, position) => (
        <PictureSlot
          key={area.id}
          picture={area.picture}
          onEmptyPress={() => onEmptyPress(area.id)}
          onRemove={() => list.remove(area)}
        >
          {position > 0 && !area.path && <RemoveBadge isOnPicture={!!area.picture} onPress={() => list.remove(area)} />}
        </PictureSlot>
      ))}
      {list.canAdd && <AddDocumentButton onPress={onAddPress} />}
      <PictureChooser isVisible={list.isChoosing} onPicked={list.takeChosen} onClose={list.closeChooser} />
    </Layout>
  );
}

function RemoveBadge({ isOnPicture, onPress }: { isOnPicture: boolean; onPress(): void }) {
  // A picture has such a cross of its own, which this one covers.
  const inset = isOnPicture ? 4 : -6;
  // The badge sits 4 inside the corner of a picture and 6 outside that of an empty slot.
  return (
    <Touchable
      aria-label="証明書の欄を削除"
      hitSlop={10}
      onPress={onPress}
      style={{ position: "absolute", top: inset, right: inset }}
    >
      <RemoveIcon size={24} />
    </Touchable>
  );
}

function AddDocumentButton({ onPress }: { onPress(): void }) {
  return (
    <Button
      width="auto"
      height={32}
      padding="0px 14px"
      borderRadius={16}
      borderWidth={1}
      borderColor={colors.border.primary}
      hitSlop={6}
      onPress={() => onPress()}
    >
      <Layout flexDirection="row" alignItems="center" gap={6}>
        <Layout p={3} borderRadius={8} backgroundColor={colors.icon.primary}>
          <PlusBoldIcon size={10} color={colors.white} />
        </Layout>
        <Text fontSize={14} style={{ includeFontPadding: false }}>
          証明書を追加
        </Text>
      </Layout>
    </Button>
  );
}
