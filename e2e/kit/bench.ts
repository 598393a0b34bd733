/*
 * Opens a section of the workbench page with locators for its buttons and its list of notes, and
 * counts the scroll events of a page.
 */
import type { Page } from "@playwright/test";

export async function openBench(page: Page, section: string) {
  await page.goto(`/workbench/#${section}`, { waitUntil: "domcontentloaded" });
  await page.getByRole("heading").first().waitFor();
  return {
    button: (name: string) => page.getByRole("button", { name, exact: true }),
    notes: page.getByLabel("記録").getByRole("listitem", { includeHidden: true }),
  };
}

/** From now on, of any view in the page. */
export async function countScrolls(page: Page) {
  const seen = await page.evaluateHandle(() => {
    const events = { scrolls: 0 };
    // An element's scroll event does not bubble, so the document hears it only in the capture
    // phase.
    document.addEventListener("scroll", () => events.scrolls++, true);
    return events;
  });
  return () => seen.evaluate(({ scrolls }) => scrolls);
}
