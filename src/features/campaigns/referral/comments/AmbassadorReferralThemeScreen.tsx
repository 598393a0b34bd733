/*
 * Lets a member pick the topic for a comment about a friend, and shows the comment already
 * written, if there is one, above the choices. The hook supplies the data and the handlers; the
 * components here only lay them out. Picking a topic or editing leads on to the input screen,
 * while removal is handled by the hook.
 */
import { ScrollView } from "react-native";
import { WithMasterData } from "~/member/master/WithMasterData";
import { Fading } from "~/ui/layout/Fading";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Button } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { ChoiceList } from "../../ChoiceList";
import { useAmbassadorReferralThemeScreen } from "./useAmbassadorReferralThemeScreen";

const { colors } = theme;

export function AmbassadorReferralThemeScreen() {
  const { nickname, themes, written, onPressTheme } = useAmbassadorReferralThemeScreen();
  return (
    <WithMasterData>
      <ScrollView>
        <Layout p={SCREEN_PADDING_PX} pb={80} gap={20}>
          <Text bold lineHeight={24} style={brokenByPhrase}>
            {`${nickname}さんを魅力的に語れるトピックを選びましょう`}
          </Text>
          {written && <CommentBox {...written} />}
          <ChoiceList choices={themes.map(({ id, name }) => ({ label: name, onPress: () => onPressTheme(id) }))} />
        </Layout>
      </ScrollView>
    </WithMasterData>
  );
}

/**
 * Taken from what the hook returns, so the box follows any change of shape there. `NonNullable`
 * drops the case without a comment, which the screen has already ruled out before it renders the
 * box.
 */
type CommentProps = NonNullable<ReturnType<typeof useAmbassadorReferralThemeScreen>["written"]>;

function CommentBox({ themeName, text, onPressEdit, onPressRemove }: CommentProps) {
  return (
    <Fading>
      <Layout
        testID="ReferralComment"
        p={16}
        gap={8}
        borderRadius={8}
        borderWidth={1}
        borderColor={colors.border.secondary}
      >
        <Text fontSize={12} color={colors.text.secondary}>
          {themeName}
        </Text>
        <Text fontSize={14} lineHeight={21}>
          {text}
        </Text>
        <Layout flexDirection="row" justifyContent="flex-end" gap={12}>
          <Pill label="編集" color={colors.text.primary} onPress={onPressEdit} />
          <Pill label="削除" color={colors.text.error} onPress={onPressRemove} />
        </Layout>
      </Layout>
    </Fading>
  );
}

/**
 * The radius of 14 is half the height and gives round ends. A `hitSlop` of 6 on each side asks for
 * a touch area 40 high instead of 28. Two of them side by side use up the gap of 12 in the row, so
 * a larger value would make the neighbouring areas overlap.
 */
function Pill({ label, color, onPress }: { label: string; color: string; onPress(): void }) {
  return (
    <Button
      width={56}
      height={28}
      borderRadius={14}
      borderWidth={0.5}
      borderColor={color}
      hitSlop={6}
      onPress={onPress}
    >
      <Text align="center" fontSize={12} color={color}>
        {label}
      </Text>
    </Button>
  );
}
