/*
 * Draws live and released matches as one scrolling list, with section headers as rows among the
 * matches. The hook supplies the items and the actions, and gets `toListTop` in return so that it
 * can move the list. `renderItem` tells headers from matches and hands matches to
 * `MessageListItem`. What to show for an empty section hangs on its header, so `MatchList` is
 * given no `whenEmpty`.
 */
import type { MaterialTopTabScreenProps } from "@react-navigation/material-top-tabs";
import { type ReactNode, useRef } from "react";
import type { FlatList } from "react-native";
import type { MessageListTabParamList } from "~/core/navigation/routes";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { RoundSecondaryButton } from "~/ui/press/RoundButtons";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { isOverTimeLimitStatus } from "../model/matches";
import type { MatchingItem } from "./matchingItems";
import { MatchList } from "./MatchList";
import { MessageListAlertSection } from "./offers/MessageListAlertSection";
import { RequestAllowPushNotificationAlert } from "./offers/RequestAllowPushNotificationAlert";
import { MessageListItem } from "./row/MessageListItem";
import { useTimeLimitedMatchingTab } from "./useTimeLimitedMatchingTab";

const { colors } = theme;

/** The matches in which the member has not written yet. */
export function TimeLimitedMatchingTab({ navigation }: MaterialTopTabScreenProps<MessageListTabParamList>) {
  const view = useRef<FlatList<MatchingItem>>(null);
  // The ref is empty while `MatchList` shows its error or loading view in place of the list; the
  // call then does nothing.
  const toListTop = () => view.current?.scrollToOffset({ offset: 0 });
  const { list, items, open, openProfile, limitTimeLabelOf } = useTimeLimitedMatchingTab({ toListTop });

  function renderItem(item: MatchingItem) {
    // Asks whether the field is there, not whether it is true: a header with `hasNoData: false` is
    // still a header. Past this test the item is a match. `hasUserMessage={false}` overrides the
    // row's default of true, which is what lets the row show a reminder to write.
    if (!("hasNoData" in item)) {
      return (
        <MessageListItem
          match={item}
          hasUserMessage={false}
          limitTimeLabel={limitTimeLabelOf(item)}
          isOverTimeLimit={isOverTimeLimitStatus(item)}
          onPressItem={open}
          onPressIcon={openProfile}
        />
      );
    }
    // An empty live section offers the way to the conversations tab, while an empty released
    // section has just a sentence. With rows below, `hasNoData` is false and React draws nothing
    // for it, leaving the title and note.
    return item.id === "live" ? (
      <SectionHeader title="マッチング中" note="24時間以内にやりとりがなければ、マッチングは解除されます">
        {item.hasNoData && <ToConversations onPress={() => navigation.navigate("MessagingTabMessageList")} />}
      </SectionHeader>
    ) : (
      <SectionHeader title="過去のマッチング" note="解除されたお相手と再マッチングできます">
        {item.hasNoData && (
          <Text fontSize={14} align="center" color={colors.text.secondary} style={{ marginVertical: 32 }}>
            現在、お相手の方はいません
          </Text>
        )}
      </SectionHeader>
    );
  }

  return (
    <Layout flex={1}>
      <RequestAllowPushNotificationAlert />
      <MessageListAlertSection />
      <MatchList ref={view} list={list} items={items} renderItem={renderItem} />
    </Layout>
  );
}

function SectionHeader({ title, note, children }: { title: string; note: string; children: ReactNode }) {
  return (
    <Layout px={SCREEN_PADDING_PX} pt={20} pb={4} gap={4}>
      <Text bold>{title}</Text>
      <Text fontSize={14} lineHeight={20} color={colors.text.secondary} style={brokenByPhrase}>
        {note}
      </Text>
      {children}
    </Layout>
  );
}

function ToConversations({ onPress }: { onPress(): void }) {
  return (
    <Layout mt={12} p={24} gap={16} borderRadius={8} backgroundColor={colors.background.light}>
      <Text bold align="center">
        お相手とのやりとりを進めましょう
      </Text>
      <RoundSecondaryButton label="メッセージを確認する" onPress={onPress} />
    </Layout>
  );
}
