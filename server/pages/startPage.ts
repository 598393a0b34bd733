/*
 * Serves a page with the app in an iframe and, beside it, a sign-in link for every member of the
 * world. The rows are written straight into the HTML and the page has no script, so the list shows
 * the members as they stood when it was served; a reload brings it up to date. A link opens in the
 * iframe, which leaves the list in place.
 */
import { html } from "../http";
import type { Member } from "../world/members/member";
import { addressOf } from "../world/pictures";
import type { Visit } from "../world/world";
import { escaped } from "./markup";

const css = `
  * { box-sizing: border-box; }
  body { display: flex; flex-wrap: wrap; justify-content: center; align-items: flex-start; gap: 40px; margin: 0;
    padding: 24px; background: #FAF9F0; color: #3E3A39; font: 14px/1.5 system-ui, sans-serif; }
  iframe { width: 390px; height: 844px; border: 0; border-radius: 20px; background: #fff;
    box-shadow: 0 0 0 6px #3E3A39, 0 16px 48px rgba(62, 58, 57, 0.3); }
  main { display: flex; flex-direction: column; gap: 12px; width: 440px; height: 844px; }
  h1, p { margin: 0; }
  h1 { font-size: 22px; }
  p, small { color: #666; }
  a { color: #A37A52; }
  .nobody { padding: 12px; border-radius: 8px; background: #A37A52; color: #fff; font-weight: bold; text-align: center; text-decoration: none; }
  ul { margin: 0; padding: 0; overflow-y: auto; border-radius: 8px; background: #fff; list-style: none; }
  li a { display: flex; align-items: center; gap: 12px; padding: 8px 12px; border-bottom: 1px solid #F0EFEA; color: inherit; text-decoration: none; }
  li a:hover, li a:focus { background: #FFF7E6; }
  li img, .no-photo { flex: none; width: 44px; height: 44px; border-radius: 50%; background: #E5E5E4; object-fit: cover; }
  small { display: block; }
`;

function row(visit: Visit, member: Member) {
  // If several photos are marked as main, the last one counts.
  const photo = member.photos.findLast(({ isMain }) => isMain);
  const portrait = photo
    ? `<img loading="lazy" alt="" src="${escaped(addressOf(visit, photo.picture, "small"))}">`
    : '<span class="no-photo"></span>';
  // Facts that are empty drop out before the line is joined, so a member without a phone number
  // leaves no trailing dot.
  const facts = [
    `#${member.id}`,
    `${member.gender}, ${member.age}`,
    member.status,
    member.memberStatus,
    member.phoneNumber,
  ];
  // The facts are escaped after joining, so one call covers them all.
  return `<li><a target="phone" href="/control/enter?member=${escaped(member.id)}">${portrait}
    <span><b lang="ja">${escaped(member.profile.nickname)}</b><small>${escaped(facts.filter(Boolean).join(" · "))}</small></span></a></li>`;
}

/** The app at phone size, beside the members that one can sign in as. */
export function startPage(visit: Visit) {
  // The rows are joined with nothing between them, as an array put into the template would show
  // commas.
  return html(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Velmoria, on this machine</title>
<style>${css}</style>
<iframe name="phone" title="The app" src="/" allow="camera; microphone; clipboard-write; web-share"></iframe>
<main>
  <h1>Velmoria, on this machine</h1>
  <p>Everybody here is made up, and a restart forgets all you did. Every SMS and e-mail code is ${escaped(visit.world.settings.verificationCode)}.
    Escape is the phone's back button. The controls are on the <a target="phone" href="/workbench/">workbench</a>.</p>
  <a class="nobody" target="phone" href="/control/enter">Start with nobody signed in</a>
  <ul aria-label="Sign in as">${[...visit.world.members.values()].map((member) => row(visit, member)).join("")}</ul>
</main>`);
}
