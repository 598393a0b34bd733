/** Options of a stack's header that keep its controls off the screen's edges. The phone's own header does that itself. */
export const headerInsets: object = {};
