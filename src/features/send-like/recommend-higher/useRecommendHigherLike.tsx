/*
 * Decides when a plain like is held back for a recommendation, opens the sheet for it and logs
 * what comes of it. The cool-down lives in the state of the calling component and is gone when
 * that unmounts. The caller asks `checkShouldShow` first, since `show` does not check again, and
 * then reports swipes through `ignoreCount`, which bring the next showing nearer.
 */
import { useState } from "react";
import type { AnyUser } from "~/api/records";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { useEventLog } from "~/member/analytics/useEventLog";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { SWIPE_FROM_SCREEN_NAME, type SwipeFromScreenName } from "~/member/pickup/constants";
import { AppIcon } from "~/ui/icons/AppIcon";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";
import { HigherLikeChoices } from "../sheet/HigherLikeChoices";
import { openTicketSheet } from "../sheet/openTicketSheet";
import { TicketChoiceButton } from "../sheet/TicketChoiceButton";
import { afterShowing, afterSwipe, ended, isSheetDue, noCoolDown, type SwipedRight } from "./coolDown";

/** `send` starts once the sheet has closed, and calls `onSent` when the choice is to be counted. */
type Choice = { ticketCount: number | undefined; send(onSent: () => void): unknown };

type Choices = Record<"like" | "superLike" | "messageLike", Choice>;

/**
 * From the user search, `FromSearchUser` is added to both names: `like` is then logged as
 * `LikeFromRecommendHigherLikeFromSearchUser`.
 */
const records = {
  open: { log: "RecommendHigherLike", event: "OnOpenRecommendHigherLikeSheet" },
  like: { log: "LikeFromRecommendHigherLike", event: "OnLikeFromRecommendHigherLike" },
  superLike: { log: "SuperLikeFromRecommendHigherLike", event: "OnSuperLikeFromRecommendHigherLike" },
  messageLike: { log: "MessageLikeFromRecommendHigherLike", event: "OnMessageLikeFromRecommendHigherLike" },
} as const;

/** The sheet that holds back a plain like to a much-liked member, and recommends a super or message like. */
export function useRecommendHigherLike(fromScreenName: SwipeFromScreenName) {
  const [coolDown, setCoolDown] = useState(noCoolDown);
  const { writeEventLog } = useEventLog();
  const { sendEvent } = useUserEvent();

  function record(action: keyof typeof records) {
    const origin = fromScreenName === SWIPE_FROM_SCREEN_NAME.searchUser ? "FromSearchUser" : "";
    void writeEventLog({ eventName: `${records[action].log}${origin}` });
    sendEvent(UserEvent[`${records[action].event}${origin}`]);
  }

  function show(user: AnyUser, choices: Choices) {
    const higherOffer = (name: "superLike" | "messageLike") => ({
      isAvailable: true,
      ticketCount: choices[name].ticketCount,
      // A press alone changes nothing here. The cool-down ends and the choice is logged when
      // `send` calls back.
      onPress: () =>
        choices[name].send(() => {
          // Sets the count to 0 but keeps the ids, so another member can bring up the sheet at
          // once and this one cannot. Choosing the plain like leaves the count as it is.
          setCoolDown(ended);
          record(name);
        }),
    });

    // Starts the count of 5 at the opening, whatever is chosen, so a sheet closed without a choice
    // also uses up this member's showing.
    setCoolDown((before) => afterShowing(before, user.id));
    openTicketSheet({
      id: "RecommendHigherLikeModalContent",
      renderContent: (choose) => (
        <HigherLikeChoices
          profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
          title={"人気の会員に\nスーパーいいねを送ってみませんか？"}
          grade="SuperLike"
          higherLike={{ ...higherOffer("superLike"), onUnavailable: () => setCoolDown(ended) }}
          messageLike={{ ...higherOffer("messageLike"), checksTicketsItself: true }}
          choose={choose}
        >
          <Layout my={8}>
            <Divider />
          </Layout>
          <TicketChoiceButton
            icon={<AppIcon icon="heart" color={theme.colors.icon.primary} />}
            label="いいね"
            ticketCount={choices.like.ticketCount}
            onPress={() => choose(() => choices.like.send(() => record("like")))}
          />
        </HigherLikeChoices>
      ),
    });
    record("open");
  }

  // `checkShouldShow` answers from the render it was made in, so take it from the latest one. The
  // swipe handlers update from the current state and may be called late.
  return {
    checkShouldShow: (user: AnyUser) => isSheetDue(coolDown, user),
    show,
    /** To be told of every finished swipe, whether its request succeeded or not. */
    ignoreCount: {
      onSwipedLeft: () => setCoolDown((before) => afterSwipe(before)),
      // With the count at 5, a plain like makes it 4, while a super or message like to a member
      // already shown the sheet makes it 0.
      onSwipedRight: (like: SwipedRight) => setCoolDown((before) => afterSwipe(before, like)),
    },
  };
}
