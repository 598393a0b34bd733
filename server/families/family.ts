import type { MemberVisit, Visit } from "../world/world";

type Resolvers<V> = Record<string, (args: never, visit: V) => unknown>;

/**
 * The resolvers of one family of operations, by the name of their field in Query or Mutation.
 * A field's arguments are named like its operation's variables, so the generated `…Variables` type fits them.
 */
export type Family = { forAnyone?: Resolvers<Visit>; forMembers?: Resolvers<MemberVisit> };

/** For an operation that only tells us something: the log of what was received has it. */
export const noted = () => true;
