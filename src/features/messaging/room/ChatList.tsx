/*
 * Draws the conversation with the newest record at offset 0, a label for each day and a button
 * that leads back once the reader has scrolled away. What the rows share, such as the partner's
 * icon and the id of the newest own record, is worked out here and passed down. The parent gets
 * `showNewest` through the ref, so it can scroll the list without holding the list itself.
 */
import { type ComponentProps, type Ref, useImperativeHandle, useRef, useState } from "react";
import { Keyboard, StyleSheet } from "react-native";
import type { FlatList } from "react-native-gesture-handler";
import { MessagesContainer } from "react-native-gifted-chat";
import type { MatchWithOpponentUser } from "~/api/records";
import { useDrawnAt } from "~/core/dates/useDrawnAt";
import { PartnerIcon } from "~/features/profile/photos/PartnerIcon";
import { FadeView } from "~/ui/layout/FadeView";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { CircleButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { useOpenPartnerProfile } from "../common/useOpenPartnerProfile";
import { type ChatRecord, FIRST_SYSTEM_MESSAGE_ID, writerOf } from "../model/chatRecords";
import { displayNameOf } from "../model/matches";
import { dayLabelOf } from "../model/timeTexts";
import { MessageRow } from "./bubbles/MessageRow";
import { ProfileSmallCard } from "./ProfileSmallCard";
import { useSpokenArrivals } from "./useSpokenArrivals";

/**
 * Scroll offset beyond which the button back to the newest appears: at 200 it is still hidden, at
 * 201 it fades in.
 */
const FAR_FROM_NEWEST_PX = 200;

export type ChatListHandle = { showNewest(): void };

type Props = { ref: Ref<ChatListHandle>; myId: number; match: MatchWithOpponentUser; records: ChatRecord[] };

type ListProps = ComponentProps<typeof MessagesContainer<ChatRecord>>;

// The package's whole screen would bring its own providers and input bar; this is only its list.
export function ChatList({ ref, myId, match, records }: Props) {
  const list = useRef<FlatList<ChatRecord>>(null);
  const [isFarFromNewest, setFarFromNewest] = useState(false);
  const now = useDrawnAt(records);
  const openProfile = useOpenPartnerProfile();
  // Not from the match itself, which changes with every message.
  const { id, opponentUser, isInactive } = match;
  const partnerIcon = (
    <PartnerIcon
      user={opponentUser}
      size={28}
      isInactive={isInactive}
      onPress={() => openProfile({ id, opponentUser })}
    />
  );
  const partnerName = displayNameOf(match);
  useSpokenArrivals({ records, myId, partnerName });
  // Records run from newest to oldest, so the first own one found is the newest. It is undefined
  // when the member has written nothing, and then no row is marked.
  const newestOwnId = records.find(({ user }) => user._id === myId)?._id;

  // Waits one frame so that a record added just now can be drawn before the scroll, and does
  // nothing if the list is gone by then.
  const showNewest = () => void requestAnimationFrame(() => list.current?.scrollToOffset({ offset: 0 }));
  useImperativeHandle(ref, () => ({ showNewest }));

  // The profile card is drawn only with the label above the first system message; other days get
  // the label alone.
  const renderDay: ListProps["renderDay"] = (day) => (
    <>
      {/* The package hands the record over, though its type does not say so. */}
      {(day as { currentMessage?: ChatRecord }).currentMessage?._id === FIRST_SYSTEM_MESSAGE_ID && (
        <ProfileSmallCard match={match} />
      )}
      <Text fontSize={12} fontWeight="300" align="center" style={styles.day}>
        {dayLabelOf(Number(day.createdAt), now)}
      </Text>
    </>
  );

  // The package sets `position` to "right" for records of the `user` given to it below. `endsRun`
  // compares authors: for A, A, B in order of time, the second A ends its run and gets the wider
  // gap. The newest record has no next one, so the ids differ and it ends its run too.
  const renderMessage: ListProps["renderMessage"] = ({ currentMessage: record, nextMessage, position }) =>
    record.system ? (
      <></>
    ) : (
      <MessageRow
        record={record}
        partnerIcon={partnerIcon}
        writer={writerOf(record, myId, partnerName)}
        isOwn={position === "right"}
        isNewestOwn={record._id === newestOwnId}
        endsRun={nextMessage?.user?._id !== record.user._id}
      />
    );

  return (
    <Layout flex={1}>
      <MessagesContainer
        forwardRef={list as ListProps["forwardRef"]}
        messages={records}
        user={{ _id: myId }}
        isDayAnimationEnabled={false}
        renderDay={renderDay}
        renderMessage={renderMessage}
        renderFooter={() => null}
        listProps={{
          // However long the conversation, only the rows near the screen are drawn.
          initialNumToRender: 15,
          windowSize: 9,
          keyboardShouldPersistTaps: "never",
          onTouchStart: Keyboard.dismiss,
          scrollEventThrottle: 100,
          // Setting the same boolean again does not redraw the list, so a long scroll costs a
          // render only when it crosses the limit, not with each event.
          onScroll: ({ contentOffset }) => setFarFromNewest(contentOffset.y > FAR_FROM_NEWEST_PX),
        }}
      />
      <FadeView isVisible={isFarFromNewest} fadeDuration={200} style={styles.toNewest}>
        <CircleButton
          aria-label="最新のメッセージへ"
          size={40}
          hitSlop={5}
          backgroundColor={theme.colors.white}
          onPress={showNewest}
          style={styles.shadow}
        >
          <Text>↓</Text>
        </CircleButton>
      </FadeView>
    </Layout>
  );
}

const styles = StyleSheet.create({
  day: { marginTop: 6, marginBottom: 12 },
  toNewest: { position: "absolute", right: 10, bottom: 50 },
  shadow: { boxShadow: "0px 1px 5px rgba(0, 0, 0, 0.25)" },
});
