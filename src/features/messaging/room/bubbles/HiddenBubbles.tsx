// For a member who may not open the partner's messages.
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BlurredCard } from "~/ui/pictures/BlurredCard";
import { RoundButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";
import { useLockedDialogs } from "../../common/useLockedDialogs";
import { MessagePicture } from "./ImageMessageBubble";
import { bubbleStyles } from "./TextBubble";

/** Never gets the text: a blur is no way to keep one secret. */
export function BlurTextBubble() {
  // Twelve dots lie under the blur whatever the message, so not even its length shows.
  // `aria-hidden` keeps the dots from being read aloud.
  return (
    <BehindButton>
      <BlurredCard intensity={16} style={bubbleStyles.received}>
        <Layout aria-hidden w={220} px={12} py={16}>
          <Text numberOfLines={1} ellipsizeMode="clip" color={theme.colors.text.disable}>
            {"●".repeat(12)}
          </Text>
        </Layout>
      </BlurredCard>
    </BehindButton>
  );
}

/**
 * Shares `MessagePicture` with the open bubble, so a hidden picture takes the same 200 by 150
 * frame in the list.
 */
export function BlurImageMessageBubble({ address }: { address: string | undefined }) {
  return (
    <BehindButton>
      <MessagePicture address={address} blurRadius={30} />
    </BehindButton>
  );
}

/**
 * The outer `Layout` takes the size of the child and the absolute fill follows it, so one cover
 * fits both text and pictures with the button in the middle. Pressing it opens a dialog and does
 * not reveal the message.
 */
function BehindButton({ children }: { children: ReactNode }) {
  const { showMessageInvisibleDialog } = useLockedDialogs();
  return (
    <Layout>
      {children}
      <Layout alignItems="center" justifyContent="center" style={StyleSheet.absoluteFill}>
        <RoundButton
          label="メッセージをみる"
          backgroundColor={theme.colors.primary}
          onPress={showMessageInvisibleDialog}
        />
      </Layout>
    </Layout>
  );
}
