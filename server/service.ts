import { createLog } from "./control/log";
import { createNextAnswers } from "./control/nextAnswers";
import { createWorld } from "./world/seed/createWorld";

/** All that a running server holds. A reset puts a new one in its place. */
export function createService() {
  const world = createWorld();
  const log = createLog(world.clock.text);
  world.sendMail = ({ userId, ...mail }) => log.add({ operation: "mail", as: userId, variables: mail }, "ok");
  return { world, log, nextAnswers: createNextAnswers() };
}

export type Service = ReturnType<typeof createService>;
