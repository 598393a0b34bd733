/** The properties that let the arrow keys move a thumb. The phone has a screen reader's own gesture for it. */
export const stepByArrowKey = (_step: (by: 1 | -1) => void): object => ({});
