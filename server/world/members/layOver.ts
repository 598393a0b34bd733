/** Any part of `T`, at any depth. Lists come whole. */
export type DeepPartial<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { [Key in keyof T]?: DeepPartial<T[Key]> }
    : T;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Changes `target` in place: records are merged, everything else is replaced. */
export function layOver<T extends object>(target: T, change: NoInfer<DeepPartial<T>> | Record<string, unknown>): T {
  const fields = target as Record<string, unknown>;
  for (const [name, value] of Object.entries(change)) {
    if (value === undefined || name === "__proto__") continue;
    fields[name] = isRecord(value) ? layOver(isRecord(fields[name]) ? fields[name] : {}, value) : value;
  }
  return target;
}
