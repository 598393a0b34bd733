/*
 * Draws one text message inside gifted-chat's Bubble, on the right when it is the member's own and
 * on the left otherwise. The body goes through LinkParser with the matcher built from links, so
 * that a tapped address reaches openURL with a scheme. A long press offers to copy the text.
 * Failures of opening and of copying both end in reportError.
 */
import { setStringAsync } from "expo-clipboard";
import { StyleSheet } from "react-native";
import { Bubble, LinkParser } from "react-native-gifted-chat";
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { Layout } from "~/ui/layout/Layout";
import { openActionSheet } from "~/ui/overlays/actionSheet";
import { theme } from "~/ui/theme/colors";
import type { ChatRecord } from "../../model/chatRecords";
import { addressOfLink, webAddressPattern } from "./links";

const { colors } = theme;

const matchers = [{ type: "url", pattern: webAddressPattern, getLinkUrl: addressOfLink } as const];

type Props = { record: ChatRecord; isOwn: boolean; backgroundColor?: string };

export function TextBubble({ record, isOwn, backgroundColor }: Props) {
  function offerCopy() {
    if (!record.text) return;
    openActionSheet([{ label: "テキストをコピー", onPress: () => setStringAsync(record.text).catch(reportError) }]);
  }

  // Serves as Bubble's position and as the key of its styles for that side, so the two cannot
  // drift apart.
  const side = isOwn ? "right" : "left";
  // In the style array a given backgroundColor comes last and so wins over the colour of own or
  // received; without one the entry is ignored.
  return (
    <Bubble
      currentMessage={record}
      position={side}
      wrapperStyle={{
        [side]: [isOwn ? bubbleStyles.own : bubbleStyles.received, backgroundColor && { backgroundColor }],
      }}
      // The row draws the time, beside the bubble.
      bottomContainerStyle={{ [side]: { display: "none" } }}
      renderTime={() => null}
      renderMessageText={() => (
        <Layout px={12} py={8}>
          <LinkParser
            text={record.text}
            matchers={matchers}
            email={false}
            phone={false}
            stripPrefix={false}
            textStyle={bubbleStyles.text}
            linkStyle={bubbleStyles.link}
            onPress={(address) => openURL(address).catch(reportError)}
          />
        </Layout>
      )}
      onLongPressMessage={offerCopy}
    />
  );
}

export const bubbleStyles = StyleSheet.create({
  received: { borderRadius: 16, minWidth: 36, backgroundColor: "#F3F3F3" },
  own: {
    borderRadius: 16,
    minWidth: 36,
    backgroundColor: colors.background.base,
    borderWidth: 1,
    borderColor: colors.border.secondary,
  },
  text: { fontSize: 16, lineHeight: 20.8, color: colors.text.primary },
  link: { color: colors.lightblue, textDecorationLine: "underline" },
});
