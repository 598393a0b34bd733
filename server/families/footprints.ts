/*
 * Lists, counts and leaves footprints, and marks them as read.
 */
import type * as Op from "~/api/generated";
import { DAY } from "../world/clock";
import { footprintsOn, leaveFootprint } from "../world/meeting/approaches";
import { otherUserView } from "../world/members/views";
import { pageAfter } from "../world/paging";
import type { Family } from "./family";

export const footprints: Family = {
  forMembers: {
    footprintCount(_, { world, me }) {
      const thisWeek = footprintsOn(world, me).filter(({ createdAt }) => createdAt > world.clock.text(-7 * DAY));
      // Visitors are counted, not visits: three footprints from one member and one from another
      // within the week give 2.
      return new Set(thisWeek.map(({ fromUserId }) => fromUserId)).size;
    },
    footprints({ input }: Op.FootprintsQueryVariables, visit) {
      const { items, pageInfo } = pageAfter(footprintsOn(visit.world, visit.me), input.cursor);
      return { footprints: items.map((item) => ({ ...item, fromUser: otherUserView(visit, item.visitor) })), pageInfo };
    },
    createFootprint({ input }: Op.CreateFootprintMutationVariables, { world, me }) {
      leaveFootprint(world, me, input.toUserId);
      return true;
    },
    markAllFootprintsAsRead(_, { world, me }) {
      // The list holds everyone's footprints, so the receiver is compared. `||=` leaves those
      // already read as they are, and others' unread ones stay unread.
      for (const footprint of world.footprints) footprint.isRead ||= footprint.toUserId === me.id;
      return true;
    },
  },
};
