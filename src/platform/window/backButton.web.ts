// Escape and the browser's own Back stand for the phone's back button.
import { BackHandler } from "react-native";
import { type BackListener, createBackListeners } from "./backListeners";

type BackButton = typeof import("./backButton");

const listeners = createBackListeners();
let fallback: BackListener | undefined;

export const addBackListener: BackButton["addBackListener"] = listeners.add;

export const setBackFallback: BackButton["setBackFallback"] = (goBack) => {
  fallback = goBack;
  return () => {
    if (fallback === goBack) fallback = undefined;
  };
};

const isAlertUp = () => !!document.querySelector("dialog[open]");
const isModalUp = () => !!document.querySelector("[aria-modal=true]");
const pressBack = () => listeners.press() || !!fallback?.();

function listenToEscape() {
  // An Escape that only cancels the conversion of Japanese input is no back press.
  let wasComposing = false;
  window.addEventListener("keydown", (event) => (wasComposing = event.isComposing), true);

  // A modal window answers the key's release by itself; listening on the way down, we still see it standing.
  window.addEventListener(
    "keyup",
    (event) => {
      if (event.key !== "Escape" || !event.isTrusted) return;
      if (wasComposing) event.stopPropagation();
      else if (!isAlertUp() && !isModalUp()) pressBack();
    },
    true,
  );
}

// Back needs an entry of the history to use up, or it leaves the page.
function keepSpareEntry() {
  if (!history.state?.isSpare) history.pushState({ isSpare: true }, "");
}

function pressBackInModal() {
  document.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape" }));
  return true;
}

function listenToBrowserBack() {
  window.addEventListener("popstate", () => {
    if (history.state?.isSpare) return;
    const isTaken = isAlertUp() || (isModalUp() ? pressBackInModal() : pressBack());
    // After a press that nobody took, the next one leaves the page, unless the app is touched in between.
    if (isTaken) keepSpareEntry();
  });
  window.addEventListener("pointerdown", keepSpareEntry, true);
  keepSpareEntry();
}

export const connectBackButton: BackButton["connectBackButton"] = () => {
  // For packages that listen by themselves. The browser's own stand-in only logs an error.
  BackHandler.addEventListener = (_, listener) => ({ remove: listeners.add(listener as BackListener) });
  listenToEscape();
  listenToBrowserBack();
};
