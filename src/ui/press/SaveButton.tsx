import type { ComponentProps } from "react";
import { theme } from "../theme/colors";
import { Link } from "./Link";

type Props = Pick<ComponentProps<typeof Link>, "disabled" | "onPress" | "touchableOpacityStyleProps"> & {
  label: string;
};

/** Stands at the right end of an edit screen's header. */
export function SaveButton({ label, ...rest }: Props) {
  return <Link {...rest} text={label} color={theme.colors.text.primary} hitSlop={8} />;
}
