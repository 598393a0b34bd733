/*
 * Draws a slot for one picture in one of three states: uploading, filled or empty, tested in that
 * order. The picture is either the one put in through the handle, held in state here, or the
 * `defaultImageUrl` of the owner. A tap on an empty slot calls `onPress`; a tap on a picture does
 * the same under `replaceOnly`, and otherwise starts a removal. That asks first, awaits
 * `onRemove`, and clears the slot's own picture only after success.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from "react";
import { StyleSheet } from "react-native";
import { reportError } from "~/core/crash/crashReporter";
import { AlertCircle, ExchangeIcon } from "~/ui/icons/drawn/marks";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { askToConfirm, showFailureAlert } from "~/ui/overlays/alerts";
import { Image, type ImageProps } from "~/ui/pictures/Image";
import { Touchable } from "~/ui/press/Touchable";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { theme } from "~/ui/theme/colors";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { Loading } from "~/ui/waiting/LoadingOverLay";
import { Plus, RemoveIcon } from "./photoIcons";
import { Silhouette } from "./samplePictures";

const { colors } = theme;

export type PickedImagePreviewerHandle = { setImageUrl(address: string): void };

export type PickedImagePreviewerProps = {
  /** What a screen reader calls the picture. */
  name?: string;
  /** Shown while no picture has been put in through the handle. Clear it in `onRemove`. */
  defaultImageUrl?: string | null;
  /** "none" keeps the picture out of the cache on the phone's disk. */
  cachePolicy?: ImageProps["cachePolicy"];
  /**
   * Enlarges the spinner, and gives the empty slot a silhouette with a caption in place of a
   * dashed frame with a plus.
   */
  isMainImage?: boolean;
  /** A tap on the picture is `onPress` too, in place of the question whether to remove it. */
  replaceOnly?: boolean;
  /**
   * Size of the mark in a picture's corner. The plus of the empty main slot is derived from it.
   */
  iconSize?: number;
  /**
   * Applies to the caption of the empty main slot alone.
   */
  labelFontSize?: number;
  /**
   * Marks a picture in its top left corner and adds a notice to its spoken label; an empty or
   * uploading slot shows nothing of it.
   */
  hintIconType?: "warn" | "error";
  onPress(): void;
  /** Awaited under the loading overlay. When it fails, the member is told and the picture stays. */
  onRemove?(): unknown;
  /** Drawn under a spinner, in place of everything else. */
  uploading?: ReactNode;
  ref?: Ref<PickedImagePreviewerHandle>;
};

/** A slot for one picture. It fills its parent. */
export function PickedImagePreviewer({ ref, ...props }: PickedImagePreviewerProps) {
  const { name = "写真", defaultImageUrl, isMainImage, replaceOnly, onPress, onRemove, uploading } = props;
  const { iconSize = 24, labelFontSize = 14, hintIconType, cachePolicy = "memory-disk" } = props;
  const [ownImageUrl, setImageUrl] = useState<string>();
  useImperativeHandle(ref, () => ({ setImageUrl }));
  // A picture from the handle covers the default one, and clearing it uncovers the default again.
  const imageUrl = ownImageUrl || defaultImageUrl;

  const removal = useOneAtATime(async () => {
    if (!(await askToConfirm({ title: "写真の削除", message: "写真を削除してよろしいですか？" }))) return;
    try {
      // The async wrapper turns an error thrown synchronously by `onRemove` into a rejection, and
      // lets a slot without `onRemove` succeed.
      await withLoadingAndBackIgnored(async () => onRemove?.());
    } catch (error) {
      showFailureAlert(error, "写真の削除に失敗しました");
      return reportError(error);
    }
    // A refused question and a failed removal have both returned by now, so the picture goes only
    // when `onRemove` has succeeded.
    setImageUrl(undefined);
  });

  // There is nothing to press in this state, so neither a removal nor another pick can start from
  // the slot during an upload.
  if (uploading) {
    return (
      <Layout p={4} gap={8} style={[styles.slot, styles.frame]}>
        <Loading size={isMainImage ? "large" : "small"} />
        {uploading}
      </Layout>
    );
  }

  if (imageUrl) {
    // With the name "サブ写真2" and a hint, the label reads "サブ写真2を削除、要確認".
    return (
      <Touchable
        aria-label={`${name}を${replaceOnly ? "変更" : "削除"}${hintIconType ? "、要確認" : ""}`}
        onPress={() => (replaceOnly ? onPress() : removal.run())}
        style={styles.slot}
      >
        <Image
          source={imageUrl}
          cachePolicy={cachePolicy}
          width="100%"
          height="100%"
          layoutProps={{ style: StyleSheet.absoluteFill }}
        />
        <Layout position="absolute" top={4} right={4}>
          {replaceOnly ? <ExchangeIcon size={iconSize} /> : <RemoveIcon size={iconSize} />}
        </Layout>
        {hintIconType && (
          <Layout position="absolute" top={7} left={7}>
            <AlertCircle size={18} color={colors.icon[hintIconType]} />
          </Layout>
        )}
      </Touchable>
    );
  }

  return (
    <Touchable
      aria-label={`${name}を追加`}
      onPress={() => onPress()}
      style={[styles.slot, !isMainImage && styles.frame]}
    >
      {isMainImage ? <EmptyMainSlot iconSize={iconSize} labelFontSize={labelFontSize} /> : <Plus />}
    </Touchable>
  );
}

/**
 * With the default `iconSize` of 24 the plus measures 1.5 * 24 - 4 = 32, which is also the default
 * size of `Plus` in the other empty slots.
 */
function EmptyMainSlot({ iconSize, labelFontSize }: { iconSize: number; labelFontSize: number }) {
  return (
    <>
      <Silhouette />
      <Layout position="absolute" top={8} right={8}>
        <Plus size={1.5 * iconSize - 4} />
      </Layout>
      <Layout
        position="absolute"
        bottom={12}
        px={14}
        py={5}
        borderRadius={100}
        backgroundColor={colors.background.overlay}
      >
        <Text bold fontSize={labelFontSize} color={colors.text.white}>
          メイン(顔写真)
        </Text>
      </Layout>
    </>
  );
}

const styles = StyleSheet.create({
  slot: {
    width: "100%",
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: colors.background.secondary,
  },
  frame: { borderWidth: 1, borderStyle: "dashed", borderColor: colors.border.primary },
});
