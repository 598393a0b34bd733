import { ApolloError, makeVar, useReactiveVar } from "@apollo/client";
import { noteScreenInFront } from "~/core/navigation/screenInFront";
import { isSignInRefusal, serverErrors, serverMessage } from "~/core/serverErrors";
import { onMemberLeft } from "~/core/signIn/signInRecord";
import { type AlertBox, type AlertButton, showAlertBox } from "~/platform/window/alertBox";
import type { Reach } from "./overlayStore";

type Alert = Omit<AlertBox, "buttons"> &
  Reach & {
    buttons: (AlertButton & { onPress?(): void })[];
    /** It went without an answer: the system took it down, or another screen had come up underneath. */
    onDismiss?(): void;
  };

// On Android a new alert dismisses the one that is up, whose buttons then never run. So they wait in line.
const line: (Alert & { isInPlace(): boolean })[] = [];
const isAlertShownVar = makeVar(false);

export const isAlertShownNow = () => isAlertShownVar();
export const useIsAlertShown = () => useReactiveVar(isAlertShownVar);

// The system's alert cannot be taken down, so its buttons stop acting for a member who has left:
// their request would never end, and the loading overlay would stay over the welcome screen.
onMemberLeft(() => {
  for (const alert of line) alert.buttons = alert.buttons.map(({ text, style }) => ({ text, style }));
});

/** An alert with buttons of one's own; the functions below cover the usual ones. */
export function showAlertWithButtons(alert: Alert) {
  line.push({ ...alert, isInPlace: alert.isForWholeApp ? () => true : noteScreenInFront() });
  isAlertShownVar(true);
  if (line.length === 1) showFirst();
}

function showFirst() {
  const alert = line[0];
  if (!alert) return;
  showAlertBox(alert, (position) => {
    if (line[0] !== alert) return;
    line.shift();
    isAlertShownVar(line.length > 0);
    showFirst();
    // The system's alert cannot be taken down when another screen comes up underneath.
    if (position === undefined || !alert.isInPlace()) alert.onDismiss?.();
    else alert.buttons[position]?.onPress?.();
  });
}

type Notice = { title: string; message?: string; okText?: string };
type Question = Notice & { onOk?(): void };

export function showConfirmOnlyOk({ title, message, okText = "OK", onOk }: Question) {
  showAlertWithButtons({ title, message, buttons: [{ text: okText, onPress: onOk }] });
}

export function showConfirm({
  title,
  message,
  okText = "OK",
  okStyle,
  onOk,
}: Question & { okStyle?: AlertButton["style"] }) {
  showAlertWithButtons({
    title,
    message,
    buttons: [{ text: "キャンセル" }, { text: okText, style: okStyle, onPress: onOk }],
  });
}

/** `showConfirm` for an action that holds its lock while it asks. */
export function askToConfirm({ title, message, okText = "OK" }: Notice) {
  return new Promise<boolean>((resolve) => {
    const decline = () => resolve(false);
    const buttons = [
      { text: "キャンセル", onPress: decline },
      { text: okText, onPress: () => resolve(true) },
    ];
    showAlertWithButtons({ title, message, buttons, onDismiss: decline });
  });
}

/** Ends once the notice has been read, also over another screen: leave its own one with `useLeaveWhen`. */
export const tellUntilRead = ({ title, message, okText = "OK" }: Notice) =>
  new Promise<void>((done) =>
    showAlertWithButtons({ title, message, buttons: [{ text: okText, onPress: done }], onDismiss: done }),
  );

export const showAlert = (notice: Notice) => showConfirmOnlyOk(notice);

export const showAlertDialog = (title: string, message?: string) => showAlert({ title, message });

export const showConfirmDialog = (title: string, message: string | undefined, onPress: () => void) =>
  showConfirm({ title, message, onOk: onPress });

export const showConfirmDialogOnlyOk = (title: string, message: string | undefined, onPress: () => void) =>
  showConfirmOnlyOk({ title, message, onOk: onPress });

/** Says nothing of a refused sign-in: the notice that asks for a new login tells that one. */
export function showFailureAlert(error: unknown, title: string, message?: string) {
  if (!serverErrors(error).some(isSignInRefusal)) showAlertDialog(title, message);
}

export function showAlertDialogWithError(error: unknown) {
  if (!(error instanceof ApolloError)) return showAlertDialog("システムエラー");
  showFailureAlert(error, serverMessage(error) ?? "通信に失敗しました。");
}
