/*
 * Draws the banners of the two ticket sales from the current member's offers, at a height derived
 * from the given width. CountdownBanner serves the sales that use a stored picture, while a
 * running campaign brings its own picture, text and due date.
 */
import { storedPicture } from "~/core/settings/webAddresses";
import { useCurrentUserOffers } from "~/member/campaigns/useCurrentUserOffers";
import { SaleBanner } from "~/ui/sale-banner/SaleBanner";

type CountdownProps = { width: number; picture: string; sale: { textForBanner: string; dueDate: number } };

function CountdownBanner({ width, picture, sale }: CountdownProps) {
  return (
    <SaleBanner
      width={width}
      height={0.24 * width}
      imageUrl={storedPicture(picture)}
      text={sale.textForBanner}
      dueDate={sale.dueDate}
    />
  );
}

export function SecondWelcomeTicketSaleBanner({ width }: { width: number }) {
  const { secondWelcomeTicketSale } = useCurrentUserOffers();
  return <CountdownBanner width={width} picture="second-welcome-ticket-sale.jpg" sale={secondWelcomeTicketSale} />;
}

/** The operator's campaign while that runs, else the sale that follows a subscription. */
export function ExtraTicketSaleBanner({ width }: { width: number }) {
  const { extraTicketSale, extraTicketSaleOnSubscription } = useCurrentUserOffers();
  const { isCampaignAvailable, bannerImageUrl, campaignTextForBanner, campaignDueDate } = extraTicketSale;

  if (!isCampaignAvailable) {
    return <CountdownBanner width={width} picture="extra-ticket-sale.jpg" sale={extraTicketSaleOnSubscription} />;
  }
  // Campaign pictures have another shape: a width of 350 gives a height of 59, where
  // CountdownBanner would give 84. The due date is tested first because `new Date(null)` would be
  // the start of 1970.
  return (
    <SaleBanner
      width={width}
      height={(width * 59) / 350}
      imageUrl={bannerImageUrl}
      text={campaignTextForBanner}
      dueDate={campaignDueDate ? new Date(campaignDueDate) : undefined}
    />
  );
}
