/*
 * Maps the routes for viewing and editing one's own profile to their screens and headers. Nearly
 * all entries have fixed options, but SectionedTagSelect works out its header from its parameters,
 * so one screen can appear under different titles. The ten list editors at the end come from a
 * single module, imported as a namespace and read inside getComponent.
 */
import { MyProfileDetail } from "~/features/profile-edit/editor/MyProfileDetail";
import { MyProfileEdit } from "~/features/profile-edit/editor/MyProfileEdit";
import { HobbyTagCreateInput } from "~/features/profile-edit/hobby-tags/HobbyTagCreateInput";
import { HobbyTagInput } from "~/features/profile-edit/hobby-tags/HobbyTagInput";
import { HobbyTagListByCategory } from "~/features/profile-edit/hobby-tags/HobbyTagListByCategory";
import { CompanyInfoInputScreen } from "~/features/profile-edit/job/CompanyInfoInputScreen";
import { JobInfoInputScreen } from "~/features/profile-edit/job/JobInfoInputScreen";
import { SectionedTagSelectScreen } from "~/features/profile-edit/job/SectionedTagSelectScreen";
import * as lists from "~/features/profile-edit/texts/listItemScreens";
import { SelfIntroductionInputScreen } from "~/features/profile-edit/texts/SelfIntroductionInputScreen";
import { CardDescriptionScreen } from "~/features/profile/legend/CardDescriptionScreen";
import { fullScreenModal, sheet } from "./headers";
import type { RouteTable } from "./routeEntry";

/**
 * HobbyInput and HobbyTagInput are different routes: the first is one of the list editors, the
 * second belongs with the tag category and tag creation screens. Callers navigate by these keys,
 * so renaming one also means changing RouteName and its callers.
 */
export const profileRoutes = {
  CardDescription: {
    // The title comes after the spread, so it stands even if fullScreenModal brings one.
    getComponent: () => CardDescriptionScreen,
    options: { ...fullScreenModal, title: "プロフィールについて" },
  },
  MyProfileDetail: { getComponent: () => MyProfileDetail, options: { title: "" } },
  MyProfileEdit: { getComponent: () => MyProfileEdit, options: sheet("プロフィール編集") },
  SelfIntroductionInput: { getComponent: () => SelfIntroductionInputScreen, options: sheet("自己紹介") },
  CompanyInfoInput: { getComponent: () => CompanyInfoInputScreen, options: sheet("会社名") },
  JobInfoInput: { getComponent: () => JobInfoInputScreen, options: sheet("職業") },
  SectionedTagSelect: {
    getComponent: () => SectionedTagSelectScreen,
    // A function, because the title is known only from the parameters: opened with the title "業種",
    // the screen gets what sheet("業種") returns. New parameters give a new header as well.
    // animation comes last to replace any that sheet sets; simple_push is an iOS animation, and
    // Android falls back to its default.
    options: ({ route }) => ({ ...sheet(route.params.title), animation: "simple_push" }),
  },

  HobbyTagInput: { getComponent: () => HobbyTagInput, options: sheet("趣味・興味タグ") },
  HobbyTagListByCategory: { getComponent: () => HobbyTagListByCategory, options: sheet("") },
  HobbyTagCreateInput: { getComponent: () => HobbyTagCreateInput, options: sheet("趣味・興味タグ作成") },

  QualificationInput: { getComponent: () => lists.QualificationInput, options: sheet("資格") },
  FavoriteFoodInput: { getComponent: () => lists.FavoriteFoodInput, options: sheet("好きなごはん") },
  FavoriteAlcoholInput: { getComponent: () => lists.FavoriteAlcoholInput, options: sheet("好きなお酒") },
  FavoriteLuxuryItemInput: { getComponent: () => lists.FavoriteLuxuryItemInput, options: sheet("好きな嗜好品") },
  HobbyInput: { getComponent: () => lists.HobbyInput, options: sheet("趣味") },
  GoodStoreInput: { getComponent: () => lists.GoodStoreInput, options: sheet("素敵だったお店") },
  GoodCountryInput: { getComponent: () => lists.GoodCountryInput, options: sheet("行ってよかった国") },
  FavoriteBrandInput: { getComponent: () => lists.FavoriteBrandInput, options: sheet("好きなブランド") },
  OwnedVehicleInput: { getComponent: () => lists.OwnedVehicleInput, options: sheet("保有している乗り物") },
  CollectedWorkInput: { getComponent: () => lists.CollectedWorkInput, options: sheet("コレクションしている作品") },
} satisfies Partial<RouteTable>;
