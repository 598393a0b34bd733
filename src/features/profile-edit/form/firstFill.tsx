import type { CurrentUser } from "~/api/records";
import { TicketBonusIcon } from "../rows/TicketBonusIcon";

type GrantedBonuses = NonNullable<NonNullable<CurrentUser["onboardingBonusTicketStatus"]>["profile"]>;
export type BonusItem = Exclude<keyof GrantedBonuses, "__typename">;

export type FormOwner = { currentUser: CurrentUser; isFromRegistration?: boolean };

/** The "+1" of an item whose ticket is still to be earned. An applicant is offered none. */
export function firstFillBadge({ currentUser, isFromRegistration }: FormOwner, item: BonusItem) {
  const isGranted = currentUser.onboardingBonusTicketStatus?.profile?.[item];
  return isFromRegistration || isGranted ? undefined : <TicketBonusIcon value={1} />;
}
