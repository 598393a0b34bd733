import { withRequireActiveUser } from "./guard";
import { fullScreenModal, noHeader, profileViewer, sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const meetingRoutes = {
  Pickup: { component: withRequireActiveUser(Placeholder), options: { ...sheet(""), ...noHeader } },
  PickUpSetting: { component: Placeholder, options: { title: "ピックアップ設定" } },

  ApproachMessageModal: {
    component: Placeholder,
    options: { ...fullScreenModal, ...noHeader, presentation: "containedTransparentModal", animation: "fade" },
  },
  ApproachFilterCondition: { component: Placeholder, options: sheet("絞り込み") },
  HigherLikeDescription: { component: Placeholder, options: { title: "上位いいねとは" } },
  MyLikeList: { component: Placeholder, options: { title: "あなたからのいいね" } },
  RejectedList: { component: Placeholder, options: { title: "スキップしたお相手" } },
  FootprintList: { component: Placeholder, options: { title: "足あと" } },
  ProfileDetailForReceivingAppeal: { component: Placeholder, options: profileViewer },
  ProfileDetailForMyLikeList: { component: Placeholder, options: profileViewer },
  ProfileDetailForRejectedList: { component: Placeholder, options: profileViewer },
  ProfileDetailForFootprintList: { component: Placeholder, options: profileViewer },

  SearchUserCondition: { component: Placeholder, options: sheet("絞り込み") },
  PressableTagsConditionDetail: { component: Placeholder, options: sheet("") },
  TopPicksList: { component: Placeholder, options: { title: "トップピックス" } },
  ProfileDetailForSearchUser: { component: Placeholder, options: profileViewer },
  ProfileDetailForTopPicks: { component: Placeholder, options: profileViewer },
  ProfileDetailForRecommendList: { component: Placeholder, options: profileViewer },
} satisfies Partial<RouteTable>;
