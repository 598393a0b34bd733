/*
 * Checks as a table which card a news gets. Each row lays a partial news, the campaigns on offer
 * and the picture flag over defaults in which the news is plain and no sale is open, so a row
 * names just what matters to it. The outcome is either some fields of the card or nothing, for a
 * news that is dropped.
 */
import type { ActionNews } from "~/api/records";
import { type Campaigns, noCampaigns } from "~/member/campaigns/campaigns";
import { modalForNews } from "./modalForNews";

/**
 * The ratio has to be here: the row that passes the address alone expects the news to be dropped.
 */
const picture = { imageUrl: "https://pictures.example/a.jpg", imageHeightAspectRatio: 2 };
/**
 * `more` is spread last, so it beats the due date of 7; the differing dates tell which sale a card
 * was taken from.
 */
const open = (name: keyof Campaigns, more?: object) => ({
  [name]: { ...noCampaigns[name], isAvailable: true, dueDate: 7, ...more },
});
/**
 * Due at 5, so with the second sale (due at 7) also open, an `endTime` of 5 proves that the gold
 * offer goes first.
 */
const gold = open("welcomeSale", { isAvailableForGold: true, dueDate: 5 });

type Case = { news: Partial<ActionNews>; sales?: object; prefersPicture?: boolean; shows: object | undefined };

test.each<Case>([
  { news: { kind: "RankUpToTwo", title: "old" }, shows: undefined },
  { news: { kind: "RankDownTo5", ...picture }, shows: { card: "rankChange" } },
  { news: { kind: "FromTheFuture", type: "ActionFlexible" }, shows: { card: "flexible" } },
  { news: { type: "ActionFlexible", ...picture }, shows: { card: "imageOnly" } },
  { news: { type: "ActionFlexible", ...picture, body: "text" }, shows: { card: "flexible" } },
  { news: { imageUrl: picture.imageUrl }, shows: undefined },
  {
    news: { kind: "WelcomeReferralCampaignModal", title: "hidden" },
    shows: { card: "imageOnly", picture: { ratio: 4 / 3 } },
  },
  { news: { kind: "FullImageModal", type: "ActionFlexible" }, shows: undefined },
  { news: { kind: "WelcomeSale", type: "ActionFlexible", ...picture }, shows: undefined },
  {
    news: { kind: "WelcomeSale", ...picture },
    sales: { ...gold, ...open("secondWelcomeSale") },
    shows: { card: "flashSale", endTime: 5 },
  },
  { news: { kind: "WelcomeSale" }, sales: open("secondWelcomeSale"), prefersPicture: true, shows: { endTime: 7 } },
  { news: { kind: "WelcomeSale", ...picture }, sales: gold, prefersPicture: true, shows: { card: "imageOnly" } },
  { news: { kind: "PlatinumWelcomeSale" }, sales: gold, shows: undefined },
  {
    news: { kind: "TrialTicketSale", ...picture },
    sales: open("trialTicketSale"),
    prefersPicture: true,
    shows: { card: "flashSale" },
  },
  {
    news: { kind: "SecondWelcomeTicketSaleBoost", ...picture },
    sales: open("secondWelcomeTicketSale"),
    shows: { card: "imageOnly" },
  },
  {
    news: { kind: "SecondWelcomeTicketSaleDiscount", title: "sale" },
    sales: open("secondWelcomeTicketSale"),
    shows: { card: "flexible" },
  },
])("$news shows $shows", ({ news, sales, prefersPicture, shows }) => {
  const modal = modalForNews(
    { id: 1, type: "Action", kind: "System", ...news },
    { ...noCampaigns, ...sales },
    { featureFlagWelcomeSaleImageOnlyModal: prefersPicture },
  );
  // `toMatchObject` compares just the fields a row lists, so `{ endTime: 7 }` passes whatever the
  // card is called.
  if (shows) expect(modal).toMatchObject(shows);
  else expect(modal).toBeUndefined();
});
