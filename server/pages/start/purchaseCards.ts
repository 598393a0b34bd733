/*
 * Turns the world's purchase links into cards whose button makes the purchase in the member's
 * name.
 */
import { hasWithdrawn } from "../../world/joining/accounts";
import { goodsOf } from "../../world/purchases";
import type { Visit } from "../../world/world";
import { doorForm, escaped, heading } from "./markup";

/** One card for each purchase mail whose link has not been followed, the newest first. */
export const purchaseCards = (visit: Visit) =>
  visit.world.purchaseLinks.toReversed().flatMap(({ userId, item }) => {
    const member = visit.world.members.get(userId);
    const goods = goodsOf(item);
    // A link gives no card if its member is gone or has withdrawn, or if goodsOf finds nothing for
    // the item.
    if (!member || hasWithdrawn(member) || !goods) return [];

    const fields = `${heading(visit, member, "Got a purchase mail")}
      <blockquote lang="ja">${escaped(`${goods.name} ¥${goods.price.toLocaleString("ja")}`)}</blockquote>
      <footer><button value="pass">Buy on the web</button></footer>`;
    // The button has no name, so its value is not sent.
    return `<li>${doorForm("POST /control/purchase", { userId, ...item }, fields)}</li>`;
  });
