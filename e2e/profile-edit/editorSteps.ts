// The profile editor as a member handles it. The rows are the same in the registration's optional profile.
import type { Page } from "@playwright/test";
import type { ProfileItemWithScreeningType, ScreeningStatus } from "~/api/generated";
import type { MemberChange } from "../../server/control/memberRecord";
import { enterQuietly } from "../stage/entering";
import { field } from "../stage/finding";
import { inputsOf } from "../stage/log";
import type { Stage } from "../stage/stage";
import { expect } from "../stage/walk";

const basics = { residencePrefecture: "Tokyo", graduation: "University", income: "Lt750" } as const;

/** An active man with nothing optional filled in. */
export const taro = (fields: MemberChange = {}): MemberChange => ({
  gender: "Man",
  ...fields,
  profile: { nickname: "たろう", ...basics, ...fields.profile },
});

export const hana = (fields: MemberChange = {}) =>
  taro({ gender: "Woman", ...fields, profile: { nickname: "はな", ...fields.profile } });

export const RAISED = "現在より高い年収情報に変更する場合は、年収証明が必要になります";

let lastItemId = 9000;

export function screenedItem(type: ProfileItemWithScreeningType, status: ScreeningStatus, ...values: string[]) {
  return { id: ++lastItemId, type, status, values };
}

/** Starts the app by the editor's link. Gives the member's id. */
export async function openEditor(page: Page, stage: Stage, fields: MemberChange = taro()) {
  const id = await enterQuietly(page, stage, { ...fields, to: "/my-profile-edit" });
  await expect(field(page, "ニックネーム")).toBeVisible();
  return id;
}

export const editButton = (page: Page) => page.getByRole("button", { name: "プロフィールを編集する" });

/** In the header of whichever screen is in front. */
export const saveLink = (page: Page) => page.getByRole("link", { name: "保存", exact: true });

export const ticketToast = (page: Page, count: number) =>
  page.getByText(`プロフィール項目入力によりチケット${count}枚プレゼント`);

/** A row that is tapped, by its title. */
export const row = (page: Page, title: string) =>
  page.getByRole("button").filter({ has: page.getByText(title, { exact: true }) });

/** The open picker of the row `title`. */
export const wheel = (page: Page, title: string) => page.getByRole("combobox", { name: title, exact: true });

/** Turns the open picker to `label`, if one is given, and presses "完了". */
export async function completeWheel(page: Page, title: string, label?: string) {
  if (label) await wheel(page, title).selectOption({ label });
  await page.getByRole("button", { name: "完了" }).click();
  await expect(wheel(page, title)).toBeHidden();
}

export async function choose(page: Page, title: string, label: string) {
  await row(page, title).click();
  await completeWheel(page, title, label);
}

/** The forms that `UpdateProfiles` has carried. */
export const savedForms = (stage: Stage) => inputsOf(stage, "UpdateProfiles");
