/*
 * Feeds the news list: it loads pages, merges in the first page at each look and decides where a
 * pressed item leads. `afterLastNews` tells the general paged list how to read this query's
 * answers and how to ask for the next page.
 */
import { useNavigation } from "@react-navigation/native";
import { NormalNewsDocument, type NormalNewsQuery } from "~/api/generated";
import type { News } from "~/api/records";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { isWebAddress, openURL } from "~/core/links/openURL";
import type { Paging } from "~/core/pagedList/paging";
import { usePagedList } from "~/core/pagedList/usePagedList";
import { useAppLoading } from "~/ui/waiting/loading";

/** No answer marks the end of the news: an empty page does. */
const afterLastNews: Paging<NormalNewsQuery, News> = {
  itemsOf: (answer) => answer.normalNews ?? [],
  withItems: (answer, normalNews) => ({ ...answer, normalNews }),
  // The id of the last held item is the cursor, so after items 9, 8 and 7 the next request carries
  // 7. With nothing held there is no cursor and the result is undefined.
  inputAfter(held) {
    const last = held.normalNews?.at(-1);
    return last && { cursor: last.id };
  },
};

export function useNewsListScreen() {
  const navigation = useNavigation();
  const list = usePagedList({
    query: NormalNewsDocument,
    input: {},
    paging: afterLastNews,
    fetchPolicy: "network-only",
  });
  useAppLoading(!list.items && !list.failed);

  useOnEachLook(() => void list.mergeFirstPage());

  // Only an address that is not a web address is opened directly. The detail screen gets the
  // record along with its id, so it can draw at once.
  function open(news: News) {
    if (news.url && !isWebAddress(news.url)) void openURL(news.url);
    else navigation.navigate("NewsDetail", { newsId: news.id, news });
  }

  // Items without a creation date are hidden only here; the cursor is still taken from the
  // unfiltered answer, so a hidden last item does not upset the paging.
  return {
    rows: list.items?.filter(({ createdAt }) => createdAt),
    failed: list.failed,
    retry: list.refresh,
    fetchMore: list.fetchMore,
    loadingFetchMore: list.loadingFetchMore,
    retryPage: list.retryPage,
    open,
  };
}
