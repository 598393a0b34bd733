import { Linking } from "react-native";
import { WebView } from "react-native-webview";
import { useWebPageRule, type WebPageProps } from "./webPageRule";

/** A web page that fills its parent. */
export function WebPage(props: WebPageProps & { hidesScrollIndicators?: boolean }) {
  const { uri, title, hidesScrollIndicators, onLoadEnd } = props;
  const { isShown, visit } = useWebPageRule(props);
  if (!isShown) return null;

  return (
    <WebView
      source={{ uri }}
      accessibilityLabel={title}
      // What is not on this list, the package hands to the system without asking us.
      originWhitelist={["*"]}
      // A second window would be outside our rule too.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => visit(targetUrl) && openInBrowser(targetUrl)}
      onShouldStartLoadWithRequest={({ url }) => visit(url)}
      // Android takes an answer that needs more than 250 ms for a yes.
      onNavigationStateChange={({ url }) => visit(url)}
      onLoadEnd={() => onLoadEnd?.()}
      // Without a listener the package logs the address, which can be a member's key to a session.
      onError={() => {}}
      allowsInlineMediaPlayback
      showsVerticalScrollIndicator={!hidesScrollIndicators}
      showsHorizontalScrollIndicator={!hidesScrollIndicators}
      style={{ flex: 1 }}
    />
  );
}

const openInBrowser = (address: string) => Linking.openURL(address).catch(() => {});
