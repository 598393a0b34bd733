/*
 * Checks the course of a call session: its time limit, a server record that opens too late, and a
 * single end when several causes compete. joinedCall builds a session whose partner has just
 * joined, and returns the means to answer the start request by hand and to read what was sent and
 * which phases followed. The clock is faked, so half an hour passes at once.
 */
import { StartVideoCallDocument } from "~/api/generated";
import { showAlertDialog, showFailureAlert } from "~/ui/overlays/alerts";
import { type CallState, createCallSession } from "./callSession";

jest.mock("~/ui/overlays/alerts");

const HALF_AN_HOUR = 30 * 60_000;

beforeEach(() => {
  // Jest's fake timers also replace Date, from which the session works out the time left.
  jest.useFakeTimers();
  jest.clearAllMocks();
});

function joinedCall({ keepsRecord = true } = {}) {
  // The start request swaps in working functions. Without a record no such request is made, and
  // calling give() then does nothing.
  const start = { give() {}, refuse() {} };
  const states: CallState[] = [];
  const sent: object[] = [];
  function mutate({ mutation, variables }: { mutation: unknown; variables: object }) {
    sent.push(variables);
    // Closing the record always fails here, so the tests also show that a call still reaches
    // "closed" in that case.
    if (mutation !== StartVideoCallDocument) return Promise.reject(new Error("cut"));
    return new Promise((resolve, reject) => {
      start.give = () => resolve({ data: { startVideoCall: { id: 77 } } });
      start.refuse = () => reject(new Error("no"));
    });
  }
  const session = createCallSession({
    client: { mutate } as never,
    matchId: 5,
    onChange: (state) => states.push(state),
  });
  const onRecorded = jest.fn();
  session.partnerJoined({ keepsRecord, onRecorded });
  return { session, start, sent, onRecorded, phases: () => states.map(({ phase }) => phase) };
}

test("the limit holds although the server has no record of the call", async () => {
  const { start, phases } = joinedCall();
  start.refuse();
  await jest.advanceTimersByTimeAsync(HALF_AN_HOUR - 1);
  expect(showFailureAlert).toHaveBeenCalledWith(expect.anything(), "通話を正常に開始できませんでした");
  // This one entry comes from setting endsAt when the partner joined; the phase itself hasn't
  // changed.
  expect(phases()).toEqual(["active"]);
  await jest.advanceTimersByTimeAsync(1);
  expect(phases().at(-1)).toBe("closed");
});

test("a record that is opened after the call has ended is closed, and nothing else follows", async () => {
  const { session, start, sent, onRecorded } = joinedCall();
  await session.end();
  // The id 77 arrives only now, too late for end() to use, so openRecord has to close the record
  // itself.
  start.give();
  await jest.advanceTimersByTimeAsync(HALF_AN_HOUR);
  expect(sent).toEqual([{ matchId: 5 }, { videoCallId: 77 }]);
  expect(onRecorded).not.toHaveBeenCalled();
  expect(showAlertDialog).not.toHaveBeenCalled();
});

test.each([
  { keepsRecord: true, requests: 2 },
  { keepsRecord: false, requests: 0 },
])("a call ends once, whatever ends it (keeps the record: $keepsRecord)", async ({ keepsRecord, requests }) => {
  const { session, start, sent, phases } = joinedCall({ keepsRecord });
  start.give();
  await jest.advanceTimersByTimeAsync(1000);
  // The first cause wins: its notice is the only one shown, and neither end() nor the time limit
  // adds a phase or a request.
  session.partnerLeft();
  session.end();
  await jest.advanceTimersByTimeAsync(HALF_AN_HOUR);
  expect(jest.mocked(showAlertDialog).mock.calls).toEqual([["お相手が通話を終了しました"]]);
  expect(phases()).toEqual(["active", "ending", "closed"]);
  expect(sent).toHaveLength(requests);
});
