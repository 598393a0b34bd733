// Runs in the browser: keeps the start page's lists current and sends its forms to the control door.
const trouble = document.getElementById("trouble");
const unreachable = "The local server does not answer.";
const sources = new WeakMap();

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
}

async function refresh() {
  try {
    const lists = await (await fetch("/start/lists")).json();
    for (const [id, rows] of Object.entries(lists)) show(document.getElementById(id), rows);
    if (trouble.textContent === unreachable) trouble.textContent = "";
  } catch {
    trouble.textContent = unreachable;
  }
}

function setAt(record, [name, ...deeper], value) {
  if (deeper.length > 0) setAt((record[name] ??= {}), deeper, value);
  else record[name] = value;
}

async function callDoor(form, button) {
  const [method, path] = form.dataset.call.split(" ");
  const body = JSON.parse(form.dataset.body);
  for (const [name, text] of new FormData(form)) setAt(body, name.split("."), text);
  if (button?.name) setAt(body, button.name.split("."), JSON.parse(button.value));

  const answer = await fetch(path, { method, body: JSON.stringify(body) });
  const { message, errors } = await answer.json();
  trouble.textContent = (answer.ok ? errors?.[0].message : message) ?? "";
  // No push notice goes out here, so the phone learns the result as an applicant would: by opening the app again.
  if (answer.ok && body.what === "screening") document.querySelector("iframe").src = "/";
}

document.addEventListener("submit", async (event) => {
  event.preventDefault();
  const form = event.target;
  form.inert = true;
  await callDoor(form, event.submitter).catch(() => (trouble.textContent = unreachable));
  await refresh();
  form.inert = false;
});

async function keepCurrent() {
  await refresh();
  setTimeout(keepCurrent, 1000);
}
await keepCurrent();
