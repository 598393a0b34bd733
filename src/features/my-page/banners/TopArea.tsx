/*
 * Fills the place at the head of the page with a single sale banner or prompt, or with nothing.
 * `topBannerOf` picks the name from the member's facts. The two prompts are rendered as they are,
 * while a sale goes through `saleOf`, which pairs its picture with the place a press leads to.
 */
import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { type Destination, useOpenRoute } from "~/core/navigation/useOpenRoute";
import {
  HighIncomeHighMatchSaleBanner,
  SecondWelcomeSaleBanner,
  SpecialSaleBanner,
  WelcomeBackSaleBanner,
  WelcomeSaleBanner,
} from "~/features/plans-and-tickets/sales/planSaleBanners";
import {
  ExtraTicketSaleBanner,
  SecondWelcomeTicketSaleBanner,
} from "~/features/plans-and-tickets/sales/ticketSaleBanners";
import type { Campaigns } from "~/member/campaigns/campaigns";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import { useToPaidPlanScreen } from "~/member/status/useToPaidPlanScreen";
import { Touchable } from "~/ui/press/Touchable";
import { SaleBanner } from "~/ui/sale-banner/SaleBanner";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { ProfileBoostBanner, RequestJobCertificationBanner } from "../status/prompts";
import { type TopBanner, topBannerOf } from "./topBanner";

/** At most one sale or prompt. */
export function TopArea() {
  // Holds the current user and the campaigns together, so the same object feeds both the choice of
  // the banner and, as `offers`, its picture.
  const member = useCompositedCurrentUser();
  const open = useOpenRoute();
  const { directToPaidPlatinumPlan } = useToPaidPlanScreen();
  // The window less the padding on both sides. The heights of some banners are worked out from it,
  // so it is read on each render and follows a rotation.
  const width = useWindowDimensions().width - 2 * SCREEN_PADDING_PX;
  const { currentUser } = member;
  // Stands after all the hooks, since React needs them called in the same order on every render.
  if (!currentUser) return null;

  // These two facts come from the user record and not from the top level of `member`. They follow
  // the spread, so they win over anything of the same name in it.
  const banner = topBannerOf({
    ...member,
    isInvitedByAmbassador: !!currentUser.userComputed?.isInvitedByAmbassador,
    selfIntroduction: currentUser.latestSelfIntroduction?.selfIntroduction,
  });
  if (!banner) return null;
  // These two returns also narrow the type of `banner` to `Sale`, which `saleOf` requires.
  if (banner === "profileBoost") return <ProfileBoostBanner />;
  if (banner === "jobCertification") return <RequestJobCertificationBanner />;

  const { destination, picture } = saleOf(banner, member, width);
  // The key makes React mount a new banner when one sale gives way to another, so no state of the
  // old picture is carried over.
  return (
    <Touchable
      key={banner}
      onPress={() => (destination === "toPlatinum" ? directToPaidPlatinumPlan() : open(destination))}
    >
      {picture}
    </Touchable>
  );
}

/**
 * Derived from the chain, so a sale added there is missing from the switch below until it gets a
 * case, and strict type checking reports it.
 */
type Sale = Exclude<TopBanner, "profileBoost" | "jobCertification">;

/**
 * `toPlatinum` is not a route: the press handler sends it to `directToPaidPlatinumPlan` instead of
 * `open`.
 */
type SaleView = { destination: Destination | "toPlatinum"; picture: ReactNode };

function saleOf(sale: Sale, offers: Campaigns, width: number): SaleView {
  const caption = (offer: { textForBanner: string; dueDate: number }) => ({
    width,
    text: offer.textForBanner,
    dueDate: offer.dueDate,
  });
  // For banners whose image address comes with the offer. With a width of 350, a ratio of 6 / 35
  // gives a height of 60, and 0.24 gives 84.
  const withPicture = (offer: Parameters<typeof caption>[0] & { bannerImageUrl: string }, heightPerWidth: number) => ({
    ...caption(offer),
    imageUrl: offer.bannerImageUrl,
    height: width * heightPerWidth,
  });

  switch (sale) {
    case "trialGold":
      return {
        destination: "TrialGoldDetail",
        picture: <SaleBanner {...withPicture(offers.trialGold, 6 / 35)} displayFormat="DHMS" />,
      };
    case "webUpgradeSale": {
      // The offer's name differs from the sale's here, so it cannot be looked up as
      // `offers[sale]`. In the picture `dueDate` stands after the spread, so that the Date
      // replaces the number from `caption`.
      const offer = offers.webSubscriptionUpgradeSale;
      return {
        destination: "MyPlan",
        picture: <SaleBanner {...withPicture(offer, 0.24)} dueDate={new Date(offer.dueDate)} />,
      };
    }
    case "trialTicketSale":
      return { destination: "PaidTicket", picture: <SaleBanner {...withPicture(offers.trialTicketSale, 0.24)} /> };
    // Both names are also keys of `offers`, so one lookup serves the two cases.
    case "subscriptionSpecialSale":
    case "subSubscriptionSpecialSale":
      return { destination: "toPlatinum", picture: <SpecialSaleBanner width={width} sale={offers[sale]} /> };
    case "welcomeSale":
      return { destination: "toPlatinum", picture: <WelcomeSaleBanner {...caption(offers[sale])} /> };
    case "secondWelcomeSale":
      return { destination: "toPlatinum", picture: <SecondWelcomeSaleBanner {...caption(offers[sale])} /> };
    case "welcomeBackSale":
    case "secondWelcomeBackSale":
      return {
        destination: "toPlatinum",
        picture: <WelcomeBackSaleBanner {...caption(offers[sale])} bannerImageUrl={offers[sale].bannerImageUrl} />,
      };
    case "highIncomeHighMatchSale":
      return { destination: "toPlatinum", picture: <HighIncomeHighMatchSaleBanner {...caption(offers[sale])} /> };
    // The two ticket banners below are given no offer, just the width.
    case "secondWelcomeTicketSale":
      return { destination: "PaidTicket", picture: <SecondWelcomeTicketSaleBanner width={width} /> };
    case "extraTicketSale":
      return { destination: "PaidTicket", picture: <ExtraTicketSaleBanner width={width} /> };
  }
}
