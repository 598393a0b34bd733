import * as Updates from "expo-updates";

/** Whether newer scripts wait over the air. A development build would refuse the question. */
export async function isUpdateAvailable(): Promise<boolean> {
  return Updates.isEnabled && !__DEV__ && (await Updates.checkForUpdateAsync()).isAvailable;
}

export async function restartWithUpdate(): Promise<void> {
  await Updates.fetchUpdateAsync();
  await Updates.reloadAsync();
}
