// The browser counts both from the corner of the window.

export const pressX: typeof import("./touchPosition").pressX = ({ nativeEvent, currentTarget }) => {
  // A click made by key or screen reader has a `detail` of 0 and gives no position.
  const isByPointer = nativeEvent instanceof MouseEvent && nativeEvent.detail > 0;
  if (!isByPointer || !(currentTarget instanceof Element)) return undefined;
  // A click at 130 on a view that starts at 100 gives 30.
  return nativeEvent.clientX - currentTarget.getBoundingClientRect().left;
};

/**
 * A focus at x 250 over a view at x 100 gives 150.
 */
export const pinchFocus: typeof import("./touchPosition").pinchFocus = (pinch, viewOnScreen) => ({
  x: pinch.focalX - viewOnScreen.x,
  y: pinch.focalY - viewOnScreen.y,
});
