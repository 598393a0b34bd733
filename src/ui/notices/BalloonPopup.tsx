/*
 * Wraps its children in a white balloon with a tail and hands the other props to `Popup`, which
 * does the placing and fading and calls `onFadeOut`.
 */
import { StyleSheet, View, type ViewProps } from "react-native";
import { theme } from "../theme/colors";
import { Popup, type PopupProps } from "./Popup";

type Props = Pick<PopupProps, "children" | "style" | "onFadeOut"> & { tailStyle?: ViewProps["style"] };

/** A speech balloon that points down at the badge it explains. */
export function BalloonPopup({ children, tailStyle, ...popup }: Props) {
  return (
    <Popup {...popup}>
      <View style={styles.balloon}>
        {children}
        <View style={[styles.tail, tailStyle]} />
      </View>
    </Popup>
  );
}

/**
 * The tail is a triangle made of borders: its box has no content, so the top border narrows
 * downwards between two transparent sides. `bottom: -6` hangs its 6 px below the balloon.
 */
const styles = StyleSheet.create({
  balloon: {
    marginLeft: 12,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 20,
    backgroundColor: theme.colors.white,
    boxShadow: "0px 3px 13px rgba(166, 157, 148, 0.5)",
  },
  tail: {
    position: "absolute",
    bottom: -6,
    left: "52%",
    borderWidth: 6,
    borderBottomWidth: 0,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
    borderTopColor: theme.colors.white,
  },
});
