/*
 * Runs the news provider against a fake server to show that fetched news stay out of the queue
 * until the member's record has been read anew.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { fakeServer, lateAnswer, MemberTestBed, pass, signIn } from "~/member/testBed";
import { TicketProvider, useTicket } from "~/member/tickets/TicketProvider";
import { NewsProvider } from "./NewsProvider";
import { newsQueueVar, wishForUnreadNews } from "./newsQueue";

test("a news waits for the member's new record, and the balance follows it", async () => {
  // "IdentifyPassed" tells of no sale, so the member's record is the one read that the queue waits
  // for here.
  const server = fakeServer({
    currentUser: { id: 1 },
    currentTicket: { bonusTicket: 0 },
    getUnreadCount: { actionNewsCount: 1 },
    getUnreadActionNews: [{ id: 5, type: "Action", kind: "IdentifyPassed" }],
  });
  const { result } = renderHook(() => ({ ...useCurrentUser(), ...useTicket() }), {
    wrapper: ({ children }) => (
      <MemberTestBed>
        <TicketProvider>
          <NewsProvider>{children}</NewsProvider>
        </TicketProvider>
      </MemberTestBed>
    ),
  });
  await signIn(1);

  // Replaced after the sign-in, so that the first record arrives at once and only the second one
  // hangs.
  const record = lateAnswer();
  Object.assign(server.answers, { currentUser: record.wait, currentTicket: { bonusTicket: 20 } });
  void result.current.refetchUnreadCount();
  act(wishForUnreadNews);
  await pass();
  // The news have been asked for already, yet the queue stays empty while the record is pending.
  expect(server.sent("GetUnreadActionNews")).toHaveLength(1);
  expect(newsQueueVar().queue).toEqual([]);

  await record.give({ id: 1, isIdentified: true });
  expect(newsQueueVar().queue).toHaveLength(1);
  expect(result.current).toMatchObject({ isIdentified: true, totalTicketCount: 20 });
});
