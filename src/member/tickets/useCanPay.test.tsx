/*
 * Presses a price of 3 against a held balance and a second server answer, and checks both the
 * verdict and the number of balance reads.
 */
import { renderHook } from "@testing-library/react-native";
import { fakeServer, MemberTestBed, pass, refuse, signIn } from "../testBed";
import { TicketProvider } from "./TicketProvider";
import { useCanPay } from "./useCanPay";

const tickets = (bonusTicket: number) => ({ bonusTicket });
/**
 * Does not settle, so the wait of 3000 ms in canPay decides.
 */
const never = () => new Promise(() => {});

// When the wait runs out, a held 2 is still too small and refuses, while an unknown balance takes
// the price itself as its value, 3 <= 3, and pays.
test.each([
  { held: tickets(3), now: tickets(0), pays: true, reads: 0 },
  { held: tickets(2), now: tickets(3), pays: true, reads: 2 }, // the second, since the balance has changed
  { held: tickets(2), now: tickets(2), pays: false, reads: 1 },
  { held: tickets(2), now: refuse, pays: true, reads: 1 },
  { held: tickets(2), now: never, pays: false, reads: 1 },
  { held: refuse, now: never, pays: true, reads: 1 },
  { held: refuse, now: tickets(3), pays: true, reads: 2 },
  { held: refuse, now: tickets(2), pays: false, reads: 2 },
])("a price of 3 can be paid: $pays", async ({ held, now, pays, reads }) => {
  const server = fakeServer({ currentUser: { id: 1 }, currentTicket: held });
  const { result } = renderHook(useCanPay, {
    wrapper: ({ children }) => (
      <MemberTestBed>
        <TicketProvider>{children}</TicketProvider>
      </MemberTestBed>
    ),
  });
  await signIn(1);

  server.answers.currentTicket = now;
  server.received.length = 0;
  const answer = result.current(3);
  await pass(3000);
  expect(await answer).toBe(pays);
  expect(server.sent("CurrentTicket")).toHaveLength(reads);
});
