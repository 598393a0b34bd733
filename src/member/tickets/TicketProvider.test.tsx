/*
 * Counts the balance reads that TicketProvider sends and checks the numbers it gives out. mount
 * merges the ticket and member hooks into one result, so a test can refetch either and watch both.
 * The tests then change server.answers between steps to play a new balance, a failure or a late
 * answer.
 */
import { renderHook } from "@testing-library/react-native";
import { useCurrentUser } from "../current/CurrentUserProvider";
import { fakeServer, lateAnswer, MemberTestBed, pass, refuse, signIn } from "../testBed";
import { TicketProvider, useTicket } from "./TicketProvider";

async function mount() {
  // totalTicket is 9 while the two kinds make 7, so a total taken from the server would fail the
  // first test.
  const server = fakeServer({
    currentUser: { id: 1 },
    currentTicket: { purchaseTicket: 3, bonusTicket: 4, totalTicket: 9 },
  });
  const { result } = renderHook(() => ({ ...useTicket(), ...useCurrentUser() }), {
    wrapper: ({ children }) => (
      <MemberTestBed>
        <TicketProvider>{children}</TicketProvider>
      </MemberTestBed>
    ),
  });
  await signIn(1);
  return { server, result };
}

test("the total is the sum of the two kinds, and stays when a read fails", async () => {
  const { server, result } = await mount();
  server.answers.currentTicket = refuse;
  // pass runs beside the refetch so that the fake clock moves while the rejection is awaited.
  await Promise.all([expect(result.current.refetchTicketCount()).rejects.toThrow("refused"), pass()]);
  expect(result.current).toMatchObject({ purchasedTicketCount: 3, bonusTicketCount: 4, totalTicketCount: 7 });
});

test("each answer that carries the member reads the balance, a new balance reads it once more, and there it ends", async () => {
  const { server, result } = await mount();
  async function readsAfter(action: () => Promise<unknown>) {
    server.received.length = 0;
    await Promise.all([action(), pass()]);
    return server.sent("CurrentTicket").length;
  }

  expect(await readsAfter(result.current.refetchTicketCount)).toBe(1);
  expect(await readsAfter(result.current.refetchUnreadCount)).toBe(0);
  expect(await readsAfter(result.current.refetchCurrentUser)).toBe(1);
  server.answers.updateUserInfoWhenForeground = { id: 1, age: 31 };
  expect(await readsAfter(result.current.updateUserInfoWhenForeground)).toBe(1);
  server.answers.currentTicket = { purchaseTicket: 3, bonusTicket: 1 };
  // The bonus falls from 4 to 1, so the effect reads again after the explicit read; that second
  // answer is the same and starts no third.
  expect(await readsAfter(result.current.refetchTicketCount)).toBe(2);
});

test("a slow answer from before the tickets were spent does not have the last word", async () => {
  const { server, result } = await mount();
  const slow = lateAnswer();
  Object.assign(server.answers, { currentUser: { id: 1, age: 31 }, currentTicket: slow.wait });
  await Promise.all([result.current.refetchCurrentUser(), pass()]);

  server.answers.currentTicket = { purchaseTicket: 3, bonusTicket: 1 };
  void result.current.refetchTicketCount();
  await pass();
  // The older read answers 3 + 4 last, yet the newer 3 + 1 must stand.
  await slow.give({ purchaseTicket: 3, bonusTicket: 4 });
  expect(result.current.totalTicketCount).toBe(4);
});
