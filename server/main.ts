// node --import tsx server/main.ts [port]: the local server, on loopback only. Port 0 takes any free one.
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { BadRequest, CUT, type Incoming, json } from "./http";
import { createRouter } from "./router";

const maxBodyBytes = 20 * 1024 * 1024;
const route = createRouter();

async function read(request: IncomingMessage): Promise<Incoming> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size <= maxBodyBytes) chunks.push(chunk);
  }
  if (size > maxBodyBytes) throw new BadRequest("The body is too large.", 413);

  const { method = "GET", headers } = request;
  return { method, headers, url: new URL(`http://${headers.host}${request.url}`), body: Buffer.concat(chunks) };
}

function failureReply(error: unknown) {
  if (error instanceof BadRequest) return json({ message: error.message }, error.status);
  console.error(error);
  return json({ message: "エラーが発生しました" }, 500);
}

async function answer(request: IncomingMessage, response: ServerResponse) {
  const reply = await read(request).then(route).catch(failureReply);
  // Not just silence: after that, the browser may send the request again without a word.
  if (reply === CUT) return void request.socket.end("cut");
  response.writeHead(reply.status, {
    "content-type": reply.type,
    "cache-control": reply.isCacheable ? "private, max-age=86400" : "no-store",
    // Kept open, it could be closed for its idleness just as the next request comes in.
    connection: "close",
  });
  response.end(reply.body);
}

const server = createServer(answer);
server.on("error", (error) => {
  console.error(`The local server cannot listen: ${error.message}`);
  process.exit(1);
});
server.listen(Number(process.argv[2] ?? 3000), "127.0.0.1", () => {
  const { port } = server.address() as AddressInfo;
  if (process.send) process.send({ port });
  else console.log(`http://127.0.0.1:${port}/start`);
});

// However the program that started us ends, we do not stay behind.
process.on("disconnect", () => process.exit());
