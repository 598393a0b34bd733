import { crashReporter, reportError } from "~/core/crash/crashReporter";
import { storeReview } from "~/platform/outside/storeReview";

async function checkIsStoreReviewAvailable() {
  return (await storeReview.isAvailable().catch(reportError)) ?? false;
}

/** `onRequested` says that the store was asked. Whether it showed its prompt, the store keeps to itself. */
async function requestStoreReview({ onRequested }: { onRequested?(): void } = {}) {
  try {
    await storeReview.request();
  } catch (error) {
    return crashReporter.notify(error, { section: "Store review", values: { from: "useStoreReview.requestReview" } });
  }
  onRequested?.();
}

const accessors = { checkIsStoreReviewAvailable, requestStoreReview };

export const useStoreReview = () => accessors;
