// npm run android: builds the app and starts it in an emulator, against the local server.
import { existsSync } from "node:fs";
import { homedir } from "node:os";
import { join } from "node:path";
import { askedPort, command, Failure, runTool } from "./lib/command.mjs";
import { freePort, startLocalServer } from "./lib/localServer.mjs";
import { makeAndroidProject, makeCallForms } from "./lib/prepare.mjs";

await command(async () => {
  const usualPlaces = [join(homedir(), "Android/Sdk"), join(homedir(), "Library/Android/sdk")];
  // One existing folder is enough, so an unset ANDROID_HOME does no harm when the tools lie in a
  // usual place.
  if (![process.env.ANDROID_HOME, ...usualPlaces].some((place) => place && existsSync(place))) {
    throw new Failure("The Android tools were not found: install them and set ANDROID_HOME, or use npm start.");
  }

  await makeCallForms();
  await makeAndroidProject();
  // The server comes before the build because its port may differ from 3000, and Expo writes
  // EXPO_PUBLIC_ variables into the app's scripts.
  const port = await startLocalServer(await freePort(askedPort(3000)));
  const env = { EXPO_PUBLIC_LOCAL_SERVER_PORT: String(port) };

  const { ok } = await runTool("expo", ["run:android"], { env, show: true });
  if (!ok) throw new Failure("The Android app did not start: mend what is named above.");
  // Node would otherwise wait for any handle still open.
  process.exit();
});
