/*
 * Finds, stages and closes the news cards for the walks.
 */
import type { Page } from "@playwright/test";
import type { StagedNews } from "../../server/control/door";
import type { Stage } from "../stage/stage";
import { expect } from "../stage/walk";

export const newsCard = (page: Page) => page.getByTestId("NewsCard");

/**
 * `more` is spread last, so a caller can replace any of these values, even `type`.
 */
export const addFlexibleNews = (stage: Stage, userId: number, title: string, more?: StagedNews) =>
  stage.addNews({ userId, type: "ActionFlexible", title, body: "本文です", closeButtonText: "閉じる", ...more });

/** Waits for the news that says `text`, and closes it by its lowest control. */
export async function closeNews(page: Page, text: string) {
  const card = newsCard(page).filter({ hasText: text });
  // A card may have several controls of this name; the last is the lowest.
  await card.getByRole("button", { name: "閉じる" }).last().click();
  await expect(card).toBeHidden();
}

export const refused = { error: { message: "ただいま受け付けられません" } };
