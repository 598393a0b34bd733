/*
 * Serves the start page in two parts. startPage returns the HTML with its style and script inlined
 * and its lists empty; startLists returns the rows as JSON, which the script fetches again about a
 * second after each refresh. Rows travel as finished HTML, and the script compares them as text,
 * so a card is replaced as soon as one character of it differs. Both answers are built from the
 * visit's world on each call.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { html, json } from "../../http";
import { addressOf } from "../../world/pictures";
import type { Visit } from "../../world/world";
import { castRows, extraRows } from "./cast";
import { escaped } from "./markup";
import { operatorCards } from "./operatorCards";
import { otherSideCards } from "./otherSide";
import { purchaseCards } from "./purchaseCards";

/**
 * Read anew at each call, so a change to the style or script shows at the next load of the page.
 * The path starts from this directory, whatever the working directory is.
 */
const beside = (name: string) => readFileSync(join(__dirname, name), "utf8");

/** The rows of the page's lists. */
export function startLists(visit: Visit) {
  // Each key is the id of a list in the page. A key without such an element would make the
  // script's refresh fail before it reaches the lists after it.
  return json({
    members: castRows(visit),
    extras: extraRows(visit),
    waiting: [...purchaseCards(visit), ...operatorCards(visit)],
    others: otherSideCards(visit),
  });
}

/**
 * The words go in unescaped; both callers pass fixed text.
 */
function portraitLink(visit: Visit, gender: "Woman" | "Man", words: string) {
  const address = addressOf(visit, { kind: "portrait", person: 9000, gender, outfit: 0 }, "medium");
  // The download attribute saves the picture as a file, ready to be chosen in the sign-up, instead
  // of opening it.
  return `<a download="portrait.jpg" href="${escaped(address)}">${words}</a>`;
}

/** The app at phone size, beside the members that one can sign in as and the operator's desk. */
export function startPage(visit: Visit) {
  // The script and the rows rely on names in this markup: the links aim at the iframe called
  // "phone", and the script looks up "trouble" and "notice". The heading must stand directly
  // before each list of cards, because the script scrolls to it when the first card is new. The
  // script has to be a module, as it awaits at its top level.
  return html(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Velmoria, on this machine</title>
<style>${beside("start.css")}</style>
<main>
  <header>
    <h1>Velmoria, on this machine</h1>
    <ol>
      <li><b>Meet somebody.</b> Sign in as <a target="phone" href="/control/enter?member=2">#2</a> and press the gold heart.
        Unless you match at once, press "Like back" on his card under "The other side", then the notification on the phone.
        Write to him: "Read and reply" answers you. To call him, press the handset and "OK", then "Join the call".</li>
      <li><b>Or join.</b> <a target="phone" href="/control/enter">Start with nobody signed in</a> and sign up with any number from
        <code>09000009000</code> to <code>09000009998</code>; the gold button leads on, after the <span lang="ja">完了</span> (done)
        of a wheel. Choose <span lang="ja">女性</span> (woman) and save ${portraitLink(visit, "Woman", "her portrait")}: a man
        (${portraitLink(visit, "Man", "his")}) also needs a plan before he can write. "Admit" yourself, and meet somebody. Before you
        can write to him, press the handset, <span lang="ja">提出する</span> (hand in) and the first row, send the proof of identity and
        "Approve" it. His "Read and reply" then leads back to him.</li>
    </ol>
    <p>Every SMS and e-mail code is <code>${escaped(visit.world.settings.verificationCode)}</code>; <code>HARU</code> and
      <code>A1TEST</code> are reward codes. Escape is the phone's back button. Everybody here is made up, and a restart
      forgets all you did. There is also a <a target="_blank" href="/workbench/">gallery of the controls</a>.</p>
  </header>
  <div class="phone">
    <iframe name="phone" title="The app" src="/" allow="camera; microphone; clipboard-write; web-share"></iframe>
    <button id="notice" hidden><b lang="ja"></b><small>Notification: press to open it</small></button>
  </div>
  <section class="people">
    <h2 id="sign-in-as">Sign in as</h2>
    <a class="nobody" target="phone" href="/control/enter">Start with nobody signed in</a>
    <div class="cast">
      <ul id="members" aria-labelledby="sign-in-as"></ul>
      <details><summary>Rare cases, profile samples and the crowd</summary><ul id="extras"></ul></details>
    </div>
  </section>
  <section class="desk">
    <p id="trouble" role="alert"></p>
    <h2 id="other-side">The other side</h2>
    <ul id="others" class="cards" aria-labelledby="other-side"></ul>
    <h2 id="operator">Waiting for you, the operator</h2>
    <ul id="waiting" class="cards" aria-labelledby="operator"></ul>
  </section>
</main>
<script type="module">${beside("start.js")}</script>`);
}
