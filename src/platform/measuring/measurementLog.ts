// A browser has no analytics or attribution service. What they would get is posted to a log, where walks read it.
import { buildSettings } from "../device/buildSettings";

const { measurementLogUrl } = buildSettings as { measurementLogUrl: string };

let lastPost: Promise<unknown> = Promise.resolve();

export function postToMeasurementLog(service: "analytics" | "attribution", entry: object) {
  if (!measurementLogUrl) return;
  const request = { method: "POST", body: JSON.stringify(entry), keepalive: true };
  // One after the other: requests that run side by side arrive in any order.
  lastPost = lastPost.then(() => fetch(`${measurementLogUrl}/${service}`, request)).catch(() => {});
}
