/*
 * Opens a sample profile as a chosen viewer and returns the locators that the profile tests share.
 * look returns only once the 認証 heading is visible, so a test starts with the profile already
 * drawn.
 */
import type { Locator, Page } from "@playwright/test";
import type { Stage } from "../stage/stage";
import { expect } from "../stage/walk";

/** The local server's profile samples. */
export const samples = {
  identifiedWoman: 30,
  unidentifiedWoman: 31,
  everythingSet: 32,
  nothingSet: 33,
  threePhotos: 34,
  mainPhotoInScreening: 35,
  photosForMatches: 38,
  secretPhotos: 39,
  longTexts: 42,
  shyCelebrity: 44,
  sharedTags: 48,
  matchedWithBoth: 51,
};

type Choice = { as?: number; at: number | "me"; swipe?: "off" };

export async function look(page: Page, stage: Stage, { as = samples.identifiedWoman, at, swipe }: Choice) {
  // For at 34 with swiping off, this gives workbench/?of=34&swipe=off#profile. The query has to
  // stand before the hash.
  await stage.enter(page, { member: as, to: `workbench/?of=${at}${swipe ? "&swipe=off" : ""}#profile` });
  await expect(page.getByRole("heading", { name: "認証" })).toBeVisible();
  return {
    /** The one in view. */
    photo: page.getByRole("img", { name: /^写真/ }),
    titles: page.getByRole("heading", { level: 2 }),
    row: (label: string) => page.getByRole("listitem").filter({ has: page.getByText(label, { exact: true }) }),
    button: (name: string) => page.getByRole("button", { name, exact: true }),
  };
}

/**
 * naturalWidth is 0 until a picture has loaded and stays 0 if it is broken. The check repeats
 * until it changes or the time runs out.
 */
export const expectPicture = (photo: Locator) => expect(photo).not.toHaveJSProperty("naturalWidth", 0);
