/*
 * Shows the camera in a modal that slides up, and hands over one finished picture. The viewfinder
 * fills `camera` with a handle and reports when it is ready, which brings up the guide and frees
 * the shutter. A press runs `takePicture`, whose result goes to `onCaptured` before the panel
 * closes. A failed shot leaves the panel open for another try.
 */
import { useContext, useEffect, useRef, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isDevelopmentAppEnv } from "~/core/settings/environment";
import type { CameraHandle } from "~/platform/pictures/Camera";
import { clipped } from "~/ui/layout/fitting/clipped";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AddBackListenerContext, Modal } from "~/ui/overlays/modal/Modal";
import { Touchable } from "~/ui/press/Touchable";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { theme } from "~/ui/theme/colors";
import { LoadingOverLay } from "~/ui/waiting/LoadingOverLay";
import { type DocumentPicture, discardPicture } from "../documents/pictures/documentPicture";
import { CardGuide, FaceGuide } from "./guides";
import { takePicture } from "./takePicture";
import { LiveViewfinder, SampleViewfinder } from "./Viewfinder";

const { black, white } = theme.colors;

type Props = { isSelfie: boolean; onCaptured(picture: DocumentPicture): void; onClose(): void };

export function CameraPanel({ isVisible, ...props }: Props & { isVisible: boolean }) {
  return (
    <Modal
      isVisible={isVisible}
      animationType="slideUp"
      backdropOpacity={0.3}
      onBackdropPress={props.onClose}
      style={{ justifyContent: "flex-end" }}
    >
      <OpenPanel {...props} />
    </Modal>
  );
}

/** Its state begins anew at every opening, as the camera does. */
function OpenPanel({ isSelfie, onCaptured, onClose }: Props) {
  // The camera area is as wide as the window and 4/3 of that high: at a width of 390 it measures
  // 520. The guides reckon with the same proportion.
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Null until a viewfinder offers its handle, and null again once that is unmounted; `capture`
  // relies on the latter.
  const camera = useRef<CameraHandle>(null);
  // Kept here because the guide and the shutter depend on it too. The viewfinder may also take it
  // back, after a mount error.
  const [isReady, setReady] = useState(false);

  const capture = useOneAtATime(async () => {
    const picture = await takePicture(camera.current, isSelfie);
    // Without its camera, the panel has gone meanwhile.
    if (!picture || !camera.current) return discardPicture(picture);
    // From here on the picture belongs to the caller; the panel discards only what it has not
    // handed over.
    onCaptured(picture);
    onClose();
  });

  const addBackListener = useContext(AddBackListenerContext);
  // The listener answers true while a shot is in work. It is registered anew whenever `busy`
  // changes, or it would go on giving the old answer, and what `addBackListener` returns serves as
  // the effect's cleanup.
  useEffect(() => addBackListener(() => capture.busy), [addBackListener, capture.busy]);

  const Viewfinder = isDevelopmentAppEnv ? SampleViewfinder : LiveViewfinder;
  return (
    <>
      <Layout pb={bottom} backgroundColor={black} style={styles.panel}>
        <Layout h={(width * 4) / 3} style={clipped}>
          <Viewfinder ref={camera} isSelfie={isSelfie} width={width} isReady={isReady} onReadyChange={setReady} />
          {isReady && (isSelfie ? <FaceGuide width={width} /> : <CardGuide width={width} />)}
        </Layout>
        <Layout h={150} alignItems="center" justifyContent="center" style={{ flexShrink: 1, minHeight: 96 }}>
          <Touchable onPress={onClose} style={styles.cancel}>
            <Text color={white} align="center">
              キャンセル
            </Text>
          </Touchable>
          <CaptureButton disabled={!isReady || capture.busy} onPress={() => capture.run()} />
        </Layout>
      </Layout>
      {/* The app's own overlay would lie under this window. */}
      {capture.busy && <LoadingOverLay />}
    </>
  );
}

/**
 * The ring is 70 wide, and 5 of padding on each side makes the white disc 80, which the radius of
 * 40 in the styles rounds to a full circle. Change these together.
 */
function CaptureButton({ disabled, onPress }: { disabled: boolean; onPress(): void }) {
  return (
    <Touchable aria-label="撮影" disabled={disabled} onPress={onPress} style={styles.shutter}>
      <Layout
        w={70}
        h={70}
        borderRadius={35}
        borderWidth={3}
        borderColor={black}
        style={disabled && { opacity: 0.5 }}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  panel: { ...clipped, flexShrink: 1, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  cancel: { position: "absolute", left: 10, width: 100, paddingVertical: 14 },
  shutter: { padding: 5, borderRadius: 40, backgroundColor: white },
});
