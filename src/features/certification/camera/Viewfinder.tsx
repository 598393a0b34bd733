/*
 * Supplies the two viewfinders that the panel chooses between, one with the live camera and one
 * with a sample picture. Both fill `ref` with something that can take a photo and report readiness
 * through `onReadyChange`. The live one first waits for the permission, then mounts the preview,
 * and after a mount error tries again until its attempts are used up.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from "react";
import { isProductionAppEnv } from "~/core/settings/environment";
import { storedPicture } from "~/core/settings/webAddresses";
import { type CameraHandle, CameraPreview } from "~/platform/pictures/Camera";
import { downloadPhoto } from "~/platform/pictures/photos";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import { useCameraPermission } from "./useCameraPermission";

const MAX_MOUNT_ATTEMPTS = 5;
const REFOCUS_MS = 1000;

type Props = {
  isSelfie: boolean;
  width: number;
  isReady: boolean;
  onReadyChange(isReady: boolean): void;
  ref: Ref<CameraHandle>;
};

/**
 * Shows details of the camera's start to testers; in production it does nothing.
 */
function diagnose(text: string) {
  if (!isProductionAppEnv) showAlertDialog(text);
}

/** Switching the autofocus off and on makes the front camera find the face again. */
function useRefocusing(isWanted: boolean) {
  const [isOn, setOn] = useState(true);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setInterval(() => setOn((wasOn) => !wasOn), REFOCUS_MS);
    return () => clearInterval(timer);
  }, [isWanted]);
  // While not wanted this is false whatever the timer left behind, so `isOn` needs no reset.
  return isWanted && isOn;
}

export function LiveViewfinder({ isSelfie, isReady, onReadyChange, ref }: Props) {
  const isGranted = useCameraPermission();
  const isRefocusing = useRefocusing(isSelfie && isReady);
  const [attempt, setAttempt] = useState(1);
  // Attempts count from 1. The fifth failure of a selfie camera makes it 6, which is over the
  // limit; the back camera gives up after its first failure, at 2.
  const hasGivenUp = attempt > (isSelfie ? MAX_MOUNT_ATTEMPTS : 1);

  function noteReady() {
    if (!isReady && attempt > 1) diagnose(`カメラ準備完了 (${attempt}回目の試行で成功)`);
    onReadyChange(true);
  }

  function noteMountError(message: string | undefined) {
    const count = `試行回数: ${attempt}/${MAX_MOUNT_ATTEMPTS}`;
    if (isSelfie) diagnose(`カメラ初期化エラー (${count})\n\nエラー詳細: ${message || "不明なエラー"}`);
    // Locks the shutter and takes the guide away until the next attempt reports ready.
    onReadyChange(false);
    setAttempt(attempt + 1);
  }

  // Still undecided: drawing nothing avoids showing the refusal text to a member who is just being
  // asked.
  if (isGranted === undefined) return null;
  if (!isGranted || hasGivenUp) {
    return (
      <Layout flex={1} alignItems="center" justifyContent="center">
        <Text color={theme.colors.white} align="center">
          {isGranted
            ? "カメラを起動できませんでした。\n一度閉じて、もう一度お試しください"
            : "カメラの権限がありません。"}
        </Text>
      </Layout>
    );
  }
  // The attempt as `key` makes React drop the failed preview and mount a new one; without it the
  // same instance would stay.
  return (
    <CameraPreview
      key={attempt}
      ref={ref}
      facing={isSelfie ? "front" : "back"}
      zoom={isSelfie ? 0 : 0.15}
      isReady={isReady}
      autofocus={!isSelfie || isRefocusing}
      onReady={noteReady}
      onMountError={noteMountError}
    />
  );
}

/** Development builds need no camera: they show a sample, its card in the frame, and take that. */
export function SampleViewfinder({ width, onReadyChange, ref }: Props) {
  const sample = storedPicture("sample_document.jpg");
  useImperativeHandle(ref, () => ({ takePhoto: () => downloadPhoto(sample) }));

  // Always calls the latest `onReadyChange`, though the effect below runs only once.
  const noteReady = useEffectEvent(() => onReadyChange(true));
  useEffect(() => noteReady(), []);

  return <Image source={sample} width={(width * 4) / 3} height={width} hideLoading />;
}
