// It would only lie behind the one in front, where the Tab key gets to it. Without a size it would lose its place.
export const unseenTab = { contentVisibility: "hidden" } as object as typeof import("./unseenTab").unseenTab;
