// The steps and signs that the walks through plans and tickets share.
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { enterQuietly } from "../stage/entering";
import { exactText } from "../stage/finding";
import type { Stage } from "../stage/stage";

export const HOUR = 3_600_000;

/** A man without a plan, who is offered both plans. */
export const enterAsShopper = (page: Page, stage: Stage, fields: MemberChange & { to: string }) =>
  enterQuietly(page, stage, { ...fields, featureFlags: { featureFlagPlatinumPlan: true, ...fields.featureFlags } });

// Both tabs lie in the page, but only the one in front has roles.
export const buyButton = (page: Page) => page.getByRole("button", { name: "プランに加入する" });
export const planCard = (page: Page, months: number) =>
  page.getByRole("radio", { name: new RegExp(`^${months} ?ヶ月`) });
export const planTab = (page: Page, name: "ゴールドプラン" | "プラチナプラン") => page.getByRole("tab", { name });

export const packs = (page: Page) => page.getByRole("button", { name: /^\d+ ?枚.*¥/ });
export const pack = (page: Page, tickets: number) => packs(page).filter({ hasText: new RegExp(`^${tickets}枚`) });
export const balance = (page: Page) => exactText(page, "残チケット").locator("..");
