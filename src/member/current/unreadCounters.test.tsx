import { act, renderHook } from "@testing-library/react-native";
import { fakeServer, lateAnswer, MemberTestBed, pass, refuse, signIn } from "../testBed";
import { useCurrentUser } from "./CurrentUserProvider";
import { countSwipe, useUnreadCount } from "./unreadCounters";

async function mount(getUnreadCount: object) {
  const server = fakeServer({ currentUser: { id: 1 }, getUnreadCount });
  const { result } = renderHook(() => ({ ...useCurrentUser(), unread: useUnreadCount() }), { wrapper: MemberTestBed });
  await signIn(1);
  const count = async () => {
    void result.current.refetchUnreadCount();
    await pass();
  };
  await count();
  return { server, count, shown: () => result.current.unread };
}

test("a swipe lowers the count of its own screen, and a failed one none", async () => {
  const { shown } = await mount({ pickupCount: 1, approachedCount: 5 });
  for (const screen of ["Pickup", "Pickup", "Approach", "SearchUser"] as const) {
    await act(() => countSwipe(screen, async () => {}));
  }
  await expect(countSwipe("Approach", async () => refuse())).rejects.toThrow("refused");
  await pass();
  expect(shown()).toMatchObject({ pickupCount: 0, approachedCount: 4 });
});

test("a swipe counts once, whichever of the two answers is the slower", async () => {
  const { server, count, shown } = await mount({ pickupCount: 5 });
  const swiped = lateAnswer();
  void countSwipe("Pickup", swiped.wait);
  server.answers.getUnreadCount = { pickupCount: 4 };
  await count();
  await swiped.give({});
  expect(shown().pickupCount).toBe(4);

  const counted = lateAnswer();
  server.answers.getUnreadCount = counted.wait;
  await count();
  await act(() => countSwipe("Pickup", async () => {}));
  await counted.give({ pickupCount: 4 });
  expect(shown().pickupCount).toBe(3);
});

test("a count from before the news were read does not have the last word, and a failed one changes nothing", async () => {
  const { server, count, shown } = await mount({ normalNewsCount: 2 });
  const older = lateAnswer();
  server.answers.getUnreadCount = older.wait;
  await count();
  server.answers.getUnreadCount = { normalNewsCount: 0, messageCount: 3 };
  await count();
  await older.give({ normalNewsCount: 3 });
  server.answers.getUnreadCount = refuse;
  await count();
  expect(shown()).toMatchObject({ normalNewsCount: 0, messageCount: 3 });
});

test("another count draws nothing that needs only the member", async () => {
  const server = fakeServer({ currentUser: { id: 1 }, getUnreadCount: { messageCount: 3 } });
  let drawings = 0;
  const { result } = renderHook(
    () => {
      drawings++;
      return useCurrentUser();
    },
    { wrapper: MemberTestBed },
  );
  await signIn(1);
  const before = drawings;
  void result.current.refetchUnreadCount();
  await pass();
  expect(server.sent("UnreadCount")).toHaveLength(1);
  expect(drawings).toBe(before);
});
