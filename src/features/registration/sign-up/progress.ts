// How far a new person has come, so that they can leave at any step and return days later.
import type { RouteName } from "~/core/navigation/routes";
import { getItem, removeItem, setItem } from "~/core/store/deviceStore";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";

const { LAST_REGISTRATION_SCREEN, TMP_USER_ID } = ASYNC_STORAGE_KEY;

export const saveCurrentScreen = (routeName: RouteName) => setItem(LAST_REGISTRATION_SCREEN, routeName);
/** Any text: an older version may have stored a step that no longer exists. */
export const getLastScreen = () => getItem<string>(LAST_REGISTRATION_SCREEN);
export const clearLastScreen = () => removeItem(LAST_REGISTRATION_SCREEN);

/** The server keeps a temporary user for a person who has no account yet. */
export const saveTmpUserId = (id: number) => setItem(TMP_USER_ID, String(id));
export const getTmpUserId = async () => Number(await getItem<string>(TMP_USER_ID)) || null;
export const clearTmpUserId = () => removeItem(TMP_USER_ID);

const accessors = { saveCurrentScreen, getLastScreen, clearLastScreen, saveTmpUserId, getTmpUserId, clearTmpUserId };
export const useRegistrationScreenStorage = () => accessors;
