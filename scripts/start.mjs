// npm start: the app in a browser, against the local server.
import { askedPort, command } from "./lib/command.mjs";
import { freePort, startLocalServer } from "./lib/localServer.mjs";
import { buildPages } from "./lib/prepare.mjs";

await command(async () => {
  const wanted = askedPort(3000);
  await buildPages();
  const port = await startLocalServer(await freePort(wanted));
  console.log(`\nOpen http://127.0.0.1:${port}/start (Ctrl+C ends it)\n`);
});
