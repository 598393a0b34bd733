/*
 * Checks what is read from the messages of one room: which are unread, how many count as an
 * exchange, and which chat records they become. The tests share one list, newest first, and none
 * of them changes it.
 */
import type { Message } from "~/api/records";
import { toChatRecords } from "./chatRecords";
import { countPartnerMessages, type SentMessage, unreadIdsOf } from "./messages";

const [ME, PARTNER] = [1, 2];
const at = "2026-06-01T00:00:00Z";

/**
 * Each entry stands for a case: 14 and 13 are read through one read time each, 12 has no author,
 * and 11 has the author 0.
 */
const messages: Message[] = [
  { id: 16, userId: ME, type: "Text", body: "はい" },
  { id: 15, userId: PARTNER, type: "Image" },
  { id: 14, userId: PARTNER, type: "Text", body: "はい", userReadAt: at },
  { id: 13, userId: PARTNER, type: "MessageSample", body: "見本", targetUserReadAt: at },
  { id: 12, userId: null, type: "Text", body: "お知らせ" },
  { id: 11, userId: 0, type: "CommunicationOptions", body: "{}", userReadAt: at },
];

function recordsWith(onTheirWay: SentMessage[]) {
  return toChatRecords({ myId: ME, match: { firstJudgedAt: at }, messages, onTheirWay });
}

test("the partner's and the operator's messages are unread while neither read time is set", () => {
  expect(unreadIdsOf(messages, ME)).toEqual([15, 12]);
});

test("only the partner's texts and pictures count as an exchange", () => {
  // These are 15 and 14. The sample 13 has the wrong type, and 12 has no author.
  expect(countPartnerMessages(messages, ME)).toBe(2);
});

test("each record has its author, and the opening record comes last", () => {
  const records = recordsWith([]);
  // Six messages and the opening record. A missing author and the author 0 both come out as 0.
  expect(records.map(({ user }) => user._id)).toEqual([ME, PARTNER, PARTNER, PARTNER, 0, 0, -1]);
  expect(records.at(-2)?.text).toMatch(/^マッチングおめでとうございます！/);
  expect(records.at(-1)).toMatchObject({ _id: 0, system: true, createdAt: Date.parse(at) });
});

// The list holds one own text with these words and no own picture. Turn 1 is thus found and its
// record dropped, leaving 1 bubble; turn 2 would need two such texts, so it stays and makes 2. The
// picture is not found either and stands beside the text. The partner's equal words in 14 do not
// count.
test.each([
  { type: "Text" as const, turn: 1, drawn: 1 }, // the server shows it already
  { type: "Text" as const, turn: 2, drawn: 2 }, // the same words once more
  { type: "Image" as const, turn: 1, drawn: 2 },
])("a message on its way, $type number $turn, makes $drawn own bubbles", ({ type, turn, drawn }) => {
  const records = recordsWith([{ type, body: "はい", turn, createdAt: 0 }]);
  expect(records.filter(({ user }) => user._id === ME)).toHaveLength(drawn);
});
