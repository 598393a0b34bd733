import { hasAction, isAvailableAsync, requestReview } from "expo-store-review";

/** The store's own rating prompt, shown inside the app. */
export const storeReview = {
  isAvailable: async () => (await isAvailableAsync()) && (await hasAction()),
  request: (): Promise<void> => requestReview(),
};
