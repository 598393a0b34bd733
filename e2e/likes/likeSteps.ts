// Stages likes and visits through the real operations, and finds what the lists of likes show.
import { expect, type Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { addQuietMember, enterAs } from "../stage/entering";
import { button, card } from "../stage/finding";
import { pressAfterRest } from "../stage/fingers";
import { act } from "../stage/members";
import { tab } from "../stage/screens";
import type { Stage } from "../stage/stage";

export type Person = { id: number; name: string };

const names = ["あおい", "いずみ", "うみ", "えま", "おとは", "かえで", "きょうか", "くるみ", "けい", "こはる"];

/** A quiet member, and so many of the other gender, each with tickets for any like. */
export async function addCast(stage: Stage, fields: MemberChange, count: number) {
  const me = await addQuietMember(stage, fields);
  const gender = fields.gender === "Woman" ? "Man" : "Woman";
  const others: Person[] = [];
  for (let place = 0; place < count; place++) {
    const name = names[place] ?? `${place}ばん`;
    const { id } = await stage.addMember({ gender, bonusTicket: 500, profile: { nickname: name } });
    others.push({ id, name });
  }
  return { me, others: others as [Person, Person, Person, Person, Person, ...Person[]] };
}

export const answer = (stage: Stage, as: number, targetUserId: number, swipedType: "Like" | "Skip") =>
  act(stage, as, "Swipe", { swipeInput: { targetUserId, swipedType, fromScreenName: "Approach" } });

export async function likeWithPassedMessage(stage: Stage, from: number, targetUserId: number, approachMessage: string) {
  await act(stage, from, "MessageLikeFromFootprintList", { input: { targetUserId, approachMessage } });
  await stage.review({ userId: from, what: "likeMessage", passed: true });
}

/** They stand in the list in the order given. */
export async function visit(stage: Stage, visitors: Person[], toUserId: number) {
  for (const { id } of visitors.toReversed()) {
    await act(stage, id, "CreateFootprint", { input: { toUserId, source: "Search" } });
  }
}

export async function enterThroughMyPage(page: Page, stage: Stage, member: number, entry: string) {
  await enterAs(page, stage, member);
  await tab(page, "マイページ").click();
  await page.getByText(entry, { exact: true }).click();
}

export const openCard = (page: Page, person: Pick<Person, "id">) =>
  card(page, person.id).getByRole("button").first().click();

/** To a card that may stand on a later page of its list. */
export async function scrollTo(page: Page, person: Person) {
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(card(page, person.id)).toBeInViewport({ timeout: 500 });
  }).toPass();
}

export const likeSheet = (page: Page) => page.getByText("お相手にあなたを優先的に表示できます");

export const openLikeSheet = (page: Page, name: "いいね" | "上位いいね" = "上位いいね") =>
  pressAfterRest(button(page, name), likeSheet(page));

/** So many pages on, or back. */
export const turnPages = (page: Page, count: number) =>
  page.getByTestId("ProfilePages").evaluate((pager, by) => {
    pager.scrollLeft = (Math.round(pager.scrollLeft / pager.clientWidth) + by) * pager.clientWidth;
  }, count);
