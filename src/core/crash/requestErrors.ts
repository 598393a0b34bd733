import type { ApolloError, ServerError, ServerParseError } from "@apollo/client";

const unreadable = (text: string) => (/^\s*[{[]/.test(text) ? `${text.length} letters` : text.slice(0, 300));

/**
 * What a report may hold of a failed answer. Ours can hold private messages, also when it broke off or has an error
 * status. Another's, such as a proxy's page, tells whose it is.
 */
const reportable = (answer: unknown) =>
  typeof answer === "string" ? unreadable(answer) : { errors: Object(answer).errors };

const isAnswer = (name: string) => name === "bodyText" || name === "result";

export const asJsonText = (value: unknown) =>
  JSON.stringify(value, (name, inner) => (isAnswer(name) ? reportable(inner) : inner), 2);

function networkErrorDetails(error: Error & Partial<ServerError & ServerParseError>) {
  const { message, name, statusCode, response, bodyText, result } = error;
  const details = { networkErrorMessage: message, networkErrorName: name, networkErrorType: "Error" };
  if (statusCode === undefined || !response) return details;

  const answered = { ...details, statusCode, responseUrl: response.url };
  if (bodyText !== undefined)
    return { ...answered, networkErrorType: "ServerParseError", bodyText: unreadable(bodyText) };
  if (result === undefined) return details;
  const told = reportable(result);
  return { ...answered, networkErrorType: "ServerError", result: typeof told === "string" ? told : asJsonText(told) };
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
