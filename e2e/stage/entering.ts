// Opening the app as a member, with nothing in the way that a walk is not about.
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import type { Stage } from "./stage";
import { seeWelcomes } from "./welcomes";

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

/** Opens the app as a member who is there already, on a phone that has seen the welcomes. Gives the member's id. */
export async function enterAs(page: Page, stage: Stage, member: number, to = "") {
  await seeWelcomes(page, "search", "topPicks");
  await stage.enter(page, { member, to });
  return member;
}

/** The same for a new, quiet member. */
export async function enterQuietly(page: Page, stage: Stage, { to, ...fields }: MemberChange & { to?: string } = {}) {
  return enterAs(page, stage, await addQuietMember(stage, fields), to);
}

/** The same for a seeded member, who has to be quietened first. */
export async function enterAsSeeded(page: Page, stage: Stage, member: number, to?: string) {
  await quietenMember(stage, member);
  await enterAs(page, stage, member, to);
}
