/*
 * Draws a settings-like row: an optional left part, one or two lines of text that take the free
 * width, and a right part that is an arrow unless the caller replaces it. The whole row is one
 * `Touchable`, whose role follows from whether it can be pressed.
 */
import type { ReactNode } from "react";
import { AlertCircle } from "../icons/drawn/marks";
import { RightIcon } from "../icons/plain";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";
import { Touchable, type TouchableProps } from "./Touchable";

const { colors } = theme;

type Props = Pick<TouchableProps, "onPress" | "style"> & {
  /** The row's main text. */
  subText: string;
  /**
   * Left out when empty, along with its line, so that `subText` stands centred alone.
   */
  bottomText?: string;
  height?: number;
  /**
   * Insets the border lines too, as they are drawn on the inner layout: with 16 they stop 16 short
   * of both edges.
   */
  px?: number;
  renderLeftSide?(): ReactNode;
  renderAfterSubText?(): ReactNode;
  /** Replaces the arrow and the alert mark. */
  renderRightSide?(): ReactNode;
  /**
   * Has no effect together with `renderRightSide`, even if that returns null: the function's
   * presence decides, not its result.
   */
  showAlertCircle?: boolean;
  showBorderTop?: boolean;
  showBorderBottom?: boolean;
  /**
   * Stops the fading under the finger only; `onPress` still runs.
   */
  effectDisabled?: boolean;
  /** A row that can be pressed and also holds a switch or a button takes "none". */
  role?: "button" | "none";
};

export function ListItem(props: Props) {
  // Without `onPress` the row becomes "none", so screen readers and the Tab key pass over it to
  // the controls inside.
  const { onPress, height = 60, px = 0, role = onPress ? "button" : "none" } = props;
  return (
    <Touchable
      role={role}
      onPress={onPress}
      activeOpacity={props.effectDisabled ? 1 : 0.7}
      style={[{ height, paddingHorizontal: px, backgroundColor: colors.background.base }, props.style]}
    >
      <Layout
        flex={1}
        flexDirection="row"
        alignItems="center"
        borderColor={colors.border.secondary}
        borderBottomWidth={props.showBorderBottom ? 0.5 : 0}
        style={{ borderTopWidth: props.showBorderTop ? 0.5 : 0 }}
      >
        {props.renderLeftSide && (
          <Layout mr={8} alignItems="center" justifyContent="center">
            {props.renderLeftSide()}
          </Layout>
        )}
        <Layout flex={1} gap={2}>
          <Layout flexDirection="row" alignItems="center">
            <Text fontSize={14} color={colors.baseText} style={{ flexShrink: 1 }}>
              {props.subText}
            </Text>
            {props.renderAfterSubText?.()}
          </Layout>
          {!!props.bottomText && (
            <Text fontSize={10} color={colors.text.secondary}>
              {props.bottomText}
            </Text>
          )}
        </Layout>
        {props.renderRightSide ? (
          props.renderRightSide()
        ) : (
          <Layout ml={5} flexDirection="row" alignItems="center" gap={4}>
            {props.showAlertCircle && <AlertCircle />}
            <RightIcon size={16} color={colors.icon.active} />
          </Layout>
        )}
      </Layout>
    </Touchable>
  );
}
