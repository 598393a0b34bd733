/** Keeps the end of a drag from pressing the button on which it began. On the phone the gesture sees to that. */
export function dropClickOfDrag() {}
