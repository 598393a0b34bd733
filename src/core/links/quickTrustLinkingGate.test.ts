/*
 * Checks which links wait for the registered gate, and that the wait lasts until the gate is done.
 */
import { awaitQuickTrustLinkingGateIfNeeded, registerQuickTrustLinkingGate } from "./quickTrustLinkingGate";

// Of two `from` values the first counts, so `mypage` before `quicktrust` does not wait.
test.each([
  ["velmoria://member-status?from=quicktrust", true],
  ["exp+velmoria:///member-status/?session=1&from=quicktrust#done", true],
  ["velmoria://member-status?from=mypage&from=quicktrust", false],
  ["velmoria://member-status", false],
  ["velmoria://member-status-x?from=quicktrust", false],
  ["https://app.velmoria.example/app/member-status?from=quicktrust", false],
  ["velmoria://member-status?from=%E0%A4%A", false],
])("%s waits at the gate: %s", async (url, waits) => {
  let hasPassedGate = false;
  registerQuickTrustLinkingGate(async () => {
    // Finishing a timer later shows that the gate is awaited, not just called.
    await new Promise((resolve) => setTimeout(resolve));
    hasPassedGate = true;
  });

  await awaitQuickTrustLinkingGateIfNeeded(url);
  expect(hasPassedGate).toBe(waits);
});
