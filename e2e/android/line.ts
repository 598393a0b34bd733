import { request } from "node:http";
import { buffer } from "node:stream/consumers";
import { localServerUrl } from "~/platform/device/localServer";

/** The phone's `fetch`, which is native. What it sends to the emulator's host reaches the server at `serverUrl`. */
export function connectLine(serverUrl: string) {
  const line = { underWay: 0, sent: 0 };

  const send = (address: string, { method, headers, body }: RequestInit) =>
    new Promise<Response>((resolve, reject) => {
      const options = { method, headers: Object.fromEntries(new Headers(headers)) };
      request(address.replace(localServerUrl, serverUrl), options, (answer) => {
        buffer(answer).then(
          (text) => resolve(new Response(String(text) || null, { status: answer.statusCode })),
          reject,
        );
      })
        .on("error", reject)
        .end(body);
    });

  globalThis.fetch = (address, init = {}) => {
    line.sent++;
    line.underWay++;
    return send(String(address), init).finally(() => line.underWay--);
  };
  return line;
}
