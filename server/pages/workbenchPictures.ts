import { setTimeout as sleep } from "node:timers/promises";
import { html, type Reply } from "../http";
import { drawBand } from "../pictures/band";
import { jpegOf } from "../pictures/servedPicture";
import type { Service } from "../service";

/**
 * A picture for the workbench: "wide" is 1000 × 500, any other name 500 × 500.
 * `?delayMs=` makes it late and `?status=` makes it fail. Each request is logged as "picture".
 */
export async function workbenchPicture({ log }: Service, name: string, query: URLSearchParams): Promise<Reply> {
  const status = Number(query.get("status") ?? 200);
  log.add({ operation: "picture", as: null, variables: { name } }, status === 200 ? "ok" : `status ${status}`);
  await sleep(Number(query.get("delayMs")));
  if (status !== 200) return html("", status);
  return { status, type: "image/jpeg", body: await jpegOf(drawBand(name === "wide" ? 1000 : 500, 500)) };
}
