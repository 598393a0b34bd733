/*
 * Opens dialogs through the dialog host: one meant to lie on top of a modal, a pair that follow
 * one another, and one too long for the screen. The buttons are built by one helper that closes
 * the dialog before anything else happens.
 */
import { showAlertDialog } from "~/ui/overlays/alerts";
import { closeDialog, openDialog } from "~/ui/overlays/dialog/dialogHost";
import { theme } from "~/ui/theme/colors";
import { note, Opener, Row } from "../../Bench";

/**
 * Builds a button that closes the dialog, notes its own label and then runs `then`, if given. The
 * order matters to `openTwoButtons`: its dialog is told to close before the next is opened.
 */
const closing = (label: string, then?: () => void) => ({
  label,
  onPress() {
    closeDialog();
    note(label);
    then?.();
  },
});

/**
 * The alert button does not close the dialog, so the alert is asked for while the dialog is still
 * open.
 */
export function openTopDialog() {
  openDialog({
    title: "重ねたダイアログ",
    buttons: [{ label: "アラート", onPress: () => showAlertDialog("いちばん上") }, closing("閉じる")],
  });
}

function openTwoButtons() {
  openDialog({
    title: "年収証明を提出しますか？",
    description: "この年収を表示するには、収入を確認できる書類の提出が必要です。",
    buttons: [
      { ...closing("今はやめる"), color: theme.colors.text.secondary },
      { ...closing("提出する", openThreeButtons), style: { fontWeight: "bold" } },
    ],
    onClosed: () => note("二択のonClosed"),
  });
}

/**
 * The arrow in `map` passes the label alone. Handing `closing` itself to `map` would pass the
 * index as `then`, and calling 0 as a function throws.
 */
function openThreeButtons() {
  openDialog({
    title: "書類を選んでください",
    description: "",
    buttons: ["源泉徴収票", "給与明細", "キャンセル"].map((label) => closing(label)),
    onClosed: () => note("三択のonClosed"),
  });
}

function openLongText() {
  openDialog({
    title: "一行には収まらない、とても長い題名のダイアログです",
    description: "画面に収まらない説明は、ボタンを残してスクロールします。".repeat(30),
    buttons: [closing("最新版にアップデート")],
  });
}

export function DialogOpeners() {
  return (
    <Row>
      <Opener label="ダイアログ" onPress={openTwoButtons} />
      <Opener label="長いダイアログ" onPress={openLongText} />
    </Row>
  );
}
