import { PressableTagsConditionDetailScreen } from "~/features/conditions/form/PressableTagsConditionDetailScreen";
import { ProfileDetailForReceivingAppealScreen } from "~/features/likes/appeal/ProfileDetailForReceivingAppealScreen";
import { withRequireActiveUser } from "./guard";
import { fullScreenModal, noHeader, profileViewer, sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const meetingRoutes = {
  Pickup: { getComponent: () => withRequireActiveUser(Placeholder), options: { ...sheet(""), ...noHeader } },
  PickUpSetting: { getComponent: () => Placeholder, options: { title: "ピックアップ設定" } },

  ApproachMessageModal: {
    getComponent: () => Placeholder,
    options: { ...fullScreenModal, ...noHeader, presentation: "containedTransparentModal", animation: "fade" },
  },
  ApproachFilterCondition: { getComponent: () => Placeholder, options: sheet("絞り込み") },
  HigherLikeDescription: { getComponent: () => Placeholder, options: { title: "上位いいねとは" } },
  MyLikeList: { getComponent: () => Placeholder, options: { title: "あなたからのいいね" } },
  RejectedList: { getComponent: () => Placeholder, options: { title: "スキップしたお相手" } },
  FootprintList: { getComponent: () => Placeholder, options: { title: "足あと" } },
  ProfileDetailForReceivingAppeal: {
    getComponent: () => ProfileDetailForReceivingAppealScreen,
    options: profileViewer,
  },
  ProfileDetailForMyLikeList: { getComponent: () => Placeholder, options: profileViewer },
  ProfileDetailForRejectedList: { getComponent: () => Placeholder, options: profileViewer },
  ProfileDetailForFootprintList: { getComponent: () => Placeholder, options: profileViewer },

  SearchUserCondition: { getComponent: () => Placeholder, options: sheet("絞り込み") },
  PressableTagsConditionDetail: { getComponent: () => PressableTagsConditionDetailScreen, options: sheet("") },
  TopPicksList: { getComponent: () => Placeholder, options: { title: "トップピックス" } },
  ProfileDetailForSearchUser: { getComponent: () => Placeholder, options: profileViewer },
  ProfileDetailForTopPicks: { getComponent: () => Placeholder, options: profileViewer },
  ProfileDetailForRecommendList: { getComponent: () => Placeholder, options: profileViewer },
} satisfies Partial<RouteTable>;
