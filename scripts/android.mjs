// npm run android: builds the app and starts it in an emulator, against the local server.
import { existsSync } from "node:fs";
import { homedir } from "node:os";
import { join } from "node:path";
import { askedPort, command, Failure, runTool } from "./lib/command.mjs";
import { freePort, startLocalServer } from "./lib/localServer.mjs";
import { makeCallForms } from "./lib/prepare.mjs";

await command(async () => {
  const usualPlaces = [join(homedir(), "Android/Sdk"), join(homedir(), "Library/Android/sdk")];
  if (![process.env.ANDROID_HOME, ...usualPlaces].some((place) => place && existsSync(place))) {
    throw new Failure("The Android tools were not found: install them and set ANDROID_HOME, or use npm start.");
  }

  await makeCallForms();
  const port = await startLocalServer(await freePort(askedPort(3000)));
  // 10.0.2.2 is the emulator's name for this machine's loopback.
  const env = { API_BASE_URL: process.env.API_BASE_URL || `http://10.0.2.2:${port}` };

  const { ok } = await runTool("expo", ["run:android"], { env, show: true });
  if (!ok) throw new Failure("The Android app did not start: mend what is named above.");
  process.exit();
});
