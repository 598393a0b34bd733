// Every route of the app with its parameters. The compiler checks each `navigate` against this table.
// Some parameters are functions or whole records, so the navigation state must never be stored.
import type { NavigatorScreenParams, RouteProp } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import type { ScreeningStatus, SelfIntroductionFailedReasonEnum, WithdrawInput } from "~/api/generated";
import type { AnyUser, Match, MatchWithOpponentUser, News, User } from "~/api/records";

/**
 * Gives each name the parameter type undefined, the case that PlainRouteName looks for, so a name
 * listed this way can be opened, or reset to, by its name alone.
 */
type WithoutParams<Name extends string> = Record<Name, undefined>;
type Option<Value> = { label: string; value: Value };

/** The members that a profile viewer pages through, and the one it opens at. */
type ViewerParams = { userIds: number[]; userId: number };

/**
 * Shared by PickupTab, Home and the root route Pickup: a field added here is accepted by all
 * three.
 */
export type PickupTabParams = { defaultTabName?: string; skipPickupModal?: boolean };

/**
 * These two stand one level below the MessageList tab. openTab("MessageList", { screen:
 * "MessagingTabMessageList" }) navigates to Home with { screen: "MessageList", params: { screen:
 * "MessagingTabMessageList" } }.
 */
export type MessageListTabParamList = WithoutParams<"MatchingTabMessageList" | "MessagingTabMessageList">;

/** Not root routes: from outside the tabs, only `openTab` reaches them. */
export type HomeTabParamList = {
  PickupTab: PickupTabParams | undefined;
  Approach: undefined;
  MessageList: NavigatorScreenParams<MessageListTabParamList> | undefined;
  MyPage: undefined;
};

type ShellRoutes = WithoutParams<"Develop"> & {
  /**
   * Partial makes `screen` optional, so Home also takes defaultTabName or skipPickupModal without
   * a tab being named. With { screen: "MyPage" } it opens on that tab, which is how openTab and
   * stackFor choose one.
   */
  Home: (Partial<NavigatorScreenParams<HomeTabParamList>> & PickupTabParams) | undefined;
};

type RegistrationRoutes = WithoutParams<
  | "Welcome"
  | "PhoneNumberInput"
  | "RegistrationReferralCodeInput"
  | "RegistrationStart"
  | "PushSoftPrompt"
  | "RegistrationGender"
  | "RegistrationBirthday"
  | "RegistrationResidencePrefecture"
  | "RegistrationNickname"
  | "RegistrationGraduation"
  | "RegistrationJobCategory"
  | "RegistrationIncome"
  | "RegistrationProfileOptional"
  | "RegistrationPhoto"
  | "Screening"
  | "Passed"
  | "RegistrationEmailInput"
  | "LoginMethodSettings"
  | "RewardCode"
> & {
  /**
   * There is no `| undefined` here, so the number must be handed over: navigateWithReset and
   * resetOnto, which take a PlainRouteName, do not compile with this name.
   */
  PhoneNumberVerify: { phoneNumber: string };
  RegistrationEmailVerify: { email: string };
};

type ProfileRoutes = WithoutParams<
  | "CardDescription"
  | "CompanyInfoInput"
  | "JobInfoInput"
  | "HobbyTagInput"
  | "QualificationInput"
  | "FavoriteFoodInput"
  | "FavoriteAlcoholInput"
  | "FavoriteLuxuryItemInput"
  | "HobbyInput"
  | "GoodStoreInput"
  | "GoodCountryInput"
  | "FavoriteBrandInput"
  | "OwnedVehicleInput"
  | "CollectedWorkInput"
> & {
  /**
   * Optional fields alone do not let the parameters be left out. It is `| undefined` that keeps
   * the name among the PlainRouteName ones, so a screen declared this way must cope with having no
   * parameters at all.
   */
  MyProfileDetail: { addedBonusTicketCount?: number; showAlertReSubmitIncomeConfirm?: boolean } | undefined;
  MyProfileEdit: { from?: "FreeTicket" } | undefined;
  SelfIntroductionInput: {
    selfIntroduction: string;
    selfIntroductionStatus?: ScreeningStatus;
    failedReason?: SelfIntroductionFailedReasonEnum | null;
  };
  /**
   * The choice goes back through onSelect, not through a navigation. The function sits in the
   * navigation state for as long as the route does, and it would not survive being turned into
   * JSON.
   */
  SectionedTagSelect: {
    title: string;
    sections: readonly { label: string; options: readonly Option<number>[] }[];
    selectedId: number | null;
    onSelect(value: number): void;
  };
  HobbyTagListByCategory: { hobbyTagCategoryId: number };
  HobbyTagCreateInput: { hobbyTagName?: string } | undefined;
};

type PickupAndLikeRoutes = WithoutParams<
  "PickUpSetting" | "HigherLikeDescription" | "MyLikeList" | "RejectedList" | "FootprintList"
> & {
  Pickup: (PickupTabParams & { isAutoTransition?: boolean }) | undefined;
  ApproachMessageModal: { user: AnyUser; approachMessage: string };
  /**
   * The promise's value is unknown, so the screen can wait for the refetch but cannot read a
   * result from it. Opened without parameters, it has nothing to call.
   */
  ApproachFilterCondition: { refetch?(): Promise<unknown> } | undefined;
  ProfileDetailForReceivingAppeal: ViewerParams;
  ProfileDetailForMyLikeList: ViewerParams;
  ProfileDetailForRejectedList: ViewerParams;
  ProfileDetailForFootprintList: ViewerParams;
};

type MessagingRoutes = WithoutParams<"FirstMessageTemplate"> & {
  MatchedModal: { match: Match };
  /**
   * Only matchId is required, so a caller that holds just the id can open the room, and the screen
   * cannot count on `match`. For { name: "MessageRoom", params: { matchId: 5 } }, stackFor lays
   * Home with its MessageList tab beneath; other routes except Home get MyPage there.
   */
  MessageRoom: { matchId: number; match?: MatchWithOpponentUser };
  ProfileDetailForMatchedUser: { matchId: number; userId: number };
  /**
   * The nickname may be null but not left out: a caller has to say that there is none.
   */
  MatchUserNicknameEdit: { matchId: number; targetUser: User; nickname: string | null };
  VideoCall: { matchId: number };
};

type SearchRoutes = WithoutParams<"SearchUserCondition" | "TopPicksList"> & {
  ProfileDetailForSearchUser: ViewerParams;
  ProfileDetailForTopPicks: ViewerParams & { isFromHorizontalList?: boolean };
  ProfileDetailForRecommendList: ViewerParams & {
    listType: "trusted" | "recent" | "footprint" | "dateFirst" | "liked";
  };
  /**
   * onChange takes the whole set of values, not the one that was pressed. Both it and `values` mix
   * strings and numbers whatever conditionName is, so a caller has to narrow them itself.
   */
  PressableTagsConditionDetail: {
    fromScreenName: string;
    conditionName: "jobCategoryIds" | "mbtis" | "residencePrefectures" | "birthPrefectures";
    options: Option<string | number>[];
    values?: (string | number)[];
    onChange(values: (string | number)[]): void;
  };
};

type CertificationRoutes = WithoutParams<
  | "IdentificationIntro"
  | "Identification"
  | "IdentifyPassedModal"
  | "IncomeCertificationIntro"
  | "IncomeConfirmation"
  | "JobCertificationIntro"
  | "JobCertificationSelect"
  | "CelebrityAuthIntro"
  | "CelebrityBasicInfo"
  | "CelebrityPhotoCapture"
  | "CelebrityAdditionalInfo"
  | "CelebrityCertificationGet"
  | "TrustMode"
  | "TrustModeSelectJobCategory"
> & {
  MemberStatus: { isFirstIdentificationImageSubmitted?: boolean; from?: string } | undefined;
  QuickTrustWebView: { url: string };
  CompanyCertification: { jobCategoryId: number };
  QualificationCertification: { jobCategoryId: number };
  TrustModeJobCategoryModal: { selectedIds: number[]; onChangeSelectedIds(ids: number[]): void };
};

type PlanRoutes = WithoutParams<
  "MyPlan" | "PaidLadiesPlan" | "TrialGoldDetail" | "UpgradePlatinum" | "PaidTicket" | "TicketHistory"
> & {
  /**
   * The type is a plain string, so the compiler does not compare it with the tab names: take the
   * value from PaidPlanTabs.
   */
  PaidPlan: { defaultTabName?: string } | undefined;
  FreeTicket: { addedBonusTicketCount?: number } | undefined;
};

type CampaignRoutes = WithoutParams<"NewsList" | "VelmoriaJumbo" | "ApplySticker" | "ApplyStickerInput"> & {
  /**
   * Either field may be missing, but the object itself may not, so this name is not a
   * PlainRouteName.
   */
  NewsDetail: { newsId?: number; news?: News };
  InAppEventToVLEntry: { someoneId?: string } | undefined;
  /**
   * The id can come as a number or as text, so convert it before comparing it strictly.
   */
  SomeoneVLEntry: { someoneId: number | string };
  SomeoneVLEventForm: { eventFormUrl: string; title: string };
  AmbassadorReferral: { fromMyPage?: boolean } | undefined;
  AmbassadorReferralTheme: { userId: number; nickname: string };
  AmbassadorReferralCommentInput: { userId: number; themeId: number; defaultValue: string };
};

type SettingsRoutes = WithoutParams<
  | "MyPageForSuspend"
  | "Setting"
  | "PrivacySetting"
  | "Notification"
  | "NotificationPush"
  | "EmailInput"
  | "ReportTargetList"
  | "Suspend"
  | "Unsuspend"
  | "WithdrawStep1"
  | "WithdrawStep2"
  | "Terms"
  | "Privacy"
  | "Trade"
  | "SafetyCenter"
  | "VelmoriaStory"
  | "SnsList"
> & {
  NotificationEmail: { defaultValues: { isEmailEnable: boolean; isAdvertisingEmailEnable: boolean } };
  EmailVerify: { email: string };
  Inquiry: { excludeWithdrawalOption?: boolean } | undefined;
  ReportUser: { targetUser: AnyUser; isInactive: boolean; from?: "pickup" };
  WithdrawStep3: { inputData: WithdrawInput };
  /**
   * The input travels on in the parameters of steps 3 and 4, so a field added to it needs no
   * change in this table. Step 4 must also work without a selectedUser.
   */
  WithdrawStep4: { inputData: WithdrawInput; selectedUser?: User };
  Help: { page?: string } | undefined;
  WebView: { url: string };
};

/**
 * Keep each name in one group only. The groups are intersected, so a name that had undefined in
 * one and an object in another would be left with parameters that no value can satisfy.
 */
export type RootStackParamList = ShellRoutes &
  RegistrationRoutes &
  ProfileRoutes &
  PickupAndLikeRoutes &
  MessagingRoutes &
  SearchRoutes &
  CertificationRoutes &
  PlanRoutes &
  CampaignRoutes &
  SettingsRoutes;

export type RouteName = keyof RootStackParamList;

/** The routes that can be opened by their name alone. */
export type PlainRouteName = {
  /**
   * Each name is mapped to itself or to never, and indexing by RouteName gathers the results into
   * a union, from which never drops out. MyPlan (undefined) and PaidPlan (an object or undefined)
   * stay; VideoCall, which needs a matchId, goes.
   */
  [Name in RouteName]: undefined extends RootStackParamList[Name] ? Name : never;
}[RouteName];

export type RootNavigationProp = NativeStackNavigationProp<RootStackParamList>;
export type RootRouteProp<Name extends RouteName> = RouteProp<RootStackParamList, Name>;

/**
 * React Navigation takes its default types from this global interface. Through it a bare
 * useNavigation(), as in useOpenRoute and useLeaveWhen, knows the routes above without a type
 * argument.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootStackParamList {}
  }
}
