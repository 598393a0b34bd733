import type { Member } from "../../world/members/member";
import { addressOf } from "../../world/pictures";
import type { Visit } from "../../world/world";

export const escaped = (value: unknown) =>
  String(value ?? "").replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A member's face and name, over a line of facts. */
export function nameplate(visit: Visit, member: Member, facts: unknown[]) {
  const photo = member.photos.findLast(({ isMain }) => isMain);
  const portrait = photo
    ? `<img class="portrait" loading="lazy" alt="" src="${escaped(addressOf(visit, photo.picture, "small"))}">`
    : '<span class="portrait"></span>';
  const line = [`#${member.id}`, ...facts].filter(Boolean).join(" · ");
  return `<div class="nameplate" data-member="${member.id}">${portrait}
    <div><b lang="ja">${escaped(member.profile.nickname)}</b><small>${escaped(line)}</small></div></div>`;
}

/** The head of a card: whom it is about, and what. */
export const heading = (visit: Visit, member: Member, title: string) =>
  `<header>${nameplate(visit, member, [`${member.gender}, ${member.age}`])}<span class="matter">${escaped(title)}</span></header>`;

/** The notification that a member gets of what another one does here. A press on it opens `url` in the app. */
type Notice = { to: number; text: string; url: string };

/** The attribute of a form or button that sends the notice once it has done its work. */
export const sends = (notice: Notice) => `data-notice="${escaped(JSON.stringify(notice))}"`;

/**
 * A form that makes one call of the door, such as "POST /control/act". Each named field goes into `body` as text, and
 * the pressed button as JSON; a name with dots, such as "variables.input.body", is a path.
 */
export const doorForm = (call: string, body: object, fields: string, notice?: Notice) =>
  `<form data-call="${escaped(call)}" data-body="${escaped(JSON.stringify(body))}" ${notice ? sends(notice) : ""}>${fields}</form>`;
