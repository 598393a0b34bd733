// What a member does on the forms that take documents.
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { openChooser, pngOf } from "../profile-edit/photoSteps";
import { enterQuietly } from "../stage/entering";
import { button, field } from "../stage/finding";
import { answerAlert } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect } from "../stage/walk";

export const unidentified = { status: "Unidentified", identificationStatus: "None" } as const;

/** A row of the overview. */
export const row = (page: Page, name: string) => button(page, new RegExp(`^${name} `));

/**
 * Slots are recognised by their buttons: an empty one offers to add a picture, a filled one to
 * delete it. Counting the buttons therefore counts the slots.
 */
export const emptySlots = (page: Page) => button(page, "写真を追加");
export const filledSlots = (page: Page) => button(page, "写真を削除");

export const enterOverview = (page: Page, stage: Stage, fields: MemberChange = {}) =>
  enterQuietly(page, stage, { to: "/member-status", ...fields });

/** Fills the first empty slot with the app's own camera. */
export async function takePhoto(page: Page) {
  // Takes whichever slot is empty first, so a second call fills the next one.
  await emptySlots(page).first().click();
  await button(page, "撮影").click();
  // The camera has to be closed before the next step can reach the form beneath it.
  await expect(button(page, "撮影")).toBeHidden();
}

/** Answers the open chooser. */
export async function chooseFromLibrary(page: Page, color = "red", width?: number) {
  await (await openChooser(page)).setFiles(await pngOf(color, width));
  await expect(button(page, "ライブラリから選ぶ")).toBeHidden();
}

export async function pickPhoto(page: Page, color?: string) {
  await emptySlots(page).first().click();
  await chooseFromLibrary(page, color);
}

/**
 * The position counts filled slots only, from zero.
 */
export async function removePhoto(page: Page, position = 0) {
  await filledSlots(page).nth(position).click();
  await answerAlert(page, "写真の削除");
}

export async function typeName(page: Page) {
  await field(page, "姓").fill("山田");
  await field(page, "名").fill("太郎");
}

/**
 * Fits only when the form is ready to ask its question. Where an alert or a wait comes first,
 * tests click the button themselves.
 */
export async function submit(page: Page, label: string, question = "こちらの書類で提出をしますか") {
  await button(page, label).click();
  await answerAlert(page, question, "提出する");
}

/** The address of the picture in the first filled slot. */
export const shownAddress = async (page: Page) => (await filledSlots(page).first().locator("img").getAttribute("src"))!;

/**
 * Runs in the page, as the address may mean nothing outside it. Every answer counts as true, even
 * an error status, because a response object is truthy; only a rejected fetch gives false.
 */
export const isOnPhone = (page: Page, address: string) =>
  page.evaluate((url) => fetch(url).then(Boolean, () => false), address);
