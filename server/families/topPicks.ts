/*
 * Serves the day's top picks and the likes sent from them. The normal and super likes go through
 * send, which joins the client's input with the kind, price and guide fixed here. The free like
 * also depends on a day kept on the member, which is read before sending and written afterwards.
 */
import type * as Op from "~/api/generated";
import { today } from "../world/meeting/pickup";
import { type Like, like, sendLike } from "../world/meeting/sendLike";
import { hasFreeTopPicksLike, topPicksOf } from "../world/meeting/topPicks";
import { viewOf } from "../world/members/views";
import { refusal } from "../world/refusal";
import type { MemberVisit } from "../world/world";
import type { Family } from "./family";

const usecase = "TopPicksLike";

// These fields do not name their argument as their operations name the variable.
type Args = { topPicksLikeInput: Op.TopPicksLikeInput };
/**
 * The order of the spreads matters: usecase and `what` come last, so a field of the same name in
 * the client's input cannot replace them.
 */
const send = ({ topPicksLikeInput }: Args, visit: MemberVisit, what: Pick<Like, "kind" | "price" | "guide">) =>
  sendLike(visit, { ...topPicksLikeInput, usecase, ...what });

export const topPicks: Family = {
  forMembers: {
    selectTopPicks: (_, visit) => ({
      unSwipedEnablePickupUsers: topPicksOf(visit.world, visit.me).map((member) => ({
        targetUser: viewOf(visit, member),
      })),
    }),
    getIsTopPicksFreeLikable: (_, { world, me }) => hasFreeTopPicksLike(world, me),

    freeLikeTopPicks(args: Args, visit) {
      const { world, me } = visit;
      if (!hasFreeTopPicksLike(world, me)) {
        throw refusal(`${usecase}UsecaseError:FreeLikeUsed`, "本日の無料いいねは使用済みです");
      }
      const answer = send(args, visit, { kind: "NormalLike", price: 0 });
      // Set after sending, so a like that sendLike refuses by throwing does not use up the day's
      // free one.
      me.topPicksFreeLikeDay = today(world);
      return answer;
    },
    swipeTopPicks: (args: Args, visit) =>
      send(args, visit, { kind: "NormalLike", guide: "needsShowFirstLikeFromTopPicksGuide" }),
    superLikeTopPicks: (args: Args, visit) => send(args, visit, { kind: "SuperLike" }),
    messageLikeFromTopPicks: like("MessageLike", usecase),
  },
};
