import { ApolloError, type ServerError } from "@apollo/client";
import type { GraphQLFormattedError } from "graphql";

const TOKEN_EXPIRED = "Could not verify JWT: JWTExpired";
const signInRefusals = ["Unauthorized", TOKEN_EXPIRED];

export const isTokenExpired = ({ message }: GraphQLFormattedError) => message === TOKEN_EXPIRED;

export const isSignInRefusal = ({ message }: GraphQLFormattedError) => signInRefusals.includes(message);

/** The errors that the server itself gave, also when they came with a failing status. */
export function serverErrors(error: unknown): readonly GraphQLFormattedError[] {
  if (!(error instanceof ApolloError)) return [];
  if (error.graphQLErrors.length > 0) return error.graphQLErrors;

  const result = (error.networkError as ServerError | null)?.result;
  const errors: unknown = typeof result === "object" && result?.errors;
  return Array.isArray(errors) ? errors.filter((entry) => typeof entry?.message === "string") : [];
}

/** What the server has to say to the member. Never show the client's own message: it can be English. */
export function serverMessage(error: unknown) {
  const forTheMember = serverErrors(error).filter((entry) => !isSignInRefusal(entry));
  return forTheMember.map(({ message }) => message).join("\n") || undefined;
}

/** Such as "SwipeLikeUsecaseError:AlreadyLiked". */
function serverErrorCode(error: unknown) {
  const code = serverErrors(error)[0]?.extensions?.code;
  return typeof code === "string" ? code : undefined;
}

// A passing fault of the server, or of a gateway before it, has no such code.
const isFromOperation = (error: unknown) => !!serverErrorCode(error)?.includes("Error:");

/** What the operation itself has against it, such as a member who has gone. */
export const refusalOfOperation = (error: unknown) => (isFromOperation(error) ? serverMessage(error) : undefined);

/** The server has said no. After any other failure only the answer may be lost, and the change have happened. */
export const isRefusal = (error: unknown) => isFromOperation(error) || serverErrors(error).some(isSignInRefusal);

/** Every kind of like has a code of its own for this; they all end alike. */
export const isAlreadyLiked = (error: unknown) => !!serverErrorCode(error)?.endsWith("UsecaseError:AlreadyLiked");
