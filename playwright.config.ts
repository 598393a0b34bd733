import { defineConfig } from "@playwright/test";

// `npm run walks` unpacks the browser and describes it here. Without it, Playwright's own Chromium serves.
const unpacked: { executablePath?: string; env?: Record<string, string> } = JSON.parse(
  process.env.WALKS_BROWSER ?? "{}",
);

export default defineConfig({
  testDir: "e2e",
  testMatch: "**/*.test.ts",
  outputDir: ".build/walks",
  fullyParallel: true,
  workers: "100%",
  forbidOnly: !!process.env.CI,
  // Generous, for a busy machine: a server's first portrait alone can take ten seconds there.
  timeout: 120_000,
  expect: { timeout: 25_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: "ja-JP",
    timezoneId: "Asia/Tokyo",
    screenshot: "only-on-failure",
    launchOptions: {
      executablePath: unpacked.executablePath,
      env: { ...process.env, ...unpacked.env },
      args: ["--use-fake-device-for-media-stream", "--use-fake-ui-for-media-stream"],
    },
  },
});
