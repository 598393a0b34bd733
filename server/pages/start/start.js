// Runs in the browser: keeps the start page's lists current and sends its forms to the control door.
const trouble = document.getElementById("trouble");
const phone = document.querySelector("iframe");
const unreachable = "The local server does not answer.";
const sources = new WeakMap();

/** Either the list scrolls or, in a small window, the column around it. The first card brings its heading. */
function bringIntoView(list, place) {
  const { offsetTop } = place === 0 ? list.previousElementSibling : list.children[place];
  for (const box of [list, list.parentElement]) box.scrollTop = offsetTop - box.offsetTop;
}

/** A row that has not changed stays in place, with its focus and the reason chosen in it. */
function show(list, rows) {
  const kept = new Map();
  for (const row of Array.from(list.children)) {
    if (rows.includes(sources.get(row))) kept.set(sources.get(row), row);
    else row.remove();
  }
  rows.forEach((source, place) => {
    const row = kept.get(source) ?? document.createRange().createContextualFragment(source).firstChild;
    sources.set(row, source);
    if (list.children[place] !== row) list.insertBefore(row, list.children[place] ?? null);
  });
  const firstNew = rows.findIndex((source) => !kept.has(source));
  if (firstNew >= 0 && list.matches(".cards")) bringIntoView(list, firstNew);
}

/** The id of the member who is signed in on the phone, from the app's own store. */
function memberOnPhone() {
  return new Promise((resolve) => {
    const opening = indexedDB.open("secure-store");
    // Making the store is the app's business.
    opening.onupgradeneeded = () => opening.transaction.abort();
    opening.onerror = () => resolve(undefined);
    opening.onsuccess = () => {
      const reading = opening.result.transaction("secrets").objectStore("secrets").get("AUTH");
      reading.onsuccess = reading.onerror = () => resolve(JSON.parse(reading.result ?? "{}").id);
      opening.result.close();
    };
  });
}

function mark(id) {
  for (const plate of document.querySelectorAll(".nameplate")) plate.ariaCurrent = plate.dataset.member === String(id);
}

async function refresh() {
  try {
    const lists = await (await fetch("/start/lists")).json();
    for (const [id, rows] of Object.entries(lists)) show(document.getElementById(id), rows);
    mark(await memberOnPhone());
    labelCallButtons();
    if (trouble.textContent === unreachable) trouble.textContent = "";
  } catch {
    trouble.textContent = unreachable;
  }
}

function setAt(record, [name, ...deeper], value) {
  if (deeper.length > 0) setAt((record[name] ??= {}), deeper, value);
  else record[name] = value;
}

/** As after a visit to the browser or a tap on a notification: the app reads again what may have changed. */
function returnToApp() {
  const page = phone.contentDocument;
  for (const visibilityState of ["hidden", "visible"]) {
    Object.defineProperty(page, "visibilityState", { value: visibilityState, configurable: true });
    page.dispatchEvent(new Event("visibilitychange"));
  }
  delete page.visibilityState;
}

const noticeBar = document.getElementById("notice");
const dropNotice = () => (noticeBar.hidden = true);

async function notify({ to, text, url }) {
  if (to !== (await memberOnPhone())) return;
  noticeBar.querySelector("b").textContent = text;
  noticeBar.hidden = false;
  noticeBar.scrollIntoView({ block: "nearest" });
  noticeBar.onclick = () => {
    dropNotice();
    returnToApp();
    const detail = { data: { url }, opened: true };
    phone.contentWindow.dispatchEvent(new CustomEvent("phone:notification", { detail }));
  };
}

phone.addEventListener("load", dropNotice);
// Whoever goes on in the app leaves it unread.
addEventListener("blur", () => document.activeElement === phone && dropNotice());

async function callDoor(form, button) {
  const [method, path] = form.dataset.call.split(" ");
  const body = JSON.parse(form.dataset.body);
  for (const [name, text] of new FormData(form)) setAt(body, name.split("."), text);
  if (button?.name) setAt(body, button.name.split("."), JSON.parse(button.value));

  const answer = await fetch(path, { method, body: JSON.stringify(body) });
  const { message, errors } = await answer.json();
  trouble.textContent = (answer.ok ? errors?.[0].message : message) ?? "";
  if (!answer.ok || errors) return;
  if (form.dataset.notice) await notify(JSON.parse(form.dataset.notice));
  // An applicant learns the result by opening the app again, and whoever buys on the web comes back from there.
  else if (body.what !== "screening") returnToApp();
  else if (body.userId === (await memberOnPhone())) phone.src = "/";
}

document.addEventListener("submit", async (event) => {
  event.preventDefault();
  const form = event.target;
  form.inert = true;
  await callDoor(form, event.submitter).catch(() => (trouble.textContent = unreachable));
  await refresh();
  form.inert = false;
});

// Scaled as a whole, so that the app still sees a phone of its usual size.
function fitPhone() {
  const edges = 2 * parseFloat(getComputedStyle(document.body).paddingTop);
  const room = Math.min((innerWidth - edges) / phone.offsetWidth, (innerHeight - edges) / phone.offsetHeight);
  document.body.style.setProperty("--scale", Math.min(1, room));
}
addEventListener("resize", fitPhone);
fitPhone();

// Escape is the phone's back button wherever the focus is: by its release, the phone has it.
addEventListener("keydown", ({ key, isComposing }) => {
  if (key !== "Escape" || isComposing) return;
  phone.contentDocument.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true }));
  phone.focus();
});

/** By the channel's name: the calls in which this page plays the partner. */
const calls = new Map();

function joinCall({ channel: name, user, notice }) {
  const userId = Number(user);
  const channel = new BroadcastChannel(name);
  // Whoever is in the call already answers at once.
  const ringing = setTimeout(notify, 500, JSON.parse(notice));
  const tell = (type) => channel.postMessage({ type, userId, muted: true });
  const announce = () => ["muteVideo", "joined"].forEach(tell);

  function leave() {
    clearTimeout(ringing);
    tell("left");
    channel.close();
    calls.delete(name);
    labelCallButtons();
  }

  // The app answers each newcomer once, so this comes to rest whoever was there first.
  channel.addEventListener("message", ({ data }) => {
    if (data.type === "joined") {
      clearTimeout(ringing);
      announce();
    }
    if (data.type === "left") leave();
  });
  calls.set(name, leave);
  announce();
  labelCallButtons();
}

function labelCallButtons() {
  for (const button of document.querySelectorAll("[data-channel]")) {
    const label = calls.has(button.dataset.channel) ? "Leave the call" : "Join the call";
    if (button.textContent !== label) button.textContent = label;
  }
}

document.addEventListener("click", ({ target: { dataset } }) => {
  if (calls.has(dataset.channel)) calls.get(dataset.channel)();
  else if (dataset.channel) joinCall(dataset);
});

async function keepCurrent() {
  await refresh();
  setTimeout(keepCurrent, 1000);
}
await keepCurrent();
