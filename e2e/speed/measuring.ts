import type { Page } from "@playwright/test";
import { expect } from "../stage/walk";

export const median = (values: number[]) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)]!;

/** Prints the figure beside its limit, and fails the benchmark when it is over. */
export function report(what: string, value: number, limit: number, unit: string, details: string) {
  console.log(`${what}: ${value.toFixed(2)} ${unit} (${details}; at most ${limit})`);
  expect.soft(value, what).toBeLessThanOrEqual(limit);
}

export function reportGrowth(what: string, [small, large]: [number, number], limit: number, unit = "") {
  report(what, large / small, limit, "times", `${Number(large.toFixed(1))} against ${Number(small.toFixed(1))}${unit}`);
}

/** The length of every frame in ms while `action` runs. */
export async function framesDuring(page: Page, action: () => Promise<unknown>) {
  const recording = await page.evaluateHandle(() => {
    const recording = { moments: [] as number[], isOn: true };
    requestAnimationFrame(function note(moment) {
      recording.moments.push(moment);
      if (recording.isOn) requestAnimationFrame(note);
    });
    return recording;
  });
  await action();
  const moments = await recording.evaluate((held) => Object.assign(held, { isOn: false }).moments);
  return moments.slice(1).map((moment, place) => moment - moments[place]!);
}

/** How many ms the page has worked while `action` ran. A frame's length hides all work that fits into it. */
export async function workDuring(page: Page, action: () => Promise<unknown>) {
  const browser = await page.context().newCDPSession(page);
  await browser.send("Performance.enable", { timeDomain: "threadTicks" });
  async function soFar() {
    const { metrics } = await browser.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "TaskDuration")!.value * 1000;
  }
  const before = await soFar();
  await action();
  return (await soFar()) - before;
}

type Drawing = { drawing: { count: number } };

/** From the app's next opening on, counts how often an element of this kind is drawn, the first time included. */
export const watchDrawing = (page: Page, kind: string) =>
  page.addInitScript((kind) => {
    const drawing = { count: 0 };
    const shown = new WeakMap<Element, unknown>();
    // Whatever is drawn again gets new properties, which React keeps at the element.
    function look() {
      for (const element of document.querySelectorAll(kind)) {
        const properties = Object.entries(element).find(([key]) => key.startsWith("__reactProps"))?.[1];
        if (shown.get(element) !== properties) drawing.count++;
        shown.set(element, properties);
      }
    }
    const ignored = () => {};
    const hook = { supportsFiber: true, inject: () => 1, onCommitFiberRoot: look, onCommitFiberUnmount: ignored };
    Object.assign(window, { drawing, __REACT_DEVTOOLS_GLOBAL_HOOK__: { ...hook, onPostCommitFiberRoot: ignored } });
  }, kind);

export async function drawnDuring(page: Page, action: () => Promise<unknown>) {
  const soFar = () => page.evaluate(() => (window as unknown as Drawing).drawing.count);
  const before = await soFar();
  await action();
  return (await soFar()) - before;
}
