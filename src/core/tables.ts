/** A table with one entry for each of `keys`. */
export function tableOf<Key extends string, Value>(keys: readonly Key[], valueOf: (key: Key) => Value) {
  return Object.fromEntries(keys.map((key) => [key, valueOf(key)])) as Record<Key, Value>;
}

/** Named constants whose texts are their names. */
export function constantsOf<Name extends string>(names: readonly Name[]) {
  return tableOf(names, (name) => name) as { readonly [Each in Name]: Each };
}
