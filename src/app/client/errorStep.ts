/*
 * Sorts what goes wrong with a GraphQL request into refused sign-ins, which are noted for a new
 * login, and faults, which go to the crash reporter. It sits outside the stay check and the token
 * steps, so it sees neither failures of an ended stay nor a refusal that a retry has mended.
 */
import type { Operation } from "@apollo/client";
import { onError } from "@apollo/client/link/error";
import type { GraphQLFormattedError } from "graphql";
import { crashReporter } from "~/core/crash/crashReporter";
import { asJsonText } from "~/core/crash/requestErrors";
import { isSignInRefusal } from "~/core/serverErrors";
import { noteRefusedSignIn } from "~/core/signIn/refusedSignIn";

const { notify, Severity } = crashReporter;

function reportGraphQLError({ operationName }: Operation, graphQLError: GraphQLFormattedError) {
  const response = graphQLError.extensions?.response as { statusCode?: number } | undefined;
  notify(
    { name: `GraphQL Error : ${operationName}`, message: graphQLError.message },
    {
      severity: response?.statusCode === 400 ? Severity.Info : Severity.Error,
      section: "GraphQL Error",
      values: { operationName, graphQLError },
    },
  );
}

/**
 * An Error's own message is not enumerable and does not count as a key, so a plain error never
 * gets here. Apollo's server errors do, as they carry a statusCode.
 */
function reportNetworkError({ operationName }: Operation, networkError: Error) {
  notify(
    { name: "Network Error", message: networkError.message || "Network request failed" },
    {
      severity: Severity.Error,
      section: "Network Error",
      values: { operationName, networkError: asJsonText(networkError) },
    },
  );
}

/** Only watches: the answer or the failure reaches the caller as it came. */
export const errorStep = onError(({ operation, graphQLErrors, networkError }) => {
  for (const error of graphQLErrors ?? []) {
    // The bearer step puts `sender` into the context; a request sent without a token has none.
    if (isSignInRefusal(error)) noteRefusedSignIn(operation.getContext().sender?.signIn);
    else reportGraphQLError(operation, error);
  }
  // A failure that carries nothing but its message is a lost connection, not a fault of ours.
  if (networkError && Object.keys(networkError).length > 0) reportNetworkError(operation, networkError);
});
