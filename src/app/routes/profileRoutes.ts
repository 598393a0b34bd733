import { MyProfileDetail } from "~/features/profile-edit/editor/MyProfileDetail";
import { MyProfileEdit } from "~/features/profile-edit/editor/MyProfileEdit";
import { CardDescriptionScreen } from "~/features/profile/legend/CardDescriptionScreen";
import { fullScreenModal, sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const profileRoutes = {
  CardDescription: { component: CardDescriptionScreen, options: { ...fullScreenModal, title: "プロフィールについて" } },
  MyProfileDetail: { component: MyProfileDetail, options: { title: "" } },
  MyProfileEdit: { component: MyProfileEdit, options: sheet("プロフィール編集") },
  SelfIntroductionInput: { component: Placeholder, options: sheet("自己紹介") },
  CompanyInfoInput: { component: Placeholder, options: sheet("会社名") },
  JobInfoInput: { component: Placeholder, options: sheet("職業") },
  SectionedTagSelect: { component: Placeholder, options: { ...sheet(""), animation: "simple_push" } },

  HobbyTagInput: { component: Placeholder, options: sheet("趣味・興味タグ") },
  HobbyTagListByCategory: { component: Placeholder, options: sheet("") },
  HobbyTagCreateInput: { component: Placeholder, options: sheet("趣味・興味タグ作成") },

  QualificationInput: { component: Placeholder, options: sheet("資格") },
  FavoriteFoodInput: { component: Placeholder, options: sheet("好きなごはん") },
  FavoriteAlcoholInput: { component: Placeholder, options: sheet("好きなお酒") },
  FavoriteLuxuryItemInput: { component: Placeholder, options: sheet("好きな嗜好品") },
  HobbyInput: { component: Placeholder, options: sheet("趣味") },
  GoodStoreInput: { component: Placeholder, options: sheet("素敵だったお店") },
  GoodCountryInput: { component: Placeholder, options: sheet("行ってよかった国") },
  FavoriteBrandInput: { component: Placeholder, options: sheet("好きなブランド") },
  OwnedVehicleInput: { component: Placeholder, options: sheet("保有している乗り物") },
  CollectedWorkInput: { component: Placeholder, options: sheet("コレクションしている作品") },
} satisfies Partial<RouteTable>;
