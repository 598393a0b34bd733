/*
 * Builds the shapes in which a failure can reach the app and checks what is read from each: the
 * text for the member, an earlier like, or a refusal by the operation. Errors that the server
 * listed count even under a failing status; the client's own messages must not come through.
 */
import { ApolloError } from "@apollo/client";
import { isAlreadyLiked, refusalOfOperation, serverMessage } from "./serverErrors";

const refusal = (...messages: string[]) => new ApolloError({ graphQLErrors: messages.map((message) => ({ message })) });
/**
 * Here `graphQLErrors` stays empty, so the errors have to be found in the body that hangs on the
 * network error as `result`.
 */
const failingStatus = (result: unknown) =>
  new ApolloError({ networkError: Object.assign(new Error("Received status code 500"), { result }) });

test.each([
  { what: "two refusals", error: refusal("一つ目", "二つ目"), message: "一つ目\n二つ目" },
  {
    what: "a failing status with errors",
    error: failingStatus({ errors: [{ message: "混雑中" }] }),
    message: "混雑中",
  },
  { what: "a failing status with a page", error: failingStatus("<html>"), message: undefined },
  { what: "a failing status with odd errors", error: failingStatus({ errors: [null, "x"] }), message: undefined },
  {
    what: "no connection",
    error: new ApolloError({ networkError: new TypeError("Failed to fetch") }),
    message: undefined,
  },
  { what: "a refused sign-in", error: refusal("Could not verify JWT: JWTExpired"), message: undefined },
  { what: "an error of the device", error: new Error("Disk full"), message: undefined },
])("the server's message for $what is $message", ({ error, message }) => {
  expect(serverMessage(error)).toBe(message);
});

// Only the end of the code decides, so both kinds of like match, whatever stands before
// `UsecaseError`.
test.each([
  ["SuperLikeFromMyLikeListUsecaseError:AlreadyLiked", true],
  ["SwipeLikeFromMyLikeListUsecaseError:AlreadyLiked", true],
  ["SwipeLikeUsecaseError:NotEnoughTickets", false],
])("the code %s means that the like was sent before: %s", (code, expected) => {
  expect(isAlreadyLiked(new ApolloError({ graphQLErrors: [{ message: "", extensions: { code } }] }))).toBe(expected);
});

// All three carry the same message. It is passed on only where the code contains "Error:", in just
// this case, which `INTERNAL_SERVER_ERROR` does not.
test.each([
  { code: "OtherUserUsecaseError:NotFound", refusal: "表示できません" },
  { code: "INTERNAL_SERVER_ERROR", refusal: undefined },
  { code: undefined, refusal: undefined },
])("an error with the code $code refuses with $refusal", ({ code, refusal }) => {
  const error = new ApolloError({ graphQLErrors: [{ message: "表示できません", extensions: { code } }] });
  expect(refusalOfOperation(error)).toBe(refusal);
});
