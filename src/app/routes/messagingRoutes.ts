import { fading, noHeader, sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const messagingRoutes = {
  MatchedModal: { getComponent: () => Placeholder, options: { ...noHeader, ...fading(0) } },
  MessageRoom: {
    getComponent: () => Placeholder,
    options: { title: "" },
    getId: ({ params }) => String(params.matchId),
  },
  ProfileDetailForMatchedUser: { getComponent: () => Placeholder, options: { title: "" } },
  MatchUserNicknameEdit: { getComponent: () => Placeholder, options: sheet("ニックネーム変更") },
  FirstMessageTemplate: { getComponent: () => Placeholder, options: sheet("メッセージテンプレート") },
  VideoCall: { getComponent: () => Placeholder, options: { ...noHeader, gestureEnabled: false } },
} satisfies Partial<RouteTable>;
