// Writing and reading in a match.
import type { Member } from "../members/member";
import type { Match, Message } from "../records";
import { checkInput, refusal } from "../refusal";
import type { MemberVisit, World } from "../world";
import { ownMatch, partnerOf, timeLimitStatusOf } from "./matches";
import { addMessage, isReachable } from "./relations";

const longestText = 10_000;

/** What a list of matches shows for a picture. */
const pictureText = "画像が送信されました";

/** The one rule for texts and pictures. It does not ask for the writer's plan. */
export function writeMessage(
  visit: Pick<MemberVisit, "world" | "me">,
  matchId: number,
  content: Pick<Message, "body" | "picture">,
) {
  const { world, me } = visit;
  const match = ownMatch(visit, matchId);
  const partner = match && partnerOf(world, match, me);
  // An unknown match, a like that is still open and a block in either direction all end in the
  // same refusal.
  if (!match || !isReachable(world, me, partner)) {
    throw refusal("SendMessageUsecaseError:Inactive", "このお相手には送信できません");
  }
  // This can hit only while no member has written: a day after matching, a match holding nothing
  // but system messages is closed to both.
  if (timeLimitStatusOf(world, match) === "OverTimeLimit") {
    throw refusal("SendMessageUsecaseError:OverTimeLimit", "マッチングが解除されているため、送信できません");
  }
  const { body = "", picture } = content;
  // A picture suffices by itself, since its body is replaced by the fixed text below. The length
  // is counted untrimmed.
  checkInput(!!picture || (body.trim() !== "" && body.length <= longestText), "SendMessage");

  const message = addMessage(world, match, {
    userId: me.id,
    ...(picture ? { type: "Image", body: pictureText, picture } : { type: "Text", body }),
  });
  // `??=` keeps the time of the very first message; later ones leave both histories alone.
  me.userHistory.firstMessagedAt ??= message.createdAt;
  partner.userHistory.firstMessageReceivedAt ??= message.createdAt;
  return message;
}

/**
 * System messages are stamped too, as their null `userId` never equals the reader's. A time
 * already noted stays, so repeated calls change nothing.
 */
export function markAsRead(world: World, reader: Member, messages: Match["messages"]) {
  for (const { userId, readAt } of messages) {
    if (userId !== reader.id) readAt[reader.id] ??= world.clock.text();
  }
}
