/*
 * Gathers what the banner row needs and handles what happens when a tile is seen or pressed. Two
 * polled queries, the current user and the flash campaign go into `bannerRow`, which returns the
 * entries. Those entries come back through `press` and `countImpression`, which report
 * advertisements and carry out the action stored in the entry.
 */
import { useAdvertisementsQuery, useBannerQuery } from "~/api/generated";
import { openURL } from "~/core/links/openURL";
import { useOpenRoute } from "~/core/navigation/useOpenRoute";
import { useFlashReferralCampaign } from "~/features/campaigns/referral/useFlashReferralCampaign";
import { useHandleLineLink } from "~/features/plans-and-tickets/free-tickets/useHandleLineLink";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useToPaidPlanScreen } from "~/member/status/useToPaidPlanScreen";
import { bannerRow, type RowEntry } from "./bannerRow";

/**
 * In milliseconds, so both lists are read again every five minutes.
 */
const polled = { pollInterval: 300_000 };

export function useBanners() {
  const member = useCurrentUser();
  const { currentUser } = member;
  const banners = useBannerQuery(polled);
  const advertisements = useAdvertisementsQuery(polled);
  const isFlashCampaignOn = useFlashReferralCampaign();
  const open = useOpenRoute();
  const { sendEvent } = useUserEvent();
  const { handleLineLink } = useHandleLineLink();
  const { directToPaidPlatinumPlan } = useToPaidPlanScreen();

  // Not `loading`, or the row would vanish during every later reading.
  const isAwaited = [banners, advertisements].some(({ data, error }) => !data && !error);
  // A failed query costs only its own part of the row. Failed banners are passed as undefined,
  // which also keeps out the added referral banner, while an answer without a list becomes an
  // empty one and still allows it.
  const entries = bannerRow(
    banners.error ? undefined : (banners.data?.banner ?? []),
    (!advertisements.error && advertisements.data?.advertisements) || [],
    {
      ...member,
      uuid: currentUser?.uuid ?? "",
      identificationStatus: currentUser?.identificationStatus,
      isFlashCampaignOn,
      isWelcomeCampaignOn: !!currentUser?.isWelcomeReferralCampaignActive,
      hasTopMemberBonus: !!currentUser?.isTopVelmoriaAmbassadorReferralBonusActive,
    },
  );

  function count(event: UserEvent, { advertisement }: RowEntry, position: number) {
    // Banners from the server end here, so only advertisements are reported.
    if (!advertisement) return;
    const { id: advertisementId, name: advertisementName } = advertisement;
    sendEvent(event, { surface: "my_page_banner", advertisementId, advertisementName, position });
  }

  // Everything opens in the press itself: after a wait, the browser blocks the window.
  function press(entry: RowEntry, position: number) {
    const { action } = entry;
    // Counted before the action, since the action may lead away from the page.
    count(UserEvent.OnPressAdvertisementBanner, entry, position);
    // The two strings are handled first, as `in` below would throw on them.
    if (action === "linkLine") return void handleLineLink();
    if (action === "toPlatinum") return directToPaidPlatinumPlan();
    if ("route" in action) return open(action.route);
    if (action.event) sendEvent(action.event);
    openURL(action.url).catch(() => {}); // A link that the system cannot open is left alone.
  }

  return {
    /** Nothing until there is an answer to both questions. */
    entries: isAwaited ? undefined : entries,
    press,
    countImpression: (entry: RowEntry, position: number) =>
      count(UserEvent.OnImpressionAdvertisementBanner, entry, position),
  };
}
