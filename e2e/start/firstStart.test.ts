/*
 * Starts the app on the worker's local server and judges it by the line it shows about maintenance
 * or the signed-in member. Where a walk needs a certain state, it sets the server through `stage`
 * before the app loads. The renewal walk also counts requests in the server's log.
 */
import { expect, test } from "../stage/walk";

test("the app shows maintenance while it is on, and not once it is off", async ({ page, stage }) => {
  await stage.settings({ isUnderMaintenance: true });
  await stage.enter(page);
  await expect(page.getByText("メンテナンス中...")).toBeVisible();

  await stage.settings({ isUnderMaintenance: false });
  // The wait for the answer begins together with the reload, so a quick answer cannot slip by
  // unheard.
  await Promise.all([page.waitForResponse("**/graphql"), page.reload()]);
  await expect(page.getByText("ログインしていません")).toBeVisible();
  await expect(page.getByText("メンテナンス中...")).toBeHidden();
});

test("the start page signs the phone in as one member after another, and out again", async ({ page }) => {
  await page.setViewportSize({ width: 1200, height: 900 });
  await page.goto("/start");
  const phone = page.frameLocator("iframe");
  expect(await page.getByTitle("The app").boundingBox()).toMatchObject({ width: 390, height: 844 });

  for (const [link, shown] of [
    [/ゆうと #1 /, "ゆうとさんとして"],
    [/みお #2 /, "みおさんとして"],
    ["nobody signed in", "ログインしていません"],
  ] as const) {
    // The links stand outside the frame the app runs in, so the next one can be pressed without
    // going back.
    await page.getByRole("link", { name: link }).click();
    await expect(phone.getByText(shown)).toBeVisible();
  }
});

test("a sign-in outlives a restart at any address, outside the device store", async ({ page, stage }) => {
  await stage.enter(page, { member: 1, to: "/message-room/42" });
  await expect(page.getByText("ゆうとさんとして")).toBeVisible();
  await expect(page).toHaveURL("/message-room/42");
  expect(await page.evaluate(() => localStorage.getItem("AUTH"))).toBeNull();

  await page.reload();
  await expect(page.getByText("ゆうとさんとして")).toBeVisible();
});

test("a token near its end is renewed before the first request, and kept", async ({ page, stage }) => {
  await stage.settings({ accessTokenSeconds: 630 });
  await stage.next("RefreshAccessToken", { answer: null }, { times: 100 });
  await stage.enter(page, { member: 1 });
  await expect(page.getByText("ゆうとさんとして")).toBeVisible();
  // Leaves the app, so that no request of its own falls between the new settings and the count.
  await page.goto("about:blank");

  await stage.settings({ accessTokenSeconds: 3600 });
  await stage.expireTokens(1);
  // Takes back what is left of the hundred null answers, so the next renewal gets a real token.
  await stage.next("RefreshAccessToken", {}, { times: 0 });
  const withoutToken = (await stage.received("RefreshAccessToken")).length;
  for (let start = 0; start < 2; start++) {
    await page.goto("/");
    await expect(page.getByText("ゆうとさんとして")).toBeVisible();
  }
  // The second start got a good token, and the last one needed none.
  expect((await stage.received("RefreshAccessToken")).slice(withoutToken)).toMatchObject([{ as: null }]);
});
