// What the people on the other side can do about whoever was last in the app.
import { likesSentBy } from "../../world/meeting/approaches";
import { partnerOf } from "../../world/meeting/matches";
import type { Member } from "../../world/members/member";
import type { Visit } from "../../world/world";
import { lastInAppFirst } from "./lastInApp";
import { doorForm, heading } from "./markup";
import { matchCards } from "./matchCards";

/**
 * The form swipes as the partner with this member as the target, which turns a one-sided like into
 * a match.
 */
function likeBackCards(visit: Visit, me: Member) {
  const swipeInput = { targetUserId: me.id, swipedType: "Like", fromScreenName: "Approach" };
  return likesSentBy(visit.world, me).map((like) => {
    // A like is handled as a match is: partnerOf takes it, and its id names the message room in
    // the notice.
    const partner = partnerOf(visit.world, like, me);
    return `<li>${doorForm(
      "POST /control/act",
      { as: partner.id, operation: "Swipe", variables: { swipeInput } },
      `${heading(visit, partner, `${like.approachType} from #${me.id}`)}<footer><button>Like back</button></footer>`,
      { to: me.id, text: `${partner.profile.nickname}さんとマッチングしました！`, url: `message-room/${like.id}` },
    )}</li>`;
  });
}

export function otherSideCards(visit: Visit) {
  // Only the member who was last in the app counts; if nobody is left, there are no cards.
  const [me] = lastInAppFirst(visit.world);
  if (!me) return [];
  // Matches come before likes that still wait for an answer.
  return [matchCards, likeBackCards].flatMap((cardsFor) => cardsFor(visit, me));
}
