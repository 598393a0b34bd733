/*
 * Takes one newcomer from the start page to the day's cards, with the operator's list and the app
 * on the same page. Steps in the app go through `phoneOn`, while the operator's card is looked up
 * on the page itself. The application must have reached the screening before "Admit" is pressed,
 * and the mail address is registered after that.
 */
import type { Page } from "@playwright/test";
import { putPhoto } from "../profile-edit/photoSteps";
import { button, field } from "../stage/finding";
import { answerAlert, screen } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { enterCode, logInByPhone } from "./login";
import { nextButton, signUp, womanFromOsaka } from "./wizard";

// A small laptop, on which the phone is scaled down.
test.use({ viewport: { width: 1366, height: 650 } });

/** The start page with its eyes inside the phone's frame, so that the usual steps serve there too. */
function phoneOn(page: Page): Page {
  const frame = page.getByTitle("The app").contentFrame();
  // The page stays the prototype, so whatever is not replaced here still comes from it. The two
  // finders are bound because they would otherwise run with the new object as `this` instead of
  // the frame.
  return Object.assign(Object.create(page), {
    getByRole: frame.getByRole.bind(frame),
    getByText: frame.getByText.bind(frame),
  });
}

test("on the start page a newcomer signs up, applies, is admitted and is shown the day's cards", async ({
  page,
  stage,
}) => {
  test.slow();
  await page.goto("/start");
  const phone = phoneOn(page);
  const herCard = page.getByRole("list", { name: "the operator" }).getByRole("listitem").filter({ hasText: "はな" });

  await logInByPhone(phone, "09000009000");
  await signUp(phone, womanFromOsaka);
  await field(phone, "推し").fill("落語");
  await nextButton(phone).click();
  await putPhoto(phone, /^メイン写真/);
  await button(phone, "審査に進む").click();
  await expect(screen(phone, "Screening")).toBeVisible();

  await herCard.getByRole("button", { name: "Admit" }).click();
  await button(phone, "メールアドレスを登録してはじめる").click();
  await field(phone, "メールアドレス").fill("hana@example.jp");
  await nextButton(phone).click();
  await enterCode(phone);
  await answerAlert(phone, "メールアドレスを設定しました");
  await expect(phone.getByText("毎日ピックアップします")).toBeVisible();

  // The sign-up created this member, so the id is taken from the sender of the first "GetStart".
  const [firstStart] = await stage.received("GetStart");
  expect(await stage.member(firstStart!.as!)).toMatchObject({
    status: "Unidentified",
    gender: "Woman",
    email: "hana@example.jp",
    totalTicket: 10,
    profile: { nickname: "はな", residencePrefecture: "Osaka", recentFavorite: "落語" },
    resizedProfileImages: [{ isMain: true }],
  });
});
