/*
 * Enters the app as member 1 and compares what the stage has recorded with an exact list, polling
 * because the entries arrive after the page has acted.
 */
import { sent } from "../stage/log";
import { expect, test } from "../stage/walk";

test("the remote values are reported once at a start, and the server takes them", async ({ page, stage }) => {
  await stage.enter(page, { member: 1 });
  const config = { abSearchOnlineStatus: { value: "A", isRemote: false } };
  await expect
    .poll(() => stage.received("UpsertFirebaseConfig"))
    .toMatchObject([{ as: 1, outcome: "ok", variables: { firebaseConfigInput: { config } } }]);
});

test("a man's like back is measured as a swipe, a like and an accept, in that order", async ({ page, stage }) => {
  await stage.enter(page, { member: 1, to: "/approach" });
  await page.getByRole("button", { name: "いいね", exact: true }).first().click();

  await expect.poll(() => sent(stage, "attribution")).toHaveLength(6);
  // Six entries could still hide a repeat, so their tokens must also be six different ones.
  const tokens = (await sent(stage, "attribution")) as { token: string }[];
  expect(new Set(tokens.map(({ token }) => token)).size).toBe(6);

  const events = async () =>
    (await sent(stage, "analytics")).filter(({ name }) => /^(swipe|like|accept)/.test(`${name}`));
  // toEqual fixes number and order, and only the swipe may carry params; the filter above drops
  // unrelated events first.
  await expect
    .poll(events)
    .toEqual([
      { name: "swipe", params: { swipe: "Like" } },
      ...["swipe_by_man", "like", "like_by_man", "accept", "accept_by_man"].map((name) => ({ name })),
    ]);
});
