// The web shop, to which the purchase mails lead. It takes no money.
import { addMonths } from "date-fns/addMonths";
import { products, ticketMenus } from "./master/shop";
import type { Member } from "./members/member";
import type { PurchaseItem } from "./records";
import { addBoughtTickets } from "./tickets";
import type { World } from "./world";

/** The first id of each plan's regular line on the web. The ladies plan has only one line. */
const webLines = { gold: 41, platinum: 45, ladies: 49 };

const PACK_OF_100 = 3;

/** `plan` is "gold-6". Nothing for a text that names no plan. */
export function webPlanNamed(plan: string | null | undefined): PurchaseItem | undefined {
  const [name, months] = plan?.split("-") ?? [];
  const firstId = Object.entries(webLines).find(([line]) => line === name)?.[1];
  const product = products.find(({ id, duration }) => firstId && id >= firstId && duration === Number(months));
  return product && { productId: product.id };
}

/** Platinum, for as long as the member's present plan. */
export function webUpgradeFor({ activeWebSubscription, latestSubscription }: Member) {
  const held = products.find(({ id }) => id === (activeWebSubscription ?? latestSubscription)?.productId);
  return webPlanNamed(`platinum-${held?.duration ?? 1}`);
}

export const webTicketPack: PurchaseItem = { ticketMenuId: PACK_OF_100 };

export const goodsOf = ({ productId, ticketMenuId }: PurchaseItem) =>
  products.find(({ id }) => id === productId) ?? ticketMenus.find(({ id }) => id === ticketMenuId);

/** Answers whether the shop has such a thing. */
export function purchase(world: World, member: Member, item: PurchaseItem) {
  const goods = goodsOf(item);
  if (!goods) return false;

  if ("numberOfTicket" in goods) {
    addBoughtTickets(world, member, goods.numberOfTicket);
  } else {
    const expiredAt = addMonths(world.clock.now(), goods.duration).toISOString();
    member.memberStatus = goods.type;
    member.activeWebSubscription = { productId: goods.id, expiredAt, isCanceled: false };
  }

  const usedLink = world.purchaseLinks.find(({ userId, item }) => userId === member.id && goodsOf(item) === goods);
  world.purchaseLinks = world.purchaseLinks.filter((link) => link !== usedLink);
  return true;
}
