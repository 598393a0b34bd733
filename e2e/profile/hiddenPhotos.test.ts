/*
 * Checks whether a secret photo reaches a viewer blurred or clear, and which explanation stands
 * with it. addressesOf reads the expected addresses from the stage's member record, and the tests
 * compare them with the src in the page. Two tests start with an unidentified viewer and later
 * call passIdentity, which changes only the record, so they press 読み直す to make the open page read
 * it again.
 */
import type { Stage } from "../stage/stage";
import { touch } from "../stage/fingers";
import { expect, test } from "../stage/walk";
import { expectPicture, look, samples } from "./looking";

const untilMatched = "マッチングするまでは\n写真を秘密にしている会員です";
const identityAfterMatch = "マッチング後に写真を確認するには、\n本人確認書類の提出が必要です";
/**
 * These are the words of identityAfterMatch without the line break. getByText folds a line break
 * into a space but does not drop it, so the two constants match different elements.
 */
const identityAlert = "マッチング後に写真を確認するには、本人確認書類の提出が必要です";

/**
 * Looks at the first photo alone. For a member without photos it throws, as the ! has no effect at
 * run time.
 */
async function addressesOf(stage: Stage, id: number) {
  const [photo] = (await stage.member(id)).resizedProfileImages;
  return { blurred: photo!.imageUrlMedium, smallBlurred: photo!.imageUrlSmall, clear: photo!.imageUrlMediumNonBlur! };
}

const passIdentity = (stage: Stage) =>
  stage.changeMember(samples.unidentifiedWoman, { status: "Active", identificationStatus: "Passed" });

test("a photo kept for matches stays blurred for a stranger, identified or not", async ({ page, stage }) => {
  const { blurred, clear } = await addressesOf(stage, samples.photosForMatches);
  const answers: string[] = [];
  // Set before look, so that the answers of the first load are recorded too. Each one is passed on
  // unchanged.
  await page.route("**/graphql", async (request) => {
    const response = await request.fetch();
    answers.push(await response.text());
    await request.fulfill({ response });
  });

  const { photo, button } = await look(page, stage, { as: samples.unidentifiedWoman, at: samples.photosForMatches });
  await expect(page.getByText(untilMatched)).toBeVisible();
  await expect(page.getByText(identityAfterMatch)).toBeVisible();
  await expect(button("提出")).toBeHidden();
  await expectPicture(photo);

  await passIdentity(stage);
  await button("読み直す").click();
  await expect(page.getByText(identityAfterMatch)).toBeHidden();
  await expect(page.getByText(untilMatched)).toBeVisible();
  await expect(photo).toHaveAttribute("src", blurred);

  // Waits for handlers still at work, so that the list of answers is complete before it is
  // searched.
  await page.unrouteAll({ behavior: "wait" });
  // Finding the blurred address proves that the photo's data was recorded. Without this, the next
  // check would pass on an empty list.
  expect(answers.join()).toContain(blurred);
  expect(answers.join()).not.toContain(clear);
});

test("a partner's photo clears once the viewer is identified", async ({ page, stage }) => {
  const { blurred, clear } = await addressesOf(stage, samples.matchedWithBoth);
  const { photo, button } = await look(page, stage, { as: samples.unidentifiedWoman, at: samples.matchedWithBoth });
  await expect(photo).toHaveAttribute("src", blurred);
  // This text is also the tail of identityAfterMatch, so only an exact match tells the partner's
  // wording from the stranger's.
  await expect(page.getByText("写真を確認するには、\n本人確認書類の提出が必要です", { exact: true })).toBeVisible();

  await page.getByRole("heading").last().scrollIntoViewIfNeeded();
  await expect(page.getByText(identityAlert)).toBeInViewport();
  await button("提出").click();
  await expect(page.getByRole("heading", { name: "各種証明" })).toBeVisible();

  await passIdentity(stage);
  await page.getByLabel(/back/).click();
  await button("読み直す").click();
  await expect(photo).toHaveAttribute("src", clear);
  await expect(page.getByText("本人確認書類")).toBeHidden();
});

test("the owner sees a secret photo as others do, and cannot zoom into it", async ({ page, stage }) => {
  const { blurred, smallBlurred } = await addressesOf(stage, samples.secretPhotos);
  const { photo } = await look(page, stage, { as: samples.secretPhotos, at: "me" });
  await expect(page.getByText("写真を秘密にしている会員です", { exact: true })).toBeVisible();
  await expect(photo).toHaveAttribute("src", blurred);
  await expect(page.locator("img").last()).toHaveAttribute("src", smallBlurred); // the avatar
  await expectPicture(photo);

  // The fingers go from 80 apart to 200 apart. Enlarging would add a second image with the same
  // kind of name, so a count of 1 means that no copy was made.
  const fingers = await touch(page, { x: 150, y: 100 }, { x: 230, y: 100 });
  await fingers.move([{ x: -60 }, { x: 60 }]);
  await expect(photo).toHaveCount(1);
});
