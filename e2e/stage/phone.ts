// What happens to the app from outside: the browser's stand-ins for the phone's own events.
import type { Page } from "@playwright/test";
import { allAnswered } from "./answers";

function setVisibility(page: Page, value: DocumentVisibilityState) {
  return page.evaluate((value) => {
    Object.defineProperty(document, "visibilityState", { value, configurable: true });
    document.dispatchEvent(new Event("visibilitychange"));
  }, value);
}

export const leaveApp = (page: Page) => setVisibility(page, "hidden");
export const returnToApp = (page: Page) => setVisibility(page, "visible");

/**
 * What the app has asked for before is answered first: coming later, it would undo what the return brings.
 * Say `isWaiting` when the walk holds an answer back.
 */
export async function leaveAndReturn(page: Page, { isWaiting = false } = {}) {
  if (!isWaiting) await allAnswered(page);
  await leaveApp(page);
  await returnToApp(page);
}

async function raise(page: Page, name: string, detail: object) {
  await page.evaluate(({ name, detail }) => dispatchEvent(new CustomEvent(name, { detail })), { name, detail });
}

export const openLink = (page: Page, url: string) => raise(page, "phone:link", { url });
export const receiveNotification = (page: Page, data: object) => raise(page, "phone:notification", { data });
export const tapNotification = (page: Page, data: object) => raise(page, "phone:notification", { data, opened: true });

export const pressBack = (page: Page) => page.evaluate(() => history.back());

/** The tab that `press` opens. */
export async function openedBy(page: Page, press: () => Promise<void>) {
  const [opened] = await Promise.all([page.context().waitForEvent("page"), press()]);
  await opened.waitForURL(/^http/);
  return opened;
}

export const clipboardText = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

export const deviceStoreKeys = (page: Page) => page.evaluate(() => Object.keys(localStorage));

/** Takes effect at the next start. */
export function fillDeviceStore(page: Page, values: Record<string, unknown>) {
  return page.evaluate((values) => {
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value));
  }, values);
}

export function storedSecret(page: Page, key: string): Promise<string | undefined> {
  return page.evaluate(async (key) => {
    const settled = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => (request.onsuccess = () => resolve(request.result)));
    const database = await settled(indexedDB.open("secure-store"));
    return settled(database.transaction("secrets").objectStore("secrets").get(key));
  }, key);
}

type SignIn = { id: number; accessToken: string; refreshToken?: string };

/** The sign-in record in the secure store, or null. */
export async function storedSignIn(page: Page): Promise<SignIn | null> {
  return JSON.parse((await storedSecret(page, "AUTH")) ?? "null");
}
