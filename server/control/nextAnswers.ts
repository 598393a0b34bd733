// What a walk has decided about the next answers to an operation.
import { setTimeout as sleep } from "node:timers/promises";
import { isDeepStrictEqual } from "node:util";
import type { GraphQLError } from "graphql";
import { BadRequest, CUT, html, json, type Reply } from "../http";
import { isRecord, layOver } from "../world/members/layOver";
import { refusal } from "../world/refusal";
import type { createLog, Received } from "./log";

export type Then = {
  /** Refused without being carried out. */
  error?: { message: string; code?: string; messageDetail?: string; statusCode?: number };
  /** The connection breaks before anything is done. */
  network?: boolean;
  /** Carried out, but the answer is lost: the connection breaks, or a gateway answers with `status`. */
  lost?: boolean;
  /** Carried out, but answered with this. */
  answer?: unknown;
  /** A failing status with an HTML page, or with `body`. */
  status?: number;
  body?: unknown;
  /** These two make the answer wait, and go with any of the others. */
  delayMs?: number;
  hold?: string;
};

/** `as` and `variables`, or a part of them, narrow it to such requests. `times` 0 takes back what is staged. */
export type Next = { operation: string; as?: number; variables?: object; times?: number; then: Then };

const thenFields = ["error", "network", "lost", "answer", "status", "body", "delayMs", "hold"];

const isMeant = (next: Next, { operation, as, variables }: Received) =>
  next.operation === operation &&
  (next.as ?? as) === as &&
  (!next.variables || isDeepStrictEqual(laidOver(variables, next.variables), variables));

function createHold() {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  return { released, release };
}

export function createNextAnswers() {
  let staged: (Next & { times: number; released?: Promise<void> })[] = [];
  const holds = new Map<string, ReturnType<typeof createHold>>();

  return {
    add({ times = 1, ...next }: Next) {
      if (typeof next.operation !== "string") throw new BadRequest('Name the "operation".');
      if (times === 0) return void (staged = staged.filter(({ operation }) => operation !== next.operation));
      if (!isRecord(next.then) || Object.keys(next.then).some((field) => !thenFields.includes(field))) {
        throw new BadRequest(`"then" is a record of ${thenFields.join(", ")}.`);
      }

      // The hold exists from now on, so a release also counts for a request that is still on its way.
      const { hold } = next.then;
      if (hold && !holds.has(hold)) holds.set(hold, createHold());
      staged.push({ ...next, times, released: hold ? holds.get(hold)?.released : undefined });
    },

    take(received: Received) {
      const next = staged.find((entry) => entry.times > 0 && isMeant(entry, received));
      if (next) next.times--;
      return next;
    },

    release(name: string) {
      holds.get(name)?.release();
      holds.delete(name);
    },

    releaseAll: () => holds.forEach((hold) => hold.release()),
  };
}

/** A record is laid over the real answer; anything else takes its place. */
export const laidOver = (real: unknown, staged: unknown) =>
  isRecord(real) && isRecord(staged) ? layOver(structuredClone(real), staged) : staged;

export type Handled = { reply: Reply | typeof CUT; outcome: string };

/** The two ways in which a request is handled; GraphQL and uploads each have their own form of them. */
type Road = { carryOut(stagedAnswer: unknown): Promise<Handled>; refuse(error: GraphQLError): Handled };

function failingStatus(status: number, body: unknown = `<html><body><h1>${status}</h1></body></html>`) {
  return typeof body === "string" ? html(body, status) : json(body, status);
}

async function handle({ network, status, body, error, answer, lost }: Then, road: Road): Promise<Handled> {
  if (network) return { reply: CUT, outcome: "network" };
  if (status) {
    if (lost) await road.carryOut(answer);
    return { reply: failingStatus(status, body), outcome: `status ${status}` };
  }
  if (error) return road.refuse(refusal(error.code, error.message, error));
  const handled = await road.carryOut(answer);
  return lost ? { reply: CUT, outcome: "lost" } : handled;
}

type Stage = { log: ReturnType<typeof createLog>; nextAnswers: ReturnType<typeof createNextAnswers> };

/** Logs a request and handles it, as staged or as usual. It is handled on arrival: only its answer waits. */
export async function answerAsStaged({ log, nextAnswers }: Stage, received: Received, road: Road) {
  const entry = log.add(received);
  const next = nextAnswers.take(received);
  const { reply, outcome } = await handle(next?.then ?? {}, road);
  if (next) await Promise.all([sleep(next.then.delayMs ?? 0), next.released]);
  entry.outcome = outcome;
  return reply;
}
