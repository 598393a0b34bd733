// Playwright can only tap. These are real touches: the page scrolls under them as it would on a phone.
import { expect, type Locator, type Page } from "@playwright/test";

export type Point = { x: number; y: number };

const STEPS = 20;

async function standsStill(element: Element) {
  const place = () => JSON.stringify(element.getBoundingClientRect());
  const before = place();
  for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
  return place() === before;
}

/** Waits until it has come to rest in sight. Playwright's own waiting would scroll it there. */
export async function centreOf(target: Locator): Promise<Point> {
  await expect(target).toBeInViewport();
  await expect.poll(() => target.evaluate(standsStill)).toBe(true);
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/** Puts one finger down at each point. They stay down until `lift`. */
export async function touch(page: Page, ...points: Point[]) {
  const browser = await page.context().newCDPSession(page);
  // The events carry a time of their own, so a busy machine does not change the fingers' speed.
  let timestamp = Date.now() / 1000;
  function send(type: "touchStart" | "touchMove" | "touchEnd", touchPoints: Point[], afterMs: number) {
    timestamp += afterMs / 1000;
    return browser.send("Input.dispatchTouchEvent", { type, touchPoints, timestamp });
  }
  await send("touchStart", points, 0);

  return {
    /** Moves each finger by its shift, at `speed` px a second. */
    async move(shifts: Partial<Point>[], speed = 200) {
      const distance = Math.max(...shifts.map(({ x = 0, y = 0 }) => Math.hypot(x, y)));
      for (let step = 0; step < STEPS; step++) {
        points = points.map(({ x, y }, finger) => ({
          x: x + (shifts[finger]?.x ?? 0) / STEPS,
          y: y + (shifts[finger]?.y ?? 0) / STEPS,
        }));
        await send("touchMove", points, ((distance / speed) * 1000) / STEPS);
      }
    },
    lift: () => send("touchEnd", [], 1),
  };
}

/** One finger, from the middle of `target`; slowly, unless a `speed` says otherwise. */
export async function drag(target: Locator, shift: Partial<Point>, speed?: number) {
  const finger = await touch(target.page(), await centreOf(target));
  await finger.move([shift], speed);
  await finger.lift();
}

/**
 * The second tap goes to whatever stands `at` that place, or in the target's middle, after the pause:
 * a busy machine would stretch a real double tap.
 */
export async function doubleTap(target: Locator, { pauseMs = 60, at }: { pauseMs?: number; at?: Point } = {}) {
  const second = at ?? (await centreOf(target));
  await target.click({ trial: true });
  await target.evaluate(
    async (first: HTMLElement, { x, y, pauseMs }) => {
      first.click();
      await new Promise((resolve) => setTimeout(resolve, pauseMs));
      document.elementFromPoint(x, y)?.dispatchEvent(new MouseEvent("click", { bubbles: true }));
    },
    { ...second, pauseMs },
  );
}

/**
 * After each like or skip, the buttons of deck and viewer ignore presses for a moment, and nothing shows when it ends.
 * So this presses as a member would, until `outcome` appears. Every other control is pressed once.
 */
export const pressAfterRest = (target: Locator, outcome: Locator) =>
  expect(async () => {
    if (await outcome.isHidden()) await target.click({ timeout: 5000 });
    await expect(outcome).toBeVisible({ timeout: 2000 });
  }).toPass();
