/*
 * Shows one news item, either as a web page or as a heading with a Markdown body. The hook
 * delivers the record and the state of its request, and the early returns sort out the cases in
 * order: waiting, failed, absent, web page, text.
 */
import { ScrollView } from "react-native";
import { isWebAddress } from "~/core/links/openURL";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { WebViewTemplate } from "~/ui/layout/WebViewTemplate";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { MarkdownBody } from "./MarkdownBody";
import { NewsHeading } from "./NewsHeading";
import { NoNews } from "./NoNews";
import { useNewsDetailScreen } from "./useNewsDetailScreen";

export function NewsDetailScreen() {
  const { news, loading, failed, retry } = useNewsDetailScreen();
  // Waits only while there is nothing to show, so a record at hand stays visible during a request.
  if (!news && loading) return <LoadingFullScreen />;
  if (!news) return failed ? <ErrorRetryView onRetry={retry} /> : <NoNews />;
  // An address that is no web address falls through to the body. `||` also replaces an empty
  // title.
  if (news.url && isWebAddress(news.url)) return <WebViewTemplate uri={news.url} title={news.title || "お知らせ"} />;
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Layout px={SCREEN_PADDING_PX} py={12}>
        <Layout pb={16}>
          <NewsHeading news={news} />
        </Layout>
        <Divider />
        <Layout pt={6} pb={160}>
          <MarkdownBody text={news.body ?? ""} />
        </Layout>
      </Layout>
    </ScrollView>
  );
}
