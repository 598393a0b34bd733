type BrowserDrag = typeof import("./browserDrag");

// The browser takes any finger that starts on a scroll view, even with nowhere to scroll, and cancels the sheet's pan.
// This lets it have only the finger that scrolls further down the content.
export const atTopStyle = { touchAction: "pan-down" } as BrowserDrag["atTopStyle"];
