// The modals that come over the pickup by themselves, in their order.
import type { BonusPickupRuleEnum } from "~/api/generated";

/** What the member's swipes call for. Each stays until its modal was shown. */
export type RaisedNotice = "RequestIdentify" | "RequestJobCertification";

export const noFacts = {
  needsTutorial: false,
  isInVelmoriaTicketChance: false,
  bonusRule: "None" as BonusPickupRuleEnum,
  bonusShownToday: false,
  isFreeSuperLike: false,
  canShowFreeSuperLikeToday: false,
  isIncomeConfirmed: false,
  incomeNoticeShown: false,
  isJobCertified: false,
  jobNoticeShown: false,
  raised: [] as readonly RaisedNotice[],
  hasUnagreedDocument: false,
  hasUnagreedPrivacyPolicy: false,
  isExtensionOffered: false,
};

export type PickupFacts = typeof noFacts;

type Entry = { id: string; isDue(facts: PickupFacts): boolean; oncePerOpening?: true };

const PICKUP_NOTICES = [
  { id: "PickupTutorialModal", isDue: (f) => f.needsTutorial, oncePerOpening: true },
  { id: "PickupBonusModal", isDue: (f) => f.isInVelmoriaTicketChance && f.bonusRule !== "None" && !f.bonusShownToday },
  { id: "FreeSuperLikeModal", isDue: (f) => f.isFreeSuperLike && f.canShowFreeSuperLikeToday },
  { id: "IncomeCertificationCompletedModal", isDue: (f) => f.isIncomeConfirmed && !f.incomeNoticeShown },
  { id: "JobCertificationCompletedModal", isDue: (f) => f.isJobCertified && !f.jobNoticeShown },
  { id: "RequestIdentify", isDue: (f) => f.raised.includes("RequestIdentify") },
  { id: "RequestJobCertification", isDue: (f) => f.raised.includes("RequestJobCertification") },
  { id: "LegalDocumentAgreementModal", isDue: (f) => f.hasUnagreedDocument },
  { id: "PrivacyPolicyAgreementModal", isDue: (f) => f.hasUnagreedPrivacyPolicy },
  { id: "ContinuousPickupModal", isDue: (f) => f.isExtensionOffered },
  { id: "ActionNews", isDue: () => true },
] as const satisfies Entry[];

export type PickupNotice = (typeof PICKUP_NOTICES)[number]["id"];

/** `opened` have been shown on this screen. The tutorial stays due until it is completed, and holds back the rest. */
export function nextNotice(facts: PickupFacts, opened: readonly PickupNotice[] = []) {
  const first = PICKUP_NOTICES.find((notice) => notice.isDue(facts));
  return first && "oncePerOpening" in first && opened.includes(first.id) ? undefined : first?.id;
}
