import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useLayoutEffect, useRef } from "react";

/**
 * Runs `effect` once each time the screen comes to the front, and what it returns when the screen is left.
 * The navigator's own hook also runs again whenever its callback is a new one.
 */
export function useOnFocus(effect: () => void | (() => void)) {
  const latest = useRef(effect);
  useLayoutEffect(() => {
    latest.current = effect;
  });
  useFocusEffect(useCallback(() => latest.current(), []));
}
