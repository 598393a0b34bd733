/*
 * Assembles the chat screen, from the reads down to the composer. `useRoomReads` supplies the
 * match and messages; until these and the member's id are there, the body is a loading screen or
 * an error with retry. Only then is `Conversation` mounted, so `useMessageRoom` starts with loaded
 * data and needs no empty case. The keyboard and safe-area wrappers stay in place through all
 * three states.
 */
import { useHeaderHeight } from "@react-navigation/elements";
import { useRef } from "react";
import type { TextInput } from "react-native";
import { KeyboardAvoidingView } from "react-native-keyboard-controller";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { SafeAreaContainer } from "~/ui/layout/SafeAreaContainer";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { theme } from "~/ui/theme/colors";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { ChatList, type ChatListHandle } from "./ChatList";
import { LockedComposer } from "./composer/LockedComposer";
import { MessageInput } from "./composer/MessageInput";
import { MessageTemplateArea } from "./composer/MessageTemplateArea";
import { SafetyGuideline } from "./composer/SafetyGuideline";
import { HighGradeApproachTypeHeader } from "./header/HighGradeApproachTypeHeader";
import { useRoomHeader } from "./header/useRoomHeader";
import { type LoadedRoom, useMessageRoom } from "./useMessageRoom";
import { useRoomReads } from "./useRoomReads";

export function MessageRoom() {
  const myId = useCurrentUser().currentUser?.id;
  const { match, messages, lastRead, reload, retry } = useRoomReads();
  const { failure } = lastRead;
  useRoomHeader(match);

  function body() {
    // Loaded data is checked before `failure`, so a failed later read does not replace a
    // conversation that is still held.
    if (myId !== undefined && match && messages) {
      return <Conversation myId={myId} match={match} messages={messages} lastRead={lastRead} reload={reload} />;
    }
    // No failure means still waiting, also when only the member's id is absent.
    if (!failure) return <LoadingFullScreen />;
    return <ErrorRetryView title={failure.refusal} message={failure.refusal && ""} onRetry={retry} />;
  }

  // The avoiding view begins below the header, so the header's height is its offset; without it
  // the padding would fall short by that much and the keyboard would cover part of the composer.
  return (
    <SafeAreaContainer edges={["left", "right", "bottom"]} backgroundColor={theme.colors.background.base}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={useHeaderHeight()} style={{ flex: 1 }}>
        {body()}
      </KeyboardAvoidingView>
    </SafeAreaContainer>
  );
}

function Conversation(loaded: LoadedRoom) {
  const { myId, match } = loaded;
  const room = useMessageRoom(loaded);
  const list = useRef<ChatListHandle>(null);
  const input = useRef<TextInput>(null);
  // Looks the list up when called, so it can be handed to the senders before the list is mounted.
  const showNewest = () => list.current?.showNewest();

  // A member who can send sees the guideline while there is no user message, and is offered
  // templates until the first text message is sent. An inactive match keeps the composer in view
  // but disabled. Without the right to send, `LockedComposer` replaces all of these.
  return (
    <>
      <HighGradeApproachTypeHeader approachType={match.approachType} />
      <ChatList ref={list} myId={myId} match={match} records={room.records} />
      {room.canSendMessage ? (
        <>
          {!room.hasUserMessage && <SafetyGuideline />}
          <MessageTemplateArea
            matchId={match.id}
            isOffered={!room.isSentFirstTextMessage}
            disabled={!!match.isInactive}
            limit={room.limit}
            focusMessageInput={() => input.current?.focus()}
          />
          <MessageInput
            ref={input}
            matchId={match.id}
            loading={room.sending}
            disabled={!!match.isInactive}
            onSend={() => room.sendDraft(showNewest)}
            onPressImageAction={(fromLibrary) => room.sendImage(fromLibrary, showNewest)}
          />
        </>
      ) : (
        <LockedComposer matchId={match.id} limit={room.limit} />
      )}
    </>
  );
}
