// Runs in the browser: keeps the start page's lists current and sends the operator's decisions.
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

async function decide(form, passed) {
  const review = { ...JSON.parse(form.dataset.review), passed, reason: form.elements.reason?.value };
  const answer = await fetch("/control/review", { method: "POST", body: JSON.stringify(review) });
  trouble.textContent = answer.ok ? "" : (await answer.json()).message;
  // No push notice goes out here, so the phone learns the result as an applicant would: by opening the app again.
  if (answer.ok && review.what === "screening") document.querySelector("iframe").src = "/";
}

document.addEventListener("submit", async (event) => {
  event.preventDefault();
  const form = event.target;
  form.inert = true;
  await decide(form, event.submitter.value === "pass").catch(() => (trouble.textContent = unreachable));
  await refresh();
  form.inert = false;
});

async function keepCurrent() {
  await refresh();
  setTimeout(keepCurrent, 1000);
}
await keepCurrent();
