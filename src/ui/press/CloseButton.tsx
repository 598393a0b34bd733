/*
 * Draws a cross that can be pressed, with a spoken name of its own because there is no text to
 * read. At the default size the touch area is 18 + 2 × 10 = 38 each way, before any padding from
 * `style`.
 */
import { CloseIcon } from "../icons/plain";
import { theme } from "../theme/colors";
import { Touchable, type TouchableProps } from "./Touchable";

type Props = Pick<TouchableProps, "onPress" | "style" | "testID" | "accessibilityLabel"> & {
  iconSize?: number;
  iconColor?: string;
};

export function CloseButton({
  iconSize = 18,
  iconColor = theme.colors.icon.active,
  accessibilityLabel = "閉じる",
  ...rest
}: Props) {
  return (
    <Touchable {...rest} aria-label={accessibilityLabel} hitSlop={10}>
      <CloseIcon size={iconSize} color={iconColor} />
    </Touchable>
  );
}
