// The paid plans by the ids that the server knows them by. Their prices come with the master data.
import { BonusTicketCountEnum } from "~/member/tickets/bonusTickets";

export type PlanType = "GOLD" | "PLATINUM" | "LADIES";

const durations = [
  { key: "ONE_MONTH", months: 1, name: "OneMonth", label: "1ヶ月", grant: "PurchasePlatinumOneMonth" },
  { key: "THREE_MONTHS", months: 3, name: "ThreeMonths", label: "3ヶ月", grant: "PurchasePlatinumThreeMonth" },
  { key: "SIX_MONTHS", months: 6, name: "SixMonths", label: "6ヶ月", grant: "PurchasePlatinumSixMonth" },
  { key: "ONE_YEAR", months: 12, name: "OneYear", label: "1年", grant: "PurchasePlatinumOneYear" },
] as const;

/** A price line takes four ids in a row, one for each duration. Lines are named here by their first id. */
const idsOf = (firstIds: number[]) => firstIds.flatMap((first) => durations.map((_, place) => first + place));

export const WEB_GOLD_PLAN_PRODUCT_IDS = idsOf([41, 61, 73, 81, 89, 97, 109, 117]);
const GOLD_PLAN_PRODUCT_IDS = [...idsOf([1, 9, 17, 25, 33, 53]), ...WEB_GOLD_PLAN_PRODUCT_IDS];
const PLATINUM_PLAN_PRODUCT_IDS = idsOf([5, 13, 21, 29, 37, 45, 57, 65, 69, 77, 85, 93, 101, 105, 113, 121]);
const LADIES_PLAN_PRODUCT_IDS = idsOf([49]);

const planTypes = [
  { type: "GOLD", name: "Gold", label: "ゴールド", ids: GOLD_PLAN_PRODUCT_IDS },
  { type: "PLATINUM", name: "Platinum", label: "プラチナ", ids: PLATINUM_PLAN_PRODUCT_IDS },
  { type: "LADIES", name: "Ladies", label: "レディース", ids: LADIES_PLAN_PRODUCT_IDS },
] as const;

const planTypeOf = (productId: number) => planTypes.find(({ ids }) => ids.includes(productId));
const durationOf = (productId: number) => durations[(productId - 1) % durations.length] ?? durations[0];

/** An unknown id counts as Gold. */
export const getPlanTypeByProductId = (productId: number): PlanType => planTypeOf(productId)?.type ?? "GOLD";

export type Plan = { PRODUCT_ID: number; MONTH: 1 | 3 | 6 | 12; BONUS_TICKET_COUNT?: number };
export type PlanFamily = Record<(typeof durations)[number]["key"], Plan>;

function family(firstId: number) {
  const grantsTickets = getPlanTypeByProductId(firstId) === "PLATINUM";
  const plans = durations.map(({ key, months, grant }, place) => [
    key,
    {
      PRODUCT_ID: firstId + place,
      MONTH: months,
      BONUS_TICKET_COUNT: grantsTickets ? BonusTicketCountEnum[grant] : undefined,
    },
  ]);
  return Object.fromEntries(plans) as PlanFamily;
}

/** The lines that the app shows. The regular family of each plan type bears that type's name. */
export const PAID_PLANS = {
  GOLD: family(1),
  GOLD_SALE: family(9),
  GOLD_SECOND_SALE: family(25),
  GOLD_SALE_WELCOME_BACK: family(17),
  GOLD_SPECIAL_SALE: family(33),
  GOLD_77_SALE: family(53),
  PLATINUM: family(5),
  PLATINUM_SALE: family(13),
  PLATINUM_SECOND_SALE: family(29),
  PLATINUM_SALE_WELCOME_BACK: family(21),
  PLATINUM_SPECIAL_SALE: family(37),
  PLATINUM_77_SALE: family(57),
  LADIES: family(49),
};

/** The plan of the same type and length outside any sale. */
export const regularPlanOf = ({ PRODUCT_ID }: Plan) =>
  PAID_PLANS[getPlanTypeByProductId(PRODUCT_ID)][durationOf(PRODUCT_ID).key];

type SubscriptionPlanTypeEnum = `${(typeof planTypes)[number]["name"]}${(typeof durations)[number]["name"]}`;

export const SubscriptionPlanTypeLabel = Object.fromEntries(
  planTypes.flatMap((type) => durations.map(({ name, label }) => [type.name + name, `${type.label} ${label}`])),
) as Record<SubscriptionPlanTypeEnum, string>;

/** Throws for an id that the catalogue does not list. */
export function getSubscriptionPlanTypeByProductId(productId: number): SubscriptionPlanTypeEnum {
  const type = planTypeOf(productId);
  if (!type) throw new Error("Invalid productId");
  return `${type.name}${durationOf(productId).name}`;
}

/** For an id from the server, which may know plans that are newer than this app. */
export function findSubscriptionPlanType(productId: number) {
  try {
    return getSubscriptionPlanTypeByProductId(productId);
  } catch {
    return undefined;
  }
}

/** An upgrade keeps the length of the plan that is held. From any other than a men's plan it is one month. */
export function platinumUpgradeOf(productId: number | undefined) {
  const isMensPlan = !!productId && !!planTypeOf(productId) && getPlanTypeByProductId(productId) !== "LADIES";
  return PAID_PLANS.PLATINUM[isMensPlan ? durationOf(productId).key : "ONE_MONTH"];
}
