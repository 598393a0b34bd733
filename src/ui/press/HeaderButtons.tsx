// The two controls that stand at the left of a navigation header.
import { LeftIcon } from "../icons/plain";
import { theme } from "../theme/colors";
import { CloseButton } from "./CloseButton";
import { Touchable } from "./Touchable";

/**
 * The margin of -20 and the padding of 16 put the icon 4 to the left of where the header would
 * start it. Touches are taken over 20 + 2 × 16 = 52 across and 20 + 2 × 8 + 2 × 4 = 44 down.
 */
export function HeaderBackArrow({ onPress, disabled }: { onPress(): void; disabled?: boolean }) {
  return (
    <Touchable
      aria-label="戻る"
      disabled={disabled}
      onPress={onPress}
      hitSlop={{ top: 4, bottom: 4 }}
      style={{ marginLeft: -20, paddingVertical: 8, paddingHorizontal: 16 }}
    >
      <LeftIcon size={20} color={theme.colors.icon.secondary} />
    </Touchable>
  );
}

export function HeaderCloseButton({ onPress }: { onPress(): void }) {
  return <CloseButton onPress={onPress} style={{ marginRight: 10 }} />;
}
