// A browser scrolls a view with "hidden" overflow to whatever takes the focus in it, and the slide is not seen.
export const clipped = { overflow: "clip" } as object as typeof import("./clipped").clipped;
