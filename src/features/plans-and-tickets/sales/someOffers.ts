// For tests only.
import { type Campaigns, noCampaigns } from "~/member/campaigns/campaigns";

export type SomeOffers = { [Name in keyof Campaigns]?: Partial<Campaigns[Name]> };

/** Everything that is not given is closed. */
export const someOffers = (given: SomeOffers) =>
  Object.fromEntries(
    Object.entries(noCampaigns).map(([name, closed]) => [name, { ...closed, ...given[name as keyof Campaigns] }]),
  ) as Campaigns;
