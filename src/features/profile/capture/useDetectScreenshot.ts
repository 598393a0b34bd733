import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useDetectScreenshotMutation } from "~/api/generated";
import { isProductionAppEnv } from "~/core/settings/environment";
import { blockScreenCapture, onScreenshot } from "~/platform/pictures/screenCapture";

/** For a screen that shows other members, while it is in view. Only production builds guard. */
export function useDetectScreenshot(fromScreenName: string, { blackoutForAndroid = false } = {}) {
  const isGuarded = useIsFocused() && isProductionAppEnv;
  const [detectScreenshot] = useDetectScreenshotMutation();

  useEffect(() => {
    if (isGuarded && blackoutForAndroid) return blockScreenCapture();
  }, [isGuarded, blackoutForAndroid]);

  useEffect(() => {
    if (!isGuarded) return;
    // The member is told nothing, of the report or of its failure.
    return onScreenshot(() => void detectScreenshot({ variables: { fromScreenName } }).catch(() => {}));
  }, [isGuarded, fromScreenName, detectScreenshot]);
}
