/*
 * Dresses the shared sale banner for each offer. The variants differ in where the picture comes
 * from: a stored file, the member's current offers, or an address handed in by the caller. Two of
 * them derive their height from the width to suit their picture's proportions, and the others
 * leave it to the shared banner.
 */
import { storedPicture } from "~/core/settings/webAddresses";
import { useCurrentUserOffers } from "~/member/campaigns/useCurrentUserOffers";
import { SaleBanner, type SaleBannerProps } from "~/ui/sale-banner/SaleBanner";

type Props = Pick<SaleBannerProps, "width" | "text" | "dueDate">;

/** What a first subscription brings. */
export function PaidPlanBenefitBanner({ width }: { width: number }) {
  return <SaleBanner width={width} height={(width * 41) / 256} imageUrl={storedPicture("paid-plan-benefit.jpg")} />;
}

/** The same for Gold and for Platinum. */
export function WelcomeSaleBanner(props: Props) {
  // Read from the offers here, so callers pass no picture.
  const { welcomeSale } = useCurrentUserOffers();
  return <SaleBanner {...props} imageUrl={welcomeSale.bannerImageUrl} />;
}

export function SecondWelcomeSaleBanner(props: Props) {
  return <SaleBanner {...props} imageUrl={storedPicture("second-welcome-sale.jpg")} />;
}

/**
 * The address is taken out of the props, so the caller chooses the picture.
 */
export function WelcomeBackSaleBanner({ bannerImageUrl, ...props }: Props & { bannerImageUrl: string }) {
  return <SaleBanner {...props} imageUrl={bannerImageUrl} />;
}

export function HighIncomeHighMatchSaleBanner(props: Props) {
  return <SaleBanner {...props} imageUrl={storedPicture("high-income-high-match-sale.jpg")} />;
}

type SpecialSale = { textForBanner: string; dueDate: number; bannerImageUrl: string };

/** For either of the two special sales, which write their end out instead of counting down. */
export function SpecialSaleBanner({ width, sale }: { width: number; sale: SpecialSale }) {
  // A width of 2917 gives a height of 500. The end arrives as a number and is turned into a `Date`
  // for the banner.
  return (
    <SaleBanner
      width={width}
      height={(width * 500) / 2917}
      imageUrl={sale.bannerImageUrl}
      text={sale.textForBanner}
      dueDate={new Date(sale.dueDate)}
    />
  );
}
