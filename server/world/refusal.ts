import { GraphQLError } from "graphql";

/** A no that the member may read. Whatever else is thrown reaches the app as "エラーが発生しました". */
export function refusal(
  code: string | undefined,
  message: string,
  more?: { messageDetail?: string; statusCode?: number },
) {
  const { messageDetail, statusCode = 400 } = more ?? {};
  return new GraphQLError(message, { extensions: { code, messageDetail, response: { statusCode } } });
}

export function checkInput(isValid: boolean, usecase: string) {
  if (!isValid) throw refusal(`${usecase}UsecaseError:Invalid`, "入力内容をご確認ください");
}

export const UNAUTHORIZED = "Unauthorized";
export const TOKEN_EXPIRED = "Could not verify JWT: JWTExpired";
