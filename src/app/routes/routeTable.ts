/*
 * Joins the route groups into the one map that the navigator is built from. Sign-up is a function
 * because its headers depend on isCelebritySignUp; the other groups are constants. The RouteTable
 * return type turns a missing route into a compile error, but a name present in two groups passes
 * unnoticed and the later spread wins.
 */
import { DevelopScreen } from "../DevelopScreen";
import { HomeTabNavigation } from "../home/HomeTabs";
import { campaignRoutes } from "./campaignRoutes";
import { certificationRoutes } from "./certificationRoutes";
import { withRequireActiveUser } from "./guard";
import { fading, noHeader } from "./headers";
import { meetingRoutes } from "./meetingRoutes";
import { messagingRoutes } from "./messagingRoutes";
import { planRoutes } from "./planRoutes";
import { profileRoutes } from "./profileRoutes";
import type { RouteTable } from "./routeEntry";
import { settingsRoutes } from "./settingsRoutes";
import { signUpRoutes } from "./signUpRoutes";

/**
 * Home holds the tabs, so its guard stands in front of all of them at once.
 */
const shellRoutes = {
  Home: { getComponent: () => withRequireActiveUser(HomeTabNavigation), options: { ...noHeader, ...fading(800) } },
  Develop: { getComponent: () => DevelopScreen, options: { title: "develop" } },
} satisfies Partial<RouteTable>;

/** Every route's screen and header. */
export const routeTable = (isCelebritySignUp: boolean): RouteTable => ({
  ...signUpRoutes(isCelebritySignUp),
  ...shellRoutes,
  ...profileRoutes,
  ...meetingRoutes,
  ...messagingRoutes,
  ...certificationRoutes,
  ...planRoutes,
  ...campaignRoutes,
  ...settingsRoutes,
});
