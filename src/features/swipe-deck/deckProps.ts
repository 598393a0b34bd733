import type { ReactNode, Ref } from "react";
import type { LayoutChangeEvent } from "react-native";
import type { AnyUser } from "~/api/records";
import type { SwipeFromScreenName } from "~/member/pickup/constants";

/** A preload card is only shown: nothing throws it. */
export type DeckUser = AnyUser & { isPreloadContinuousPickup?: boolean };

export type CardPlace = { index: number; id: number };

export type SwipeAction = "skip" | "like" | "superLike" | "messageLike";

export type DeckApproachType = "NormalLike" | "SuperLike" | "MessageLike";

export type RenderCard<User> = (card: {
  data: User;
  isActive: boolean;
  onCardLayout(event: LayoutChangeEvent): void;
}) => ReactNode;

export type DeckHandle = {
  /** For a message like that has been sent. `onMissed` is told instead when that member is no longer on top. */
  swipeMessageLike(userId: number, onMissed: () => void): void;
};

export type DeckProps<User extends DeckUser> = {
  users: readonly User[];
  /**
   * A new number starts the deck afresh at its first card. Under the same one, `users` changes only behind the card in
   * front.
   */
  listId: number;
  fromScreenName: SwipeFromScreenName;
  /** Must not depend on anything that changes with a swipe, or two whole profiles are drawn anew in mid-throw. */
  renderCard: RenderCard<User>;
  /** Stands in the cards' place when there are none, and once the last one has gone. */
  renderNoMoreCard(): ReactNode;
  /** These two are called as the throw starts. They tell their own failures, and never fail. */
  onSwipedLeft(swipe: { userId: number }): Promise<unknown>;
  onSwipedRight(swipe: { userId: number; approachType: DeckApproachType }): Promise<unknown>;
  /** Once for each list: the last card has gone, and every swipe has been handled. */
  onNoMoreCards(): unknown;
  /** After each throw, with the place of the card that is now on top. */
  onChangeActiveIndexForUI?(index: number): void;

  /** Refuses everything but a message like. */
  cancelSwipe?: boolean;
  /** Asked while drawing. True refuses the plain like of that card. */
  checkCancelRight?(user: User): boolean;
  onCancel?(): void;
  /** After `onCancel`, when it was `checkCancelRight` that refused. */
  onCancelRight?(user: User): void;

  /** With it, the deck has its middle button. It throws nothing: the member's choice comes back as a request. */
  onPressSuperLike?(user: User): void;
  isSuperLikeFree?: boolean;
  componentRef?: Ref<DeckHandle>;
};
