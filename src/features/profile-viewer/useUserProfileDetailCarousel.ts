/*
 * Joins the pager, the readings and the like sequences into what the viewer's screen draws. The
 * page in view picks the member, whose cached record is overlaid with the likes sent from here;
 * that merged user decides which buttons are enabled. A press goes to the sequences, which play
 * the overlay, turn the page and have the member read again through the functions given to them.
 */
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { OtherUserDocument } from "~/api/generated";
import { goBackIfInFront } from "~/core/navigation/go";
import { readAfterChange } from "~/member/current/serverReads";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";
import type { OverlayPlayer } from "./actions/SwipedAnimationOverlay";
import { canSend, type SentLike, withSentLikes } from "./model/likeRules";
import { createSequences } from "./model/sequences";
import { offerHigherLikes } from "./offerHigherLikes";
import { useCreateFootprint } from "./useCreateFootprint";
import { usePager } from "./usePager";
import { useProfileReads, useShownUser } from "./useProfileReads";
import { useSayWhoIsInFront } from "./useSayWhoIsInFront";
import type { UserProfileDetailCarouselProps } from "./viewerProps";

export function useUserProfileDetailCarousel(props: UserProfileDetailCarouselProps) {
  const { userIds, footprintSource, skip, like, superLike, hyperLike, ultraLike } = props;
  const navigation = useNavigation();
  const client = useApolloClient();
  const { turnTo, ...pager } = usePager(props);
  const { readings, read } = useProfileReads();
  const [sentLikes, setSentLikes] = useState<SentLike[]>([]);
  const [overlays] = useState(() => new Map<number, OverlayPlayer | null>());

  // The sequences are made on the first render and keep this function. A plain closure would go on
  // comparing with the opening page.
  const isInView = useSteadyCallback((page: number) => page === pager.activeIndex && navigation.isFocused());
  const [sequences] = useState(() =>
    createSequences({
      // `turnTo` needs no such care, because it only calls a state setter, which stays the same
      // between renders.
      isInView: (page) => !!isInView(page),
      turnTo,
      playOverlay: (page, action) => overlays.get(page)?.play(action),
      showAsSent: (sent) => setSentLikes((all) => [...all, sent]),
      // Compared by identity, so a failed like must be handed back as the very object that was
      // shown as sent.
      takeBack: (failed) => setSentLikes((all) => all.filter((sent) => sent !== failed)),
      readAgain: (userId) => void readAfterChange(client, OtherUserDocument, { input: { userId } }).catch(() => {}),
    }),
  );

  const page = pager.activeIndex;
  const userId = userIds[page];
  const record = useShownUser(userId, userId === undefined ? undefined : readings[userId]);
  const user = record && withSentLikes(record, sentLikes);
  // The ref starts with the opening member, who therefore counts as known and is not announced.
  useSayWhoIsInFront(userId, user?.profile.nickname, useRef(userId));
  useCreateFootprint({ page, toUserId: user?.id, source: footprintSource });

  // UltraLike counts only when both the hyper and the ultra button are shown; with just one of
  // them the grade is SuperLike.
  const highestGrade = hyperLike?.showHyperLikeButton && ultraLike?.showUltraLikeButton ? "UltraLike" : "SuperLike";

  return {
    pager,
    user,
    readings,
    read,
    holdOverlay: (index: number, player: OverlayPlayer | null) => void overlays.set(index, player),
    isLocked: sequences.isLocked,
    close: () => goBackIfInFront(navigation),
    buttons: {
      skip: {
        disabled: page >= userIds.length - 1 || !!skip?.disableSkip,
        onPress: () => sequences.skip(page, skip?.onSkip),
      },
      like: {
        disabled: !canSend("NormalLike", user),
        likeBadge: like.likeBadge,
        isWaiting: like.isWaiting,
        onPress: () => user && sequences.like({ page, user }, like.onLike),
      },
      higherLike:
        superLike && superLike.showSuperLikeButton !== false
          ? {
              disabled: !canSend(highestGrade, user),
              approachStatus: user?.approachStatus,
              // The lock is asked before the sheet opens, so no sheet comes up over a running
              // sequence.
              onPress: () => user && !sequences.isLocked() && offerHigherLikes({ page, user }, props, sequences),
            }
          : undefined,
    },
  };
}
