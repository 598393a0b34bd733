import { memberVar } from "~/core/signIn/memberVar";

/** The visitor whom the viewer showed last, when that was out of the list's sight. */
export const scrollBackVisitorVar = memberVar<number | undefined>(undefined);
