// There is no store, but unless one seems to be there the app's own rating dialog never opens.
export const storeReview: typeof import("./storeReview").storeReview = {
  isAvailable: async () => true,
  request: async () => {},
};
