/*
 * Opens overlays of many kinds, alone and on top of each other, to show how they stack, close and
 * report back. Modals come in two ways: through the host by `openModal` and `closeModal`, or as a
 * `Modal` element whose visibility is state of the component that draws it. The functions at
 * module level need no hook, so any opener can call them, and the notes they leave show the order
 * in which the callbacks ran. The section also raises errors from the server, from the device and
 * from drawing.
 */
import { type ReactNode, useState } from "react";
import { useMaintenanceStatusLazyQuery } from "~/api/generated";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { showAlertDialog, showAlertDialogWithError, showConfirm } from "~/ui/overlays/alerts";
import { Modal, type ModalProps } from "~/ui/overlays/modal/Modal";
import { closeModal, openModal } from "~/ui/overlays/modal/modalHost";
import { ModalContentTemplate } from "~/ui/overlays/modal/ModalContentTemplate";
import { showToast } from "~/ui/overlays/toasts";
import { Image } from "~/ui/pictures/Image";
import { PrimaryButton, SecondaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { Bench, note, Opener, Row } from "../Bench";
import { DialogOpeners, openTopDialog } from "./overlays/dialogs";
import { SheetOpeners } from "./overlays/sheets";

/**
 * One object for the host's modals and for `OwnModal`, so both kinds keep the same margin at the
 * sides.
 */
const modalStyle = { paddingHorizontal: 40 };

function Card({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Layout p={24} gap={16} borderRadius={8} backgroundColor={theme.colors.base}>
      <Text bold align="center" fontSize={18}>
        {title}
      </Text>
      {children}
    </Layout>
  );
}

/**
 * First link of a chain: its button closes this modal, and the second one is opened from there.
 * Unlike `openSecond`, it passes no backdrop handler.
 */
function openFirst() {
  function next() {
    note("次へ進む");
    // `openSecond` waits for `onClosed` instead of following `closeModal` directly, so the second
    // modal is asked for only after the host has reported the first one closed.
    closeModal({
      onClosed() {
        note("onClosed");
        openSecond();
      },
    });
  }
  openModal({
    modalStyle,
    modalProps: { onFinalize: () => note("onFinalize") },
    renderContent: () => (
      <Card title="一枚目">
        <PrimaryButton buttonLabel="次へ進む" onPress={next} />
      </Card>
    ),
  });
}

/**
 * Reached in three ways: from the chain in `openFirst`, right behind it in `openBoth`, and from
 * within `OwnModal`. Its two openers put a dialog or an alert on top without closing the modal
 * first.
 */
function openSecond() {
  openModal({
    modalStyle,
    modalProps: { onBackdropPress: () => closeModal() },
    renderContent: () => (
      <Card title="二枚目">
        <Opener label="ダイアログを重ねる" onPress={openTopDialog} />
        <Opener label="アラートを重ねる" onPress={() => showAlertDialog("いちばん上")} />
      </Card>
    ),
  });
}

/**
 * Both modals are asked for in the same turn, the second without waiting for the first to close.
 * Pressing the button of the first one later asks for the second again, through `onClosed`.
 */
function openBoth() {
  openFirst();
  openSecond();
}

function openUsualCard() {
  // `closeModal` takes options as its argument. The wrapper keeps whatever a button passes to its
  // press handler from landing there.
  const close = () => closeModal();
  openModal({
    modalStyle,
    // The picture's height follows from the width that the template hands over: 300 wide gives 150
    // high.
    renderContent: () => (
      <ModalContentTemplate
        title="写真を追加しましょう"
        onPressClose={close}
        renderImage={({ width }) => <Image source="/workbench/pictures/wide" width={width} height={width / 2} />}
        renderDescription={() => (
          <Text fontSize={14} lineHeight={21}>
            自己紹介や写真を追加すると、お相手からいいねをもらいやすくなります。
          </Text>
        )}
        renderSubmitButton={() => (
          <>
            <PrimaryButton buttonLabel="編集する" onPress={close} />
            <SecondaryButton buttonLabel="あとで" onPress={close} />
          </>
        )}
      />
    ),
  });
}

const tagToast = { type: "base", text1: "カフェ巡りを趣味・興味タグに追加しました" } as const;
const ticketToast = { type: "addedBonusTicket", text1: "プロフィール項目入力によりチケット3枚プレゼント" } as const;

/**
 * Asks for a confirmation and an alert in one go, without waiting for an answer to the first. The
 * message holds a line break and a tag, to show that the tag appears as plain text.
 */
function askTwice() {
  const message = "この操作は取り消せません。\n<b>タグ</b>はそのまま表示されます。";
  showConfirm({ title: "終了しますか？", message, okText: "終了", okStyle: "destructive", onOk: () => note("終了") });
  showAlertDialog("次のアラート");
}

/**
 * Keeps its visibility in local state instead of going through the host. A press on the backdrop
 * only sets that state to false; the note comes when the modal reports itself hidden. Without
 * `animationType` the modal falls back on its own default.
 */
function OwnModal({ label, animationType }: { label: string } & Pick<ModalProps, "animationType">) {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <Opener label={label} onPress={() => setVisible(true)} />
      <Modal
        isVisible={isVisible}
        animationType={animationType}
        style={modalStyle}
        onBackdropPress={() => setVisible(false)}
        onModalHide={() => note("onModalHide")}
      >
        <Card title="画面のモーダル">
          <Opener label="モーダルを重ねる" onPress={openSecond} />
        </Card>
      </Modal>
    </>
  );
}

/**
 * Throws while React draws it, not when `openModal` is called, so a try around that call would not
 * catch the error. The declared return type is needed because a function that only throws would be
 * inferred as void, which JSX does not accept.
 */
function Bomb(): ReactNode {
  throw new Error("Thrown on purpose");
}

export function OverlaysSection() {
  // Being lazy, the query sends nothing until `ask` is called, and "no-cache" makes each press go
  // to the server instead of being answered from Apollo's cache.
  const [ask] = useMaintenanceStatusLazyQuery({ fetchPolicy: "no-cache" });

  async function askServer() {
    // A failed request arrives as `error` in the result, so success and failure both go on to the
    // note below.
    const { error } = await ask();
    if (error) showAlertDialogWithError(error);
    note(error ? "失敗" : "成功");
  }

  return (
    <Bench title="重ねて表示">
      <Row>
        <Opener label="モーダルを二つ開く" onPress={openBoth} />
        <Opener label="定型のカード" onPress={openUsualCard} />
      </Row>
      <Row>
        <OwnModal label="フェード" />
        <OwnModal label="下から" animationType="slideUp" />
        <OwnModal label="右から" animationType="slideRight" />
      </Row>
      <DialogOpeners />
      <SheetOpeners />
      <Row>
        <Opener label="トースト" onPress={() => showToast(tagToast)} />
        <Opener label="チケットのトースト" onPress={() => showToast(ticketToast)} />
      </Row>
      <Row>
        <Opener label="アラートを二つ開く" onPress={askTwice} />
        <Opener label="サーバーに聞く" onPress={askServer} />
      </Row>
      <Row>
        <Opener label="端末でエラー" onPress={() => showAlertDialogWithError(new Error("Disk full"))} />
        <Opener label="描画でエラー" onPress={() => openModal({ renderContent: () => <Bomb /> })} />
      </Row>
    </Bench>
  );
}
