/*
 * Checks members as the stage makes them and as others see them: the record itself, hidden photos,
 * who can see whom, and what time does to them. The tests about time move the server's clock with
 * stage.settings and read the state again. Refusals are compared by their text or code, because
 * that is what tells one refusal from another.
 */
import sharp from "sharp";
import { CurrentUserDocument } from "~/api/generated";
import { expect, test } from "../stage/walk";
import { phoneOf } from "./phone";

/**
 * Both ends are included: range(1, 23) gives 23 numbers.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, place) => from + place);
const download = async (address: string) => Buffer.from(await (await fetch(address)).arrayBuffer());
/**
 * Counts from the real clock, not from the time set on the stage, so two calls do not add up.
 * Fractions are fine: 0.1 is 2.4 hours.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

test("every made-up member fits the schema", async ({ stage }) => {
  for (const id of [...range(1, 23), ...range(100, 299)]) {
    // The second argument names the member in the failure, since the loop covers 223 of them.
    expect((await stage.act(id, "CurrentUser")).errors, `member ${id}`).toBeUndefined();
  }
});

test("a member's own record comes whole, with its switches and its plan", async ({ stage }) => {
  const recordOf = async (id: number) => (await phoneOf(stage, id)).ask(CurrentUserDocument);
  const { data, errors } = await recordOf(1);
  expect(errors).toBeUndefined();
  expect(Object.keys(data.currentUser.featureFlags)).toHaveLength(42);
  expect(data.currentUser.latestSubscription).toBeNull();
  expect((await recordOf(9)).data.currentUser).toMatchObject({
    isGoldMember: true,
    latestSubscription: { productId: 2 },
  });
});

test("a hidden photo is really blurred, in both sizes", async ({ stage }) => {
  const { id, resizedProfileImages } = await stage.addMember({ isProfileImagePrivate: true });
  const [seen] = (await stage.act(2, "OtherUser", { input: { userId: id } })).data.otherUser.resizedProfileImages;
  // The clear picture comes from the record addMember returns, the blurred one from what member 2
  // is given. Both are the medium size, so their sharpness can be compared.
  const clear = sharp(await download(resizedProfileImages[0]!.imageUrlMediumNonBlur!));
  const blurred = sharp(await download(seen.imageUrlMedium));

  // The viewer must not be handed the address of the clear picture either.
  expect(seen.imageUrlMediumNonBlur).toBeNull();
  expect((await blurred.stats()).sharpness).toBeLessThan((await clear.stats()).sharpness / 4);
  expect(await blurred.metadata()).toMatchObject({ format: "jpeg", width: 600 });
  expect(await sharp(await download(seen.imageUrlSmall)).metadata()).toMatchObject({ width: 120 });
});

test("applicants and people who have left neither see members nor are seen", async ({ stage }) => {
  // Each pair is tried in both directions, because looking and being looked at are two separate
  // rules. Member 5 is an applicant and 13 has left.
  for (const [viewer, userId] of [
    [5, 1],
    [1, 5],
    [13, 1],
    [1, 13],
  ] as const) {
    const { errors } = await stage.act(viewer, "OtherUser", { input: { userId } });
    expect(errors?.[0]?.message, `${viewer} looks at ${userId}`).toBe("このお相手は表示できません");
  }
});

test("a block hides the two from each other and takes the like out of the badge", async ({ stage }) => {
  const likes = async () => (await stage.act(1, "UnreadCount")).data.getUnreadCount.approachedCount;
  // Taken as a baseline, so the test depends on losing exactly one like and not on how many there
  // were.
  const before = await likes();
  await stage.act(1, "BlockUser", { targetUserId: 2 });

  expect(await likes()).toBe(before - 1);
  // Seen from the other side: member 2 did not block anybody and still loses sight of member 1.
  expect((await stage.act(2, "OtherUser", { input: { userId: 1 } })).errors?.[0]?.message).toBe(
    "このお相手は表示できません",
  );
  expect((await stage.act(1, "BlockUser", { targetUserId: 2 })).errors?.[0]?.message).toBe(
    "すでにブロックされています",
  );
});

test("a suspension lasts a week by the server's clock and ends in the status before", async ({ stage }) => {
  await stage.act(3, "SuspendUser");
  // 6.9 and 7.1 days lie on either side of the week, each 2.4 hours away from it, so the time the
  // test itself takes does not matter.
  await stage.settings({ now: inDays(6.9) });
  expect((await stage.act(3, "UnsuspendUser")).errors?.[0]?.extensions?.code).toBe("UnsuspendUsecaseError:TooEarly");

  await stage.settings({ now: inDays(7.1) });
  // Pressing twice must not be an error the second time.
  for (let press = 0; press < 2; press++) expect((await stage.act(3, "UnsuspendUser")).errors).toBeUndefined();
  // Back to the status held before the suspension, not simply to "Active".
  expect((await stage.member(3)).status).toBe("Unidentified");
});

test("a member grows older, and has the age that is given", async ({ stage }) => {
  const { id } = await stage.addMember({ age: 40 });
  // 366 days cover a full year even when it is a leap year.
  await stage.settings({ now: inDays(366) });
  expect((await stage.member(id)).age).toBe(41);
  // An age given after the clock has moved holds at the moved time, so it is 30 and not 31.
  expect((await stage.changeMember(id, { age: 30 })).age).toBe(30);
});

test("a sale is there until its due date", async ({ stage }) => {
  const offers = async () => (await stage.act(9, "CurrentUserOffers")).data.currentUserOffers;
  await stage.changeMember(9, { offers: { trialGold: { isOnFire: true } } });
  // The two due dates differ in type: a number for the welcome sale, a string for the trial.
  expect(await offers()).toMatchObject({
    welcomeSale: { isAvailable: true, dueDate: expect.any(Number) },
    trialGold: { isOnFire: true, dueDate: expect.any(String) },
    specialSale: null,
  });

  await stage.settings({ now: inDays(4) });
  expect(await offers()).toMatchObject({ welcomeSale: null, trialGold: null });
});

test("settings change only where given, and each consent ticks off one document", async ({ stage }) => {
  await stage.changeMember(1, { awaitedConsents: ["TermsOfService", "PrivacyPolicy", "LatestPrivacyPolicy"] });
  // Document 2 ticks off the privacy policy and leaves the similarly named latest one waiting.
  await stage.act(1, "AgreeToLegalDocument", { legalDocumentId: 2 });
  // A null is stored as a value, whereas a field left out keeps what it had:
  // receiveLikeNotification is still true.
  await stage.act(1, "UpdateUserSetting", { input: { isPickupHidden: true, isEmailEnable: null } });

  expect(await stage.member(1)).toMatchObject({
    awaitedConsents: ["TermsOfService", "LatestPrivacyPolicy"],
    userSetting: { isPickupHidden: true, isEmailEnable: null, receiveLikeNotification: true },
  });
});
