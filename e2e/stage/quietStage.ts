import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import type { Stage } from "./stage";

/** From now on and for today, neither the day's cards nor their tutorial will slide over this member's tabs. */
export async function quietenMember(stage: Stage, id: number) {
  await stage.pickup({ userId: id, cards: 0, selected: true });
  await stage.changeMember(id, { needsShowPickupTutorial: false });
}

/** A new member over whose tabs neither the day's cards nor a notice will slide. */
export async function addQuietMember(stage: Stage, fields: MemberChange = {}) {
  const { id } = await stage.addMember();
  await quietenMember(stage, id);
  await stage.changeMember(id, fields);
  return id;
}

/** Opens the app as such a member, on a phone that has seen the search's welcome. Gives the member's id. */
export async function enterQuietly(page: Page, stage: Stage, { to, ...fields }: MemberChange & { to?: string } = {}) {
  return enterQuietlyAs(page, stage, await addQuietMember(stage, fields), to);
}

/** The same for a member who is there already. */
export async function enterQuietlyAs(page: Page, stage: Stage, member: number, to?: string) {
  await page.addInitScript(() => {
    // The sign-in lies here only until the app's first start.
    const isFirstStart = location.protocol === "http:" && localStorage.getItem("AUTH");
    if (isFirstStart) localStorage.setItem("SEARCH_USER_FIRST_VISITED_AT", JSON.stringify(new Date()));
  });
  await stage.enter(page, { member, to: to ?? "" });
  return member;
}
