// The records of the server's answers, under the names that the app uses for them.
import type * as Generated from "./generated";

export type User = Generated.UserFragmentFragment;
export type OtherUser = Generated.OtherUserFragment;
export type CurrentUser = Generated.CurrentUserFragmentFragment;

/** What `User`, `OtherUser` and `CurrentUser` share: enough to draw anybody's card or profile. */
export type AnyUser = Omit<User, "__typename">;

export type Profile = Generated.ProfileBaseFragment;
export type CurrentUserProfile = Generated.CurrentUserProfileFragment;
export type ProfileItemWithScreening = Generated.ProfileItemWithScreeningFragment;
export type ResizedProfileImage = Generated.ResizedProfileImageFragmentFragment;
export type HobbyTag = Generated.HobbyTagFragment;
export type FeatureFlagsForUser = Generated.FeatureFragsForUserFragment;
export type UnreadCount = Generated.UnreadCountFragment;
export type CurrentUserOffers = Generated.CurrentUserOffersFragmentFragment;

export type PickupUser = Generated.PickupUserFragmentFragment;
export type Match = Generated.MatchFragmentFragment;
export type MatchWithOpponentUser = Generated.MatchWithOpponentUserFragment;
export type Message = Generated.MessageFragmentFragment;

export type News = Generated.NormalNewsFragment;
export type ActionNews = Generated.ActionNewsFragment;
