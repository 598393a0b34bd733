/*
 * Runs the rating flow from the message room's hook to the dialog, the store, the inquiry screen
 * and a fake server. `openRoom` renders the hook under the dialog's provider, asks for a review
 * and signs the member in. The tests then let time go by with `pass` and look at the dialog, the
 * requests sent and the marks on the device. A dialog needs 1000 ms of calm and 3000 ms of
 * waiting, which is where the 4000 ms in the tests come from.
 */
import { act, fireEvent, renderHook, screen } from "@testing-library/react-native";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { clearAuth } from "~/core/signIn/signInRecord";
import { forgetMemberOnDevice, getItem, setItem } from "~/core/store/deviceStore";
import { storeReview } from "~/platform/outside/storeReview";
import { fakeServer, lateAnswer, pass, refuse, ScreenTestBed, signIn } from "../testBed";
import { InternalReviewProvider } from "./InternalReviewProvider";
import { useRequestReviewWhenMessageOpen } from "./useRequestReviewWhenMessageOpen";

/**
 * Both have to match the keys the hook reads through `ASYNC_STORAGE_KEY`, or marks set here would
 * go unnoticed.
 */
const matchMark = "DONE_FIRST_MATCH_REQUEST_REVIEW";
const messageMark = "DONE_FIRST_MESSAGE_RECEIVED_REQUEST_REVIEW";

const isStoreAvailable = jest.spyOn(storeReview, "isAvailable");
const askStore = jest.spyOn(storeReview, "request");

const daysAgo = (days: number | undefined) =>
  days === undefined ? null : new Date(Date.now() - days * 86_400_000).toISOString();
// Here the dialog stands inside the screen, so it would count as hidden once another one lies on top.
const anywhere = { includeHiddenElements: true };
/**
 * The first star is on the card with or without a rate, so its label tells whether the dialog is
 * up.
 */
const dialog = () => screen.queryByLabelText("星1つ", anywhere);
const press = (name: string) => fireEvent.press(screen.getByText(name, anywhere));

// A mark left by one test would spend the occasion of the next.
beforeEach(async () => {
  await forgetMemberOnDevice();
  isStoreAvailable.mockResolvedValue(true);
  askStore.mockResolvedValue();
});

/**
 * The defaults lead to a dialog for the first match: it is two days old, its mark is unset and the
 * server wants the member asked.
 */
async function openRoom({
  matched = 2,
  messaged,
  isWanted = true,
}: { matched?: number; messaged?: number; isWanted?: boolean } = {}) {
  const userHistory = { firstMatchedAt: daysAgo(matched), firstMessageReceivedAt: daysAgo(messaged) };
  const member = { id: 1, needsRequestAppReview: isWanted, userHistory };
  const server = fakeServer({
    currentUser: member,
    // Changes the same object that `currentUser` answers with, so a reading after the mutation
    // finds that the member need not be asked again.
    completeRequestAppReview: () => void (member.needsRequestAppReview = false),
  });
  const { result } = renderHook(useRequestReviewWhenMessageOpen, {
    wrapper: ({ children }) => (
      <ScreenTestBed>
        <InternalReviewProvider>{children}</InternalReviewProvider>
      </ScreenTestBed>
    ),
  });
  // Before the record is there: what counts is the record of the moment of the check.
  result.current.requestReviewWhenMessageOpen();
  await signIn(1);
  return { server, redraw: () => result.current.requestReviewWhenMessageOpen() };
}

// Days are counted whole: 3.9 counts as 3 and is recent, 4 is not, and then even a message of
// today does not help. The message gets its turn only when the match is recent and its mark is
// already set.
test.each([
  { matched: 3.9, marks: [], trigger: "FirstMatch" },
  { matched: 4, messaged: 0, marks: [] },
  { matched: 5, messaged: 0, marks: [matchMark] },
  { matched: 2, marks: [matchMark] },
  { matched: 2, messaged: 1, marks: [matchMark], trigger: "FirstMessage" },
  { matched: 2, messaged: 1, marks: [matchMark, messageMark] },
] as const)(
  "matched $matched days ago, a message $messaged days ago, used $marks: $trigger",
  async ({ marks, trigger, ...history }) => {
    for (const mark of marks) await setItem(mark, "true");
    const { server } = await openRoom(history);
    await pass(4000);
    // The star has to come first, since the card has no buttons until there is a rate.
    if (dialog()) ["3", "あとで"].forEach(press);
    await pass();
    expect(server.sent("CreateAppReview")).toMatchObject(
      trigger ? [{ variables: { appReviewCreateInput: { rate: 3, triggerEvent: trigger } } }] : [],
    );
    if (trigger) expect(await getItem(trigger === "FirstMatch" ? matchMark : messageMark)).toBe("true");
  },
);

test("the dialog comes four seconds after the last drawing, and once", async () => {
  const { server, redraw } = await openRoom({ messaged: 0 });
  await pass(900);
  // At 900 ms the first check has not run yet, so this call moves it to 1900 ms and the dialog to
  // 4900 ms.
  redraw();
  await pass(2000);
  // At 2900 ms the match is already taken and its request waits. The check this call starts ends
  // at `isPending`, so it neither delays the dialog nor uses up the message's occasion.
  redraw();
  await pass(1900);
  expect(dialog()).toBeNull();
  await pass(100);
  expect(dialog()).toBeOnTheScreen();

  await pass(5000);
  expect(server.sent("completeRequestAppReview")).toHaveLength(1);
  expect(await getItem(messageMark)).toBeUndefined();
});

test.each([
  { rate: "4", button: "レビュー", store: "asks", route: "Tested", logged: 1 },
  { rate: "5", button: "レビュー", store: "fails", route: "Tested", logged: 0 },
  { rate: "3", button: "はい", store: "unasked", route: "Inquiry", logged: 0 },
])(
  "$rate stars and $button (the store: $store) send the rating once",
  async ({ rate, button, store, route, logged }) => {
    if (store === "fails") askStore.mockRejectedValue(new Error("no store"));
    const { server } = await openRoom();
    await pass(4000);
    // The second press of the button meets a card that is still fading. `finish` finds no request
    // any more and returns, so the rating goes out once.
    [rate, button, button].forEach(press);
    await pass(400);

    expect(dialog()).toBeNull();
    expect(askStore).toHaveBeenCalledTimes(store === "unasked" ? 0 : 1);
    expect(rootNavigationRef.getCurrentRoute()?.name).toBe(route);
    expect(server.sent("CreateAppReview")).toHaveLength(1);
    // The event is logged through `onRequested`, which a failing store request does not reach. The
    // rating is sent in all three cases.
    expect(server.sent("CreateUserEventLog")).toHaveLength(logged);
  },
);

// The tests only set up what stands in the way; the waiting and the checks are in `afterEach`. The
// mark is written at the check, before the server or the store is asked, so it is there whatever
// stops the dialog later.
describe("the occasion is spent and no dialog follows", () => {
  afterEach(async () => {
    await pass(5000);
    expect(dialog()).toBeNull();
    expect(await getItem(matchMark)).toBe("true");
  });

  test("when the server does not want the member asked", () => openRoom({ isWanted: false }));

  test("when the store cannot be asked whether it is there", async () => {
    isStoreAvailable.mockRejectedValue(new Error("no store"));
    await openRoom();
  });

  test("when the server cannot note that the member was asked", async () => {
    const { server } = await openRoom();
    server.answers.completeRequestAppReview = refuse;
  });

  test("when the member has gone on to another screen", async () => {
    await openRoom();
    // After 2000 ms the occasion is spent but its request still waits, and losing focus clears
    // that timer.
    await pass(2000);
    act(() => rootNavigationRef.navigate("PaidPlan"));
  });

  test("when another member has signed in meanwhile", async () => {
    const { server } = await openRoom();
    const noting = lateAnswer();
    // Holds the answer back until the second member is in. `requestReview` then finds another
    // sign-in than the one it began with and opens nothing.
    server.answers.completeRequestAppReview = noting.wait;
    await pass(4000);
    await act(clearAuth);
    await signIn(2);
    await noting.give(true);
  });
});
