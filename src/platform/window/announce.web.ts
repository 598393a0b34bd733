const unseen = "position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)";

let region: HTMLElement | undefined;

/** In a shadow, since most of what is said stands in the page already: a search there would find it twice. */
function addRegion() {
  const host = document.createElement("div");
  host.style.cssText = unseen;
  const said = document.createElement("div");
  said.ariaLive = "polite";
  host.attachShadow({ mode: "closed" }).append(said);
  document.body.append(host);
  return said;
}

export const announce: typeof import("./announce").announce = (text) => {
  region ??= addRegion();
  const words = document.createElement("p");
  words.textContent = text;
  // Only what changes in a region that is already there is said.
  setTimeout(() => region?.append(words), 100);
  // It may be a private message, and the region outlives the sign-in.
  setTimeout(() => words.remove(), 5000);
};
