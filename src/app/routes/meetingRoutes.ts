import { PressableTagsConditionDetailScreen } from "~/features/conditions/form/PressableTagsConditionDetailScreen";
import { ProfileDetailForReceivingAppealScreen } from "~/features/likes/appeal/ProfileDetailForReceivingAppealScreen";
import { SearchUserConditionScreen } from "~/features/search-user/condition/SearchUserConditionScreen";
import { TopPicksListScreen } from "~/features/top-picks/grid/TopPicks";
import { ProfileDetailForSearchUserScreen } from "~/features/search-user/viewer/ProfileDetailForSearchUserScreen";
import { ProfileDetailForTopPicksScreen } from "~/features/top-picks/viewer/ProfileDetailForTopPicksScreen";
import { ProfileDetailForListScreen } from "~/features/recommend/ProfileDetailForListScreen";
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

  SearchUserCondition: { getComponent: () => SearchUserConditionScreen, options: sheet("絞り込み") },
  PressableTagsConditionDetail: { getComponent: () => PressableTagsConditionDetailScreen, options: sheet("") },
  TopPicksList: { getComponent: () => TopPicksListScreen, options: { title: "トップピックス" } },
  ProfileDetailForSearchUser: { getComponent: () => ProfileDetailForSearchUserScreen, options: profileViewer },
  ProfileDetailForTopPicks: { getComponent: () => ProfileDetailForTopPicksScreen, options: profileViewer },
  ProfileDetailForRecommendList: { getComponent: () => ProfileDetailForListScreen, options: profileViewer },
} satisfies Partial<RouteTable>;
