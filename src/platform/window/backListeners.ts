/** Answers whether it took the press. */
export type BackListener = () => boolean;

/** Listeners to the back button, asked the newest first. */
export function createBackListeners() {
  let listeners: BackListener[] = [];
  return {
    /** Gives the function that stops listening. */
    add(listener: BackListener) {
      listeners = [listener, ...listeners];
      return () => {
        listeners = listeners.filter((other) => other !== listener);
      };
    },
    /** Answers whether one of them took the press. */
    press: () => listeners.some((listener) => listener()),
  };
}
