/*
 * Draws a picture followed by an optional caption, which holds a text, a deadline or both. The
 * type of `dueDate` picks the form of the deadline: a number goes to the ticking countdown, a
 * `Date` to the written one. With neither part the caption is left out.
 */
import { StyleSheet, type ViewProps } from "react-native";
import { brokenByPhrase } from "../layout/fitting/brokenByPhrase";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { Image } from "../pictures/Image";
import { theme } from "../theme/colors";
import { CountDownDate } from "./CountDownDate";
import { CountDownTimer } from "./CountDownTimer";
import type { DisplayFormat } from "./timeLeft";

export type SaleBannerProps = {
  width: number;
  /** The picture is `height` × `aspectRatio` high. */
  height?: number;
  aspectRatio?: number;
  imageUrl?: string | null;
  text?: string | null;
  /** Milliseconds count down; a `Date` is written out. Keep an absent one absent: `new Date(null)` is 1970. */
  dueDate?: number | Date | null;
  displayFormat?: DisplayFormat;
  descWrapperStyle?: ViewProps["style"];
};

export function SaleBanner(props: SaleBannerProps) {
  const { width, aspectRatio = 1, imageUrl, text, displayFormat, descWrapperStyle } = props;
  // Without a height the picture takes 0.165 of the width, 57.75 for 350. An explicit 0 stands.
  const height = props.height ?? width * 0.165;
  // An invalid `Date` becomes `undefined` here. `Number(null)` is 0, so null passes through and is
  // turned away by the type checks below.
  const dueDate = Number.isNaN(Number(props.dueDate)) ? undefined : props.dueDate;
  // `!!` keeps an empty string from becoming a bare child of a view, which React Native does not
  // allow outside a text.
  return (
    // Callers pass 0 until they have measured; the caption must not fold into a column meanwhile.
    <Layout w={width || undefined} style={styles.frame}>
      <Image source={imageUrl} width={width} height={height * aspectRatio} hideLoading />
      {(!!text || !!dueDate) && (
        <Layout style={[styles.caption, descWrapperStyle]}>
          {!!text && (
            <Text bold fontSize={12} style={[brokenByPhrase, { flexShrink: 1 }]}>
              {text}
            </Text>
          )}
          {typeof dueDate === "number" && (
            <CountDownTimer
              endTime={dueDate}
              displayFormat={displayFormat}
              prefixProps={{ text: "あと" }}
              width={108}
              px={8}
            />
          )}
          {dueDate instanceof Date && <CountDownDate endDate={dueDate} />}
        </Layout>
      )}
    </Layout>
  );
}

/**
 * The hidden overflow clips the picture to the frame's rounded corners.
 */
const styles = StyleSheet.create({
  frame: { overflow: "hidden", borderWidth: 1, borderRadius: 4, borderColor: theme.colors.border.secondary },
  caption: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    paddingVertical: 4,
    paddingHorizontal: 6,
  },
});
