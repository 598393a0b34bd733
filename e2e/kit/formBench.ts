/*
 * Opens the forms section and adds a check that polls the form's JSON text until it contains the
 * given values.
 */
import type { Page } from "@playwright/test";
import { expect } from "../stage/walk";
import { openBench } from "./bench";

export async function openForms(page: Page) {
  const bench = await openBench(page, "forms");
  const held = async () => JSON.parse((await page.getByLabel("フォームの値").textContent())!);
  return { ...bench, expectHeld: (values: Record<string, unknown>) => expect.poll(held).toMatchObject(values) };
}
