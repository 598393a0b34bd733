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

export const profileRoutes = {
  CardDescription: { component: CardDescriptionScreen, options: { ...fullScreenModal, title: "プロフィールについて" } },
  MyProfileDetail: { component: MyProfileDetail, options: { title: "" } },
  MyProfileEdit: { component: MyProfileEdit, options: sheet("プロフィール編集") },
  SelfIntroductionInput: { component: SelfIntroductionInputScreen, options: sheet("自己紹介") },
  CompanyInfoInput: { component: CompanyInfoInputScreen, options: sheet("会社名") },
  JobInfoInput: { component: JobInfoInputScreen, options: sheet("職業") },
  SectionedTagSelect: {
    component: SectionedTagSelectScreen,
    options: ({ route }) => ({ ...sheet(route.params.title), animation: "simple_push" }),
  },

  HobbyTagInput: { component: HobbyTagInput, options: sheet("趣味・興味タグ") },
  HobbyTagListByCategory: { component: HobbyTagListByCategory, options: sheet("") },
  HobbyTagCreateInput: { component: HobbyTagCreateInput, options: sheet("趣味・興味タグ作成") },

  QualificationInput: { component: lists.QualificationInput, options: sheet("資格") },
  FavoriteFoodInput: { component: lists.FavoriteFoodInput, options: sheet("好きなごはん") },
  FavoriteAlcoholInput: { component: lists.FavoriteAlcoholInput, options: sheet("好きなお酒") },
  FavoriteLuxuryItemInput: { component: lists.FavoriteLuxuryItemInput, options: sheet("好きな嗜好品") },
  HobbyInput: { component: lists.HobbyInput, options: sheet("趣味") },
  GoodStoreInput: { component: lists.GoodStoreInput, options: sheet("素敵だったお店") },
  GoodCountryInput: { component: lists.GoodCountryInput, options: sheet("行ってよかった国") },
  FavoriteBrandInput: { component: lists.FavoriteBrandInput, options: sheet("好きなブランド") },
  OwnedVehicleInput: { component: lists.OwnedVehicleInput, options: sheet("保有している乗り物") },
  CollectedWorkInput: { component: lists.CollectedWorkInput, options: sheet("コレクションしている作品") },
} satisfies Partial<RouteTable>;
