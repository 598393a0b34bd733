import { fork } from "node:child_process";

/** A local server of one's own, on any free port. */
export async function startLocalServer() {
  const server = fork("server/main.ts", ["0"], { execArgv: ["--import", "tsx"] });
  const { port } = await new Promise<{ port: number }>((resolve, reject) => {
    server.once("message", resolve).once("exit", () => reject(new Error("The local server did not start.")));
  });
  return { url: `http://127.0.0.1:${port}`, stop: () => void server.kill() };
}
