import { fading, fullScreenModal, noHeader, noLeftControl, sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const certificationRoutes = {
  MemberStatus: { component: Placeholder, options: { title: "各種証明" } },
  IdentificationIntro: { component: Placeholder, options: { title: "本人確認" } },
  Identification: { component: Placeholder, options: { title: "本人確認" } },
  QuickTrustWebView: {
    component: Placeholder,
    options: { title: "本人確認", headerBackVisible: false, gestureEnabled: false },
  },
  IdentifyPassedModal: { component: Placeholder, options: { ...fullScreenModal, ...noHeader, ...fading(3000) } },

  IncomeCertificationIntro: { component: Placeholder, options: { title: "年収証明" } },
  IncomeConfirmation: { component: Placeholder, options: { title: "年収証明" } },
  JobCertificationIntro: { component: Placeholder, options: { title: "職業証明" } },
  JobCertificationSelect: { component: Placeholder, options: { title: "職業証明" } },
  CompanyCertification: { component: Placeholder, options: { title: "所属先で証明" } },
  QualificationCertification: { component: Placeholder, options: { title: "資格で証明" } },

  CelebrityAuthIntro: { component: Placeholder, options: { title: "著名人認証" } },
  CelebrityBasicInfo: { component: Placeholder, options: { ...noLeftControl, title: "著名人認証" } },
  CelebrityPhotoCapture: { component: Placeholder, options: { ...noLeftControl, title: "著名人認証" } },
  CelebrityAdditionalInfo: { component: Placeholder, options: { title: "著名人認証" } },
  CelebrityCertificationGet: { component: Placeholder, options: { title: "著名人特典" } },

  TrustMode: { component: Placeholder, options: sheet("トラストモード") },
  TrustModeSelectJobCategory: { component: Placeholder, options: sheet("職業") },
  TrustModeJobCategoryModal: { component: Placeholder, options: sheet("追加紹介されたい職業") },
} satisfies Partial<RouteTable>;
