import { WebView } from "react-native-webview";

/** A web page that fills its parent. `title` names it for screen readers. */
export function WebPage({ uri, title }: { uri: string; title: string }) {
  return <WebView source={{ uri }} accessibilityLabel={title} style={{ flex: 1 }} />;
}
