/** Gives the same result for the same record, to every screen that asks: effects keyed on it then stay quiet. */
export function oncePer<Source extends object, Result extends object>(derive: (source: Source) => Result) {
  const results = new WeakMap<Source, Result>();
  return (source: Source) => {
    const result = results.get(source) ?? derive(source);
    results.set(source, result);
    return result;
  };
}
