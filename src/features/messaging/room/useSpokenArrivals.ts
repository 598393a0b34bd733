/*
 * Compares the records of the room with those it saw last, and passes the partner's new ones to
 * `announce` as one string.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { announce } from "~/platform/window/announce";
import { type ChatRecord, writerOf } from "../model/chatRecords";

type Room = { records: readonly ChatRecord[]; myId: number; partnerName: string };

/** Has a screen reader say what comes in while the room is open. */
export function useSpokenArrivals({ records, myId, partnerName }: Room) {
  const { needsBlurOpponentMessage } = useCurrentUser();
  // Begins with the records of the first drawing, so a conversation that is already there is not
  // read out.
  const told = useRef(records);

  const tell = useEffectEvent(() => {
    const toldIds = new Set(told.current.map(({ _id }) => _id));
    told.current = records;
    // The records run newest first, so they are turned round to be said in the order they came.
    const arrived = records.filter(({ _id, user }) => user._id !== myId && !toldIds.has(_id)).reverse();
    if (arrived.length === 0) return;
    if (needsBlurOpponentMessage) return announce("メッセージが来ています");
    announce(arrived.map((record) => `${writerOf(record, myId, partnerName)} ${record.text || "画像"}`).join("\n"));
  });
  useEffect(() => tell(), [records]);
}
