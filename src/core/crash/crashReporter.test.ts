/*
 * Checks what would leave the phone, by driving the reporter against a mocked Sentry. The reporter
 * starts once at load, and the `beforeSend` it hands to `Sentry.init` is kept for the tests.
 * `sentFor` takes what `notify` gives to `captureException` and passes it through that filter;
 * `eventOf` alone stands for an error that the service caught by itself. Null means that nothing
 * would be sent, whether `notify` or the filter held it back.
 */
import { ApolloError } from "@apollo/client";
import * as Sentry from "@sentry/react-native";
import { crashReporter } from "./crashReporter";
import { asJsonText } from "./requestErrors";

// `isEnabled` is worked out when the reporter's module loads, so the flag has to be true before
// that; Jest lifts this call above the imports.
jest.mock("../settings/environment", () => ({
  ...jest.requireActual("../settings/environment"),
  isProductionAppEnv: true,
}));

crashReporter.start();
const { beforeSend } = jest.mocked(Sentry.init).mock.calls[0]![0];

/** What leaves the phone when the service builds an event of `error` and passes it through our filter. */
function eventOf(error: Error, report: object) {
  const event = { type: undefined, exception: { values: [{ type: error.name, value: error.message }] }, ...report };
  return beforeSend!(event, { originalException: error }) as Sentry.ErrorEvent | null;
}

function sentFor(...args: Parameters<typeof crashReporter.notify>) {
  // Cleared first, so that call 0 below belongs to this report and not to an earlier one.
  const capture = jest.mocked(Sentry.captureException).mockClear();
  crashReporter.notify(...args);
  const [error, report] = capture.mock.calls[0] ?? [];
  return error ? eventOf(error as Error, report as object) : null;
}

// Options of whatever kind count as a severity given: "Unauthorized" alone falls to info by its
// list, but with just a section it keeps the default warning. An ignored message is dropped even
// as an error, hence the undefined level.
test.each([
  { message: "something new", options: undefined, level: "warning" },
  { message: "Unauthorized", options: undefined, level: "info" },
  { message: "Unable to open URL: lineauth2://authorize", options: undefined, level: "warning" }, // on both lists
  { message: "JSON Parse error", options: { severity: "info" as const }, level: "info" },
  { message: "Unauthorized", options: { section: "Login" }, level: "warning" },
  { message: "TypeError: Network request failed", options: { severity: "error" as const }, level: undefined },
])("reporting '$message' with $options gives the severity $level", ({ message, options, level }) => {
  expect(sentFor(new Error(message), options)?.level).toBe(level);
});

test.each([
  { message: "something new", level: "error" },
  { message: "scrollToIndex out of range: 7", level: "warning" },
  { message: "すでにいいね済みです", level: undefined },
])("'$message', caught by the service itself, has the severity $level", ({ message, level }) => {
  expect(eventOf(new Error(message), { level: "error" })?.level).toBe(level);
});

test("an error is judged by its own message, not by that of its cause", () => {
  const eventWith = (...messages: string[]) =>
    eventOf(new Error(), { exception: { values: messages.map((value) => ({ value })) } });
  expect(eventWith("something new", "Network request failed")).not.toBeNull();
  expect(eventWith("Network request failed", "something new")).toBeNull();
});

test("a plain record keeps its name and message, and a section needs values", () => {
  const failure = { name: "GraphQL Error : Swipe", message: "混み合っています" };
  expect(sentFor(failure, { section: "GraphQL Error", values: { operationName: "Swipe" } })).toMatchObject({
    exception: { values: [{ type: "GraphQL Error : Swipe", value: "混み合っています" }] },
    contexts: { "GraphQL Error": { operationName: "Swipe" } },
  });
  expect(sentFor(failure, { section: "GraphQL Error" })?.contexts).toEqual({});
});

// Text that starts like JSON is cut down to its length, here 37. In the page, PRIVATE starts after
// 24 + 300 characters, beyond the 300 that are kept. Of a parsed answer only `errors` stays.
test.each([
  { type: "ServerParseError", text: "bodyText", answer: '{"data":{"messages":[{"body":"PRIVATE', sent: "37 letters" },
  { type: "ServerError", text: "result", answer: '{"data":{"messages":[{"body":"PRIVATE', sent: "37 letters" },
  {
    type: "ServerError",
    text: "result",
    answer: `<h1>502 Bad Gateway</h1>${" ".repeat(300)}PRIVATE`,
    sent: "502 Bad Gateway",
  },
  {
    type: "ServerError",
    text: "result",
    answer: { data: { messages: [{ body: "PRIVATE" }] }, errors: [{ message: "upstream" }] },
    sent: "upstream",
  },
])("of a failed answer a $type holds: $sent", ({ type, text, answer, sent }) => {
  // Without a `response` the details would stop at the name and message, with the type "Error".
  const response = { url: "https://api.example/graphql" } as Response;
  const networkError = Object.assign(new Error("Unreadable"), { statusCode: 502, response, [text]: answer });
  const values = { networkError: asJsonText(networkError) };
  const contexts = sentFor(new ApolloError({ networkError }), { section: "Network Error", values })?.contexts;

  expect(contexts?.["GraphQL client"]).toMatchObject({ networkErrorType: type, statusCode: 502 });
  expect(JSON.stringify(contexts?.["Network Error"])).toContain(sent);
  expect(JSON.stringify(contexts)).not.toContain("PRIVATE");
});

// Each message meets another pattern: the quoted variables are cut off to the end, the token is
// blanked from its `eyJ` on, and the value of `idToken=` up to the `&`.
test.each([
  'Variable "$input" got invalid value { phoneNumber: "SECRET" }; Field is missing',
  "Bearer eyJSECRET.eyJSECRET.SECRET was refused",
  "POST /token?idToken=SECRET&state=1",
])("nothing secret leaves with the message: %s", (message) => {
  const values = { variables: { input: { verificationCode: "SECRET" } } };
  const sent = sentFor(new ApolloError({ graphQLErrors: [{ message }] }), { section: "Login", values });

  expect(sent).not.toBeNull();
  expect(JSON.stringify(sent)).not.toContain("SECRET");
});
