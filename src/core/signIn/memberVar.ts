import { makeVar } from "@apollo/client";
import { onMemberLeft } from "./signInRecord";

/**
 * An app-wide value that belongs to one member: it returns to `start` when that member leaves.
 * Signing in leaves it alone. Make it once, in a module; never change `start` in place.
 */
export function memberVar<T>(start: T) {
  const variable = makeVar(start);
  onMemberLeft(() => variable(start));
  return variable;
}
