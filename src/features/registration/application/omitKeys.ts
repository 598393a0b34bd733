/**
 * Builds a new object from the record's entries without the listed keys, and leaves the record
 * itself unchanged.
 */
export function omitKeys<Whole extends object, Key extends keyof Whole>(record: Whole, keys: readonly Key[]) {
  const kept = Object.entries(record).filter(([key]) => !keys.includes(key as Key));
  return Object.fromEntries(kept) as Omit<Whole, Key>;
}
