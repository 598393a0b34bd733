/*
 * Converts names between snake, kebab, camel and Pascal case, and applies the camel form to the
 * keys of nested records.
 */
import { isPlainObject } from "../checks";

const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/**
 * Lower-casing comes first, so capitals already inside a word are lost: "firstMatch" would give
 * "firstmatch".
 */
export function snakeToCamel(text: string) {
  const [first = "", ...rest] = text.toLowerCase().split(/[_\s]/);
  return first + rest.map(capitalized).join("");
}

export const kebabToPascal = (text: string) => text.split("-").map(capitalized).join("");

/**
 * The place check keeps a leading capital from producing a hyphen at the front.
 */
export const pascalToKebab = (text: string) =>
  text.replace(/[A-Z]/g, (letter, place: number) => (place > 0 ? "-" : "") + letter.toLowerCase());

/** Goes down through records, but not into lists. */
export function convertObjectSnakeKeysToCamel(record: Record<string, unknown>): Record<string, unknown> {
  // Only an underscore before a small letter goes: "sent_by" becomes "sentBy", but "line_1" stays.
  // If two keys end up alike, the later one wins.
  return Object.fromEntries(
    Object.entries(record).map(([key, value]) => [
      key.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase()),
      isPlainObject(value) ? convertObjectSnakeKeysToCamel(value) : value,
    ]),
  );
}
