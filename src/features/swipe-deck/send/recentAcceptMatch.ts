import type { ResizedProfileImage } from "~/api/records";
import { memberVar } from "~/core/signIn/memberVar";

export type RecentAcceptMatch = { matchId: number; profileImage?: ResizedProfileImage; opponentUserName: string };

/** The match that a like back has just made, for the popup of the likes-received tab, which also empties it. */
export const recentAcceptMatchVar = memberVar<RecentAcceptMatch | undefined>(undefined);
