import { createContext } from "react";

/** For the screens inside the first tab: true until it is known that the day's cards will not slide over them. */
export const PickupMayOpenContext = createContext(false);
