import type { Role } from "react-native";

/** The properties that let a keyboard press a control of this role. The phone needs none. */
export const pressByKey = (_role: Role): object => ({});
