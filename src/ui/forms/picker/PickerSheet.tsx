/*
 * Slides a sheet up from the bottom with the platform's selector in it and a cancel and a done
 * button above. It holds no choice of its own: `position` says which row is shown, a turn goes out
 * through `onTurn`, and the caller has to pass the new position back or the selector will not stay
 * there. Done and cancel carry no value, so the caller must remember the last turn.
 */
import { Picker as Selector } from "@react-native-picker/picker";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Modal } from "~/ui/overlays/modal/Modal";
import { Divider } from "../../layout/Divider";
import { Layout } from "../../layout/Layout";
import { Text } from "../../layout/Text";
import { Touchable } from "../../press/Touchable";
import { theme } from "../../theme/colors";
import { SCREEN_PADDING_PX } from "../../theme/sizes";
import { selectorStyle } from "../field/fieldStyles";
import type { Option } from "../option";

const { colors } = theme;

type Props = {
  isVisible: boolean;
  /** What is being chosen. */
  title: string;
  /**
   * Only the labels are read here, so the values may be of whatever type.
   */
  rows: readonly Option<unknown>[];
  /**
   * Changes just the colour of row 0; the member can still turn to it.
   */
  isFirstRowPlaceholder?: boolean;
  /**
   * An index into `rows`, counted from 0.
   */
  position: number;
  onTurn(position: number): void;
  /**
   * Tells that the selector lost the focus, not that the sheet was closed.
   */
  onBlur(): void;
  onDone(): void;
  onCancel(): void;
  /** A tap above the sheet, or the back button. */
  onDismiss(): void;
};

export function PickerSheet(props: Props) {
  const { title, rows, isFirstRowPlaceholder } = props;
  // Used as padding inside the white area, so the white reaches the screen's lower edge while the
  // selector stays above the system's own strip.
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal
      isVisible={props.isVisible}
      animationType="slideUp"
      backdropColor="#000000"
      backdropOpacity={0.7}
      onBackdropPress={props.onDismiss}
      style={{ justifyContent: "flex-end" }}
    >
      <Layout pb={bottom} backgroundColor={colors.white}>
        <Layout flexDirection="row" justifyContent="space-between">
          <BarButton label="キャンセル" onPress={props.onCancel} />
          <BarButton label="完了" bold onPress={props.onDone} />
        </Layout>
        <Divider />
        <Layout mx={SCREEN_PADDING_PX} my={60} borderWidth={1} borderRadius={8} borderColor={colors.border.secondary}>
          {/* Rows go by their position: the browser would hand every value back as a text. */}
          <Selector
            accessibilityLabel={title}
            prompt={title}
            selectedValue={props.position}
            onValueChange={(_value, position) => props.onTurn(position)}
            onBlur={props.onBlur}
            dropdownIconColor={colors.icon.active}
            style={[{ color: colors.text.primary }, selectorStyle]}
          >
            {rows.map(({ label }, position) => (
              <Selector.Item
                key={position}
                label={label}
                value={position}
                color={isFirstRowPlaceholder && position === 0 ? colors.text.placeholder : colors.text.primary}
              />
            ))}
          </Selector>
        </Layout>
      </Layout>
    </Modal>
  );
}

function BarButton({ label, bold, onPress }: { label: string; bold?: boolean; onPress(): void }) {
  return (
    <Touchable onPress={onPress} style={{ paddingVertical: 10, paddingHorizontal: 30 }}>
      <Text bold={bold} color={colors.lightblue}>
        {label}
      </Text>
    </Touchable>
  );
}
