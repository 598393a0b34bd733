// The steps that the walks through the search, the top picks and the recommendations share.
import type { Locator, Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { headerButton } from "../stage/finding";
import type { Stage } from "../stage/stage";
import { expect } from "../stage/walk";

export const woman: MemberChange = { gender: "Woman" };
export const unverifiedWoman: MemberChange = { ...woman, status: "Unidentified", identificationStatus: "None" };
export const platinumMan: MemberChange = { memberStatus: "Platinum", featureFlags: { featureFlagPlatinumPlan: true } };

/** Of the top tab in front. The other one stays in the page, beside the window. */
const front = (page: Page) => page.locator(":not([aria-hidden=true] *)[data-testid^=MemberCard-]");
export const cards = (within: Page | Locator) =>
  within
    .getByTestId(/^MemberCard-/)
    .and(front("page" in within ? within.page() : within))
    .filter({ visible: true });
export const gridCard = (page: Page, id: number) => cards(page).and(page.getByTestId(`MemberCard-${id}`));

/** Those in the page: a long list holds only the cards around the window. */
export const drawnIds = (within: Page | Locator) =>
  cards(within).evaluateAll((all) => all.map((one) => Number(one.dataset.testid?.split("-")[1])));

/** Scrolls the list that holds the cards. The card that was found may have left the page by then: the next one serves. */
export const scrollCards = (within: Page | Locator, by: { top?: number; left?: number }) =>
  expect(() =>
    cards(within)
      .first()
      .evaluate((first, { top = 0, left = 0 }) => {
        let list: Element = first;
        while (getComputedStyle(list)[top ? "overflowY" : "overflowX"] !== "auto") list = list.parentElement!;
        list.scrollTop += top;
        list.scrollLeft += left;
      }, by),
  ).toPass();

/** Scrolls down until `count` members have been drawn, and gives them in the grid's order. */
export async function scrollThrough(page: Page, count: number) {
  const seen = new Set<number>();
  await expect
    .poll(
      async () => {
        const drawn = await drawnIds(page);
        expect(new Set(drawn).size).toBe(drawn.length);
        for (const id of drawn) seen.add(id);
        await scrollCards(page, { top: 400 });
        return seen.size;
      },
      { intervals: [150], timeout: 60_000 },
    )
    .toBe(count);
  return [...seen];
}

export async function scrollUntil(
  within: Page | Locator,
  target: Locator,
  by: { top?: number; left?: number } = { top: 300 },
) {
  await expect(async () => {
    await scrollCards(within, by);
    await expect(target).toBeInViewport({ ratio: 0.9, timeout: 200 });
  }).toPass({ intervals: [0], timeout: 60_000 });
}

/** Everybody whom the server finds for this member now, in its order. */
export async function serverResults(stage: Stage, member: number) {
  const users: { id: number; profile: { nickname: string } }[] = [];
  const cursors: (string | null)[] = [null];
  for (;;) {
    const { searchUsers } = (await stage.act(member, "SearchUsers", { input: { cursor: cursors.at(-1) } })).data;
    users.push(...searchUsers.users);
    if (!searchUsers.pageInfo.hasNextPage) return { users, ids: users.map(({ id }) => id), cursors };
    cursors.push(searchUsers.pageInfo.endCursor);
  }
}

/** Until the grid begins with these members. */
export const expectGridToBegin = (page: Page, ids: number[]) =>
  expect.poll(async () => (await drawnIds(page)).slice(0, 6)).toEqual(ids.slice(0, 6));

export async function expectLit(headerButton: Locator, isLit = true) {
  await expect(headerButton).toHaveAccessibleName(isLit ? / 設定中$/ : /^\S+$/);
  await expect(headerButton).toHaveCSS("background-color", isLit ? "rgb(250, 249, 240)" : "rgba(0, 0, 0, 0)");
}

export async function sortBy(page: Page, order: string) {
  await headerButton(page, "並び替え").click();
  await page.getByRole("radio", { name: order }).click();
}

export async function topPickIds(stage: Stage, member: number): Promise<number[]> {
  const { selectTopPicks } = (await stage.act(member, "SelectTopPicks")).data;
  return selectTopPicks.unSwipedEnablePickupUsers.map((pick: { targetUser: { id: number } }) => pick.targetUser.id);
}
