/*
 * Runs the whole carousel hook against a fake server and walks through likes, skips, swipes and
 * closing. `openViewer` renders the hook, reads the three members and returns the controls. The
 * like handlers only store their requests, so each test decides when a request starts, succeeds,
 * fails or is cancelled, and `pass` moves the time between those steps. What is checked are the
 * requests, the page turns, the operations sent and the state of the buttons.
 */
import { act, renderHook } from "@testing-library/react-native";
import { AccessibilityInfo, type FlatList } from "react-native";
import type { LikeRequest } from "~/features/send-like/model/likeRequests";
import { openHigherLikeConfirmationHalfModal } from "~/features/send-like/sheet/higherLikeSheet";
import { fakeServer, lateAnswer, pass, ScreenTestBed, signIn } from "~/member/testBed";
import { viewportWidth } from "~/ui/theme/sizes";
import { useUserProfileDetailCarousel } from "./useUserProfileDetailCarousel";
import type { UserProfileDetailCarouselProps } from "./viewerProps";

jest.mock("~/features/send-like/sheet/higherLikeSheet");
jest.mock("~/core/crash/crashReporter");
const openSheet = jest.mocked(openHigherLikeConfirmationHalfModal);

const userIds = [11, 12, 13];
const liked = { approachStatus: "NormalLike", isApproachedFromLoginUser: true };

/** Its handlers only collect their requests, and never end unless a test brings its own. */
async function openViewer(props: Partial<UserProfileDetailCarouselProps> = {}) {
  const server = fakeServer({
    currentUser: { id: 1 },
    // Each member is answered with the id that was asked for and no approach, so the like button
    // starts enabled.
    otherUser: ({ variables }) => ({ id: (variables.input as { userId: number }).userId }),
  });
  const requests: LikeRequest[] = [];
  const collect = (request: object) => new Promise<void>(() => requests.push(request as LikeRequest));
  const { result, unmount } = renderHook(
    () =>
      useUserProfileDetailCarousel({
        userIds,
        userId: 11,
        like: { onLike: collect },
        superLike: { onSuperLike: collect },
        hyperLike: { showHyperLikeButton: true, onHyperLike: collect, checkIsAvailable: () => true },
        ultraLike: { showUltraLikeButton: true, onUltraLike: collect },
        ...props,
      }),
    { wrapper: ScreenTestBed },
  );
  await signIn(1);

  const turns: number[] = [];
  // This list notes the target page and scrolls nowhere. No scroll event follows a turn, so the
  // active index stays where it is until a test calls `swipeTo`.
  result.current.pager.listRef.current = {
    scrollToOffset: ({ offset }) => void turns.push(offset / viewportWidth),
  } as FlatList<number>;
  // Reads 11, 12 and 13 whatever `userIds` a test passes in its props.
  act(() => userIds.forEach(result.current.read));
  await pass();

  return {
    server,
    requests,
    turns,
    unmount,
    viewer: () => result.current,
    // Calls `onPress` without looking at `disabled`, so a press also reaches the locks behind the
    // buttons.
    press: (button: "skip" | "like" | "higherLike") => act(async () => void result.current.buttons[button]?.onPress()),
    swipeTo: (page: number) =>
      act(() =>
        result.current.pager.onScroll({
          nativeEvent: { contentOffset: { x: page * viewportWidth }, layoutMeasurement: { width: viewportWidth } },
        } as never),
      ),
  };
}

const call = (callback: () => unknown) => act(async () => void callback());

// Member 13 is on the last page. The reading begun before the like is answered last, with a record
// that knows of no like or match, and must not replace the newer one. The record is read several
// times, yet page, member and source stay the same, so there is one footprint.
test("a slowly answered like counts as sent, and no older reading takes it back", async () => {
  const { server, requests, viewer, press } = await openViewer({ userId: 13, footprintSource: "Search" });
  const older = lateAnswer();
  server.answers.otherUser = older.wait;
  act(() => viewer().read(13));
  await press("like");
  await call(requests[0]!.onBeforeStart);
  await pass(2000);
  expect(viewer().buttons.like.disabled).toBe(true);

  server.answers.otherUser = { id: 13, ...liked, isMatched: true };
  await call(requests[0]!.onSuccess);
  await pass();
  await older.give({ id: 13 });
  expect(viewer().user).toMatchObject({ isMatched: true });
  expect(server.sent("CreateFootprint")).toHaveLength(1);
});

// Both rows end in `onError`; only the record that the server gives afterwards differs. An empty
// one opens the heart again, while one that holds the like keeps it disabled.
test.each([
  { happened: "was refused", record: {}, isOpenAgain: true },
  { happened: "lost only its answer", record: liked, isOpenAgain: false },
])("after a like that $happened the heart follows the server", async ({ record, isOpenAgain }) => {
  const { server, requests, viewer, press } = await openViewer();
  await press("like");
  await call(requests[0]!.onBeforeStart);
  await pass(2000);

  server.answers.otherUser = { id: 11, ...record };
  await call(requests[0]!.onError);
  await pass();
  expect(viewer().buttons.like.disabled).toBe(!isOpenAgain);
});

test.each([
  { answerAfterMs: 550, what: "before the next page has come to rest" },
  { answerAfterMs: 2000, what: "long after the turn" },
])("a like that is answered $what has its member read again once", async ({ answerAfterMs }) => {
  const { server, requests, press } = await openViewer();
  // The readings made while opening are counted first, so the one added below can only come from
  // the like.
  const readings = server.sent("OtherUser").length;
  await press("like");
  await call(requests[0]!.onBeforeStart);
  await pass(answerAfterMs);
  await call(requests[0]!.onSuccess);
  await pass(2000);
  expect(server.sent("OtherUser")).toHaveLength(readings + 1);
});

test.each(["onSuccess", "onError", "onCancel"] as const)(
  "a quick %s does not cut a running sequence's lock",
  async (end) => {
    // The request ends at once, while its overlay and turn are still to come. After 700 ms the
    // sheet must not open a second time, and 100 ms later it may. The skip pressed under the lock
    // is dropped, so the only turn is the sequence's own, to page 1.
    const { requests, turns, press } = await openViewer();
    await press("higherLike");
    await call(openSheet.mock.calls[0]![0].higherLikeProps.ultraLike!.onPress);
    await call(requests[0]!.onBeforeStart);
    await call(requests[0]![end]);
    await pass(700);
    await press("higherLike");
    await press("skip");
    expect(openSheet).toHaveBeenCalledTimes(1);

    await pass(100);
    await press("higherLike");
    expect(openSheet).toHaveBeenCalledTimes(2);
    await pass(1000);
    expect(turns).toEqual([1]);
  },
);

test("a screen reader says who has come into view, once that is known", async () => {
  const announce = jest.spyOn(AccessibilityInfo, "announceForAccessibility");
  // Member 14 is not among those read on opening, so the swipe shows a page whose name is still
  // unknown. The first reading brings the name and the announcement; the second brings the same
  // member and must stay silent.
  const { server, viewer, swipeTo } = await openViewer({ userIds: [11, 12, 14] });
  expect(announce).not.toHaveBeenCalled();

  swipeTo(2);
  server.answers.otherUser = { id: 14, profile: { nickname: "かな" } };
  act(() => viewer().read(14));
  await pass();
  act(() => viewer().read(14));
  await pass();
  expect(announce.mock.calls).toEqual([["かなさん"]]);
});

// The third press comes after the failure of the like for 11, while the one for 12 is still
// running. Had that failure freed the buttons, the list would hold 12 twice.
test("two presses are one like, and a late failure of an earlier one does not unlock it", async () => {
  const { requests, press, swipeTo } = await openViewer();
  await press("like");
  await call(requests[0]!.onBeforeStart);
  await pass(1000);
  swipeTo(1);
  await press("like");
  await call(requests[0]!.onError);
  await press("like");
  expect(requests.map(({ user }) => user.id)).toEqual([11, 12]);
});

// None of these handlers calls `onBeforeStart`, so no like has started. The skip pressed right
// afterwards must get through and turn to page 1.
test.each([
  { ends: "without a word", onLike: async () => {} },
  { ends: "by throwing", onLike: () => Promise.reject(new Error("broken")) },
  { ends: "in a modal", onLike: (request: LikeRequest) => new Promise<void>(request.onCancel) },
])("a handler that ends $ends frees the buttons", async ({ onLike }) => {
  const { turns, press } = await openViewer({ like: { onLike } });
  await press("like");
  await press("skip");
  await pass(500);
  expect(turns).toEqual([1]);
});

// The second call of `onSkip` shows that the failure released the lock, and the empty list of
// turns that the page stayed.
test("a skip that fails stays on its page and can be pressed again", async () => {
  const onSkip = jest.fn().mockRejectedValue(new Error("broken"));
  const { turns, press } = await openViewer({ skip: { onSkip } });
  await press("skip");
  await press("skip");
  await pass(1000);
  expect(onSkip).toHaveBeenCalledTimes(2);
  expect(turns).toEqual([]);
});

// The like is given on page 0 and the swipe has already reached page 1. The target is counted from
// the liked page, 0 + 1 = 1; counted from the page in view it would be 2, and member 12 would be
// passed over.
test("a swipe during the overlay does not make the turn leave a member out", async () => {
  const { requests, turns, press, swipeTo } = await openViewer();
  await press("like");
  await call(requests[0]!.onBeforeStart);
  swipeTo(1);
  await pass(500);
  expect(turns).toEqual([1]);
});

// `send` stands behind the promise of `onBeforeStart`, which is still pending 400 ms after the
// press and settled by 500 ms. Closing the viewer must drop the turn but not the like.
test("a like that waits for its page turn goes on after the viewer was closed", async () => {
  const { requests, turns, press, unmount } = await openViewer();
  const send = jest.fn();
  await press("like");
  await call(() => requests[0]!.onBeforeStart().then(send));
  unmount();
  await pass(400);
  expect(send).not.toHaveBeenCalled();
  await pass(100);
  expect(send).toHaveBeenCalledTimes(1);
  expect(turns).toEqual([]);
});
