import { createLog } from "./control/log";
import { createNextAnswers } from "./control/nextAnswers";
import { createWorld } from "./world/seed/createWorld";

/** All that a running server holds. A reset puts a new one in its place. */
export function createService() {
  const world = createWorld();
  return { world, log: createLog(world.clock.text), nextAnswers: createNextAnswers() };
}

export type Service = ReturnType<typeof createService>;
