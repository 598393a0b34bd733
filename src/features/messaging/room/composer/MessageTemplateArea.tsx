/*
 * Shows the countdown and, below it, a row with the greeting template and its edit button. The
 * whole fades out when it is not offered or while the keyboard is up. The template hook holds the
 * text, the actions and the state of the tutorial, and this component turns that state into a
 * balloon over the row and a countdown that slides aside for it.
 */
import { StyleSheet } from "react-native";
import { useKeyboardState } from "react-native-keyboard-controller";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { EditIcon } from "~/ui/icons/drawn/marks";
import { FadeView } from "~/ui/layout/FadeView";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { Balloon } from "./Balloon";
import { type Limit, MatchLimitPopup } from "./MatchLimitPopup";
import { useFirstMessageTemplate } from "./useFirstMessageTemplate";

const { colors } = theme;

/**
 * How far the countdown moves to the right while the tutorial's balloon stands at the left.
 */
const ASIDE_PX = 88;

/**
 * isOffered rules the whole area, while limit.isShown rules the countdown alone. With disabled the
 * template cannot be applied, but it can still be edited.
 */
type Props = { matchId: number; isOffered: boolean; disabled: boolean; limit: Limit; focusMessageInput(): void };

/** The countdown and the member's greeting, until the first message has gone out. */
export function MessageTemplateArea({ matchId, isOffered, disabled, limit, focusMessageInput }: Props) {
  // Selects this one value, so that other changes of the keyboard, such as its height, do not draw
  // the area again.
  const isKeyboardUp = useKeyboardState((keyboard) => keyboard.isVisible);
  const template = useFirstMessageTemplate({ matchId, focusMessageInput });
  // Taken out of the hook's result first, so that the animated style below captures a plain
  // boolean and not the whole object with its functions.
  const { isTutorialShown } = template;
  // Both balloons point at the same row, so the countdown makes way.
  const makingWay = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isTutorialShown ? ASIDE_PX : 0) }],
  }));

  // The tutorial lies over the area without taking up room or touches, so the row does not shift
  // when it appears or goes, and the template under discussion can be pressed meanwhile.
  return (
    <FadeView isVisible={isOffered && !isKeyboardUp} fadeDuration={300}>
      <Animated.View style={[styles.countdown, makingWay]}>
        <MatchLimitPopup {...limit} />
      </Animated.View>
      <Layout style={styles.row}>
        <Touchable disabled={disabled} onPress={template.apply} style={styles.chip}>
          <Text fontSize={14} numberOfLines={1} color={disabled ? colors.text.disable : undefined}>
            {template.text}
          </Text>
        </Touchable>
        <Touchable aria-label="テンプレートを編集" hitSlop={10} onPress={template.edit}>
          <EditIcon size={24} />
        </Touchable>
      </Layout>
      <Layout pointerEvents="none" style={styles.tutorial}>
        <FadeView isVisible={isTutorialShown}>
          <Balloon p={8}>
            <Text bold fontSize={14} lineHeight={19} color={colors.white} style={brokenByPhrase}>
              テンプレートをタップしてメッセージ送信に活用しましょう！
            </Text>
          </Balloon>
        </FadeView>
      </Layout>
    </FadeView>
  );
}

/**
 * The tutorial's bottom of 54 follows from the row: the chip's height of 44 and the padding of 8
 * make 52, which leaves 2 between the row and the balloon's tip. A change to either height needs a
 * change here.
 */
const styles = StyleSheet.create({
  countdown: { alignSelf: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: SCREEN_PADDING_PX, paddingBottom: 8 },
  chip: {
    flex: 1,
    height: 44,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.border.secondary,
    backgroundColor: colors.background.base,
  },
  tutorial: { position: "absolute", left: SCREEN_PADDING_PX, bottom: 54, width: 176 },
});
