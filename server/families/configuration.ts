/*
 * Serves the app's settings and the fixed master lists, which need no signed-in member. The two
 * operations for members only report something and are answered with true.
 */
import { ambassadorReferralThemes, communicationTypes, withdrawalReasons } from "../world/master/choices";
import { hobbyTagCategories } from "../world/master/hobbyTags";
import { jobCategories } from "../world/master/jobCategories";
import { products, ticketMenus } from "../world/master/shop";
import { type Family, noted } from "./family";

export const configuration: Family = {
  forAnyone: {
    // These three fields return the same settings object, and each query selects its own part of
    // it.
    maintenanceStatus: (_, { world }) => world.settings,
    versionRequirement: (_, { world }) => world.settings,
    featureFlags: (_, { world }) => world.settings,

    jobCategories: () => jobCategories,
    products: () => products,
    ticketMenus: () => ticketMenus,
    withdrawalReasonEnum: () => withdrawalReasons,
    communicationTypeEnum: () => communicationTypes,
    hobbyTagCategories: () => hobbyTagCategories,
    ambassadorReferralThemes: () => ambassadorReferralThemes,
  },
  forMembers: {
    upsertFirebaseConfig: noted,
    createUserEventLog: noted,
  },
};
