/*
 * Checks how a profile's photos are paged, enlarged and loaded again. Single taps go through
 * Playwright's touchscreen, while swipes and two-finger gestures come from touch, whose fingers
 * stay down until lift is called. After paging, most tests call expectPhotoInView, which compares
 * the picture's name, its place on the screen and the marked bar. Tests of a new reading change
 * the member on the stage first and then press 読み直す.
 */
import type { Page } from "@playwright/test";
import { drag, touch } from "../stage/fingers";
import { leaveAndReturn } from "../stage/phone";
import { expect, test } from "../stage/walk";
import { expectPicture, look, samples } from "./looking";

/**
 * The zoom test takes a photo to be 390 wide, so x 200 and x 190 lie just to either side of its
 * middle, 195.
 */
const tapRight = (page: Page) => page.touchscreen.tap(200, 150);
const tapLeft = (page: Page) => page.touchscreen.tap(190, 150);

async function expectPhotoInView(page: Page, place: number, count: number) {
  await expect(page.getByRole("img", { name: `写真 ${place}/${count}` })).toBeInViewport({ ratio: 0.9 });
  await expect(page.getByTestId("page-bar")).toHaveCount(count);
  // place counts from 1 as in the picture's name, while nth counts from 0.
  await expect(page.getByTestId("page-bar").nth(place - 1)).toHaveCSS("background-color", "rgb(62, 58, 57)");
}

for (const swipe of [undefined, "off"] as const) {
  test(`taps page the photos, and a finger on them scrolls the profile (swiping ${swipe ?? "on"})`, async ({
    page,
    stage,
  }) => {
    const { photo, row } = await look(page, stage, { at: samples.threePhotos, swipe });
    // A tap on the left of the first photo leaves it where it is.
    await tapLeft(page);
    await expectPhotoInView(page, 1, 3);
    // The second 3 is a tap on the right of the last photo, which stays instead of going round to
    // the first.
    for (const place of [2, 3, 3]) {
      await tapRight(page);
      await expectPhotoInView(page, place, 3);
    }
    await tapLeft(page);
    await expectPhotoInView(page, 2, 3);

    // Shows that the row starts outside the screen, so that finding it there afterwards is the
    // work of the drag.
    await expect(row("年収")).not.toBeInViewport();
    await drag(photo, { y: -190 });
    await expect(row("年収")).toBeInViewport();
  });
}

test("a swipe pages the photos; a new reading keeps the page, and new photos start again", async ({ page, stage }) => {
  const { photo, button } = await look(page, stage, { at: samples.threePhotos });
  // The finger travels from x 340 to x 80, and the page is checked after it lifts.
  const finger = await touch(page, { x: 340, y: 150 });
  await finger.move([{ x: -260 }]);
  await finger.lift();
  await expectPhotoInView(page, 2, 3);

  await stage.changeMember(samples.threePhotos, { profile: { nickname: "はるき" } });
  await button("読み直す").click();
  // The new nickname proves that the new reading has been drawn. Otherwise 写真 2/3 could be read
  // from the old page.
  await expect(page.getByRole("heading", { name: "はるき" })).toBeAttached();
  await expect(photo).toHaveAccessibleName("写真 2/3");

  // The new list still has a second photo, so landing on 1/2 shows a real restart and not just a
  // page number cut down to fit.
  await stage.changeMember(samples.threePhotos, { resizedProfileImages: [{}, {}] });
  await button("読み直す").click();
  await expect(photo).toHaveAccessibleName("写真 1/2");
});

test("a main photo in screening is seen by its owner alone", async ({ page, stage }) => {
  await look(page, stage, { at: samples.mainPhotoInScreening });
  await expectPhotoInView(page, 1, 2);
  await expect(page.getByText("審査中")).toBeHidden();

  await look(page, stage, { as: samples.mainPhotoInScreening, at: "me" });
  await expectPhotoInView(page, 1, 3);
  await expect(page.getByText("審査中")).toBeInViewport();
});

test("a photo that was lost on the way is not taken for none, and comes at the return to the app", async ({
  page,
  stage,
}) => {
  // The wait is set up before the page opens, as a request that failed earlier would be missed.
  const lost = page.waitForEvent("requestfailed", (request) => request.url().includes("/pictures/"));
  await page.route("**/pictures/*", (request) => request.abort());
  const { photo } = await look(page, stage, { at: samples.sharedTags });
  await lost;
  await expect(photo).toHaveCount(0);

  await page.unroute("**/pictures/*");
  await leaveAndReturn(page);
  await expectPicture(photo);
});

test("two fingers enlarge a photo about the point between them, and it returns to its place", async ({
  page,
  stage,
}) => {
  const { photo } = await look(page, stage, { at: samples.threePhotos });
  await expectPicture(photo);
  // The fingers go from 60 apart to 180 apart, while the point between them stays at x 100.
  const fingers = await touch(page, { x: 70, y: 100 }, { x: 130, y: 100 });
  await fingers.move([{ x: -60 }, { x: 60 }]);

  await expect(photo).toHaveCount(2);
  await expect.poll(async () => (await photo.last().boundingBox())!.width).toBeGreaterThan(1.5 * 390);
  const copy = (await photo.last().boundingBox())!;
  // The spot under the fingers has to stay the same share of the picture, 100 / 390 or about 0.26.
  // A copy 780 wide would need its left edge near -100, as 200 / 780 is the same share. One
  // decimal allows a difference below 0.05.
  expect((100 - copy.x) / copy.width).toBeCloseTo(100 / 390, 1);

  await fingers.lift();
  await expect(photo).toHaveCount(1);
  await expectPhotoInView(page, 1, 3);
  // The viewport check ignores opacity, so the original could be back in place and still be
  // transparent. This waits until it can be seen.
  await expect.poll(() => photo.evaluate((picture) => picture.checkVisibility({ opacityProperty: true }))).toBe(true);
});

test("a photo that goes away while it is enlarged takes its copy along", async ({ page, stage }) => {
  const { photo, button } = await look(page, stage, { at: samples.threePhotos });
  const fingers = await touch(page, { x: 160, y: 100 }, { x: 230, y: 100 });
  await fingers.move([{ x: -60 }, { x: 60 }]);
  await expect(photo).toHaveCount(2);

  await stage.changeMember(samples.threePhotos, { userSetting: { profileImagePublicSetting: "Private" } });
  // The event goes straight to the button, so nothing lying over it can block the click and the
  // two fingers stay down.
  await button("読み直す").dispatchEvent("click");
  await expect(page.getByText("写真を秘密にしている会員です").first()).toBeVisible();
  await expect(photo).toHaveCount(1);
});

test("a key pages the photos round", async ({ page, stage }) => {
  await look(page, stage, { at: samples.threePhotos });
  await page.getByRole("button", { name: /^写真/ }).focus();
  // Enter goes from the last photo round to the first, unlike a tap, which stops at the end.
  for (const place of [2, 3, 1]) {
    await page.keyboard.press("Enter");
    await expectPhotoInView(page, place, 3);
  }
});
