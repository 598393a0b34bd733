/**
 * Keeps the header's controls 16 from both edges, with no start margin on the title.
 */
export const headerInsets: typeof import("./headerInsets").headerInsets = {
  headerLeftContainerStyle: { paddingLeft: 16 },
  headerRightContainerStyle: { paddingRight: 16 },
  headerTitleContainerStyle: { marginStart: 0 },
};
