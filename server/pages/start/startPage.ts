import { readFileSync } from "node:fs";
import { join } from "node:path";
import { html, json } from "../../http";
import type { Member } from "../../world/members/member";
import { firstOwnId } from "../../world/members/newMember";
import type { Visit } from "../../world/world";
import { escaped, nameplate } from "./markup";
import { operatorCards } from "./operatorCards";
import { otherSideCards } from "./otherSide";
import { purchaseCards } from "./purchaseCards";

const beside = (name: string) => readFileSync(join(__dirname, name), "utf8");

function memberRow(visit: Visit, member: Member) {
  const plan = member.memberStatus !== "Free" && member.memberStatus;
  const facts = [`${member.gender}, ${member.age}`, member.status, plan];
  return `<li><a target="phone" href="/control/enter?member=${escaped(member.id)}">${nameplate(visit, member, facts)}</a></li>`;
}

/** The rows of the page's lists. Those who have joined since the start come first. */
export function startLists(visit: Visit) {
  const members = [...visit.world.members.values()];
  const newcomers = members.filter(({ id }) => id >= firstOwnId).reverse();
  const inOrder = [...newcomers, ...members.filter(({ id }) => id < firstOwnId)];
  return json({
    members: inOrder.map((member) => memberRow(visit, member)),
    waiting: [...purchaseCards(visit), ...operatorCards(visit)],
    others: otherSideCards(visit),
  });
}

/** The app at phone size, beside the members that one can sign in as and the operator's desk. */
export function startPage({ world }: Visit) {
  return html(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Velmoria, on this machine</title>
<style>${beside("start.css")}</style>
<iframe name="phone" title="The app" src="/" allow="camera; microphone; clipboard-write; web-share"></iframe>
<main>
  <header>
    <h1>Velmoria, on this machine</h1>
    <p>Everybody here is made up, and a restart forgets all you did. <code>09000000001</code> logs in as #1,
      <code>09000009000</code> signs up, and every SMS and e-mail code is <code>${escaped(world.settings.verificationCode)}</code>.
      Escape is the phone's back button.
      The controls are on the <a target="phone" href="/workbench/">workbench</a>.</p>
  </header>
  <section>
    <h2 id="sign-in-as">Sign in as</h2>
    <a class="nobody" target="phone" href="/control/enter">Start with nobody signed in</a>
    <ul id="members" aria-labelledby="sign-in-as"></ul>
  </section>
  <section>
    <h2 id="operator">Waiting for you, the operator</h2>
    <p id="trouble" role="alert"></p>
    <ul id="waiting" class="cards" aria-labelledby="operator"></ul>
    <h2 id="other-side">The other side</h2>
    <ul id="others" class="cards" aria-labelledby="other-side"></ul>
  </section>
</main>
<script type="module">${beside("start.js")}</script>`);
}
