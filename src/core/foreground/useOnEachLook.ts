import { useNavigation } from "@react-navigation/native";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import { useOnFocus } from "~/core/navigation/useOnFocus";

/** Runs when the screen comes to the front, and when the member returns to it from the browser or another app. */
export function useOnEachLook(onLook: () => void) {
  const navigation = useNavigation();
  useOnFocus(onLook);
  useOnForeground(() => navigation.isFocused() && onLook());
}
