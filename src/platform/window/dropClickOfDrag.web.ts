// The button has moved along under the mouse, so the browser sees a click.
export const dropClickOfDrag: typeof import("./dropClickOfDrag").dropClickOfDrag = () => {
  const drop = (click: Event) => click.stopPropagation();
  window.addEventListener("click", drop, true);
  setTimeout(() => window.removeEventListener("click", drop, true));
};
