// The one rule for every like, whichever operation sends it.
import {
  checkCanUserAdditionalApproach,
  combineApproaches,
  type LikeKind,
} from "~/features/send-like/model/approachTypes";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import type { Member } from "../members/member";
import { workedOut } from "../members/views";
import type { Match } from "../records";
import { checkInput, refusal } from "../refusal";
import { chargeTickets } from "../tickets";
import type { MemberVisit, World } from "../world";
import { hasApproached, isListed } from "./candidates";
import { matchView } from "./matches";
import { markCard } from "./pickup";
import { acceptApproach, addApproach, matchBetween } from "./relations";

export type Like = {
  targetUserId: number;
  kind: LikeKind;
  approachMessage?: string;
  /** Begins the code of each refusal. */
  usecase: string;
  /** Without one, the list price. */
  price?: number;
  /** In the search, a woman with that flag pays one ticket for the like to a man. */
  hasOneTicketPrice?: boolean;
  /** The first-use guide that is over with this like. */
  guide?: Extract<keyof Member, `needsShowFirst${string}Guide`>;
};

const labels: Record<LikeKind, string> = {
  NormalLike: "いいね",
  SuperLike: "スーパーいいね",
  HyperLike: "ハイパーいいね",
  UltraLike: "ウルトラいいね",
  MessageLike: "メッセージ付きいいね",
};

function listPriceOf(world: World, me: Member, target: Member, { kind, hasOneTicketPrice }: Like) {
  if (kind === "HyperLike") return costs.HYPER_LIKE;
  if (kind === "UltraLike") return costs.ULTRA_LIKE;

  const isOneTicket =
    hasOneTicketPrice &&
    me.featureFlags.featureFlagWomanToManSearchNormalLikeOneTicket &&
    me.gender === "Woman" &&
    target.gender === "Man";
  const byRank = workedOut(world, target).isTopVelmoria ? costs.LIKE_TO_TOP_VELMORIA_USER : costs.LIKE_TO_NORMAL_USER;
  const firstLike = isOneTicket ? costs.LIKE_FROM_SEARCH_WOMAN_TO_MAN : byRank;
  const like = hasApproached(world, me, target) ? 0 : firstLike;

  if (kind === "SuperLike") return like + costs.SUPER_LIKE;
  return like + (kind === "MessageLike" && me.gender === "Man" ? costs.MESSAGE_LIKE : 0);
}

function isOpenFor(me: Member, kind: LikeKind, match: Match | undefined) {
  if (match?.status === "Accepted") return false;
  return match?.userId !== me.id || checkCanUserAdditionalApproach(match.approachType, kind);
}

function raise(world: World, match: Match, { kind, approachMessage = "" }: Like) {
  const raised = (type: Match["approachType"]) => combineApproaches(type, kind) as Match["approachType"];
  if (kind === "MessageLike") {
    match.likeMessage = { text: approachMessage, hasPassed: false, typeWithout: match.approachType };
  } else if (match.likeMessage) {
    match.likeMessage.typeWithout = raised(match.likeMessage.typeWithout);
  }
  // Whoever pays to be seen first is shown again, also after a skip.
  Object.assign(match, {
    approachType: raised(match.approachType),
    status: "Approaching",
    lastApproachedAt: world.clock.text(),
  });
}

/** Refuses before anything changes. Gives the answer that all like operations share. */
export function sendLike(visit: MemberVisit, like: Like) {
  const { world, me } = visit;
  const { kind, usecase, approachMessage = "" } = like;

  const target = world.members.get(like.targetUserId);
  if (target === me || !isListed(world, me, target)) {
    throw refusal(`${usecase}UsecaseError:NotFound`, "このお相手は表示できません");
  }
  if (kind === "MessageLike") checkInput(!!approachMessage.trim() && approachMessage.length <= 100, usecase);
  const before = matchBetween(world, me, target);
  if (!isOpenFor(me, kind, before)) throw refusal(`${usecase}UsecaseError:AlreadyLiked`, "すでにいいね済みです");
  chargeTickets(world, me, like.price ?? listPriceOf(world, me, target, like), labels[kind], usecase);

  const match = before ?? addApproach(world, me, target);
  const isMatched = match.userId !== me.id;
  const isFirstMatch = isMatched && !me.userHistory.firstMatchedAt;
  if (isMatched) acceptApproach(world, match);
  else raise(world, match, like);

  if (kind === "SuperLike") me.userHistory.firstSuperLikedAt ??= world.clock.text();
  if (like.guide) me[like.guide] = false;
  markCard(world, me, target, "Like");
  return { match: matchView(visit, match), isMatched, isFirstMatch };
}

type Input = Pick<Like, "targetUserId" | "approachMessage">;

/** The resolver of an operation that does nothing but send a like. */
export const like =
  (kind: LikeKind, usecase: string, more?: Pick<Like, "price" | "hasOneTicketPrice" | "guide">) =>
  ({ input }: { input: Input }, visit: MemberVisit) =>
    sendLike(visit, { ...input, kind, usecase, ...more });

export const likesWithWaitingMessageOf = (world: World, sender: Member) =>
  world.matches.filter(({ userId, likeMessage }) => userId === sender.id && likeMessage?.hasPassed === false);

/** A like whose message is turned down goes on without it. */
export function decideLikeMessage(match: Match, passed: boolean) {
  if (!match.likeMessage) return;
  if (passed) match.likeMessage.hasPassed = true;
  else Object.assign(match, { approachType: match.likeMessage.typeWithout, likeMessage: undefined });
}
