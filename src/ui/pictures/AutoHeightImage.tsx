import { Asset } from "expo-asset";
import type { ImageSource } from "expo-image";
import { useEffect, useState } from "react";
import { pictureSize } from "~/platform/pictures/pictureSize";
import { Image, type ImageProps } from "./Image";

/** A picture delivered with the app is a number on the phone, and in the browser a record that knows its size. */
type Source = number | ImageSource;

type Props = Pick<ImageProps, "style" | "accessibilityLabel"> & { source: Source; width: number };

/** As high as the picture's proportions ask for, and 0 until those are known. */
export function AutoHeightImage({ source, width, ...rest }: Props) {
  const heightPerWidth = useHeightPerWidth(source);
  return (
    <Image {...rest} source={source} width={width} height={width * heightPerWidth} contentFit="contain" hideLoading />
  );
}

function useHeightPerWidth(source: Source) {
  const { uri, width, height } = typeof source === "number" ? Asset.fromModule(source) : source;
  const known = width && height ? height / width : undefined;
  const [answered, setAnswered] = useState(0);

  useEffect(() => {
    if (known || !uri) return;
    let isLatest = true;
    pictureSize(uri).then(
      (full) => isLatest && setAnswered(full.height / full.width),
      () => {}, // A picture that cannot be read keeps the height it had.
    );
    return () => {
      isLatest = false;
    };
  }, [uri, known]);

  return known ?? answered;
}
