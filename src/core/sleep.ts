/**
 * Gives a promise that resolves after `ms` milliseconds; it cannot be cancelled and never rejects.
 */
export const sleepByPromise = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
