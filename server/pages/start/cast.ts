/*
 * Builds the sign-in rows of the start page as HTML strings. Members with an id from firstOwnId up
 * are the newcomers; the keys of cast split those below it, so a seeded member lands in exactly
 * one of the two lists. Both lists go through memberRow, and startLists sends them to the browser
 * under separate keys.
 */
import type { Member } from "../../world/members/member";
import { firstOwnId } from "../../world/members/newMember";
import type { Visit } from "../../world/world";
import { escaped, nameplate } from "./markup";

/** What each seeded member is good for, in the order in which a visitor would want them. */
const cast = new Map([
  [2, "Swipes, matches and writes, without a plan"],
  [75, "Platinum: writes, calls and matches again"],
  [1, "No plan: meets the locks and the offers"],
  [70, "300 tickets for likes of every grade"],
  [71, "Ladies plan: likes of every grade wait"],
  [90, "Top picks and recommendations"],
  [91, "Her first likes from the search"],
  [60, "The pickup's tutorial and extension"],
  [80, "Sales, and a long ticket history"],
  [81, "Gold: may upgrade"],
  [82, "Is offered the ladies plan"],
  [85, "Referrals, sticker, lottery and news"],
  [3, "Has yet to prove his identity"],
  [92, "The quick identity check"],
  [93, "Certified income and trust mode"],
  [14, "A celebrity of the top rank"],
  [96, "New terms wait for him"],
  [95, "On a break, and may return"],
  [8, "On a break for five more days"],
  [4, "Has not applied yet"],
  [5, "Waits for your decision"],
  [7, "Has just been admitted"],
  [6, "Turned down twice"],
  [12, "Is screened again"],
  [9, "Gold, bought in the app"],
  [10, "Platinum, bought on the web"],
  [11, "On the ladies plan"],
  [23, "Two news pop up"],
  [13, "Banned"],
]);

/**
 * Without a purpose the row falls back on the member's own data: gender and age, status and plan.
 */
function memberRow(visit: Visit, member: Member, purpose?: string) {
  // "Free" gives false here, which nameplate filters out, so a free member's line ends with the
  // status.
  const plan = member.memberStatus !== "Free" && member.memberStatus;
  const facts = purpose ? [purpose] : [`${member.gender}, ${member.age}`, member.status, plan];
  // The target is the name of the page's iframe, so signing in changes the phone and leaves the
  // lists alone.
  return `<li><a target="phone" href="/control/enter?member=${escaped(member.id)}">${nameplate(visit, member, facts)}</a></li>`;
}

/** Those who have joined since the start come first. */
export function castRows(visit: Visit) {
  const { members } = visit.world;
  // A Map keeps the order of insertion, so reversing puts the latest to join on top.
  const newcomers = [...members.values()].filter(({ id }) => id >= firstOwnId).reverse();
  // The order is that of cast, not of the world. An id that the world lacks gives an empty array
  // and so no row.
  const seeded = [...cast].flatMap(([id, purpose]) =>
    members.has(id) ? memberRow(visit, members.get(id)!, purpose) : [],
  );
  return [...newcomers.map((member) => memberRow(visit, member)), ...seeded];
}

export function extraRows(visit: Visit) {
  const extras = [...visit.world.members.values()].filter(({ id }) => id < firstOwnId && !cast.has(id));
  return extras.map((member) => memberRow(visit, member));
}
