/*
 * Shows a row of cards that scrolls sideways, each greeting in a form of its own, so a change to
 * one leaves the others alone. A text that passes validation goes up through `submitMessage`;
 * `sending` comes back down and disables the button of every card, so no second greeting can be
 * sent while the first is on its way.
 */
import { type ReactNode, useState } from "react";
import { useForm } from "react-hook-form";
import { ScrollView, StyleSheet } from "react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { TextInput } from "~/ui/forms/TextInput";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Button } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import { isBlank, LONGEST_MESSAGE } from "../model/messages";

const { colors } = theme;

type Props = {
  myNickname: string;
  otherNickname: string;
  sending: boolean;
  submitMessage(body: string): void;
  toMessageRoomScreen(): void;
};

/** Three greetings to send as they are or changed, and the way to the room. */
export function MessageInputCarousel({
  myNickname,
  otherNickname,
  sending,
  submitMessage,
  toMessageRoomScreen,
}: Props) {
  const { firstMessageTemplate } = useCurrentUser();
  // The fields cannot be edited while a finger drags the row, which keeps a swipe across a field
  // from turning into an edit.
  const [isDragged, setDragged] = useState(false);
  // The order is fixed, so the place can serve as the key. If the text were the key, a changed
  // nickname would mount a new card, and what the member had typed there would be lost.
  const greetings = [
    firstMessageTemplate,
    `${otherNickname}さんはじめまして、${myNickname}といいます。雰囲気がとてもタイプだったのでぜひお話したいと思っていいねしました。よろしくお願いします！`,
    `マッチングありがとうございます！名前は${myNickname}といいます。プロフィールを見て共通点が多くぜひお話したいと思っていいねしました！`,
  ];

  // This scroll view lies inside that of the page, and both need "handled" for a press on a card's
  // button to count while the keyboard is open.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={() => setDragged(true)}
      onScrollEndDrag={() => setDragged(false)}
      style={{ flexGrow: 0 }}
      contentContainerStyle={styles.row}
    >
      {greetings.map((greeting, place) => (
        <GreetingCard key={place} greeting={greeting} editable={!isDragged} sending={sending} onSend={submitMessage} />
      ))}
      <Card label="やりとりへ" disabled={sending} onPress={toMessageRoomScreen}>
        <Text fontSize={14} lineHeight={18} style={brokenByPhrase}>
          お相手のプロフィールを見てメッセージを書く
        </Text>
      </Card>
    </ScrollView>
  );
}

type GreetingProps = { greeting: string; editable: boolean; sending: boolean; onSend(body: string): void };

/** Starts from the greeting of its first drawing. */
function GreetingCard({ greeting, editable, sending, onSend }: GreetingProps) {
  // With "onChange" the rule is checked at each edit, so the error appears as soon as the field is
  // emptied and not only at sending.
  const { control, handleSubmit, formState } = useForm({ mode: "onChange", defaultValues: { message: greeting } });
  // `handleSubmit` returns a function, hence the second pair of brackets. It validates first: a
  // text of spaces shows the error and never reaches `onSend`. A text that passes is sent as
  // typed, with any spaces around it.
  return (
    <Card label="送信" disabled={sending} onPress={() => handleSubmit(({ message }) => onSend(message))()}>
      <TextInput
        control={control}
        name="message"
        rules={{ validate: (text) => !isBlank(text) || "メッセージを入力してください。" }}
        errors={formState.errors}
        showErrorMessages
        accessibilityLabel="メッセージ"
        multiline
        isInScrollingRow
        editable={editable}
        maxLength={LONGEST_MESSAGE}
        h={90}
        fontSize={14}
        enableBorderBottom={false}
        style={styles.field}
      />
    </Card>
  );
}

type CardProps = { label: string; disabled: boolean; onPress(): void; children: ReactNode };

/**
 * The frame of the greetings and of the last card alike. The least height together with
 * "space-between" keeps the button at the bottom even when the content is as short as a line or
 * two.
 */
function Card({ label, disabled, onPress, children }: CardProps) {
  return (
    <Layout style={styles.card}>
      {children}
      <Button
        width="auto"
        height={30}
        padding="0px 12px"
        borderRadius={20}
        hitSlop={8}
        backgroundColor={colors.background.primary}
        disabled={disabled}
        onPress={onPress}
        style={{ alignSelf: "flex-end" }}
      >
        <Text bold fontSize={12} color={colors.white}>
          {label}
        </Text>
      </Button>
    </Layout>
  );
}

/**
 * A card takes 70% of the window up to 280: a window 390 wide gives 273, one 430 wide would give
 * 301 and is held at 280. The rest leaves room for part of the next card, a hint that the row
 * scrolls.
 */
const styles = StyleSheet.create({
  row: { alignItems: "flex-start", gap: 16, paddingHorizontal: SCREEN_PADDING_PX },
  card: {
    width: Math.min(0.7 * viewportWidth, 280),
    minHeight: 148,
    justifyContent: "space-between",
    padding: 12,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  field: { lineHeight: 18, paddingVertical: 0, paddingHorizontal: 0, textAlignVertical: "top" },
});
