import type { OtherUser } from "~/api/records";

/** What a profile viewer hands to whoever sends its likes. One who has called a start ends with success or error. */
export type ApproachRequest = {
  /** The member on screen at the press. Send to this id, whatever is on screen later. */
  user: OtherUser;
  /** Whether the viewer is in front and still shows them. Ask it after a wait. */
  isInView(): boolean;
  /**
   * Call when the approach is really being sent. Plays the overlay, turns the page after 500 ms,
   * and resolves then, also when the viewer has been closed meanwhile.
   */
  onBeforeStart(): Promise<void>;
  /** Nothing will be sent now (a modal opened instead). A later yes in that modal calls `onBeforeStart`. */
  onCancel(): void;
  onSuccess(): void;
  /** Takes the approach back on screen. The handler shows its own alert. */
  onError(): void;
};

/** A plain like, which the member may still turn into a higher one. */
export type LikeRequest = ApproachRequest & {
  onBeforeSuperLikeStart(): Promise<void>;
  onBeforeMessageLikeStart(): Promise<void>;
};
