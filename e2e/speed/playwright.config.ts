/*
 * Runs the benchmarks with the walks' settings, one at a time so none slows another.
 */
import { defineConfig } from "@playwright/test";
import walks from "../../playwright.config";

export default defineConfig({
  ...walks,
  testDir: ".",
  testMatch: "*.speed.ts",
  outputDir: "../../.build/speed",
  reporter: "list",
  workers: 1,
  timeout: 10 * 60_000,
});
