import { CurrentUserDocument, type CurrentUserQuery } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { isRefusal } from "~/core/serverErrors";
import { type Client, readChangedCurrentUser } from "./serverReads";

type Change = (member: CurrentUser) => Partial<CurrentUser>;

/** The first half of `changeHeldMember`, for a caller that has the member read again by itself. */
export function writeIntoHeldMember(client: Client, change: Change) {
  client.cache.updateQuery<CurrentUserQuery>({ query: CurrentUserDocument }, (held) =>
    held?.currentUser ? { ...held, currentUser: { ...held.currentUser, ...change(held.currentUser) } } : undefined,
  );
}

/**
 * Shows at once what the server has accepted, in every reader of the member's record.
 * The reading that follows keeps older answers from undoing it; when that fails, the change still stands.
 */
export function changeHeldMember(client: Client, change: Change) {
  writeIntoHeldMember(client, change);
  readChangedCurrentUser(client).catch(reportError);
}

/** After a failed change: when only its answer was lost, the record comes to show it all the same. */
export function readMemberIfUnanswered(client: Client, error: unknown) {
  if (!isRefusal(error)) readChangedCurrentUser(client).catch(reportError);
}
