/*
 * Draws the signs of waiting: a plain spinner, one centred in the space it fills, and an overlay
 * with a boxed spinner. All rest on one labelled indicator, so a screen reader gets the same words
 * from each. The global overlay follows the shared loading state and draws nothing while that is
 * false.
 */
import { ActivityIndicator, type ActivityIndicatorProps, type ViewProps } from "react-native";
import { Container, Layout } from "../layout/Layout";
import { theme, UNSEEN_GROUND } from "../theme/colors";
import { useLoading } from "./loading";

const centred = { alignItems: "center", justifyContent: "center" } as const;

/**
 * The props come after the label, so a caller can replace it.
 */
function Spinner(props: ActivityIndicatorProps) {
  return <ActivityIndicator accessibilityLabel="読み込み中" {...props} />;
}

export function Loading({ size = "large", style }: { size?: "small" | "large"; style?: ViewProps["style"] }) {
  return (
    <Layout style={style}>
      <Spinner size={size} color={theme.colors.gray} />
    </Layout>
  );
}

export function LoadingFullScreen() {
  return (
    <Layout flex={1} {...centred}>
      <Loading />
    </Layout>
  );
}

/** Covers its parent and takes every touch aimed at it. */
export function LoadingOverLay({
  overlayColor,
  indicatorBoxColor,
  testID = "LoadingOverLay",
}: {
  overlayColor?: string;
  /**
   * The default appends an alpha of CC, 80% opaque, which works only while `base` is a six-digit
   * hex colour.
   */
  indicatorBoxColor?: string;
  testID?: string;
}) {
  return (
    <Container
      testID={testID}
      position="absolute"
      top={0}
      left={0}
      {...centred}
      backgroundColor={overlayColor || UNSEEN_GROUND}
      style={{ zIndex: 50000 }}
    >
      <Layout
        w={80}
        h={80}
        borderRadius={8}
        {...centred}
        backgroundColor={indicatorBoxColor || `${theme.colors.base}CC`}
      >
        <Spinner size="large" color={theme.colors.darkGray} />
      </Layout>
    </Container>
  );
}

export function GlobalLoadingOverLay() {
  return useLoading().loading ? <LoadingOverLay /> : null;
}
