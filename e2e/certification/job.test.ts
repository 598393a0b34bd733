/*
 * Covers the two ways to prove a job. A licence stays on the phone until it is submitted in a
 * single upload, while company documents are stored when picked and then submitted by path with
 * the company name. openChoice brings a member with a given job category to the choice of proof,
 * and openLicenceForm continues to the licence with a picture in place. A category changed on the
 * way is saved before the licence goes out.
 */
import type { Page } from "@playwright/test";
import { allAnswered } from "../stage/answers";
import { button, field, radio, text } from "../stage/finding";
import { sent } from "../stage/log";
import { pressBack } from "../stage/phone";
import { alertBox, answerAlert } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { emptySlots, enterOverview, pickPhoto, removePhoto, row, submit } from "./steps";

const label = "職業証明書類を提出する";
/**
 * Category ids as the server keeps them: 4 appears on screen as 医師, 52 as 大手企業.
 */
const [doctor, largeCompany] = [4, 52];

/**
 * The job detail is filled in so that a later check can see it emptied when the category changes.
 */
async function openChoice(page: Page, stage: Stage, jobCategoryId: number) {
  const id = await enterOverview(page, stage, { profile: { jobCategoryId, jobDetail: "内科" } });
  await row(page, "職業証明").click();
  await button(page, "職業証明をする").click();
  return id;
}

async function openLicenceForm(page: Page) {
  await button(page, "書類提出へ進む").click();
  await expect(text(page, "どちらで証明しますか？")).toBeVisible();
  await button(page, "資格で証明する").click();
  await expect(text(page, "医師免許証 / 医師資格証")).toBeVisible();
  await pickPhoto(page);
}

test("a doctor proves his job with his licence", async ({ page, stage }) => {
  await openChoice(page, stage, doctor);
  await openLicenceForm(page);
  // Picking the picture has sent nothing yet; with a licence the upload belongs to the submission.
  expect(await stage.received("upload")).toEqual([]);
  await submit(page, label);

  await expect(button(page, "職業証明をする")).toBeVisible();
  expect(await sent(stage, "upload")).toMatchObject([{ methodType: "Qualification", width: 1000 }]);
  // The category was not touched, so there is nothing to save before the upload.
  expect(await stage.received("UpdateJobInfo")).toEqual([]);
  await expect.poll(stage.events).toContain("submit_job_certification_by_man");
});

test("a changed category is saved first, and stays when the licence is refused", async ({ page, stage }) => {
  const id = await openChoice(page, stage, largeCompany);
  await button(page, "大手企業").click();
  await radio(page, "医師").click();
  await openLicenceForm(page);

  await stage.next("UpdateJobInfo", { status: 500 });
  await submit(page, label);
  await answerAlert(page, "保存に失敗しました。もう一度お試しください。");
  // Lets the requests under way finish, so that an upload following the failed save would be seen
  // by the next check.
  await allAnswered(page);
  expect(await stage.received("upload")).toEqual([]);

  await stage.next("upload", { status: 500 });
  await stage.next("CurrentUser", {}, { times: 2 }); // Those before the upload.
  // With the readings after the upload failing as well, the app cannot learn whether the licence
  // arrived and has to report a failure.
  await stage.next("CurrentUser", { status: 500 }, { times: 99 });
  await submit(page, label);
  await answerAlert(page, "アップロードに失敗しました");
  const { profile } = await stage.member(id);
  // The new category stays although the licence was refused, and the old detail is gone. The
  // fallback treats a missing detail like an empty one.
  expect([profile.jobCategoryId, profile.jobDetail || ""]).toEqual([doctor, ""]);

  await pressBack(page);
  await pressBack(page);
  await button(page, "職業証明をする").click();
  await expect(button(page, "医師")).toBeVisible();
  await openLicenceForm(page);
  await stage.next("CurrentUser", {}, { times: 0 });
  await submit(page, label);
  await expect(button(page, "職業証明をする")).toBeVisible();
  // One save was refused and one succeeded. The third submission found the category already stored
  // and sent no further save.
  expect(await stage.received("UpdateJobInfo")).toHaveLength(2);
});

test("a picture deleted on its way leaves the storage, and a failed reading undoes no submission", async ({
  page,
  stage,
}) => {
  const id = await openChoice(page, stage, largeCompany);
  await button(page, "書類提出へ進む").click();
  // Keeps the upload open so that the picture can be deleted in the middle of it. The request to
  // remove it from storage is expected only after the release, when the upload has been answered.
  await stage.next("upload", { hold: "slow" });
  await pickPhoto(page);
  await expect.poll(() => stage.received("upload")).toHaveLength(1);
  await removePhoto(page);
  // No slot is left at all, so the next picture has to start from the add button.
  await expect(emptySlots(page)).toHaveCount(0);
  await stage.release("slow");
  await expect.poll(() => stage.received("RemoveJobScreeningImageForStorage")).toHaveLength(1);
  await expect.poll(() => stage.documents(id)).toEqual([]);

  await button(page, "証明書を追加").click();
  await pickPhoto(page);
  // A lone full-width space does not count as a company name.
  await field(page, "会社名（所属先）").fill("　");
  await expect(button(page, label)).toBeDisabled();
  await field(page, "会社名（所属先）").fill("青葉設計");
  await page.getByRole("radio", { name: "非公開" }).click();
  await stage.next("CurrentUser", {}); // The one before the submission.
  // These readings fail after the submission has gone through. The form must still close without
  // an alert, and the overview must show the review.
  await stage.next("CurrentUser", { status: 500 }, { times: 9 });
  await submit(page, label);

  await expect(button(page, "職業証明をする")).toBeVisible();
  await button(page, "戻る").click();
  await expect(row(page, "職業証明")).toContainText("審査が終わるまでお待ちください");
  await expect(alertBox(page)).toBeHidden();
  const paths = (await stage.documents(id)).map(({ path }) => path);
  // The stored paths are sent together with the form's fields; the radio 非公開 arrives as "Private".
  expect(await sent(stage, "SubmitJobScreeningImages")).toEqual([
    {
      submitJobScreeningImagesInput: {
        methodType: "Company",
        paths,
        companyName: "青葉設計",
        companyNamePublicSetting: "Private",
      },
    },
  ]);
});
