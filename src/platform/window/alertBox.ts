import { Alert, AppState } from "react-native";

export type AlertButton = { text: string; style?: "default" | "cancel" | "destructive" };
export type AlertBox = { title: string; message?: string; buttons: AlertButton[] };

/** Shows the system's alert. `onAnswer` gets the pressed button's position, or nothing when the system took it down. */
export function showAlertBox({ title, message, buttons }: AlertBox, onAnswer: (position?: number) => void): void {
  onceInFront(() =>
    Alert.alert(
      title,
      message,
      buttons.map(({ text, style }, position) => ({ text, style, onPress: () => onAnswer(position) })),
      { cancelable: false, onDismiss: () => onAnswer() },
    ),
  );
}

// Android may destroy the window of an app that runs on. It then drops an alert unanswered, and the next waits for ever.
function onceInFront(show: () => void) {
  if (AppState.currentState !== "background") return show();
  const subscription = AppState.addEventListener("change", (state) => {
    if (state !== "active") return;
    subscription.remove();
    show();
  });
}
