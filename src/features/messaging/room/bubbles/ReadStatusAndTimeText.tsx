/*
 * Puts the time beside a bubble, with a read label or a pressable question mark above it, as
 * `mark` decides. The spoken text names the writer too, because the bubble's side and colour tell
 * nothing to somebody who only listens.
 */
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { QuestionIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import type { ReadMark } from "./readMark";
import { useReadStatusInfoModal } from "./useReadStatusInfoModal";

const small = { fontSize: 10, lineHeight: 14, color: theme.colors.text.secondary };

type Props = { mark: ReadMark; writer: string; timeText: string };

export function ReadStatusAndTimeText({ mark, writer, timeText }: Props) {
  const spoken = `${writer} ${timeText}`;
  if (mark === "question") return <Question timeText={timeText} spoken={spoken} />;
  return (
    <Layout alignItems="flex-end">
      {mark === "read" && <Text {...small}>既読</Text>}
      {/* In a browser, only what has a role goes by another name. */}
      <Text {...small} role="note" aria-label={spoken}>
        {timeText}
      </Text>
    </Layout>
  );
}

function Question({ timeText, spoken }: { timeText: string; spoken: string }) {
  const { sendEvent } = useUserEvent();
  const { openReadStatusInfoModal } = useReadStatusInfoModal();

  function ask() {
    sendEvent(UserEvent.OnPressReadStatusQuestionIcon);
    openReadStatusInfoModal();
  }

  // Icon and time form one target, widened by 8 on each side because the icon is only 14 across.
  // The label replaces the visible text for a screen reader, so it repeats the writer and time
  // before saying what the press explains.
  return (
    <Touchable
      aria-label={`${spoken}、既読の確認について`}
      hitSlop={8}
      onPress={ask}
      style={{ alignItems: "flex-end" }}
    >
      <QuestionIcon size={14} color={small.color} />
      <Text {...small}>{timeText}</Text>
    </Touchable>
  );
}
