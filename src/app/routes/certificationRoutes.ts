/*
 * Maps the routes on which members prove their identity, income, job or celebrity standing, and
 * those of the trust mode, to their components and headers. The options are laid over
 * stackDefaults: a title alone keeps the push and the back arrow, while sheet gives a slide from
 * the bottom and a close button. The few routes that differ from both spread in further pieces
 * from headers or set single options themselves.
 */
import { CelebrityAdditionalInfo } from "~/features/certification/celebrity/CelebrityAdditionalInfo";
import { CelebrityBasicInfo } from "~/features/certification/celebrity/CelebrityBasicInfo";
import { CelebrityPhotoCapture } from "~/features/certification/celebrity/CelebrityPhotoCapture";
import { CelebrityAuthIntro, CelebrityCertificationGet } from "~/features/certification/celebrity/introScreens";
import { IdentifyPassed } from "~/features/certification/identity/passed/IdentifyPassed";
import { IdentificationIntro } from "~/features/certification/identity/quick-check/IdentificationIntro";
import { QuickTrustWebViewScreen } from "~/features/certification/identity/quick-check/QuickTrustWebViewScreen";
import { Identification } from "~/features/certification/identity/upload/Identification";
import { IncomeCertificationIntro } from "~/features/certification/income/IncomeCertificationIntro";
import { IncomeConfirmation } from "~/features/certification/income/IncomeConfirmation";
import { CompanyCertification } from "~/features/certification/job/CompanyCertification";
import { JobCertificationIntro } from "~/features/certification/job/JobCertificationIntro";
import { JobCertificationSelect } from "~/features/certification/job/JobCertificationSelect";
import { QualificationCertification } from "~/features/certification/job/QualificationCertification";
import { Certifications } from "~/features/certification/overview/Certifications";
import { TrustMode } from "~/features/certification/trust-mode/TrustMode";
import { TrustModeJobCategoryModal } from "~/features/certification/trust-mode/TrustModeJobCategoryModal";
import { TrustModeSelectJobCategory } from "~/features/certification/trust-mode/TrustModeSelectJobCategory";
import { backToMyPage, fading, fullScreenModal, noHeader, sheet } from "./headers";
import type { RouteTable } from "./routeEntry";

/**
 * The link table opens several of these by name, MemberStatus, CelebrityAuthIntro and TrustMode
 * among them, so a renamed key has to change there too. CelebrityAuthIntro takes backToMyPage,
 * whose arrow leads to the my page when there is nothing to go back to. No component is wrapped in
 * withRequireActiveUser here, so these entries do not themselves send away a member whose status
 * is not active.
 */
export const certificationRoutes = {
  MemberStatus: { getComponent: () => Certifications, options: { title: "各種証明" } },
  IdentificationIntro: { getComponent: () => IdentificationIntro, options: { title: "本人確認" } },
  Identification: { getComponent: () => Identification, options: { title: "本人確認" } },
  QuickTrustWebView: {
    // With the gesture off, a sideways swipe on the page does not close the screen.
    // headerBackVisible hides the system's arrow, but headerLeft is not replaced, so the app's own
    // arrow from stackDefaults still applies.
    getComponent: () => QuickTrustWebViewScreen,
    options: { title: "本人確認", headerBackVisible: false, gestureEnabled: false },
  },
  IdentifyPassedModal: {
    // The three pieces set different keys, so their order does not matter. noHeader also keeps the
    // close button of fullScreenModal from being drawn, and fading(3000) replaces the 200 ms push
    // of stackDefaults with a fade of three seconds.
    getComponent: () => IdentifyPassed,
    options: { ...fullScreenModal, ...noHeader, ...fading(3000) },
  },

  IncomeCertificationIntro: { getComponent: () => IncomeCertificationIntro, options: { title: "年収証明" } },
  IncomeConfirmation: { getComponent: () => IncomeConfirmation, options: { title: "年収証明" } },
  JobCertificationIntro: { getComponent: () => JobCertificationIntro, options: { title: "職業証明" } },
  JobCertificationSelect: { getComponent: () => JobCertificationSelect, options: { title: "職業証明" } },
  CompanyCertification: { getComponent: () => CompanyCertification, options: { title: "所属先で証明" } },
  QualificationCertification: { getComponent: () => QualificationCertification, options: { title: "資格で証明" } },

  CelebrityAuthIntro: { getComponent: () => CelebrityAuthIntro, options: { ...backToMyPage, title: "著名人認証" } },
  CelebrityBasicInfo: { getComponent: () => CelebrityBasicInfo, options: { title: "著名人認証" } },
  CelebrityPhotoCapture: { getComponent: () => CelebrityPhotoCapture, options: { title: "著名人認証" } },
  CelebrityAdditionalInfo: { getComponent: () => CelebrityAdditionalInfo, options: { title: "著名人認証" } },
  CelebrityCertificationGet: { getComponent: () => CelebrityCertificationGet, options: { title: "著名人特典" } },

  TrustMode: { getComponent: () => TrustMode, options: sheet("トラストモード") },
  TrustModeSelectJobCategory: { getComponent: () => TrustModeSelectJobCategory, options: sheet("職業") },
  TrustModeJobCategoryModal: { getComponent: () => TrustModeJobCategoryModal, options: sheet("追加紹介されたい職業") },
} satisfies Partial<RouteTable>;
