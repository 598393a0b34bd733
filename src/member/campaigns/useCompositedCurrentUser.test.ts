/*
 * Mounts the hook twice in one component, standing for two screens, and checks the shape of the
 * combined record and the identity of its parts. The fake server supplies the answers, and signing
 * in is what starts the reads.
 */
import { renderHook } from "@testing-library/react-native";
import { fakeServer, lateAnswer, MemberTestBed, pass, refuse, signIn } from "../testBed";
import { useCompositedCurrentUser } from "./useCompositedCurrentUser";

/**
 * `dueDate` 1000 is one second after the start of 1970, and `specialSale` is a field that
 * `campaignsOf` does not pick.
 */
const offers = {
  id: 1,
  welcomeSale: { isAvailable: true, dueDate: 1000 },
  specialSale: { isAvailable: true },
  subscriptionSpecialSale: { isAvailable: true },
  trialGold: { isOnFire: true, dueDate: "2026-05-01T00:00:00.000Z" },
};

const mountTwoScreens = () =>
  renderHook(() => [useCompositedCurrentUser(), useCompositedCurrentUser()] as const, { wrapper: MemberTestBed })
    .result;

test("the offers stand beside the record and in it, each as the server sent it or switched off", async () => {
  // Holds back the member's answer, so the offers arrive first and must already be readable while
  // `currentUser` is undefined.
  const record = lateAnswer();
  const server = fakeServer({ currentUser: record.wait, currentUserOffers: offers });
  const screens = mountTwoScreens();
  await signIn(1);
  expect(screens.current[0]).toMatchObject({
    currentUser: undefined,
    isOffersLoaded: true,
    welcomeSale: { isAvailable: true },
  });

  await record.give({ id: 1, age: 30 });
  const { currentUser } = screens.current[0];
  expect(currentUser).toMatchObject({
    age: 30,
    welcomeSale: { isAvailable: true, dueDate: 1000 }, // long past, and open all the same
    trialGold: { dueDate: Date.UTC(2026, 4, 1) },
    subscriptionSpecialSale: { isAvailable: true, planName: "", isTicketSaleAvailable: false },
    secondWelcomeBackSale: { isAvailable: false, dueDate: new Date(2000, 0, 1).getTime(), discountRatePercentages: 69 },
  });
  // Only the campaigns are merged into the record; `refetchOffers` stays beside it.
  expect(currentUser).not.toHaveProperty("specialSale");
  expect(currentUser).not.toHaveProperty("refetchOffers");
  expect(server.sent("CurrentUserOffers")).toHaveLength(1);
});

test("all screens get the very same records, and one that did not change stays the same", async () => {
  // The first read of the offers is refused, which must end as not loaded and no longer loading.
  const server = fakeServer({ currentUser: { id: 1 }, currentUserOffers: refuse });
  const screens = mountTwoScreens();
  async function answerWith(currentUserOffers: object) {
    server.answers.currentUserOffers = currentUserOffers;
    // Refetches through the first screen and returns what the second one sees.
    await Promise.all([screens.current[0].refetchOffers(), pass()]);
    return screens.current[1];
  }
  await signIn(1);
  expect(screens.current[1]).toMatchObject({ isOffersLoaded: false, offersLoading: false });

  const before = await answerWith(offers);
  const after = await answerWith({ ...offers, welcomeSale: null });
  expect([before.welcomeSale.isAvailable, after.welcomeSale.isAvailable]).toEqual([true, false]);
  // Only `welcomeSale` changed. The other offers must keep their references, although the record
  // around them is new.
  expect(after.trialGold).toBe(before.trialGold);
  expect(after.subscriptionSpecialSale).toBe(before.subscriptionSpecialSale);
  expect(after.currentUser).toBe(screens.current[0].currentUser);
});
