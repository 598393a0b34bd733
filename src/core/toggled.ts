/** A choice of several after a press on `value`. It keeps the order in which its values were chosen. */
export const toggled = <Value>(chosen: readonly Value[], value: Value) =>
  chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value];
