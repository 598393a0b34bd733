// Enter would still reach the focused button under the cover, as a click.
function dropClicksBeside(cover: HTMLDivElement) {
  const overlay = cover.parentElement;
  const drop = (click: Event) => click.stopPropagation();
  overlay?.addEventListener("click", drop, true);
  return () => overlay?.removeEventListener("click", drop, true);
}

export const PressCover: typeof import("./PressCover").PressCover = () => (
  <div data-testid="PressCover" ref={dropClicksBeside} style={{ position: "absolute", inset: 0 }} />
);
