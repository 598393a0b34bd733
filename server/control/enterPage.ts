import { html } from "../http";

type SignInRecord = { id: number; accessToken: string; refreshToken?: string };

const inScript = (value: unknown) => JSON.stringify(value).replaceAll("<", "\\u003c");

/**
 * Makes this browser a new phone and opens the app at `path`.
 * The record goes into the device store, from where the app itself takes it into its secure store.
 */
export function enterPage(record: SignInRecord | null, path: string) {
  return html(`<!doctype html>
<meta charset="utf-8">
<script type="module">
  localStorage.clear();
  for (const { name } of await indexedDB.databases()) {
    await new Promise((done) => Object.assign(indexedDB.deleteDatabase(name), { onsuccess: done, onerror: done }));
  }
  const record = ${inScript(record)};
  if (record) localStorage.setItem("AUTH", JSON.stringify(record));
  location.replace(location.origin + "/" + ${inScript(path.replace(/^(velmoria:)?\/+/, ""))});
</script>`);
}
