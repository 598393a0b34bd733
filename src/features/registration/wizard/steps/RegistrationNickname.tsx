/*
 * Asks for the display name, at most ten characters, and saves it on the way to the education
 * step. The keyboard is opened through `useAutoFocus` once the screen has settled.
 */
import { TextInput } from "~/ui/forms/TextInput";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { useAutoFocus } from "../useAutoFocus";
import { ANSWER_FONT_SIZE, Step } from "./Step";
import { useStep } from "./useStep";

export function RegistrationNickname() {
  // The answer starts as an empty string, never undefined, so it can be trimmed directly. Spaces
  // alone leave the button disabled.
  const { field, answer: nickname, goOn } = useStep("nickname");
  const { autoFocus } = useAutoFocus();
  return (
    <Step
      title={"表示名を\n入力してください"}
      isTyped
      isAnswered={!!nickname.trim()}
      onNext={() => goOn({ nickname }, "RegistrationGraduation")}
    >
      <Layout gap={12}>
        <TextInput
          {...field}
          accessibilityLabel="表示名"
          placeholder="ヴェルモリア"
          maxLength={10}
          fontSize={ANSWER_FONT_SIZE}
          h={48}
          autoFocus={autoFocus}
        />
        <Text fontSize={14} lineHeight={20} color={theme.colors.text.secondary}>
          下の名前やニックネームがおすすめです
        </Text>
      </Layout>
    </Step>
  );
}
