/*
 * Maps the routes for meeting people, such as picks, likes, footprints and search, to their
 * screens and header options. Each entry pairs a getComponent function, which is called to obtain
 * the screen, with options put together from the shared pieces in headers. The table keeps no
 * state of its own; routeTable spreads it into the map of all routes. Profile viewers are a
 * separate route for each source they are opened from, so each one has its own parameter type.
 */
import { PressableTagsConditionDetailScreen } from "~/features/conditions/form/PressableTagsConditionDetailScreen";
import { ProfileDetailForReceivingAppealScreen } from "~/features/likes/appeal/ProfileDetailForReceivingAppealScreen";
import { FootprintListScreen } from "~/features/likes/footprints/FootprintListScreen";
import { ProfileDetailForFootprintListScreen } from "~/features/likes/footprints/ProfileDetailForFootprintListScreen";
import { HigherLikeDescriptionScreen } from "~/features/likes/guide/HigherLikeDescriptionScreen";
import { ApproachFilterConditionScreen } from "~/features/likes/received/filter/ApproachFilterConditionScreen";
import { ApproachMessageModal } from "~/features/likes/received/reveal/ApproachMessageModal";
import { MyLikeListScreen } from "~/features/likes/sent/MyLikeListScreen";
import { ProfileDetailForMyLikeListScreen } from "~/features/likes/sent/ProfileDetailForMyLikeListScreen";
import { ProfileDetailForRejectedListScreen } from "~/features/likes/skipped/ProfileDetailForRejectedListScreen";
import { RejectedListScreen } from "~/features/likes/skipped/RejectedListScreen";
import { Pickup } from "~/features/pickup/Pickup";
import { PickUpSetting } from "~/features/pickup/settings/PickUpSetting";
import { ProfileDetailForListScreen } from "~/features/recommend/ProfileDetailForListScreen";
import { SearchUserConditionScreen } from "~/features/search-user/condition/SearchUserConditionScreen";
import { ProfileDetailForSearchUserScreen } from "~/features/search-user/viewer/ProfileDetailForSearchUserScreen";
import { TopPicksListScreen } from "~/features/top-picks/grid/TopPicks";
import { ProfileDetailForTopPicksScreen } from "~/features/top-picks/viewer/ProfileDetailForTopPicksScreen";
import { withRequireActiveUser } from "./guard";
import { fullScreenModal, noHeader, profileViewer, sheet } from "./headers";
import type { RouteTable } from "./routeEntry";

/**
 * Here satisfies checks each entry against its own route's parameters and rejects unknown names,
 * yet keeps the exact set of keys. With a Partial<RouteTable> annotation instead, each key would
 * become optional and routeTable could no longer prove that no route is missing. Pickup is the one
 * screen here behind withRequireActiveUser; a new entry gets that guard only if it is wrapped by
 * hand.
 */
export const meetingRoutes = {
  Pickup: { getComponent: () => withRequireActiveUser(Pickup), options: { ...sheet(""), ...noHeader } },
  PickUpSetting: { getComponent: () => PickUpSetting, options: { title: "ピックアップ設定" } },

  ApproachMessageModal: {
    // The later key wins in the options, so presentation and animation must stay after both
    // spreads to replace whatever those set. containedTransparentModal keeps the screen below
    // drawn, so it shows through wherever the modal paints nothing.
    getComponent: () => ApproachMessageModal,
    options: { ...fullScreenModal, ...noHeader, presentation: "containedTransparentModal", animation: "fade" },
  },
  ApproachFilterCondition: { getComponent: () => ApproachFilterConditionScreen, options: sheet("絞り込み") },
  HigherLikeDescription: { getComponent: () => HigherLikeDescriptionScreen, options: { title: "上位いいねとは" } },
  MyLikeList: { getComponent: () => MyLikeListScreen, options: { title: "あなたからのいいね" } },
  RejectedList: { getComponent: () => RejectedListScreen, options: { title: "スキップしたお相手" } },
  FootprintList: { getComponent: () => FootprintListScreen, options: { title: "足あと" } },
  ProfileDetailForReceivingAppeal: {
    // The seven profile viewers in this table share the one profileViewer object, so a change to
    // it reaches them together; to alter a single viewer, spread it into a new object. None has a
    // getId, so a viewer opened while it is already in front must cope with new parameters.
    getComponent: () => ProfileDetailForReceivingAppealScreen,
    options: profileViewer,
  },
  ProfileDetailForMyLikeList: { getComponent: () => ProfileDetailForMyLikeListScreen, options: profileViewer },
  ProfileDetailForRejectedList: { getComponent: () => ProfileDetailForRejectedListScreen, options: profileViewer },
  ProfileDetailForFootprintList: { getComponent: () => ProfileDetailForFootprintListScreen, options: profileViewer },

  SearchUserCondition: { getComponent: () => SearchUserConditionScreen, options: sheet("絞り込み") },
  PressableTagsConditionDetail: { getComponent: () => PressableTagsConditionDetailScreen, options: sheet("") },
  TopPicksList: { getComponent: () => TopPicksListScreen, options: { title: "トップピックス" } },
  ProfileDetailForSearchUser: { getComponent: () => ProfileDetailForSearchUserScreen, options: profileViewer },
  ProfileDetailForTopPicks: { getComponent: () => ProfileDetailForTopPicksScreen, options: profileViewer },
  ProfileDetailForRecommendList: { getComponent: () => ProfileDetailForListScreen, options: profileViewer },
} satisfies Partial<RouteTable>;
