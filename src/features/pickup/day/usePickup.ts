/*
 * Joins the parts of the day around one selection. Swipes, undo and extension all get the same
 * selection object, so they change one day and share one swipe log. Undo is set up before the
 * extension, which must know when an undo is under way to hold back its offer.
 */
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";
import { isLikeLimitReached, withoutMember, withTopCard } from "./model/day";
import { useContinuousPickup } from "./useContinuousPickup";
import { useLeaveWhenFinished } from "./useLeaveWhenFinished";
import { useSelection } from "./useSelection";
import { useSelectionTriggers } from "./useSelectionTriggers";
import { useSwipes } from "./useSwipes";
import { useUndoSkipUsecase } from "./useUndoSkipUsecase";

/** The day's set for as long as the pickup is open: selecting it, swiping it, and the two paid ways to more cards. */
export function usePickup() {
  const { currentUser, isUserLoaded, isMan, isIdentified } = useCurrentUser();
  const needsTutorial = !!currentUser?.needsShowPickupTutorial;
  // Until the user has loaded, needsTutorial is false as well, so it cannot stand alone.
  const maySelect = isUserLoaded && !needsTutorial;

  const selection = useSelection();
  const { day, setDay, status, isRenewing, select, reselect } = selection;
  useSelectionTriggers(select, maySelect);
  const swipes = useSwipes(selection);
  const undo = useUndoSkipUsecase(selection);
  const extension = useContinuousPickup(selection, undo.isUnderWay);
  const leaveSoon = useLeaveWhenFinished(day.cards.length > 0 || undo.isUnderWay);

  // Always the same function, since every card holds it.
  const refetchForBlock = useSteadyCallback(async (userId: number) => {
    // An empty list still counts as an arrived set; only undefined, after a failure, leads to the
    // local removal.
    if (!(await reselect())) setDay((before) => withoutMember(before, userId));
  });

  async function onNoMoreCard() {
    // A failed selection gives undefined, not 0, so the screen stays open for a retry.
    if ((await reselect())?.length === 0) leaveSoon();
  }

  return {
    day,
    status,
    isRenewing,
    needsTutorial,
    isLimitReached: isLikeLimitReached(day, { isMan, isIdentified }),
    swipes,
    undo,
    extension,
    refetch: () => select("user_action"),
    refetchForBlock,
    onNoMoreCard,
    // The list id is the one from the render that made this callback, which lets withTopCard drop
    // an index meant for an older list.
    onChangeActiveIndexForUI: (topIndex: number) => setDay((before) => withTopCard(before, day.listId, topIndex)),
  };
}

export type PickupCycle = ReturnType<typeof usePickup>;
