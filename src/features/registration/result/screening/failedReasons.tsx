/*
 * Holds the texts that explain a refusal, one component for each case that Refused tells apart.
 * They share the letter style and the light box, and take their font size from the caller so that
 * the box reads as one piece. Two of them simply draw their props, while the one for the
 * operator's words measures itself to decide whether it has to scroll.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { AlertIcon } from "~/ui/icons/plain";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxContainer } from "~/ui/notices/AlertBox";
import { BulletText } from "~/ui/notices/BulletText";
import { theme } from "~/ui/theme/colors";
import { viewportHeight } from "~/ui/theme/sizes";

type Props = { textFontSize: number };

/**
 * The line height follows the font size: 14 gives 22.4, and the smaller note at 12 gives 19.2.
 */
const lettersOf = (fontSize: number) => ({ fontSize, lineHeight: 1.6 * fontSize, style: brokenByPhrase });
const lightBox = { backgroundColor: theme.colors.background.light, borderRadius: 4 };

/**
 * Stands in when no particular reason is known. Each sentence is also its row's React key, so no
 * two may be the same.
 */
const usualReasons = [
  "入力情報に虚偽の疑いがある",
  "同じ写真を複数枚アップしている",
  "マスクやスタンプで顔の一部が隠れている",
  "正面を向いている写真がない",
];

/**
 * The style prop comes after the spread and replaces the one from lettersOf, so brokenByPhrase has
 * to be named again beside the flex.
 */
export function RestrictReRegisterAlert({ textFontSize }: Props) {
  return (
    <AlertBoxContainer type="error" style={{ gap: 8, paddingLeft: 12, paddingRight: 12 }}>
      <AlertIcon size={textFontSize} />
      <Text {...lettersOf(textFontSize)} style={[brokenByPhrase, { flex: 1 }]}>
        複数回お見送りとなったお客様は一定期間再登録を制限させていただいております。
      </Text>
    </AlertBoxContainer>
  );
}

/**
 * A missing or empty reasonText brings up the list of usual reasons instead. The note on repeated
 * refusals is set two points smaller than the rest.
 */
export function FailedReasonNormal({ textFontSize, reasonText }: Props & { reasonText?: string }) {
  const letters = lettersOf(textFontSize);
  return (
    <Layout gap={16}>
      <Layout gap={4}>
        <Text {...letters}>下記に心当たりのある方は一度トップ画面に戻ったうえで再度入会申請をご検討ください。</Text>
        <Text {...lettersOf(textFontSize - 2)} color={theme.colors.text.secondary}>
          なお、複数回お見送りとなったお客様は一定期間の再登録を制限させていただく可能性がございます。
        </Text>
      </Layout>
      <Layout p={12} gap={2} {...lightBox}>
        {reasonText ? (
          <Text {...letters}>{reasonText}</Text>
        ) : (
          usualReasons.map((reason) => (
            <BulletText key={reason} fontSize={textFontSize} style={brokenByPhrase}>
              {reason}
            </BulletText>
          ))
        )}
      </Layout>
    </Layout>
  );
}

/** The operator's own words, which can be of any length. */
export function FailedReasonCelebrityCertification({ textFontSize, reasonText }: Props & { reasonText: string }) {
  // Both heights start at 0, and 0 > 0 is false, so scrolling is off until something has been
  // measured.
  const [boxHeight, setBoxHeight] = useState(0);
  const [textHeight, setTextHeight] = useState(0);
  // The box grows to at most half the viewport. With a viewport of 800, a text of 520 with its
  // padding meets a box of 400 and scrolls; a text of 300 in a box of 300 does not, since equal
  // heights are no overflow.
  const overflows = textHeight > boxHeight;
  return (
    <ScrollView
      nestedScrollEnabled
      persistentScrollbar
      scrollEnabled={overflows}
      showsVerticalScrollIndicator={overflows}
      onLayout={(event) => setBoxHeight(event.nativeEvent.layout.height)}
      onContentSizeChange={(_, height) => setTextHeight(height)}
      style={[lightBox, { maxHeight: viewportHeight / 2 }]}
      contentContainerStyle={{ padding: 12 }}
    >
      <Text {...lettersOf(textFontSize)}>{reasonText}</Text>
    </ScrollView>
  );
}
