// Each read here asks the server. Its answer lands in the cache, and whatever shows that answer follows.
import type { ApolloClient, DocumentNode, OperationVariables } from "@apollo/client";
import {
  AcceptedMatchesHavingUserMessageDocument,
  AcceptedTimeLimitedMatchesNotHavingUserMessageDocument,
  CheckAgreedLatestPrivacyPolicyDocument,
  type CheckAgreedLatestPrivacyPolicyQuery,
  CurrentUserDocument,
  type CurrentUserQuery,
  GetLatestLegalDocumentAgreementStatusesDocument,
  type GetLatestLegalDocumentAgreementStatusesQuery,
  LatestScreeningImageDocument,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { afterChange } from "~/core/requests/afterChange";
import { memberVar } from "~/core/signIn/memberVar";

export type Client = ApolloClient<object>;

type LegalStatuses = NonNullable<
  GetLatestLegalDocumentAgreementStatusesQuery["getLatestLegalDocumentAgreementStatuses"]
>;

// A check that failed never asks the member to agree again.
export const allDocumentsAgreed: LegalStatuses = { allAgreed: true, documents: [] };
export const privacyPolicyAgreed: { agreed: boolean; id?: number } = { agreed: true };

/** Joins a read of the same question that is already under way. */
export async function readAgain<Answer>(client: Client, query: DocumentNode, variables?: OperationVariables) {
  return (await client.query<Answer>({ query, variables, fetchPolicy: "network-only" })).data;
}

/** The one way to read once the server has accepted a change, or may have: no older answer comes after or instead. */
export async function readAfterChange<Answer>(client: Client, query: DocumentNode, variables?: OperationVariables) {
  return (await client.query<Answer>({ query, variables, fetchPolicy: "network-only", context: afterChange })).data;
}

/** How often an answer has carried the member's record, changed or not. */
export const memberAnswersVar = memberVar(0);

/** Every reading of the member's record goes through here, by whatever question. */
export async function noteMember<Member>(answer: Promise<Member | null | undefined>) {
  const member = (await answer) ?? undefined;
  if (member) memberAnswersVar(memberAnswersVar() + 1);
  return member;
}

export const readCurrentUser = (client: Client) =>
  noteMember(readAgain<CurrentUserQuery>(client, CurrentUserDocument).then(({ currentUser }) => currentUser));

let changesOfMember = 0;

/** For an answer that brings the member's record by another question, which no reading takes over. */
export function watchForMemberChange() {
  const changesThen = changesOfMember;
  return () => changesOfMember !== changesThen;
}

export async function readChangedCurrentUser(client: Client) {
  changesOfMember++;
  return noteMember(readAfterChange<CurrentUserQuery>(client, CurrentUserDocument).then((data) => data.currentUser));
}

export async function readLatestScreeningImage(client: Client) {
  await readAgain(client, LatestScreeningImageDocument);
}

export async function readLegalStatuses(client: Client) {
  const answer = await readAfterChange<GetLatestLegalDocumentAgreementStatusesQuery>(
    client,
    GetLatestLegalDocumentAgreementStatusesDocument,
  ).catch(reportError);
  return answer?.getLatestLegalDocumentAgreementStatuses ?? allDocumentsAgreed;
}

export async function readPrivacyPolicyAgreement(client: Client): Promise<typeof privacyPolicyAgreed> {
  const answer = await readAfterChange<CheckAgreedLatestPrivacyPolicyQuery>(
    client,
    CheckAgreedLatestPrivacyPolicyDocument,
  ).catch(reportError);
  return answer?.checkAgreedLatestPrivacyPolicy ?? privacyPolicyAgreed;
}

/** Waits for no answer and minds no failure. */
function readMatchLists(client: Client, fetchPolicy: "network-only" | "no-cache") {
  const lists = [AcceptedTimeLimitedMatchesNotHavingUserMessageDocument, AcceptedMatchesHavingUserMessageDocument];
  // The variables are the cache's key: the two match lists see these answers only because theirs are the same.
  const variables = { input: { page: 1 } };
  void Promise.allSettled(lists.map((query) => client.query({ query, variables, fetchPolicy, context: afterChange })));
}

/** Puts page 1 in the place of both match lists. */
export const refreshMatchLists = (client: Client) => readMatchLists(client, "network-only");

/** Leaves the lists as they are, but no reading of them that is under way brings back a match from before a change. */
export const overtakeMatchLists = (client: Client) => readMatchLists(client, "no-cache");

/** The member's record as it is now, for code that has waited since it was drawn. */
export function heldMember(client: Client) {
  return client.readQuery<CurrentUserQuery>({ query: CurrentUserDocument })?.currentUser ?? undefined;
}
