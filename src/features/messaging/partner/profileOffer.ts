/*
 * Decides whether a match is worth a plan offer and picks the wording, both by whether anything
 * but the opening system message is there.
 */
import type { MatchWithOpponentUser, Message } from "~/api/records";
import { isMatchingTimeLimitStatus } from "../model/matches";

/**
 * A missing message is not an opening, so a match without `latestMessage` is worth an offer
 * whatever its time limit.
 */
const isOpening = (message: Pick<Message, "type"> | null | undefined) =>
  message?.type === "FirstSystemMessageWhenMatch";

/** A plan does not help with a match that ran out before anybody wrote. */
export const isWorthAnOffer = (match: Pick<MatchWithOpponentUser, "latestMessage" | "timeLimitStatus">) =>
  !isOpening(match.latestMessage) || isMatchingTimeLimitStatus(match);

export function offerTextsOf(nickname: string, messages: readonly Pick<Message, "type">[]) {
  // `every` is true for an empty list, so no messages at all also gives the first-message wording.
  return messages.every(isOpening)
    ? {
        title: `${nickname}さんに今すぐメッセージを送りましょう`,
        desc: "有料会員のみメッセージを送れます。マッチングから24時間以内に初回メッセージが送信されない場合、マッチング解除されます",
      }
    : {
        title: `${nickname}さんがあなたの返信を待っています！`,
        desc: "有料会員のみメッセージを送れます。早く返信することで、メッセージが続きやすくなります",
      };
}
