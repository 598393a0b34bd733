import { act, renderHook } from "@testing-library/react-native";
import { clearAuth } from "~/core/signIn/signInRecord";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import { useUnreadCount } from "~/member/current/unreadCounters";
import { fakeServer, lateAnswer, pass, signIn } from "~/member/testBed";
import { useTicket } from "~/member/tickets/TicketProvider";
import { Providers } from "./Providers";

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);

function mount() {
  const balances: Record<string, number> = { 1: 100, 2: 20 };
  const server = fakeServer({
    createUserHobbyTag: lateAnswer().wait,
    currentUser: ({ token }) => ({ id: Number(token) }),
    currentTicket: ({ token = "" }) => ({ bonusTicket: balances[token] }),
    currentUserOffers: ({ token }) => ({
      id: Number(token),
      welcomeSale: token === "1" ? { isAvailable: true } : null,
    }),
    getUnreadCount: ({ token }) => ({ messageCount: Number(token) }),
  });

  const drawings: object[] = [];
  function useEverything() {
    const member = useCompositedCurrentUser();
    drawings.push({
      id: member.currentUser?.id,
      tickets: useTicket().totalTicketCount,
      sale: member.welcomeSale.isAvailable,
      unread: useUnreadCount().messageCount,
      tags: member.hobbyTag.attachedHobbyTagList.length,
    });
    return member;
  }
  return { server, balances, drawings, app: renderHook(useEverything, { wrapper: Providers }).result };
}

const nobody = { id: undefined, tickets: undefined, sale: false, unread: 0, tags: 0 };

test("one member after another sees only their own, fresh from the server", async () => {
  const { server, balances, drawings, app } = mount();

  for (const [id, tickets, sale] of [
    [1, 100, true],
    [2, 20, false],
    [1, 97, true],
  ] as const) {
    await signIn(id);
    void app.current.refetchUnreadCount();
    act(
      () =>
        void app.current.hobbyTag.attachHobbyTag({ id: tickets, name: "", hobbyTagCategoryId: 1, status: "Passed" }),
    );
    await pass();
    expect(drawings.at(-1)).toEqual({ id, tickets, sale, unread: id, tags: 1 });

    balances[1] = 97;
    drawings.length = 0;
    server.received.length = 0;
    await act(clearAuth);
    await pass();
    expect(drawings).toEqual(drawings.map(() => nobody));
    expect(server.received.filter(({ operation }) => operation.startsWith("Current"))).toEqual([]);
  }
});

test("a login over a sign-in that is still held gets the new member, and no late answer of the former", async () => {
  const { server, drawings, app } = mount();
  const { currentTicket } = server.answers;
  const formerBalance = lateAnswer();
  server.answers.currentTicket = formerBalance.wait;
  await signIn(1);

  const { refetchCurrentUser } = app.current;
  Object.assign(server.answers, { currentTicket });
  await signIn(2);
  const answered = jest.fn();
  void refetchCurrentUser().then(answered);
  await formerBalance.give({ bonusTicket: 100 });

  expect(answered).toHaveBeenCalledWith(expect.objectContaining({ id: 2 }));
  expect(drawings.at(-1)).toEqual({ ...nobody, id: 2, tickets: 20 });
});
