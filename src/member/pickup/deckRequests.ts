// How a sheet asks the deck to throw a card. The deck acts only while that member is on top, and empties the request.
import { memberVar } from "~/core/signIn/memberVar";
import type { SwipeFromScreenName } from "./constants";

type DeckRequest = { userId: number; targetScreenName: SwipeFromScreenName };

export const shouldLikeUserIdVar = memberVar<DeckRequest | undefined>(undefined);

export const shouldSuperLikeUserIdVar = memberVar<DeckRequest | undefined>(undefined);
