/*
 * Runs the real sending and reading code against a make-believe server, which keeps its messages
 * in an array and meets each request with the next fate from a list. Texts and readings go through
 * an Apollo link and pictures through a mocked `uploadImage`, but texts and pictures draw on the
 * same `sends` list. The tests check what the member is told, what the server ends up storing, and
 * when outbox entries and drafts are settled.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from "@apollo/client";
import { uploadImage } from "~/member/pictures/uploadImage";
import { getDraftMessage, returnToDraft, updateDraftMessage } from "./drafts";
import { outbox } from "./outbox";
import { readMessages } from "./readMessages";
import { sendPicture } from "./sendPicture";
import { sendText } from "./sendText";

jest.mock("~/member/pictures/uploadImage", () => ({
  ...jest.requireActual("~/member/pictures/uploadImage"),
  uploadImage: jest.fn(),
}));

jest.mock("~/member/current/serverReads", () => ({
  ...jest.requireActual("~/member/current/serverReads"),
  // Does nothing, so that the link sees only the sends and readings of messages.
  refreshMatchLists() {},
}));

/** "page": a hotel's login page answers in the server's place. */
type Fate = "ok" | "refused" | "cut" | "lost" | "page";

/**
 * The outbox, the drafts and the held messages outlive a single test and are told apart by match
 * id, so a fresh number gives each conversation an empty start.
 */
let lastMatchId = 0;

/** A match of its own on a line whose next sends and reads meet these fates. */
function conversation(fates: { sends?: Fate[]; reads?: Fate[] }) {
  // What the server has, in order of arrival. A message's place here is also its id.
  const stored: string[] = [];
  const picture = "(picture)";
  const matchId = ++lastMatchId;
  const blank = {
    toOnlyUserId: null,
    params: null,
    userReadAt: null,
    targetUserReadAt: null,
    createdAt: null,
    resizedImage: null,
  };
  const messages = () =>
    stored.map((body, id) => {
      const content = body === picture ? { type: "Image", body: null } : { type: "Text", body };
      return { ...blank, __typename: "Message", id, userId: 1, ...content };
    });

  const link = new ApolloLink(({ variables: { sendMessageInput: input } }) => {
    // Only a send carries an input. Each request uses up the next fate of its kind, and a missing
    // or used-up list means "ok".
    const fate = (input ? fates.sends : fates.reads)?.shift() ?? "ok";
    // "lost" stores the message and still fails below: the server has it, and only its answer is
    // gone.
    if (input && (fate === "ok" || fate === "lost")) stored.push(input.body);
    // An answer that carries errors, unlike the broken connection of the next line.
    if (fate === "refused") return Observable.of({ errors: [{ message: "no" }] });
    if (fate !== "ok") return new Observable((observer) => observer.error(new Error("fetch failed")));
    return Observable.of({ data: input ? { sendMessage: true } : { messages: messages() } });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache(), devtools: { enabled: false } });
  const writer = { client, myId: 1, matchId };

  async function upload() {
    const fate = fates.sends?.shift() ?? "ok";
    if (fate === "ok" || fate === "lost") stored.push(picture);
    if (fate === "cut" || fate === "lost") throw new Error("fetch failed");
    // "page" comes with status 200, so only the content type tells it from the server's own
    // answer.
    const type = fate === "page" ? "text/html; charset=utf-8" : "application/json";
    return new Response("", { status: fate === "refused" ? 400 : 200, headers: { "content-type": type } });
  }
  return {
    writer,
    matchId,
    stored,
    send: async (body: string) => !(await sendText(writer, body)),
    async sendPicture() {
      jest.mocked(uploadImage).mockImplementation(upload);
      return (await sendPicture(writer, "file:///picture.jpg"))?.told ?? "sent";
    },
  };
}

// Take "lost" with the reading "cut": the server stores the text, but neither the send nor the
// reading can show it, so the first try is told false and stays unconfirmed. The second try reads
// again, finds the text and has nothing left to send: told true, one stored. With "cut" in place
// of "lost", that reading finds nothing and the text goes out anew, which also makes one.
test.each<{ sends: Fate[]; reads: Fate[]; told: boolean[]; stored: number }>([
  { sends: ["refused"], reads: [], told: [false], stored: 0 },
  { sends: ["cut"], reads: [], told: [false], stored: 0 },
  { sends: ["lost"], reads: [], told: [true], stored: 1 },
  // The first, not yet read back, is no proof of the second.
  { sends: ["ok", "cut"], reads: [], told: [true, false], stored: 1 },
  { sends: ["ok", "lost"], reads: [], told: [true, true], stored: 2 },
  // Sent again while nobody knows what became of it.
  { sends: ["lost"], reads: ["cut"], told: [false, true], stored: 1 },
  { sends: ["cut"], reads: ["cut"], told: [false, true], stored: 1 },
  { sends: ["lost"], reads: ["cut", "cut"], told: [false, false, true], stored: 1 },
])("the same text over sends $sends and reads $reads is told $told", async ({ sends, reads, told, stored }) => {
  // Copies, because `shift` takes the fates out of the list it is given.
  const room = conversation({ sends: [...sends], reads: [...reads] });
  // One after the other, as each try depends on what the one before left in the outbox.
  for (const isSent of told) expect(await room.send("はい")).toBe(isSent);
  expect(room.stored).toHaveLength(stored);
});

// In the last case はい has arrived, so only 続き is sent behind it. That is refused, and 続き alone
// comes back as unsent. Had はい not arrived, both lines would go out as one text, as in the second
// case.
test.each<{ sends: Fate[]; unsent?: string; stored: string[] }>([
  { sends: ["lost"], stored: ["はい", "続き"] },
  { sends: ["cut"], stored: ["はい\n続き"] },
  { sends: ["lost", "refused"], unsent: "続き", stored: ["はい"] },
])("a text in doubt, sent again with more behind it over $sends, leaves $stored", async ({ sends, unsent, stored }) => {
  const room = conversation({ sends: [...sends], reads: ["cut"] });
  await room.send("はい");
  expect((await sendText(room.writer, "はい\n続き"))?.unsent).toBe(unsent);
  expect(room.stored).toEqual(stored);
});

const failed = "アップロードに失敗しました";
const arrivedBefore = "前回の画像はすでに届いています";

// In the row with two cut readings, the first picture is stored but in doubt. The second try
// cannot read and fails without an upload. The third finds the earlier picture, says so and clears
// the doubt, again without an upload. The fourth is therefore sent as new, which makes two stored.
test.each<{ sends: Fate[]; reads: Fate[]; told: string[]; stored: number }>([
  { sends: ["refused"], reads: [], told: [failed, "sent"], stored: 1 },
  { sends: ["page"], reads: [], told: [failed, "sent"], stored: 1 },
  { sends: ["lost"], reads: [], told: ["sent"], stored: 1 },
  // The first, not yet read back, is no proof of the second.
  { sends: ["ok", "cut"], reads: [], told: ["sent", failed], stored: 1 },
  { sends: ["lost"], reads: ["cut", "cut"], told: [failed, failed, arrivedBefore, "sent"], stored: 2 },
  { sends: ["cut"], reads: ["cut"], told: [failed, "sent"], stored: 1 },
])("pictures over sends $sends and reads $reads are told $told", async ({ sends, reads, told, stored }) => {
  const room = conversation({ sends: [...sends], reads: [...reads] });
  for (const outcome of told) expect(await room.sendPicture()).toBe(outcome);
  expect(room.stored).toHaveLength(stored);
});

test("a confirmed text leaves only with a reading that began after its confirmation", async () => {
  const { writer, matchId, send } = conversation({ reads: ["ok", "cut"] });
  // The reading notes the confirmed entries before it asks, and at that moment there are none. So
  // its answer may not remove はい, and neither may the failed reading after it.
  await Promise.all([readMessages(writer), send("はい")]);
  await readMessages(writer).catch(() => {});
  expect(outbox.messagesOf(matchId, "confirmed")).toHaveLength(1);
  await readMessages(writer);
  expect(outbox.messagesOf(matchId, "confirmed")).toEqual([]);
});

test.each<{ fate: Fate; typedSince?: string; edited?: string; left: string }>([
  { fate: "lost", left: "" },
  { fate: "lost", typedSince: "続き", left: "続き" },
  { fate: "lost", edited: "はい！", left: "はい！" },
  { fate: "cut", typedSince: "続き", left: "はい\n続き" },
])("a returned text that was $fate leaves $left in the draft", async ({ fate, typedSince = "", edited, left }) => {
  // The send fails in doubt, since its reading is cut too. The text is then returned to the draft
  // by hand, and the later reading takes it out again only if it has arrived and still stands
  // unchanged at the beginning.
  const { writer, matchId, send } = conversation({ sends: [fate], reads: ["cut"] });
  await send("はい");
  updateDraftMessage(matchId, typedSince);
  returnToDraft(matchId, "はい");
  if (edited) updateDraftMessage(matchId, edited);
  await readMessages(writer);
  expect(getDraftMessage(matchId)).toBe(left);
});
