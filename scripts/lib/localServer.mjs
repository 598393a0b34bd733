import { createServer } from "node:net";
import { Failure, printFailure, startProgram } from "./command.mjs";

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer().on("error", () => resolve(false));
    probe.listen(port, "127.0.0.1", () => probe.close(() => resolve(true)));
  });

/** The wanted port, or the next one that is free. */
export async function freePort(wanted) {
  for (let port = wanted; port <= Math.min(wanted + 100, 65535); port++) {
    if (!(await isFree(port))) continue;
    if (port !== wanted) console.log(`Port ${wanted} is taken: using ${port}.`);
    return port;
  }
  throw new Failure(`No port from ${wanted} on is free: ask for another one with --port.`);
}

/** Starts the local server (on any free port for 0) and gives its port. It ends with this command. */
export function startLocalServer(port) {
  const server = startProgram(process.execPath, ["--import", "tsx", "server/main.ts", String(port)], {
    stdio: ["ignore", "inherit", "inherit", "ipc"],
  });
  server.once("exit", (_code, signal) => {
    if (signal === "SIGINT") return; // Ctrl+C reaches the server too.
    printFailure(new Failure("The local server has stopped: mend what is named above, if anything, and start again."));
    process.exit(1);
  });
  return new Promise((resolve) => server.once("message", (listening) => resolve(listening.port)));
}
