/*
 * Runs the Adjust SDK with its first session held back, so that an external device id can be set
 * before anything is sent. The order is `start`, `setExternalDeviceIdInDelay`,
 * `endFirstSessionDelay`.
 */
import { Adjust, AdjustConfig, AdjustEvent } from "react-native-adjust";

export const attribution = {
  /** The service sends nothing until `endFirstSessionDelay`. */
  start({ appToken, isSandbox }: { appToken: string; isSandbox: boolean }): void {
    const environment = isSandbox ? AdjustConfig.EnvironmentSandbox : AdjustConfig.EnvironmentProduction;
    const config = new AdjustConfig(appToken, environment);
    // Has to be set on the config before `initSdk` takes it, or the first session would not wait.
    config.enableFirstSessionDelay();
    if (isSandbox) config.setLogLevel(AdjustConfig.LogLevelVerbose);
    Adjust.initSdk(config);
  },

  setExternalDeviceIdInDelay: (id: string): void => Adjust.setExternalDeviceIdInDelay(id),
  endFirstSessionDelay: (): void => Adjust.endFirstSessionDelay(),

  trackEvent(token: string, callbackParams: Record<string, string> = {}): void {
    const event = new AdjustEvent(token);
    for (const [name, value] of Object.entries(callbackParams)) event.addCallbackParameter(name, value);
    Adjust.trackEvent(event);
  },

  // Turns the callback into a promise, which gives null when no id came in time.
  getDeviceId: (timeoutMs: number): Promise<string | null> =>
    new Promise((resolve) => Adjust.getAdidWithTimeout(timeoutMs, resolve)),
};
