import { type ReactElement, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { WebView } from "react-native-webview";
import { askForCameraPermission } from "../pictures/Camera";
import { openOutside, useWebPageRule, type WebPageProps } from "./webPageRule";

type Props = WebPageProps & {
  hidesScrollIndicators?: boolean;
  /** Covers a page that could not be loaded. */
  renderError(reload: () => void): ReactElement;
};

/** A web page that fills its parent. */
export function WebPage(props: Props) {
  const { uri, title, isIdentityCheck, hidesScrollIndicators, onLoadEnd, renderError } = props;
  const { isShown, visit, arrive } = useWebPageRule(props);
  const view = useRef<WebView>(null);
  const [opening, setOpening] = useState(0);
  if (!isShown) return null;

  return (
    <WebView
      ref={view}
      key={opening}
      source={{ uri }}
      accessibilityLabel={title}
      // What is not on this list, the package hands to the system without asking us.
      originWhitelist={["*"]}
      // A second window would be outside our rule too.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => visit(targetUrl) && openOutside(targetUrl)}
      onShouldStartLoadWithRequest={({ url }) => visit(url)}
      // Android takes an answer that needs more than 250 ms for a yes, and never asks about a sent form.
      // A page that came in so does not stay: the view begins anew.
      onNavigationStateChange={({ url }) => arrive(url) || setOpening(opening + 1)}
      onLoadEnd={() => onLoadEnd?.()}
      // Without a listener the package logs the address, which can be a member's key to a session.
      onError={() => {}}
      renderError={() => <View style={styles.error}>{renderError(() => view.current?.reload())}</View>}
      // By this name it gets camera and microphone, which plugins/pageCamera.ts refuses to all other pages.
      nativeID={isIdentityCheck ? "identity-check" : undefined}
      allowsInlineMediaPlayback
      showsVerticalScrollIndicator={!hidesScrollIndicators}
      showsHorizontalScrollIndicator={!hidesScrollIndicators}
      style={{ flex: 1 }}
    />
  );
}

/** A page's file field opens nothing while the app may not use the camera. Goes on whatever the answer is. */
export const askForPageCamera = (): Promise<unknown> => askForCameraPermission().catch(() => {});

const styles = StyleSheet.create({ error: { ...StyleSheet.absoluteFill, backgroundColor: "#FFFFFF" } });
