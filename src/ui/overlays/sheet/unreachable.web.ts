export const unreachable = { inert: true } as object as typeof import("./unreachable").unreachable;
