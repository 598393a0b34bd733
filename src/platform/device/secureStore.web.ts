// A browser has no key store. IndexedDB at least keeps these apart from the device store, which logout empties.
type SecureStore = typeof import("./secureStore");

const storeName = "secrets";

/**
 * Opens a new connection for each call. No version is named, so `onupgradeneeded` runs only where
 * the database does not exist yet: a further store would need a higher version.
 */
function openDatabase() {
  return new Promise<IDBDatabase>((resolve, reject) => {
    const opening = indexedDB.open("secure-store");
    opening.onupgradeneeded = () => opening.result.createObjectStore(storeName);
    opening.onsuccess = () => resolve(opening.result);
    opening.onerror = () => reject(opening.error);
  });
}

/**
 * Answers only once the transaction has completed, so a write is not reported before it is
 * committed. A failed request aborts the transaction and so rejects here. The connection is closed
 * either way.
 */
async function inStore<T>(mode: IDBTransactionMode, ask: (store: IDBObjectStore) => IDBRequest<T>) {
  const database = await openDatabase();
  return new Promise<T>((resolve, reject) => {
    const transaction = database.transaction(storeName, mode);
    const request = ask(transaction.objectStore(storeName));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  }).finally(() => database.close());
}

/**
 * `get` gives undefined for a key that has no entry, which becomes null here.
 */
export const readSecret: SecureStore["readSecret"] = async (key) =>
  (await inStore("readonly", (store) => store.get(key))) ?? null;

export const writeSecret: SecureStore["writeSecret"] = async (key, value) => {
  await inStore("readwrite", (store) => store.put(value, key));
};

export const removeSecret: SecureStore["removeSecret"] = (key) => inStore("readwrite", (store) => store.delete(key));
