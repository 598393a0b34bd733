import { useReactiveVar } from "@apollo/client";
import { memberVar } from "~/core/signIn/memberVar";

const blockedIdsVar = memberVar<readonly number[]>([]);

/** Who has been blocked or reported since the sign-in. Lists that were read before that leave them out. */
export const useBlockedIds = () => useReactiveVar(blockedIdsVar);

export function noteBlocked(userId: number) {
  if (!blockedIdsVar().includes(userId)) blockedIdsVar([...blockedIdsVar(), userId]);
}
