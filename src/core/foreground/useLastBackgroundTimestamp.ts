// When the app last left the foreground.
import { DateUtils } from "../dates/dates";
import { memberVar } from "../signIn/memberVar";
import { getItem, removeItem, setItem } from "../store/deviceStore";
import { ASYNC_STORAGE_KEY } from "../store/keys";

const key = ASYNC_STORAGE_KEY.LAST_BACKGROUND_TIMESTAMP;

// A phone without free storage keeps only this.
const leftAtVar = memberVar<string | undefined>(undefined);

const accessors = {
  getLastBackgroundTimestamp: async () => leftAtVar() ?? getItem<string>(key),
  setLastBackgroundTimestamp() {
    const now = DateUtils.toISOString(DateUtils.now());
    leftAtVar(now);
    return setItem(key, now);
  },
  removeLastBackgroundTimestamp() {
    leftAtVar(undefined);
    return removeItem(key);
  },
};

export const useLastBackgroundTimestamp = () => accessors;
