import { memberVar } from "~/core/signIn/memberVar";

/** Raised when the server refuses the sign-in that is held. */
export const globalErrorVar = memberVar({ isUnauthorized: false });
