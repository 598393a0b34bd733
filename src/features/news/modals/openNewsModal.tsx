/*
 * Opens the modal of a news and picks the content that fits its card. The caller hands in the two
 * actions: the identity check takes over the primary button of a rescreening news, and
 * `onFinalize` goes to the modal host with the modal's properties. The news handler finishes the
 * news there, and until then no further news leaves the queue.
 */
import type { ActionNews } from "~/api/records";
import { openModal } from "~/ui/overlays/modal/modalHost";
import type { NewsCard } from "./modalForNews";
import { FullImageModalContent, ImageOnlyNewsModalContent } from "./pictureCards";
import { RankChangeModalContent } from "./RankChangeModalContent";
import { FlashSaleNewsModalContent, FlexibleNewsModalContent } from "./textCards";

type Actions = { toIdentityCheck(): void; onFinalize(): void };

/**
 * There is no default case: a card newly added to `NewsCard` needs its own case, or nothing is
 * returned for it.
 */
function contentOf(news: ActionNews, modal: NewsCard, { toIdentityCheck }: Actions) {
  switch (modal.card) {
    case "rankChange":
      return <RankChangeModalContent newsKind={modal.kind} />;
    case "flashSale":
      return <FlashSaleNewsModalContent news={news} endTime={modal.endTime} />;
    case "flexible":
      return <FlexibleNewsModalContent news={news} />;
    case "rescreening":
      return <FlexibleNewsModalContent news={news} onPressPrimaryButton={toIdentityCheck} />;
    case "imageOnly":
      return <ImageOnlyNewsModalContent news={news} picture={modal.picture} />;
    case "fullImage":
      return <FullImageModalContent news={news} picture={modal.picture} />;
  }
}

/** Neither the backdrop nor the back button closes a news: only its own controls do. */
export function openNewsModal(news: ActionNews, modal: NewsCard, actions: Actions) {
  openModal({
    id: news.kind,
    isForWholeApp: true,
    renderContent: () => contentOf(news, modal, actions),
    modalProps: { onFinalize: actions.onFinalize },
  });
}
