import { workedOut } from "../world/members/views";
import type { Family } from "./family";

export const tickets: Family = {
  forMembers: {
    currentTicket: (_, { world, me }) => ({
      purchaseTicket: me.purchaseTicket,
      bonusTicket: me.bonusTicket,
      totalTicket: workedOut(world, me).totalTicket,
    }),
  },
};
