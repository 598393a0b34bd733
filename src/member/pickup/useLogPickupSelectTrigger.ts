import { logEvent } from "../analytics/useAnalytics";

export type PickupSelectTrigger = "mount" | "user_action" | "focus_refetch" | "foreground_refetch" | "manual";

const logPickupSelectTrigger = (trigger: PickupSelectTrigger) => void logEvent("pickup_select_trigger", { trigger });

/** Records what made the app ask for the day's set. */
export const useLogPickupSelectTrigger = () => logPickupSelectTrigger;
