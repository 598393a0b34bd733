import { memberVar } from "./memberVar";
import { currentSignIn } from "./signInRecord";

/** Raised when the server refuses the sign-in that is held. */
export const globalErrorVar = memberVar({ isUnauthorized: false });

/** A refusal of a request without a token, or of a former member's, says nothing about the sign-in that is held. */
export function noteRefusedSignIn(sentAs: number | undefined) {
  if (sentAs !== undefined && sentAs === currentSignIn()) globalErrorVar({ isUnauthorized: true });
}
