// How each route is opened. A route without a row does not compile.
import type { Match, User } from "~/api/records";
import type { RootStackParamList, RouteName } from "~/core/navigation/routes";
import type { MemberChange } from "../../server/control/memberRecord";

/** What the server holds for the member who opens the route. */
export type Scene = { partner: User; match: Match; strangerIds: number[]; newsId: number; pageUrl: string };

type Params<Name extends RouteName> = { params(scene: Scene): RootStackParamList[Name] };

type Opening<Name extends RouteName> = (undefined extends RootStackParamList[Name]
  ? Partial<Params<Name>>
  : Params<Name>) & {
  /** Who may be there, if not an active member with a plan. Anybody else is sent away before the screen is drawn. */
  member?: MemberChange;
  /** For a route that only leads on. */
  leadsTo?: RouteName;
};

const nothing = () => {};
const viewer = { params: ({ strangerIds }: Scene) => ({ userIds: strangerIds, userId: strangerIds[0]! }) };
const withEmail = { params: () => ({ email: "taro@example.jp" }) };
const withPage = { params: ({ pageUrl }: Scene) => ({ url: pageUrl }) };
const inRoom = { params: ({ match }: Scene) => ({ matchId: match.id }) };
const asDoctor = { params: () => ({ jobCategoryId: 4 }) };
const leaving = { params: () => ({ inputData: { reason: "Other" as const } }) };

const applicant = { member: { status: "Unscreened" } } as const;
const unidentified = { member: { status: "Unidentified" } } as const;
const offeredPlatinum = { gender: "Man", featureFlags: { featureFlagPlatinumPlan: true } } as const;
const suspended = { member: { status: "Suspend" } } as const;

/** The tabs, and a second face of the first. */
export const homes: NonNullable<RootStackParamList["Home"]>[] = [
  { screen: "PickupTab" },
  { screen: "Approach" },
  { screen: "MessageList" },
  { screen: "MyPage" },
  { screen: "PickupTab", params: { defaultTabName: "Recommend" } },
];

export const openings: { [Name in RouteName]: Opening<Name> } = {
  Home: {},
  Develop: {},

  Welcome: {},
  PhoneNumberInput: {},
  PhoneNumberVerify: { params: () => ({ phoneNumber: "09000009001" }) },
  RegistrationReferralCodeInput: {},
  RegistrationStart: {},
  PushSoftPrompt: {},
  RegistrationGender: {},
  RegistrationBirthday: {},
  RegistrationResidencePrefecture: {},
  RegistrationNickname: {},
  RegistrationGraduation: {},
  RegistrationJobCategory: {},
  RegistrationIncome: {},
  RegistrationProfileOptional: applicant,
  RegistrationPhoto: applicant,
  Screening: { member: { status: "Screening" } },
  Passed: { member: { status: "Passed" } },
  RegistrationEmailInput: {},
  RegistrationEmailVerify: withEmail,

  CardDescription: {},
  MyProfileDetail: {},
  MyProfileEdit: {},
  SelfIntroductionInput: { params: () => ({ selfIntroduction: "はじめまして" }) },
  CompanyInfoInput: {},
  JobInfoInput: {},
  SectionedTagSelect: {
    params: () => ({
      title: "職業",
      sections: [{ label: "医療", options: [{ label: "医師", value: 4 }] }],
      selectedId: 4,
      onSelect: nothing,
    }),
  },
  HobbyTagInput: {},
  HobbyTagListByCategory: { params: () => ({ hobbyTagCategoryId: 1 }) },
  HobbyTagCreateInput: {},
  QualificationInput: {},
  FavoriteFoodInput: {},
  FavoriteAlcoholInput: {},
  FavoriteLuxuryItemInput: {},
  HobbyInput: {},
  GoodStoreInput: {},
  GoodCountryInput: {},
  FavoriteBrandInput: {},
  OwnedVehicleInput: {},
  CollectedWorkInput: {},

  Pickup: {},
  PickUpSetting: {},
  ApproachMessageModal: { params: ({ partner }) => ({ user: partner, approachMessage: "はじめまして" }) },
  ApproachFilterCondition: {},
  HigherLikeDescription: {},
  MyLikeList: {},
  RejectedList: {},
  FootprintList: {},
  ProfileDetailForReceivingAppeal: viewer,
  ProfileDetailForMyLikeList: viewer,
  ProfileDetailForRejectedList: viewer,
  ProfileDetailForFootprintList: viewer,
  SearchUserCondition: {},
  PressableTagsConditionDetail: {
    params: () => ({
      fromScreenName: "SearchUserCondition",
      conditionName: "residencePrefectures",
      options: [{ label: "東京", value: "Tokyo" }],
      onChange: nothing,
    }),
  },
  TopPicksList: {},
  ProfileDetailForSearchUser: viewer,
  ProfileDetailForTopPicks: viewer,
  ProfileDetailForRecommendList: { params: (scene) => ({ ...viewer.params(scene), listType: "recent" }) },

  MatchedModal: { params: ({ match }) => ({ match }) },
  MessageRoom: inRoom,
  ProfileDetailForMatchedUser: { params: ({ match, partner }) => ({ matchId: match.id, userId: partner.id }) },
  MatchUserNicknameEdit: {
    params: ({ match, partner }) => ({ matchId: match.id, targetUser: partner, nickname: null }),
  },
  FirstMessageTemplate: {},
  VideoCall: inRoom,

  MemberStatus: {},
  IdentificationIntro: unidentified,
  Identification: unidentified,
  QuickTrustWebView: { ...withPage, ...unidentified },
  IdentifyPassedModal: {},
  IncomeCertificationIntro: {},
  IncomeConfirmation: {},
  JobCertificationIntro: {},
  JobCertificationSelect: {},
  CompanyCertification: asDoctor,
  QualificationCertification: asDoctor,
  CelebrityAuthIntro: {},
  CelebrityBasicInfo: {},
  CelebrityPhotoCapture: {},
  CelebrityAdditionalInfo: {},
  CelebrityCertificationGet: {},
  TrustMode: {},
  TrustModeSelectJobCategory: {},
  TrustModeJobCategoryModal: { params: () => ({ selectedIds: [4], onChangeSelectedIds: nothing }) },

  MyPlan: {},
  PaidPlan: {
    member: { ...offeredPlatinum, memberStatus: "Free", offers: { welcomeSale: { isAvailableForGold: false } } },
  },
  PaidLadiesPlan: { member: { gender: "Woman", memberStatus: "Free" } },
  TrialGoldDetail: {},
  UpgradePlatinum: { member: { ...offeredPlatinum, memberStatus: "Gold" } },
  PaidTicket: {},
  FreeTicket: {},
  TicketHistory: {},

  NewsList: {},
  NewsDetail: { params: ({ newsId }) => ({ newsId }) },
  InAppEventToVLEntry: { params: () => ({ someoneId: "2" }), leadsTo: "SomeoneVLEntry" },
  SomeoneVLEntry: { params: () => ({ someoneId: 2 }) },
  SomeoneVLEventForm: { params: ({ pageUrl }) => ({ eventFormUrl: pageUrl, title: "参加確定フォーム" }) },
  AmbassadorReferral: {},
  AmbassadorReferralTheme: { params: ({ partner }) => ({ userId: partner.id, nickname: "けん" }) },
  AmbassadorReferralCommentInput: { params: ({ partner }) => ({ userId: partner.id, themeId: 1, defaultValue: "" }) },
  VelmoriaJumbo: {},
  ApplySticker: {},
  ApplyStickerInput: {},

  MyPageForSuspend: suspended,
  Setting: {},
  PrivacySetting: {},
  LoginMethodSettings: {},
  RewardCode: {},
  Notification: {},
  NotificationPush: {},
  NotificationEmail: { params: () => ({ defaultValues: { isEmailEnable: true, isAdvertisingEmailEnable: false } }) },
  EmailInput: {},
  EmailVerify: withEmail,
  Inquiry: {},
  ReportTargetList: {},
  ReportUser: { params: ({ partner }) => ({ targetUser: partner, isInactive: false }) },
  Suspend: {},
  Unsuspend: suspended,
  WithdrawStep1: {},
  WithdrawStep2: {},
  WithdrawStep3: leaving,
  WithdrawStep4: leaving,
  Terms: {},
  Privacy: {},
  Trade: {},
  Help: {},
  SafetyCenter: {},
  VelmoriaStory: {},
  SnsList: {},
  WebView: withPage,
};
