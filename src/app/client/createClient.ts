import { ApolloClient, ApolloLink, type FetchResult, HttpLink, InMemoryCache, Observable } from "@apollo/client";
import { cacheSizes } from "@apollo/client/utilities";
import { createAfterChangeStep } from "~/core/requests/afterChange";
import { fetchInTime } from "~/core/requests/fetchInTime";
import { GRAPHQL_URL } from "~/core/settings/constants";
import { errorStep } from "./errorStep";
import { dropped, tokenSteps } from "./tokenSteps";

/** The time from one member's leaving to the next one's. */
type Stay = { ended: boolean };

/** Once the stay has ended, nothing goes out and nothing comes back: no late alert, no late navigation. */
const stayCheck = (stay: Stay) =>
  new ApolloLink((operation, forward) => {
    if (stay.ended) return dropped;
    return new Observable<FetchResult>((observer) =>
      forward(operation).subscribe({
        next: (answer) => stay.ended || observer.next(answer),
        error: (error) => stay.ended || observer.error(error),
        complete: () => stay.ended || observer.complete(),
      }),
    );
  });

function createCache() {
  // A few hundred members hold more arrays than the 10,000 of the default, and then each reading of a long list would
  // work out every member anew.
  cacheSizes["inMemoryCache.executeSubSelectedArray"] = 50_000;

  return new InMemoryCache({
    typePolicies: {
      Query: { fields: { hasura: { merge: true } } },
      // The type Subscription is a member's plan. Taken for the root of that name, it is read without its type name,
      // and a record that is changed and written back loses its plan.
      NoSuchRoot: { subscriptionType: true },
      // These have no id, and some answers carry only a few of their fields: replaced whole, the member would shrink.
      Profile: { merge: true },
      UserSetting: { merge: true },
      UserHistory: { merge: true },
    },
  });
}

export function setUpGraphQLClient() {
  // We rely on the completion callback of queries, about which this version warns at every use.
  Object.assign(globalThis, { [Symbol.for("apollo.deprecations")]: true });

  const stay: Stay = { ended: false };
  const line = new HttpLink({ uri: GRAPHQL_URL, fetch: fetchInTime });
  // The second check stops a request that waited for a renewal from going out under the next member's token.
  const steps = [createAfterChangeStep(), errorStep, stayCheck(stay), tokenSteps, stayCheck(stay), line];
  return {
    client: new ApolloClient({ link: ApolloLink.from(steps), cache: createCache(), devtools: { enabled: false } }),
    stay,
  };
}
