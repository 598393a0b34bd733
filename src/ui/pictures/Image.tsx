import { Image as NativeImage, type ImageProps as NativeImageProps, type ImageSource } from "expo-image";
import { createContext, useContext, useState } from "react";
import type { DimensionValue } from "react-native";
import { Layout, type LayoutProps } from "../layout/Layout";
import { LoadingOverLay } from "../waiting/LoadingOverLay";
import { useLostPicture } from "./useLostPicture";

/** An address, a record with one, or a picture delivered with the app. */
export type PictureSource = string | number | ImageSource | null | undefined;

export type ImageProps = Omit<NativeImageProps, "source"> & {
  source: PictureSource;
  width?: DimensionValue;
  height?: DimensionValue;
  fallbackSource?: PictureSource;
  hideLoading?: boolean;
  layoutProps?: LayoutProps;
};

// Callers write `{ uri }` anew at every draw, so only the address tells two sources apart.
const addressOf = (source: PictureSource) => (typeof source === "object" ? source?.uri : source);

/** How far out of focus the pictures below it are drawn. */
export const PictureBlurContext = createContext<number | undefined>(undefined);

export function Image({ source, width, height, style, fallbackSource, hideLoading, layoutProps, ...rest }: ImageProps) {
  const [hasLoadEnded, setHasLoadEnded] = useState(false);
  const blurRadius = useContext(PictureBlurContext);

  const address = addressOf(source);
  const { isLost, noteLost } = useLostPicture(address);
  const isUsable = !!address && !isLost;

  return (
    // Android drops a view that draws nothing, and the veil would rise above the picture's neighbours.
    <Layout collapsable={false} {...layoutProps}>
      {isUsable && !hasLoadEnded && !hideLoading && (
        <LoadingOverLay testID="PictureVeil" overlayColor="rgba(255, 255, 255, 0.9)" indicatorBoxColor="transparent" />
      )}
      <NativeImage
        cachePolicy="memory-disk"
        // A browser would drag the picture itself, and cancel the gesture of the card that it lies on.
        draggable={false}
        blurRadius={blurRadius}
        {...rest}
        // Without one, a reader in a browser says the picture's address.
        accessibilityLabel={rest.accessibilityLabel ?? ""}
        source={isUsable ? source : fallbackSource}
        style={[{ width, height }, style]}
        onLoadEnd={() => {
          setHasLoadEnded(true);
          rest.onLoadEnd?.();
        }}
        onError={(event) => {
          // The stand-in can fail too.
          if (isUsable) noteLost();
          rest.onError?.(event);
        }}
      />
    </Layout>
  );
}
