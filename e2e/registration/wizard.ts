// The steps by which a walk goes through the sign-up, from its first screen to the account.
import type { Page } from "@playwright/test";
import { completeWheel } from "../profile-edit/editorSteps";
import { button, radio } from "../stage/finding";
import { fillDeviceStore } from "../stage/phone";
import { screen } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect } from "../stage/walk";

/** As the person reads and types them. */
export const manFromTokyo = {
  gender: "男性",
  birthday: "19950401",
  prefecture: "東京都",
  nickname: "たろう",
  graduation: "大学卒",
  job: "医師",
  income: "500~750万",
};
export type Answers = typeof manFromTokyo;

export const womanFromOsaka: Answers = {
  gender: "女性",
  birthday: "19981224",
  prefecture: "大阪府",
  nickname: "はな",
  graduation: "短大卒",
  job: "看護師",
  income: "300~500万",
};

export const nextButton = (page: Page) => button(page, "次へ進む");
export const birthdayCells = (page: Page) => page.getByRole("textbox", { name: "生年月日" });
export const nicknameField = (page: Page) => page.getByRole("textbox", { name: "表示名" });

/** `shown` is what the step's picker says before it is turned. */
export async function turnPicker(page: Page, label: string, shown = "選択してください") {
  await button(page, shown).click();
  await completeWheel(page, "選択してください", label);
}

/** Ticks both boxes of the first screen. */
export async function agree(page: Page) {
  await page.getByRole("checkbox", { name: "18歳以上の独身であることを誓約します" }).click();
  await page.getByRole("checkbox", { name: "以下の全てに同意します" }).click();
}

export async function agreeAndBegin(page: Page) {
  await agree(page);
  await button(page, "はじめる").click();
}

/** From the first screen to the first question, on a phone that has not decided about notifications and refuses them. */
export async function passStart(page: Page) {
  await agreeAndBegin(page);
  await button(page, "次へ").click();
  await expect(screen(page, "RegistrationGender")).toBeVisible();
}

/** The seven questions in their order, each with the way to answer it for the first time. */
export const questions = {
  RegistrationGender: (page, { gender }) => radio(page, gender).click(),
  RegistrationBirthday: (page, { birthday }) => birthdayCells(page).fill(birthday),
  async RegistrationResidencePrefecture(page, { prefecture }) {
    if (prefecture !== "東京都") await turnPicker(page, prefecture, "東京都");
  },
  RegistrationNickname: (page, { nickname }) => nicknameField(page).fill(nickname),
  RegistrationGraduation: (page, { graduation }) => turnPicker(page, graduation),
  RegistrationJobCategory: (page, { job }) => radio(page, job).click(),
  RegistrationIncome: (page, { income }) => turnPicker(page, income),
} satisfies Record<string, (page: Page, answers: Answers) => Promise<void>>;

export type Question = keyof typeof questions;
export const questionNames = Object.keys(questions) as Question[];

/** Answers every question from `first` on. The last press is the one that asks for the account. */
export async function answerQuestions(page: Page, answers = manFromTokyo, first: Question = "RegistrationGender") {
  for (const name of questionNames.slice(questionNames.indexOf(first))) {
    await expect(screen(page, name)).toBeVisible();
    await questions[name](page, answers);
    await nextButton(page).click();
  }
}

/** From the first screen, where a login that found nobody leads, to the optional profile of the new account. */
export async function signUp(page: Page, answers = manFromTokyo) {
  await passStart(page);
  await answerQuestions(page, answers);
  await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();
}

/** What `manFromTokyo` has told by the end, as the device keeps it. */
export const toldByManFromTokyo = {
  loginType: "Phone",
  phoneNumber: "09000009001",
  gender: "Man",
  birthday: Date.UTC(1995, 3, 1),
  residencePrefecture: "Tokyo",
  nickname: "たろう",
  graduation: "University",
  jobCategoryId: 4,
  income: "Lt750",
};

type Resumed = { told?: object; deviceStore?: Record<string, unknown> };

/** The short way to one step: a new phone on which that man, or one who differs by `told`, has stopped there. */
export async function resumeAt(
  page: Page,
  stage: Stage,
  step: Question | "RegistrationStart",
  { told, deviceStore }: Resumed = {},
) {
  await stage.enter(page);
  await expect(screen(page, "Welcome")).toBeVisible();
  await fillDeviceStore(page, {
    LAST_REGISTRATION_SCREEN: step,
    SIGN_UP_INPUT: { ...toldByManFromTokyo, ...told },
    ...deviceStore,
  });
  await page.reload();
  await expect(screen(page, step)).toBeVisible();
}
