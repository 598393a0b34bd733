/*
 * Controls when pictures arrive and checks what stands in their place, then pinches a photo. The
 * first two tests hold a request behind a promise until letThrough is called, so that the page can
 * be examined before the answer and changed ahead of it.
 */
import { centreOf, touch } from "../stage/fingers";
import { expect, test } from "../stage/walk";
import { openBench } from "./bench";

test("a picture is veiled only while it loads, and a missing one is asked for once", async ({ page, stage }) => {
  // A Promise runs its executor at once, so letThrough is the real resolve before the route is set
  // up. The empty function satisfies the compiler, which cannot see that assignment.
  let letThrough = () => {};
  const late = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route("**/pictures/late*", (route) => late.then(() => route.continue()));
  const { button } = await openBench(page, "pictures");
  const figure = (name: string) => page.getByRole("figure", { name });

  await expect(figure("失敗、代わりあり").locator("img")).toHaveAttribute("src", /icon/);
  await expect(figure("失敗、代わりなし").locator("img")).toHaveCount(0);
  // A single progress bar for the whole page: the pictures that failed are no longer veiled.
  await expect(page.getByRole("progressbar")).toHaveCount(1);
  await expect(figure("遅い").getByRole("progressbar")).toBeVisible();

  letThrough();
  // Drawing again must not ask again for what failed: after five rounds there are still two
  // failures, one for each picture that is missing.
  for (let press = 0; press < 5; press++) await button("描き直す").tap();
  await expect(page.getByRole("progressbar")).toHaveCount(0);

  const failures = (await stage.received("picture")).filter(({ outcome }) => outcome !== "ok");
  expect(failures).toHaveLength(2);
});

test("a picture's height follows its proportions, and a late answer for a former one is ignored", async ({ page }) => {
  let letThrough = () => {};
  const late = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route("**/pictures/wide?auto", (route) => late.then(() => route.continue()));
  const { button } = await openBench(page, "pictures");
  const figure = page.getByRole("figure", { name: "高さは自動", includeHidden: true });
  // Until the picture has loaded its proportions are unknown, and so the height is 0.
  await expect(figure).toHaveCSS("height", "0px");
  await expect(page.getByRole("figure", { name: "同梱の画像" })).toBeVisible();

  await button("画像と幅を変える").tap();
  await expect(figure).toHaveCSS("height", "100px");
  // The wait is set up before the request is let go, or a quick answer could be missed.
  const answer = page.waitForResponse("**/pictures/wide?auto");
  letThrough();
  // Waits for the whole body, and the redraw then gives the outdated picture a chance to change
  // the height, which must stay at 100px.
  await (await answer).finished();
  await button("描き直す").tap();
  await expect(figure).toHaveCSS("height", "100px");

  await button("画像と幅を変える").tap();
  await expect(figure).toHaveCSS("height", "80px");
});

test("a pinched photo grows about the fingers as a copy, and is itself again afterwards", async ({ page }) => {
  await openBench(page, "pictures");
  const original = page.getByRole("figure", { name: "ピンチ" });
  const photos = page.getByRole("img", { name: "拡大できる写真" });
  const centre = await centreOf(original);
  // In a photo 160 px wide, 40 px left of the centre is a quarter of the way across, the point the
  // copy is measured by.
  const focus = { x: centre.x - 40, y: centre.y };

  const fingers = await touch(page, { ...focus, y: focus.y - 20 }, { ...focus, y: focus.y + 20 });
  await fingers.move([{ y: -100 }, { y: 100 }]);
  await expect(original).toHaveCSS("opacity", "0");
  // The copy is a second image of the same name, placed last, while the original stays in the page
  // and is just transparent. Its place is compared with precision -1, which allows a difference of
  // less than 5 px.
  const copy = (await photos.last().boundingBox())!;
  expect(copy.width).toBeGreaterThan(240);
  // The fingers went down a quarter of the way across the photo.
  expect(copy.x + copy.width / 4).toBeCloseTo(focus.x, -1);

  await fingers.lift();
  await expect(photos).toHaveCount(1);
  await expect(original).toHaveCSS("opacity", "1");
});
