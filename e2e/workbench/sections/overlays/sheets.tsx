/*
 * Opens bottom sheets in the ways a screen might: with short content, with a long list, with a
 * field that takes the focus, and inside a modal window. Most go through the host by
 * `openBottomSheet`, while `OwnSheet` draws a `BottomSheet` element and decides by its own state
 * whether it is open.
 */
import { useState } from "react";
import { VLTextInput } from "~/ui/forms/VLTextInput";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BottomSheet } from "~/ui/overlays/sheet/BottomSheet";
import { BottomSheetProvider, closeBottomSheet, openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { closeModal, openModal } from "~/ui/overlays/modal/modalHost";
import { SheetScrollView } from "~/ui/overlays/sheet/SheetScrollView";
import { SheetTitle } from "~/ui/overlays/sheet/SheetTitle";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { note, Opener, Row } from "../../Bench";

/**
 * Position 0 gives "1行目" and position 59 gives "60行目". The texts are unique, so they can serve as
 * React keys too.
 */
const lines = Array.from({ length: 60 }, (_, position) => `${position + 1}行目`);

/**
 * Sixty lines of height 32 come to 1920, far more than the 496 of the scroll view, so the list has
 * to scroll inside the sheet.
 */
function openLines() {
  openBottomSheet({
    snapPoints: [600],
    renderContent: () => (
      <>
        <Text bold align="center">
          長いシート
        </Text>
        <SheetScrollView style={{ height: 496 }}>
          {lines.map((line) => (
            <Text key={line} lineHeight={32}>
              {line}
            </Text>
          ))}
        </SheetScrollView>
      </>
    ),
  });
}

function openConfirmation() {
  // Notes the press first and the closing later, so the two notes show how the sheet's end follows
  // its button.
  function send() {
    note("送信");
    closeBottomSheet({ onClosed: () => note("シートのonClosed") });
  }
  // Opens the next sheet by the clock, 100 ms after asking this one to close, instead of from
  // `onClosed`. The new request can thus come while the old sheet is still on its way out.
  function goOn() {
    closeBottomSheet({ onClosed: () => note("シートのonClosed") });
    setTimeout(openLines, 100);
  }
  openBottomSheet({
    renderContent: () => (
      <>
        <SheetTitle>送信しますか？</SheetTitle>
        <PrimaryButton buttonLabel="送信" onPress={send} />
        <Opener label="閉じかけで次を開く" onPress={goOn} />
      </>
    ),
  });
}

/**
 * `autoFocus` makes the field ask for the keyboard as soon as the sheet is drawn.
 */
function openField() {
  openBottomSheet({ renderContent: () => <VLTextInput autoFocus aria-label="ひとこと" placeholder="ひとこと" /> });
}

/** Stands for a screen that owns its sheet, and refuses to close it until it is told to. */
function OwnSheet() {
  // Starts as true, so the sheet is open once the window mounts. `onClose` only leaves a note and
  // does not touch this state; the button inside the sheet is what sets it to false.
  const [isOpen, setOpen] = useState(true);
  return (
    <Layout flex={1} p={24} gap={12} backgroundColor={theme.colors.base}>
      <Opener label="ウィンドウの中でシートを開く" onPress={openConfirmation} />
      <Opener label="ウィンドウを閉じる" onPress={() => closeModal()} />
      <BottomSheet open={isOpen} title="閉じないシート" snapPoints={[180]} onClose={() => note("onClose")}>
        <PrimaryButton buttonLabel="本当に閉じる" onPress={() => setOpen(false)} />
      </BottomSheet>
    </Layout>
  );
}

function openWindow() {
  openModal({
    modalProps: { onBackdropPress: () => closeModal() },
    // The provider is drawn within the modal's content, above `OwnSheet`, so the window brings its
    // own one along and both go when that content unmounts.
    renderContent: () => (
      <BottomSheetProvider>
        <OwnSheet />
      </BottomSheetProvider>
    ),
  });
}

export function SheetOpeners() {
  return (
    <>
      <Row>
        <Opener label="シート" onPress={openConfirmation} />
        <Opener label="60行" onPress={openLines} />
      </Row>
      <Row>
        <Opener label="入力欄" onPress={openField} />
        <Opener label="窓のシート" onPress={openWindow} />
      </Row>
    </>
  );
}
