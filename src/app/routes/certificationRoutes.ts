import { Certifications } from "~/features/certification/overview/Certifications";
import { TrustMode } from "~/features/certification/trust-mode/TrustMode";
import { TrustModeJobCategoryModal } from "~/features/certification/trust-mode/TrustModeJobCategoryModal";
import { TrustModeSelectJobCategory } from "~/features/certification/trust-mode/TrustModeSelectJobCategory";
import { fading, fullScreenModal, noHeader, noLeftControl, sheet } from "./headers";
import { Placeholder } from "./Placeholder";
import type { RouteTable } from "./routeEntry";

export const certificationRoutes = {
  MemberStatus: { getComponent: () => Certifications, options: { title: "各種証明" } },
  IdentificationIntro: { getComponent: () => Placeholder, options: { title: "本人確認" } },
  Identification: { getComponent: () => Placeholder, options: { title: "本人確認" } },
  QuickTrustWebView: {
    getComponent: () => Placeholder,
    options: { title: "本人確認", headerBackVisible: false, gestureEnabled: false },
  },
  IdentifyPassedModal: {
    getComponent: () => Placeholder,
    options: { ...fullScreenModal, ...noHeader, ...fading(3000) },
  },

  IncomeCertificationIntro: { getComponent: () => Placeholder, options: { title: "年収証明" } },
  IncomeConfirmation: { getComponent: () => Placeholder, options: { title: "年収証明" } },
  JobCertificationIntro: { getComponent: () => Placeholder, options: { title: "職業証明" } },
  JobCertificationSelect: { getComponent: () => Placeholder, options: { title: "職業証明" } },
  CompanyCertification: { getComponent: () => Placeholder, options: { title: "所属先で証明" } },
  QualificationCertification: { getComponent: () => Placeholder, options: { title: "資格で証明" } },

  CelebrityAuthIntro: { getComponent: () => Placeholder, options: { title: "著名人認証" } },
  CelebrityBasicInfo: { getComponent: () => Placeholder, options: { ...noLeftControl, title: "著名人認証" } },
  CelebrityPhotoCapture: { getComponent: () => Placeholder, options: { ...noLeftControl, title: "著名人認証" } },
  CelebrityAdditionalInfo: { getComponent: () => Placeholder, options: { title: "著名人認証" } },
  CelebrityCertificationGet: { getComponent: () => Placeholder, options: { title: "著名人特典" } },

  TrustMode: { getComponent: () => TrustMode, options: sheet("トラストモード") },
  TrustModeSelectJobCategory: { getComponent: () => TrustModeSelectJobCategory, options: sheet("職業") },
  TrustModeJobCategoryModal: { getComponent: () => TrustModeJobCategoryModal, options: sheet("追加紹介されたい職業") },
} satisfies Partial<RouteTable>;
