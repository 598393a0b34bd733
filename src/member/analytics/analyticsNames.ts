import { tableOf } from "~/core/tables";
import { analyticsEvents, type UserEvent, userEvents } from "./userEvents";

// The reports know the events by these names, so none may change,
// not even the one that the service refuses for its 41 characters.
const irregularNames: Partial<Record<UserEvent, string>> = {
  WithdrawalWithLover_Enter: "withdrawal_wl_enter",
  WithdrawalWithLover_LoverId: "withdrawal_wl_lover_id",
  WithdrawalWithLover_PeriodToFirstMeeting: "withdrawal_wl_period_to_first_meeting",
  WithdrawalWithLover_PeriodToRelationship: "withdrawal_wl_period_to_relationship",
  WithdrawalWithLover_ReasonForRelationship: "withdrawal_wl_reason_for_relationship",
  WithdrawalWithLover_ReasonForUsingVelmoria: "withdrawal_wl_reason_for_using_velmoria",
  WithdrawalWithLover_PointOfImprovement: "withdrawal_wl_point_of_improvement",
  WithdrawalWithLover_WantedFeatures: "withdrawal_wl_wanted_features",
  WithdrawalWithLover_OtherDescription: "withdrawal_wl_other_description",
  WithdrawalWithLover_IsInterestedInVelmoriaReport: "withdrawal_wl_is_interested_in_report",
  OnPressContinueContinuousPickup: "on_press_continue_from_continuous_pickup",
  OnMessageLikeFromRecommendHigherLike: "on_message_like_from_rhl",
  OnOpenRecommendHigherLikeSheetFromSearchUser: "on_open_rhl_sheet_from_search_user",
  OnLikeFromRecommendHigherLikeFromSearchUser: "on_like_from_rhl_from_search_user",
  OnSuperLikeFromRecommendHigherLikeFromSearchUser: "on_super_like_from_rhl_from_search_user",
  OnMessageLikeFromRecommendHigherLikeFromSearchUser: "on_message_like_from_rhl_from_search_user",
  OnCloseRecommendHigherLikeSheetFromSearchUser: "on_close_rhl_sheet_from_search_user",
  OnPressSuperLikeConfirmToPaidTicketFromRecommendHigherLike: "on_press_sl_confirm_to_paid_from_rhl",
  OnPressSuperLikeConfirmToFreeTicketFromRecommendHigherLike: "on_press_sl_confirm_to_free_from_rhl",
  OnCloseSuperLikeConfirmFromRecommendHigherLike: "on_close_sl_confirm_from_rhl",
  OnImpressionSearchUserListAdvertisement: "on_impression_search_user_list_ad",
  OnPressSearchUserListAdvertisement: "on_press_search_user_list_ad",
};

// An abbreviation ("CTA"), a word, or a number with the small letters behind it ("40y").
const word = /[A-Z]+(?![a-z])|[A-Z][a-z]+|\d+[a-z]*/g;

const inSnakeCase = (key: string) => Array.from(key.matchAll(word), ([found]) => found.toLowerCase()).join("_");

const hasName = new Set<UserEvent>(analyticsEvents);

/** Empty for an event that does not go to the analytics service. */
export const FirebaseEventName = tableOf(userEvents, (key) =>
  hasName.has(key) ? (irregularNames[key] ?? inSnakeCase(key)) : "",
);
