let last: Promise<unknown> = Promise.resolve();

/**
 * Runs the jobs of both stores in the order in which they were asked for.
 * Otherwise a slow write for a member could land after the logout that should have removed it.
 */
export function inOrder<T>(job: () => Promise<T>): Promise<T> {
  const result = last.then(job);
  last = result.catch(() => {});
  return result;
}
