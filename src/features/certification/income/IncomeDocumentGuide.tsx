/*
 * Runs a two-step bottom sheet before an income paper is photographed. The member picks a kind of
 * paper, then sees what must be legible on it and three examples of bad pictures. The button of
 * the second step closes the sheet, and the caller's callback runs after that.
 */
import { useState } from "react";
import { CheckCircleIcon } from "~/ui/icons/drawn/marks";
import { CloseIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { closeBottomSheet, openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { SheetScrollView } from "~/ui/overlays/sheet/SheetScrollView";
import { SheetTitle } from "~/ui/overlays/sheet/SheetTitle";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { theme } from "~/ui/theme/colors";
import { viewportHeight } from "~/ui/theme/sizes";
import blurred from "../../../../assets/images/incomeConfirmation/blurred.webp";
import cutOff from "../../../../assets/images/incomeConfirmation/cut_off.webp";
import tooDark from "../../../../assets/images/incomeConfirmation/too_dark.webp";
import { ChoiceSheet } from "../documents/ChoiceSheet";
import { Frame, Heading } from "../documents/formPieces";
import { HEADING_FONT_SIZE } from "../intro/fontSizes";
import { type IncomeDocument, incomeDocuments } from "./incomeDocuments";

const { colors } = theme;

/** `onNavigateToCamera` runs once the sheet has gone: a window opened earlier would fight it for the touch. */
export function openIncomeDocumentBottomSheet(onNavigateToCamera: () => void) {
  // The callback is tied to the button alone: closing the sheet in another way does not go through
  // onDone, so no picture chooser follows.
  openBottomSheet({
    snapPoints: [0.85 * viewportHeight],
    // Passing the callback as onClosed, rather than calling it beside closeBottomSheet, is what
    // makes it wait for the sheet.
    renderContent: () => <Guide onDone={() => closeBottomSheet({ onClosed: onNavigateToCamera })} />,
  });
}

function Guide({ onDone }: { onDone(): void }) {
  // Doubles as the step marker: undefined shows the choices, a chosen document shows its
  // checklist. Nothing sets it back, so there is no return to the first step.
  const [chosen, setChosen] = useState<IncomeDocument>();
  if (chosen) return <ChecklistStep {...chosen} onDone={onDone} />;

  // The whole document is stored, not just its label, because the next step needs the checklist as
  // well.
  const choices = incomeDocuments.map((kind) => ({ label: kind.label, onPress: () => setChosen(kind) }));
  return <ChoiceSheet title="どの書類で証明しますか？" choices={choices} />;
}

function ChecklistStep({ label, checklist, onDone }: IncomeDocument & { onDone(): void }) {
  // The height is capped just below the sheet's own: on a viewport 800 high the sheet is 680 and
  // this column at most 632. The scroll view takes the overflow, so the button outside it stays in
  // reach on small phones.
  return (
    <Layout gap={16} style={{ flexShrink: 1, maxHeight: 0.85 * viewportHeight - 48 }}>
      <SheetScrollView contentContainerStyle={{ gap: 16 }}>
        <SheetTitle fontSize={18} fontWeight="600">
          {label}で提出
        </SheetTitle>
        <Text lineHeight={24} align="center">
          {"以下がはっきり写っていることを\n確認して撮影してください"}
        </Text>
        <Layout px={12} py={16} gap={8} borderRadius={4} backgroundColor={colors.background.light}>
          {checklist.map((item) => (
            <Layout key={item} flexDirection="row" alignItems="center" gap={8}>
              <CheckCircleIcon size={20} />
              <Heading style={{ flexShrink: 1 }}>{item}</Heading>
            </Layout>
          ))}
        </Layout>
        <Frame>
          <Layout alignItems="center" gap={8}>
            <Layout px={8} py={2} borderRadius={4} backgroundColor={colors.background.light}>
              <Text fontSize={13}>撮影時のポイント</Text>
            </Layout>
            <Text fontSize={HEADING_FONT_SIZE} align="center">
              以下に該当する場合は審査が通りません
            </Text>
            <Layout mt={8} flexDirection="row" gap={15}>
              <NgExample label="見切れている" source={cutOff} />
              <NgExample label="暗すぎる" source={tooDark} />
              <NgExample label="ぼやけている" source={blurred} />
            </Layout>
          </Layout>
        </Frame>
      </SheetScrollView>
      <PrimaryButton buttonLabel="撮影に進む" onPress={onDone} />
      {/* That button stands where the last kind of document was. */}
      <ArrivalCover />
    </Layout>
  );
}

/**
 * The cross is positioned absolutely, 6 beyond the top right corner, so it overlaps the picture
 * without shifting the picture or its label.
 */
function NgExample({ label, source }: { label: string; source: PictureSource }) {
  return (
    <Layout alignItems="center" gap={4}>
      <Image source={source} width={72} height={72} contentFit="contain" hideLoading style={{ borderRadius: 8 }} />
      <Text fontSize={12}>{label}</Text>
      <Layout
        position="absolute"
        top={-6}
        right={-6}
        p={3}
        borderRadius={11}
        borderWidth={1}
        borderColor={colors.border.error}
        backgroundColor={colors.white}
      >
        <CloseIcon size={14} color={colors.icon.error} />
      </Layout>
    </Layout>
  );
}
