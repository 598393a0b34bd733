export const tick: typeof import("./haptics").tick = () => {};
