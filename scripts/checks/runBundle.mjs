// Runs the compiled app in Node: shares the routes out among a few processes and gathers the faults.
import { availableParallelism } from "node:os";
import { Failure, startProgram } from "../lib/command.mjs";

// A process that says nothing for so long hangs: a route takes it a few seconds, even on a busy machine.
const silenceLimitMs = 180_000;

/** One process's share of the routes. */
function drive(work) {
  const args = ["--import", "tsx", "e2e/android/bundle/drive.mjs", JSON.stringify(work)];
  const child = startProgram(process.execPath, args, {
    stdio: ["ignore", "ignore", "inherit", "ipc"],
  });
  return new Promise((resolve) => {
    let place = "the start";
    const endWith = (what) => {
      child.kill();
      finish({ passed: 0, faults: [{ place, what }] });
    };
    const finish = (result) => {
      clearTimeout(watch);
      resolve(result);
    };
    const watch = setTimeout(endWith, silenceLimitMs, "The app hangs.");
    child.on("message", (message) => {
      watch.refresh();
      if (message.place) place = message.place;
      else finish(message);
    });
    child.on("exit", () => endWith("The process has ended."));
  });
}

/** Leads the app in `folder` through these routes, or through all. */
export async function runBundle(folder, only) {
  const shares = Math.ceil(availableParallelism() / 2);
  const shareOut = (_, share) => drive({ folder, share, shares, only });
  const results = await Promise.all(Array.from({ length: shares }, shareOut));

  const faults = new Map(results.flatMap((result) => result.faults).map(({ place, what }) => [what, place]));
  const passed = results.reduce((sum, result) => sum + result.passed, 0);
  if (passed === 0 && faults.size === 0) throw new Failure(`No route is called ${only.join(" or ")}.`);
  return { passed, failed: [...faults].map(([what, place]) => `${place}: ${what}`) };
}
