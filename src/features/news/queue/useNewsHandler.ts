import { useApolloClient, useReactiveVar } from "@apollo/client";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { CurrentUserOffersDocument, type CurrentUserOffersQuery } from "~/api/generated";
import type { ActionNews } from "~/api/records";
import { sleepByPromise } from "~/core/sleep";
import { campaignsOf } from "~/member/campaigns/campaigns";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import type { Client } from "~/member/current/serverReads";
import { identityCheckRoute } from "~/member/model/identityCheckRoute";
import { isScreenCoveredNow, useIsScreenCovered } from "~/ui/overlays/screenCovered";
import { measurePicture } from "../modals/measurePicture";
import { modalForNews, type NewsModal } from "../modals/modalForNews";
import { openNewsModal } from "../modals/openNewsModal";
import {
  clearTargetNews,
  finishNews,
  isTarget,
  markTargetAsScreen,
  newsQueueVar,
  popNews,
  putBackNews,
} from "./newsQueue";

const PAUSE_BEFORE_NEWS_MS = 100;

/** From the cache: a hook learns of a fresh answer a moment later than the queue of the news that came with it. */
function heldCampaigns(client: Client) {
  return campaignsOf(
    client.readQuery<CurrentUserOffersQuery>({ query: CurrentUserOffersDocument })?.currentUserOffers ?? {},
  );
}

/**
 * Shows the queued news over the calling screen, one at a time and only while that screen is in front.
 * Call `handleNextNews` in an effect after every draw: the screen is drawn again whenever a news could be shown.
 */
export function useNewsHandler() {
  const navigation = useNavigation();
  const client = useApolloClient();
  const { isOffersLoaded, featureFlags, hasCheckedConsents } = useCompositedCurrentUser();
  const { queue, target } = useReactiveVar(newsQueueVar);
  const isCovered = useIsScreenCovered();
  const isFocused = useIsFocused();
  const due = isFocused && isOffersLoaded && hasCheckedConsents && !isCovered && !target ? queue[0] : undefined;

  const isStageFree = () => navigation.isFocused() && !isScreenCoveredNow();

  async function present(news: ActionNews, modal: NewsModal) {
    await sleepByPromise(PAUSE_BEFORE_NEWS_MS);
    const ready = modal.card === "unmeasuredImage" ? await measurePicture(modal.uri) : modal;
    if (!isTarget(news)) return; // The member has left.
    if (!ready) return finishNews(news);
    if (!isStageFree()) return putBackNews(news);

    if (ready.card === "identityPassedScreen") {
      markTargetAsScreen();
      return navigation.navigate("IdentifyPassedModal");
    }
    openNewsModal(news, ready, {
      toIdentityCheck: () => navigation.navigate(identityCheckRoute(featureFlags)),
      onFinalize: () => finishNews(news),
    });
  }

  function handleNextNews() {
    const news = due && isStageFree() ? popNews() : undefined;
    if (!news) return undefined;

    const modal = modalForNews(news, heldCampaigns(client), featureFlags);
    if (modal) void present(news, modal);
    else finishNews(news);
    return news;
  }

  return { handleNextNews, finishCurrentNewsHandle: clearTargetNews };
}
