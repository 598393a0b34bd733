import { ApolloProvider, makeVar, useReactiveVar } from "@apollo/client";
import type { ReactNode } from "react";
import { MaintenanceStatusDocument, MasterDocument, VersionRequirementDocument } from "~/api/generated";
import { onMemberLeft } from "~/core/signIn/signInRecord";
import { setUpGraphQLClient } from "./createClient";

const answersForEverybody = [MaintenanceStatusDocument, VersionRequirementDocument, MasterDocument];

const currentVar = makeVar(setUpGraphQLClient());

// Clearing the cache would not do: hooks that stay mounted go on giving the former member to the next one.
onMemberLeft(() => {
  const former = currentVar();
  former.stay.ended = true;

  const next = setUpGraphQLClient();
  for (const query of answersForEverybody) {
    const data = former.client.readQuery({ query });
    if (data) next.client.writeQuery({ query, data });
  }
  currentVar(next);
});

/** Hands out the GraphQL client, and a new one whenever a member leaves. */
export function ClientProvider({ children }: { children: ReactNode }) {
  return <ApolloProvider client={useReactiveVar(currentVar).client}>{children}</ApolloProvider>;
}
