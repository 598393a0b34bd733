// When the app last left the foreground.
import { DateUtils } from "../dates/dates";
import { getItem, removeItem, setItem } from "../store/deviceStore";
import { ASYNC_STORAGE_KEY } from "../store/keys";

const key = ASYNC_STORAGE_KEY.LAST_BACKGROUND_TIMESTAMP;

/**
 * Made once, so that every render gets the same functions, which effects can then name as
 * dependencies without running again.
 */
const accessors = {
  getLastBackgroundTimestamp: () => getItem<string>(key),
  // ISO text is what `checkAndSetRefetchFlag` takes.
  setLastBackgroundTimestamp: () => setItem(key, DateUtils.toISOString(DateUtils.now())),
  removeLastBackgroundTimestamp: () => removeItem(key),
};

export const useLastBackgroundTimestamp = () => accessors;
