import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { closeBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { CloseButton } from "~/ui/press/CloseButton";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

export function SheetHeading({ title, fontSize }: { title: string; fontSize?: number }) {
  return (
    <Layout justifyContent="center" px={2 * SCREEN_PADDING_PX} py={SCREEN_PADDING_PX}>
      <Text role="heading" bold fontSize={fontSize} align="center">
        {title}
      </Text>
      <CloseButton onPress={() => closeBottomSheet()} style={{ position: "absolute", left: SCREEN_PADDING_PX }} />
    </Layout>
  );
}
