/*
 * Checks the order in which nextNotice lets notices through, and what decodeBonusRecord makes of
 * stored values it cannot use.
 */
import { decodeBonusRecord } from "./bonusRecord";
import { nextNotice, noFacts, type PickupFacts, type PickupNotice } from "./pickupNotices";

/**
 * Makes every notice due at once, so that only their order decides. The raised notices are listed
 * in the opposite order to the one expected, which shows that their place in this array does not
 * count.
 */
const everything: PickupFacts = {
  ...noFacts,
  needsTutorial: true,
  isInVelmoriaTicketChance: true,
  bonusRule: "AfterStart",
  isFreeSuperLike: true,
  canShowFreeSuperLikeToday: true,
  isIncomeConfirmed: true,
  isJobCertified: true,
  raised: ["RequestJobCertification", "RequestIdentify"],
  hasUnagreedDocument: true,
  hasUnagreedPrivacyPolicy: true,
  isExtensionOffered: true,
};

test("each notice gives way to the next once it is settled", () => {
  const turns: [PickupNotice, Partial<PickupFacts>][] = [
    ["PickupTutorialModal", { needsTutorial: false }],
    ["PickupBonusModal", { bonusShownToday: true }],
    ["FreeSuperLikeModal", { canShowFreeSuperLikeToday: false }],
    ["IncomeCertificationCompletedModal", { incomeNoticeShown: true }],
    ["JobCertificationCompletedModal", { jobNoticeShown: true }],
    ["RequestIdentify", { raised: ["RequestJobCertification"] }],
    ["RequestJobCertification", { raised: [] }],
    ["LegalDocumentAgreementModal", { hasUnagreedDocument: false }],
    ["PrivacyPolicyAgreementModal", { hasUnagreedPrivacyPolicy: false }],
    ["ContinuousPickupModal", { isExtensionOffered: false }],
    ["ActionNews", {}],
  ];
  // The changes add up: each turn is checked first and settled afterwards, so the bonus is
  // expected with only the tutorial settled.
  let facts = everything;
  for (const [notice, settling] of turns) {
    expect(nextNotice(facts)).toBe(notice);
    facts = { ...facts, ...settling };
  }
});

// The tutorial is still due here, so the result is undefined and not the bonus that comes next.
test("a tutorial that was shown but not completed holds everything back", () => {
  expect(nextNotice(everything, ["PickupTutorialModal"])).toBeUndefined();
});

// Undefined becomes the text "undefined", which does not parse, while "null" and "[1]" do parse
// but are no records.
test.each([
  { stored: '{"AfterStart":"2026-06-01T00:00:00.000Z"}', record: { AfterStart: "2026-06-01T00:00:00.000Z" } },
  { stored: undefined, record: {} },
  { stored: "{", record: {} },
  { stored: "null", record: {} },
  { stored: "[1]", record: {} },
])("the stored bonus record $stored", ({ stored, record }) => {
  expect(decodeBonusRecord(stored)).toEqual(record);
});
