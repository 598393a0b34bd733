// npm run dev: the app with fast refresh. Metro hands the local server's paths on (metro.config.js).
import { askedPort, command, Failure, runTool } from "./lib/command.mjs";
import { freePort, startLocalServer } from "./lib/localServer.mjs";
import { makeCallForms } from "./lib/prepare.mjs";

await command(async () => {
  const wanted = askedPort(8081);
  await makeCallForms();
  const env = { LOCAL_SERVER_PORT: String(await startLocalServer(0)), BROWSER: "none" };
  const port = await freePort(wanted);
  console.log(`\nOpen http://localhost:${port}/start once Metro is waiting (Ctrl+C ends it)\n`);

  const { ok } = await runTool("expo", ["start", "--web", "--port", String(port)], { env, show: true });
  if (!ok) throw new Failure("Metro stopped: mend what is named above.");
  process.exit();
});
