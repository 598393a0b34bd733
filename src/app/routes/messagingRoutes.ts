import { fading, noHeader, sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const messagingRoutes = {
  MatchedModal: { component: Placeholder, options: { ...noHeader, ...fading(0) } },
  MessageRoom: { component: Placeholder, options: { title: "" }, getId: ({ params }) => String(params.matchId) },
  ProfileDetailForMatchedUser: { component: Placeholder, options: { title: "" } },
  MatchUserNicknameEdit: { component: Placeholder, options: sheet("ニックネーム変更") },
  FirstMessageTemplate: { component: Placeholder, options: sheet("メッセージテンプレート") },
  VideoCall: { component: Placeholder, options: { ...noHeader, gestureEnabled: false } },
} satisfies Partial<RouteTable>;
