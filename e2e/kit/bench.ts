import type { Page } from "@playwright/test";

export async function openBench(page: Page, section: string) {
  await page.goto(`/workbench/#${section}`, { waitUntil: "domcontentloaded" });
  await page.getByRole("heading").first().waitFor();
  return {
    button: (name: string) => page.getByRole("button", { name, exact: true }),
    notes: page.getByLabel("記録").getByRole("listitem", { includeHidden: true }),
  };
}
