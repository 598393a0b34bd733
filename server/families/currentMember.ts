/*
 * Answers what members ask about themselves, with the same ownView and unreadCountOf that recordOf
 * is built from.
 */
import { ownView } from "../world/members/views";
import { offersOf } from "../world/campaigns/offers";
import { unreadCountOf } from "../world/unread";
import type { Family } from "./family";

export const currentMember: Family = {
  forMembers: {
    currentUser: (_, visit) => ownView(visit, visit.me),
    currentUserOffers: (_, visit) => offersOf(visit),
    getUnreadCount: (_, { world, me }) => unreadCountOf(world, me),
  },
};
