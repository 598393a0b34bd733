import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import type { Stage } from "./stage";

/** A new member over whose tabs neither the day's cards nor a notice will slide. */
export async function addQuietMember(stage: Stage, fields: MemberChange = {}) {
  const { id, userSettingPreference } = await stage.addMember();
  // Nobody is that old, so today's cards are chosen and none is left.
  await stage.changeMember(id, { userSettingPreference: { ageFrom: 99, ageTo: 99 } });
  await stage.act(id, "SelectPickupUsers");
  await stage.changeMember(id, { userSettingPreference, ...fields });
  return id;
}

/** Opens the app as such a member, on a phone that has seen the search's welcome. Gives the member's id. */
export async function enterQuietly(page: Page, stage: Stage, { to, ...fields }: MemberChange & { to?: string } = {}) {
  const member = await addQuietMember(stage, fields);
  await page.addInitScript(() => {
    // The sign-in lies here only until the app's first start.
    const isFirstStart = location.protocol === "http:" && localStorage.getItem("AUTH");
    if (isFirstStart) localStorage.setItem("SEARCH_USER_FIRST_VISITED_AT", JSON.stringify(new Date()));
  });
  await stage.enter(page, { member, to: to ?? "" });
  return member;
}
