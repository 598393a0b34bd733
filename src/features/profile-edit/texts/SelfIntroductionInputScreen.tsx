/*
 * Screen for writing the self introduction. The starting text, its status and the refusal reason
 * arrive as route params, and the hook builds the form from the text and puts saving in the
 * header. Below the field, one line shows either the validation message or the character count.
 */
import type { RootRouteProp } from "~/core/navigation/routes";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { viewportHeight } from "~/ui/theme/sizes";
import { RefusalBox } from "./RefusalBox";
import { explanationOf } from "./selfIntroductionReasons";
import { SelfIntroductionTextInput } from "./SelfIntroductionTextInput";
import { selfIntroductionRules, useSelfIntroductionInputScreen } from "./useSelfIntroductionInputScreen";

/**
 * Shared by the field's limit and the counter, so both name the same maximum.
 */
const MAX_LENGTH = 1000;

const placeholder = `【記載する項目例】
・あなたが誇れることは？
・仕事内容は？
・趣味や休日の過ごし方は？
・どのような性格？
※100文字以上設定すると、お相手にあなたの魅力をさらに伝えることができて、マッチング率が高まる傾向があります`;

/** The field's share of the window, which leaves the counter in sight above the keyboard. */
const fieldShare = viewportHeight > 800 ? { alone: 0.33, underBox: 0.215 } : { alone: 0.3, underBox: 0.16 };

export function SelfIntroductionInputScreen({ route }: { route: RootRouteProp<"SelfIntroductionInput"> }) {
  const { selfIntroduction, selfIntroductionStatus, failedReason } = route.params;
  const { control, length, errorMessage } = useSelfIntroductionInputScreen(selfIntroduction);
  // Decides both the notice and the field's height, since the box takes room from the field. In a
  // window 900 high the field gets 297 alone and 193.5 under the box. At exactly 800 the smaller
  // shares apply, giving 240 and 128.
  const isRefused = selfIntroductionStatus === "Failed";
  const { error, secondary } = theme.colors.text;

  // The form validates on change, so a short text opens with the counter and the message replaces
  // it only after an edit.
  return (
    <ScreenTemplate enableKeyboardAvoidingView>
      <Layout pt={16} gap={16} style={{ flexShrink: 1 }}>
        {isRefused && <RefusalBox explanation={explanationOf(failedReason)} />}
        <Layout style={{ flexShrink: 1 }}>
          <SelfIntroductionTextInput
            control={control}
            name="selfIntroduction"
            rules={selfIntroductionRules}
            multiline
            maxLength={MAX_LENGTH}
            placeholder={placeholder}
            h={viewportHeight * (isRefused ? fieldShare.underBox : fieldShare.alone)}
            style={{ lineHeight: 24, flexShrink: 1 }}
          />
          <Divider />
          <Layout py={10}>
            <Text fontSize={14} lineHeight={21} align="right" color={errorMessage ? error : secondary}>
              {errorMessage ?? `${length} / ${MAX_LENGTH}文字`}
            </Text>
          </Layout>
          <Divider />
        </Layout>
      </Layout>
    </ScreenTemplate>
  );
}
