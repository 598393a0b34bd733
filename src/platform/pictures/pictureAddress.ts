import type { ImageSource } from "expo-image";
import { Image } from "react-native";

/** The address of a picture that is delivered with the app. */
export const pictureAddress = (picture: number | ImageSource): string =>
  (typeof picture === "number" ? Image.resolveAssetSource(picture).uri : picture.uri) ?? "";
