/*
 * Draws the screen where the member edits the template for first messages: a multiline field of up
 * to 1000 characters with a note below. `control` ties the field to the form in the hook, which
 * also saves from the header and guards against leaving, so no button stands here.
 */
import { StyleSheet } from "react-native";
import { TextInput } from "~/ui/forms/TextInput";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { useFirstMessageTemplateScreen } from "./useFirstMessageTemplateScreen";

export function FirstMessageTemplate() {
  const { control } = useFirstMessageTemplateScreen();
  return (
    <ScreenTemplate enableScrollView enableScroll enableKeyboardAvoidingView>
      <Layout py={16} gap={8}>
        <TextInput
          control={control}
          name="firstMessageTemplate"
          accessibilityLabel="メッセージテンプレート"
          multiline
          maxLength={1000}
          fontSize={14}
          enableBorderBottom={false}
          style={styles.field}
        />
        <Text fontSize={12} lineHeight={18} color={theme.colors.text.secondary} style={brokenByPhrase}>
          初回メッセージのテンプレートを登録できます。マイページの「設定」からいつでも編集可能です。
        </Text>
      </Layout>
    </ScreenTemplate>
  );
}

/**
 * The least height holds three lines: 3 × 20 of line height, 2 × 12 of padding and 2 × 1 of border
 * make 86. At 200, 174 remain for text, between eight and nine lines.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 86,
    maxHeight: 200,
    paddingHorizontal: 12,
    paddingVertical: 12,
    lineHeight: 20,
    textAlignVertical: "top",
    borderRadius: 14,
    borderWidth: 1,
    borderColor: theme.colors.border.secondary,
  },
});
