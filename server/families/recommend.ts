/*
 * Fills the rows of recommended members and provides the likes sent from them. Every row starts
 * from the members searchable for the caller, narrows them with its own predicate and pages the
 * rest by cursor, so a new row needs only a predicate passed to rowOf.
 */
import type * as Op from "~/api/generated";
import { hasApproached, memberPage, searchableFor } from "../world/meeting/candidates";
import { like } from "../world/meeting/sendLike";
import type { Member } from "../world/members/member";
import { workedOut } from "../world/members/views";
import type { MemberVisit } from "../world/world";
import type { Family } from "./family";

const usecase = "SwipeLikeFromRecommend";

/**
 * The predicate may answer null or undefined, which drops the member just like false, so optional
 * fields can be returned directly.
 */
function rowOf(belongs: (member: Member, visit: MemberVisit) => boolean | null | undefined) {
  return ({ input }: Op.TrustedUsersQueryVariables, visit: MemberVisit) => {
    const members = searchableFor(visit.world, visit.me).filter((member) => belongs(member, visit));
    return memberPage(visit, members, input.cursor);
  };
}

export const recommend: Family = {
  forMembers: {
    trustedUsers: rowOf((member, { world, me }) => {
      // The certification is the candidate's, but the gender is the caller's. A man is shown
      // identified members, anyone else only those with all certificates.
      const { isIdentified, isAllCertified } = workedOut(world, member);
      return me.gender === "Man" ? isIdentified : isAllCertified;
    }),
    recentUsers: rowOf((member) => member.isNewUser),
    dateFirstUsers: rowOf((member) => member.profile.communicationType === "Date"),
    likedUsers: rowOf((member, { world, me }) => hasApproached(world, me, member)),
    footprintUsers: rowOf((member, { world, me }) =>
      world.footprints.some(({ fromUserId, toUserId }) => fromUserId === me.id && toUserId === member.id),
    ),

    swipeLikeFromRecommend: like("NormalLike", usecase, { guide: "needsShowFirstLikeFromSearchGuide" }),
    superLikeFromRecommend: like("SuperLike", usecase),
    messageLikeFromRecommend: like("MessageLike", usecase),
  },
};
