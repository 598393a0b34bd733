/*
 * Draws the form for a referral comment: the theme's name, a multi-line field, a length counter
 * and the send button. The hook owns the form and the sending. The field writes into the hook's
 * `control`, and the watched text comes back as `comment` to feed the counter.
 */
import { SendButton } from "~/ui/forms/SendButton";
import { TextInput } from "~/ui/forms/TextInput";
import { TextLengthCounter } from "~/ui/forms/TextLengthCounter";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { useAmbassadorReferralCommentInputScreen } from "./useAmbassadorReferralCommentInputScreen";

/**
 * Shared by the field and the counter so that they agree; the hook does not check the length
 * itself.
 */
const MAX_LENGTH = 100;

export function AmbassadorReferralCommentInputScreen() {
  // `themeName` is undefined when the theme id of the route is not in the master data; the heading
  // is then left out.
  const { control, comment, themeName, placeholder, isDisabledSubmitButton, onSubmit } =
    useAmbassadorReferralCommentInputScreen();
  return (
    <ScreenTemplate enableScrollView enableScroll enableKeyboardAvoidingView>
      <Layout py={20} gap={12}>
        {!!themeName && (
          <Text bold fontSize={14}>
            {themeName}
          </Text>
        )}
        <TextInput
          control={control}
          name="comment"
          accessibilityLabel="推薦コメント"
          multiline
          autoFocus
          maxLength={MAX_LENGTH}
          placeholder={placeholder}
          style={{ minHeight: 104, maxHeight: 160, textAlignVertical: "top" }}
        />
        <Layout flexDirection="row" justifyContent="space-between" alignItems="center">
          <TextLengthCounter text={comment} max={MAX_LENGTH} />
          <SendButton disabled={isDisabledSubmitButton} onPress={onSubmit} />
        </Layout>
      </Layout>
    </ScreenTemplate>
  );
}
