import type { BrowserContext, Page } from "@playwright/test";

/** What the store remembers of a grid whose welcome has been seen. */
export const visitKeys = { search: "SEARCH_USER_FIRST_VISITED_AT", topPicks: "TOP_PICKS_FIRST_VISITED_AT" };

/** Without a key in the store: a logout would remove it, and walks list what is stored. */
function answerAsSeen(keys: string[]) {
  const { getItem } = Storage.prototype;
  Storage.prototype.getItem = function (key) {
    return keys.includes(key) ? '"seen"' : getItem.call(this, key);
  };
}

/** From its next start on, the phone has seen the welcomes of these grids. */
export async function seeWelcomes(phone: Page | BrowserContext, ...grids: (keyof typeof visitKeys)[]) {
  const keys = grids.map((grid) => visitKeys[grid]);
  await phone.addInitScript(answerAsSeen, keys);
}
