import { Camera, CameraView } from "expo-camera";
import { type Ref, useImperativeHandle, useRef } from "react";
import { Platform, StyleSheet } from "react-native";

export const readCameraPermission = () => Camera.getCameraPermissionsAsync();

/** The system's own question. */
export const askForCameraPermission = () => Camera.requestCameraPermissionsAsync();

export type CameraHandle = { takePhoto(): Promise<string | undefined> };

type Props = {
  facing: "front" | "back";
  /** From 0 to 1. It is set only once the camera is ready. */
  zoom: number;
  isReady: boolean;
  /** For iOS. Android focuses all the time by itself, and "on" would fix it on the top left corner. */
  autofocus: boolean;
  onReady(): void;
  onMountError(message: string | undefined): void;
  ref: Ref<CameraHandle>;
};

/** The live picture, over all of its parent. */
export function CameraPreview({ facing, zoom, isReady, autofocus, onReady, onMountError, ref }: Props) {
  const view = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    takePhoto: async () => (await view.current?.takePictureAsync({ quality: 1, skipProcessing: true }))?.uri,
  }));

  return (
    <CameraView
      ref={view}
      facing={facing}
      zoom={isReady ? zoom : 0}
      // From the start: a new ratio restarts Android's camera, and a photo taken meanwhile fails.
      ratio="4:3"
      autofocus={autofocus && Platform.OS === "ios" ? "on" : "off"}
      onCameraReady={onReady}
      onMountError={({ message }) => onMountError(message)}
      style={StyleSheet.absoluteFill}
    />
  );
}
