// Each profile item earns one ticket, the first time that a member fills it in.
import { isDeepStrictEqual } from "node:util";
import { isAdmitted } from "../joining/accounts";
import type { Member } from "../members/member";
import { bonusValueOf, filledBonusItems, ownEntryOf, screenedItems } from "../members/profileItems";
import { grantTickets } from "../tickets";
import type { World } from "../world";
import { ownSelfIntroductionText } from "./screenedTexts";

/** The profile with the member's own texts in it, whether they have passed or not. */
const asWritten = (member: Member): Member["profile"] => ({
  ...member.profile,
  ...Object.fromEntries(screenedItems.map((item) => [item.field, ownEntryOf(member, item).values])),
  selfIntroduction: ownSelfIntroductionText(member),
});

const grantedFlagsOf = (member: Member) => member.onboardingBonusTicketStatus.profile as Record<string, unknown>;

/** Makes a change to the profile and gives the number of tickets that it earned. An applicant earns none. */
export function rewardingFirstFills(world: World, member: Member, change: () => void) {
  const before = asWritten(member);
  change();
  if (!isAdmitted(member)) return 0;

  const after = asWritten(member);
  const granted = grantedFlagsOf(member);
  const earning = filledBonusItems(after).filter(
    (item) => !granted[item] && !isDeepStrictEqual(bonusValueOf(before, item), bonusValueOf(after, item)),
  );
  for (const item of earning) granted[item] = true;
  if (earning.length > 0) grantTickets(world, member, earning.length, "プロフィール入力ボーナス");
  return earning.length;
}

/** What was filled in for the application is not offered a ticket afterwards. */
export function settleFirstFills(member: Member) {
  for (const item of filledBonusItems(asWritten(member))) grantedFlagsOf(member)[item] = true;
}
