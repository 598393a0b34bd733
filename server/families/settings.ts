/*
 * Manages consents, preferences, tutorials, suspension, blocking, reporting and the linking of a
 * LINE account. Most mutations change the calling member directly and answer true, with refusals
 * thrown before any state is altered. Consents are kept as a list of documents still awaited, so
 * agreeing means removing an entry. Blocking and reporting share one helper and differ in how they
 * treat a block that already exists.
 */
import type * as Op from "~/api/generated";
import { BonusTicketCountEnum as grants } from "~/member/tickets/bonusTickets";
import { byIdToken, holderOf, isInUse } from "../world/joining/accounts";
import type { Member } from "../world/members/member";
import { workedOut } from "../world/members/views";
import { checkInput, refusal } from "../world/refusal";
import { hasBlocked } from "../world/meeting/relations";
import { grantTickets } from "../world/tickets";
import type { MemberVisit } from "../world/world";
import { type Family, noted } from "./family";

/**
 * The numbers are exposed to the client and come back when a member agrees, so both directions
 * have to use this table.
 */
const legalDocumentIds = { TermsOfService: 1, PrivacyPolicy: 2 } as const;
const legalDocumentTypes = ["TermsOfService", "PrivacyPolicy"] as const;
/**
 * Numbered apart from the table above, where 1 stands for the terms of service. The two ids must
 * not be mixed.
 */
const privacyPolicyId = 1;

/**
 * An undefined document means the caller sent an id that matches nothing. Agreeing to a document
 * that is no longer awaited leaves the list's content unchanged and succeeds.
 */
function agree(me: Member, document: Member["awaitedConsents"][number] | undefined) {
  if (!document) throw refusal("AgreeUsecaseError:NotFound", "同意の対象が見つかりません");
  me.awaitedConsents = me.awaitedConsents.filter((awaited) => awaited !== document);
  return true;
}

/** Answers whether the block is new. */
function block({ world, me }: MemberVisit, userId: number) {
  const member = world.members.get(userId);
  // Refuses unknown members and the caller's own id, so neither can end up in the list of blocks.
  if (!member || member === me) throw refusal("BlockUsecaseError:NotFound", "このお相手は表示できません");
  // Returns before the push, so repeated calls add no second entry for the same pair.
  if (hasBlocked(world, me, member)) return false;
  world.blocks.push({ byUserId: me.id, userId });
  return true;
}

/**
 * Blank text fails even if it contains spaces, and the limit of 1000 counts the text untrimmed.
 */
const isFittingText = (text: string) => text.trim() !== "" && text.length <= 1000;

export const settings: Family = {
  forMembers: {
    getLatestLegalDocumentAgreementStatuses(_, { me }) {
      const documents = legalDocumentTypes.map((type) => ({
        legalDocumentType: type,
        legalDocumentId: legalDocumentIds[type],
        agreed: !me.awaitedConsents.includes(type),
      }));
      return { documents, allAgreed: documents.every(({ agreed }) => agreed) };
    },
    checkAgreedLatestPrivacyPolicy: (_, { me }) => ({
      id: privacyPolicyId,
      agreed: !me.awaitedConsents.includes("LatestPrivacyPolicy"),
    }),
    // The id is translated back to its type, and an unknown id becomes undefined, which agree
    // refuses.
    agreeToLegalDocument: ({ legalDocumentId }: Op.AgreeToLegalDocumentMutationVariables, { me }) =>
      agree(
        me,
        legalDocumentTypes.find((type) => legalDocumentIds[type] === legalDocumentId),
      ),
    agreeLatestPrivacyPolicy: (args: Op.AgreeLatestPrivacyPolicyMutationVariables, { me }) =>
      agree(me, args.privacyPolicyId === privacyPolicyId ? "LatestPrivacyPolicy" : undefined),

    updateUserSetting({ input }: Op.UpdateUserSettingMutationVariables, { me }) {
      // A shallow merge into the existing object: keys absent from the input keep their value, and
      // nested objects are replaced whole.
      Object.assign(me.userSetting, input);
      return true;
    },
    updateUserSettingPreference({ input }: Op.UpdateUserSettingPreferenceMutationVariables, { me }) {
      Object.assign(me.userSettingPreference, input);
      return true;
    },
    updateUserHistory({ input }: Op.UpdateUserHistoryMutationVariables, { me }) {
      // Undefined and null differ here. A field left out keeps the stored time, null clears it,
      // and anything else is normalised to an ISO text in UTC.
      const shownAt = input.firstMessageTemplateTutorialShownAt;
      if (shownAt === undefined) return true;
      me.userHistory.firstMessageTemplateTutorialShownAt = shownAt === null ? null : new Date(shownAt).toISOString();
      return true;
    },

    completePickupTutorial(_, { me }) {
      me.needsShowPickupTutorial = false;
      return true;
    },
    completeMessageTutorial: noted,
    completeRequestAppReview(_, { me }) {
      me.needsRequestAppReview = false;
      return true;
    },
    createAppReview({ appReviewCreateInput: { rate } }: Op.CreateAppReviewMutationVariables) {
      // Accepts 1 and 5 themselves. The rating is checked but not stored.
      checkInput(rate >= 1 && rate <= 5, "CreateAppReview");
      return true;
    },
    createInquiry({ inquiryCreateInput: input }: Op.CreateInquiryMutationVariables, { world }) {
      checkInput(isFittingText(input.content) && input.email.includes("@"), "CreateInquiry");
      return { ...input, id: world.nextId() };
    },
    detectScreenshot: noted,

    suspendUser(_, { world, me }) {
      // A repeated call succeeds without touching the record, which protects the original since
      // and statusBefore.
      if (me.status === "Suspend") return true;
      if (!isInUse(me)) {
        throw refusal("SuspendUsecaseError:NotInUse", "現在は休会できません");
      }
      // Must come before the status is overwritten, because statusBefore is what unsuspendUser
      // restores.
      me.suspension = { since: world.clock.text(), statusBefore: me.status };
      me.status = "Suspend";
      return true;
    },
    unsuspendUser(_, { world, me }) {
      if (me.status !== "Suspend") return true;
      // The decision comes from workedOut, so the waiting period itself is not computed here.
      if (!workedOut(world, me).canUnsuspend) {
        throw refusal(
          "UnsuspendUsecaseError:TooEarly",
          "休会から1週間以上経っていないため通常会員に戻ることができません",
        );
      }
      // Returns to the status held before the suspension, or to Active when no suspension was
      // recorded.
      me.status = me.suspension?.statusBefore ?? "Active";
      me.suspension = null;
      // Removes the pinned answer along with the suspension it belonged to, so it does not carry
      // over to the next one.
      delete me.pinned.canUnsuspend;
      return true;
    },

    blockUser({ targetUserId }: Op.BlockUserMutationVariables, visit) {
      // Unlike a report, an explicit block is refused if the member is already blocked.
      if (!block(visit, targetUserId)) throw refusal("BlockUsecaseError:AlreadyBlocked", "すでにブロックされています");
      return true;
    },
    reportUser({ reportUserInput: input }: Op.ReportUserMutationVariables, visit) {
      checkInput(isFittingText(input.body), "ReportUser");
      // The answer is ignored on purpose of the flow: somebody already blocked can still be
      // reported. An unknown target is refused here all the same.
      block(visit, input.targetUserId);
      return true;
    },

    linkLineAccountAndGiveTicket({ idToken }: Op.LinkLineAccountAndGiveTicketMutationVariables, { world, me }) {
      const account = byIdToken(world, "Line", idToken);
      // An account without a holder falls back to the caller and so is not another's. One listed
      // in linkedLineAccounts counts as taken, even if the caller linked it.
      const isAnothers = (holderOf(world, account) ?? me) !== me || world.linkedLineAccounts.has(account.value);
      // Answers false instead of throwing, and no tickets are granted.
      if (isAnothers || me.featureFlags.featureFlagIsLineLinked) return false;
      // The account and the member are both marked before the grant, so calling again with either
      // finds a mark and gives no second bonus.
      world.linkedLineAccounts.add(account.value);
      me.featureFlags.featureFlagIsLineLinked = true;
      grantTickets(world, me, grants.LineAccountLinked, "LINE連携ボーナス");
      return true;
    },
  },
};
