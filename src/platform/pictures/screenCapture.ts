import { addScreenshotListener, allowScreenCaptureAsync, preventScreenCaptureAsync } from "expo-screen-capture";

let lastKey = 0;

/** Keeps the whole window out of screen captures until the returned function is called. A refusal is ignored. */
export function blockScreenCapture(): () => void {
  // The next screen blocks before the last one lets go: under one key for both, it would end up open.
  const key = `block-${++lastKey}`;
  preventScreenCaptureAsync(key).catch(() => {});
  return () => void allowScreenCaptureAsync(key).catch(() => {});
}

/** Android tells of none while the window is blocked, and before version 14 only with a media permission. */
export function onScreenshot(listener: () => void): () => void {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}
