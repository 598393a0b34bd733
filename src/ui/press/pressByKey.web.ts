import type { KeyboardEvent } from "react";
import type { Role } from "react-native";

// The toolkit gives Space to buttons alone, and leaves a link's Enter to the browser, which wants an address for it.
const missingKeys: Partial<Record<Role, string>> = { checkbox: " ", radio: " ", switch: " ", link: "Enter" };

export const pressByKey: typeof import("./pressByKey").pressByKey = (role) => ({
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== missingKeys[role] || event.target !== event.currentTarget) return;
    event.preventDefault();
    event.stopPropagation();
    if (!event.repeat) event.currentTarget.click();
  },
});
