/**
 * Small predicates; those declared with `is` also narrow the value's type for the caller.
 */
export const isNull = (value: unknown) => value === null;
export const isNullOrUndefined = (value: unknown) => value === null || value === undefined;
export const isNotNullOrUndefined = <Value>(value: Value | null | undefined): value is Value => value != null;

export const isInvalidDate = (date: Date) => Number.isNaN(date.getTime());

/**
 * Null and arrays have to be ruled out by hand, since `typeof` calls both "object".
 */
export const isPlainObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value) && !(value instanceof Date);
