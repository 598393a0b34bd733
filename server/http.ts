/*
 * Holds the shapes of requests and replies that the handlers share, so that they need not touch
 * Node's own objects. Handlers return a Reply, or throw a BadRequest that is turned into one.
 */
import type { IncomingHttpHeaders } from "node:http";

export type Incoming = { method: string; url: URL; headers: IncomingHttpHeaders; body: Buffer };
export type Reply = { status: number; type: string; body: string | Buffer; isCacheable?: boolean };

/** In place of a reply: the connection breaks. */
export const CUT = Symbol("cut");

export const json = (value: unknown, status = 200): Reply => ({
  status,
  type: "application/json; charset=utf-8",
  body: JSON.stringify(value),
});
export const html = (body: string, status = 200): Reply => ({ status, type: "text/html; charset=utf-8", body });

/** A request that we cannot follow. Its message goes back to the sender. */
export class BadRequest extends Error {
  constructor(
    message: string,
    readonly status = 400,
  ) {
    super(message);
  }
}

/**
 * An empty body counts as an empty object. Arrays, null and bare values are refused, so callers
 * can destructure the result. T is merely asserted: the fields themselves are not checked.
 */
export function jsonBodyOf<T = Record<string, unknown>>({ body }: Incoming): T {
  let value: unknown;
  try {
    value = JSON.parse(body.toString() || "{}");
  } catch {
    throw new BadRequest("The body is not JSON.");
  }
  if (typeof value !== "object" || !value || Array.isArray(value))
    throw new BadRequest("The body is not a JSON object.");
  return value as T;
}
