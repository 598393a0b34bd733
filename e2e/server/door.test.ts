/*
 * Checks the stage that the other tests stand on: making and changing members, staging failures
 * and held answers, and turning away requests it should not serve. Setup goes through the stage
 * object, while the effects are mostly observed as an app would meet them, through phones or plain
 * HTTP requests. stage.received keeps the calls in order with their outcome, which is how the
 * tests tell which call a staged answer met.
 */
import { request } from "node:http";
import sharp from "sharp";
import { CurrentUserDocument, SuspendUserDocument } from "~/api/generated";
import { expect, test } from "../stage/walk";
import { phoneOf } from "./phone";

test("a member is made from a few fields, changed in part, and gone after a reset", async ({ stage }) => {
  // Whatever is not named is filled in. The second photo is an empty object and still comes out
  // below as a passed one that is not the main photo.
  const { id } = await stage.addMember({
    gender: "Woman",
    isIdentified: false,
    profile: { nickname: "はな", companyName: "青葉商事" },
    latestIncome: { income: "Lt1000" },
    resizedProfileImages: [{ status: "Screening" }, {}],
    userHobbyTags: [{ hobbyTag: { name: "ねこ" } }, { hobbyTag: { name: "新しいタグ" } }],
    receivedAmbassadorReferralComments: [{ comment: "素敵な人です" }],
  });
  // Nested objects are merged, not replaced: the nickname survives a change of height, and the
  // other feature flag stays on.
  await stage.changeMember(id, { profile: { height: 160 }, featureFlags: { featureFlagAppeal: true } });

  const { data, errors } = await (await phoneOf(stage, id)).ask(CurrentUserDocument);
  expect(errors).toBeUndefined();
  // The tag "ねこ" is matched to a known one and brings its category 13 along, while the unknown
  // name is accepted as a new tag.
  expect(data.currentUser).toMatchObject({
    identificationStatus: "None",
    profile: { nickname: "はな", height: 160, companyNameForMe: { values: ["青葉商事"] } },
    resizedProfileImages: [
      { isMain: true, status: "Screening" },
      { isMain: false, status: "Passed" },
    ],
    userHobbyTags: [{ hobbyTag: { hobbyTagCategoryId: 13 } }, { hobbyTag: { name: "新しいタグ" } }],
    featureFlags: { featureFlagAppeal: true, featureFlagCelebrityCertification: true },
  });

  // The cast gets the misspelt field past the type checker, so the refusal has to come at run
  // time.
  await expect(stage.changeMember(id, { nickame: "typo" } as never)).rejects.toThrow("no field nickame");
  await stage.reset();
  await expect(stage.member(id)).rejects.toThrow("no member");
});

test("counters and the ticket total follow the state unless they are set against it", async ({ stage }) => {
  // 3 + 4 is 7, so this total agrees with its parts and does not pin anything. After the bonus
  // rises to 5 the total follows to 8.
  const { id } = await stage.addMember({ purchaseTicket: 3, bonusTicket: 4, totalTicket: 7 });
  expect((await stage.changeMember(id, { bonusTicket: 5 })).totalTicket).toBe(8);

  // 3 + 5 would be 8, so 99 is set against the state and is kept as given. The unread total is
  // still summed up from its parts: 1000 + 999 = 1999.
  await stage.changeMember(id, { totalTicket: 99, unreadCount: { approachedCount: 1000, messageCount: 999 } });
  expect((await stage.act(id, "CurrentTicket")).data.currentTicket).toEqual({
    purchaseTicket: 3,
    bonusTicket: 5,
    totalTicket: 99,
  });
  expect((await stage.act(id, "UnreadCount")).data.getUnreadCount).toMatchObject({
    messageCount: 999,
    totalCount: 1999,
  });
});

// Each row holds the title, the staged failure, the outcome that gets recorded, and whether the
// suspension takes effect all the same. That is so only for the lost answer, where the work is
// done and just the reply goes missing.
for (const [what, staged, outcome, isCarriedOut] of [
  ["an error", { error: { message: "混雑中" } }, "混雑中", false],
  ["a failing status", { status: 502 }, "status 502", false],
  ["a broken connection", { network: true }, "network", false],
  ["a lost answer", { lost: true }, "lost", true],
] as const) {
  test(`${what} is carried out: ${isCarriedOut}; it meets only the named member, once`, async ({ stage }) => {
    const [yuto, mio] = [await phoneOf(stage, 1), await phoneOf(stage, 2)];
    await stage.next("SuspendUser", staged, { as: 1 });
    // Mio calls first, while the failure is waiting for member 1. She must neither meet it nor use
    // it up.
    await mio.ask(SuspendUserDocument);
    // Some failures come back as an answer without data and others reject the call. Both are
    // turned into null so that one expectation fits all four rows.
    expect(
      await yuto.ask(SuspendUserDocument).then(
        ({ data }) => data,
        () => null,
      ),
    ).toBeNull();
    expect((await stage.member(1)).status).toBe(isCarriedOut ? "Suspend" : "Active");

    // The second call must go through, which shows that a staged failure is spent after one use.
    await yuto.ask(SuspendUserDocument);
    expect(await stage.received("SuspendUser")).toMatchObject([
      { as: 2, outcome: "ok" },
      { as: 1, outcome },
      { as: 1, outcome: "ok" },
    ]);
  });
}

test("a staged answer is laid over the real one, and a held one waits for its release", async ({ stage }) => {
  const yuto = await phoneOf(stage, 1);
  await stage.next("CurrentUser", { answer: { profile: { nickname: "別人" } }, hold: "late" });
  const asked = yuto.ask(CurrentUserDocument);
  // Waits until the first request has reached the server. Without this the second one might arrive
  // earlier and take the staged answer.
  await expect.poll(() => stage.received("CurrentUser")).toHaveLength(1);
  // Answered at once with the real nickname, so the hold affects one request and does not block
  // the member's others.
  expect((await yuto.ask(CurrentUserDocument)).data.currentUser.profile.nickname).toBe("ゆうと");
  expect(await stage.received("CurrentUser")).toMatchObject([{ outcome: "pending" }, { outcome: "ok" }]);

  await stage.release("late");
  // The nickname comes from the staged answer, the height from the real record beneath it.
  expect((await asked).data.currentUser.profile).toMatchObject({ nickname: "別人", height: 176 });
});

test("an operation that is not built fails by its name", async ({ stage }) => {
  const yuto = await phoneOf(stage, 1);
  // The message names both the operation (Attend) and the field it asks for.
  expect(
    await yuto.refusalOf("mutation Attend { entrySomeoneEvent(entrySomeoneEventInput: { someoneId: 2 }) }"),
  ).toContain("Attend (entrySomeoneEvent)");
});

for (const [from, headers] of [
  ["another site", { origin: "https://other.example" }],
  ["a site whose name leads to this machine", { host: "other.example", origin: "http://other.example" }],
] as const) {
  test(`the door is closed to ${from}`, async ({ stage }) => {
    const status = await new Promise((resolve) => {
      // request from node:http sends the Host header as given, which the second case depends on.
      // Nothing is sent before end() is called.
      request(`${stage.url}/control/reset`, { method: "POST", headers }, (answer) => resolve(answer.statusCode)).end();
    });
    expect(status).toBe(403);
  });
}

test("nobody gets a file from outside the build or the pictures", async ({ stage }) => {
  // With the slashes encoded, the URL parser does not resolve the ".." steps, so they reach the
  // server as written.
  expect(await (await fetch(`${stage.url}/..%2f..%2fpackage.json`)).text()).not.toContain("devDependencies");

  const file = { kind: "asset", path: "../docs/screens.png", height: 450 };
  // The cast lets a path through that leads out of the pictures folder. The check below finds a
  // picture of 900 by 450, with the height asked for here.
  await stage.addNews({ userId: 1, type: "Action", picture: file as never });
  const [{ imageUrl }] = (await stage.act(1, "GetUnreadActionNews")).data.getUnreadActionNews;
  const shown = await sharp(await (await fetch(imageUrl)).arrayBuffer()).metadata();
  expect(shown).toMatchObject({ width: 900, height: 450 });
});
