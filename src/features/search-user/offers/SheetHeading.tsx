/*
 * Centres a sheet's title and puts a close button at the left. The button is positioned
 * absolutely, so it does not shift the centring, and the doubled side padding leaves it room.
 */
import { Layout } from "~/ui/layout/Layout";
import { closeBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { SheetTitle } from "~/ui/overlays/sheet/SheetTitle";
import { CloseButton } from "~/ui/press/CloseButton";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

export function SheetHeading({ title, fontSize }: { title: string; fontSize?: number }) {
  return (
    <Layout justifyContent="center" px={2 * SCREEN_PADDING_PX} py={SCREEN_PADDING_PX}>
      <SheetTitle fontSize={fontSize}>{title}</SheetTitle>
      <CloseButton onPress={() => closeBottomSheet()} style={{ position: "absolute", left: SCREEN_PADDING_PX }} />
    </Layout>
  );
}
