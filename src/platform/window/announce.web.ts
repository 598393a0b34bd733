const unseen = "position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)";

export const announce: typeof import("./announce").announce = (text) => {
  const region = document.createElement("div");
  region.ariaLive = "polite";
  region.style.cssText = unseen;
  document.body.append(region);
  // Only what changes in a region that is already there is said.
  setTimeout(() => (region.textContent = text), 100);
  // The words of one member must not wait there for the next.
  setTimeout(() => region.remove(), 1000);
};
