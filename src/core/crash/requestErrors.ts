import type { ApolloError, ServerError, ServerParseError } from "@apollo/client";

/** An answer of ours that broke off can hold private messages. Another's, such as a proxy's page, tells whose it is. */
const unreadable = (text: string) => (/^\s*[{[]/.test(text) ? `${text.length} letters` : text.slice(0, 300));

const isUnreadable = (name: string, value: unknown) =>
  // An answer with an error status has its text here, if it was no JSON.
  typeof value === "string" && (name === "bodyText" || name === "result");

export const asJsonText = (value: unknown) =>
  JSON.stringify(value, (name, inner) => (isUnreadable(name, inner) ? unreadable(inner) : inner), 2);

function networkErrorDetails(error: Error & Partial<ServerError & ServerParseError>) {
  const { message, name, statusCode, response, bodyText, result } = error;
  const details = { networkErrorMessage: message, networkErrorName: name, networkErrorType: "Error" };
  if (statusCode === undefined || !response) return details;

  const answered = { ...details, statusCode, responseUrl: response.url };
  if (bodyText !== undefined)
    return { ...answered, networkErrorType: "ServerParseError", bodyText: unreadable(bodyText) };
  if (result === undefined) return details;
  return {
    ...answered,
    networkErrorType: "ServerError",
    result: typeof result === "string" ? unreadable(result) : asJsonText(result),
  };
}

/** What a report says about a failure of the GraphQL client. */
export function requestErrorDetails(error: ApolloError) {
  const listText = (list: readonly unknown[]) => (list.length > 0 ? asJsonText(list) : undefined);
  return {
    message: error.message,
    graphQLErrors: listText(error.graphQLErrors),
    protocolErrors: listText(error.protocolErrors),
    clientErrors: listText(error.clientErrors.map(({ name, message }) => ({ name, message }))),
    ...(error.networkError && networkErrorDetails(error.networkError)),
    cause: error.cause ? asJsonText(error.cause) : undefined,
    extraInfo: error.extraInfo ? asJsonText(error.extraInfo) : undefined,
  };
}
