// The partners of whoever was last in the app: each can read and reply, and take a call.
import { acceptedMatchesOf, channelOf, partnerOf, timeLimitStatusOf } from "../../world/meeting/matches";
import { isReachable } from "../../world/meeting/relations";
import type { Member } from "../../world/members/member";
import type { Visit } from "../../world/world";
import { doorForm, escaped, heading, sends } from "./markup";

/**
 * Each card is a form that answers in the partner's name, so its body carries the partner's id as
 * userId.
 */
export function matchCards(visit: Visit, me: Member) {
  const { world } = visit;
  return acceptedMatchesOf(world, me).flatMap((match) => {
    const partner = partnerOf(world, match, me);
    // The empty array makes flatMap drop the match, so an unreachable partner or a match over its
    // time limit gets no card.
    if (!isReachable(world, me, partner) || timeLimitStatusOf(world, match) === "OverTimeLimit") return [];
    // Quotes the last message that this member wrote, not the partner's: it is the one to be
    // answered.
    const latest = match.messages.findLast(({ userId }) => userId === me.id);
    // Both notices go to this member and open the same room; only the words after the name differ.
    const noticeOf = (news: string) => ({
      to: me.id,
      text: `${partner.profile.nickname}さん${news}`,
      url: `message-room/${match.id}`,
    });
    // The call button has type "button" so that it does not submit the reply.
    return `<li>${doorForm(
      "POST /control/reply",
      { matchId: match.id, userId: partner.id },
      `${heading(visit, partner, `Match with #${me.id}`)}
      ${latest ? `<p lang="ja">${escaped(latest.body)}</p>` : ""}
      <footer>
        <input name="body" lang="ja" aria-label="Reply" value="メッセージありがとうございます！" required>
        <button>Read and reply</button>
        <button type="button" data-channel="${channelOf(match)}" data-user="${partner.id}"
          ${sends(noticeOf("がビデオ通話で待っています"))}>Join the call</button>
      </footer>`,
      noticeOf("からメッセージが届きました"),
    )}</li>`;
  });
}
