/*
 * Sets up the two match tabs and runs the hooks that belong to the screen as a whole, such as its
 * header and its modals. Unread counts flow from `useUnreadCount` into the tab labels, and the
 * conversation count also picks the tab that opens first. The lists themselves are left to the two
 * tab components.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from "@react-navigation/material-top-tabs";
import { useState } from "react";
import type { MessageListTabParamList } from "~/core/navigation/routes";
import { useGetVelmoriaJumboTicketModal } from "~/features/campaigns/lottery/useGetVelmoriaJumboTicketModal";
import { useUnreadCount } from "~/member/current/unreadCounters";
import { useHomeScreens } from "~/member/current/useHomeScreens";
import { clipped } from "~/ui/layout/fitting/clipped";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { topTabLayout } from "~/ui/layout/topTabLayout";
import { Badge } from "~/ui/notices/Badge";
import { viewportWidth } from "~/ui/theme/sizes";
import { topTabOptions } from "~/ui/theme/topTabs";
import { MessagingTabMessageList } from "./MessagingTabMessageList";
import { useNewsModalHandler } from "./offers/useNewsModalHandler";
import { useSubscriptionPromotionModalForMessage } from "./offers/useSubscriptionPromotionModalForMessage";
import { TimeLimitedMatchingTab } from "./TimeLimitedMatchingTab";
import { useMessageListHeader } from "./useMessageListHeader";

/**
 * Made once, outside the components: a navigator made during a render would be a new component
 * type each time and would mount its tabs anew.
 */
const TopTab = createMaterialTopTabNavigator<MessageListTabParamList>();

/** The home tab of all matches. */
export function MessageList() {
  useHomeScreens();
  useMessageListHeader();
  useSubscriptionPromotionModalForMessage();
  useGetVelmoriaJumboTicketModal();
  useNewsModalHandler();
  return (
    <Layout flex={1} style={clipped}>
      <MessageListSplitTab />
    </Layout>
  );
}

/**
 * Both forms of the label follow the same count. With 3 unread, "メッセージ" is read out as "メッセージ
 * 未読3件" and drawn with a badge; with 0 it is the bare label in both.
 */
const labelled = (label: string, count: number): MaterialTopTabNavigationOptions => ({
  tabBarAccessibilityLabel: count > 0 ? `${label} 未読${count}件` : label,
  tabBarLabel: ({ focused }) => (
    <Layout flexDirection="row" alignItems="center" gap={4}>
      <Text fontSize={12} bold={focused}>
        {label}
      </Text>
      {count > 0 && <Badge count={count} size={14} fontSize={10} />}
    </Layout>
  ),
});

function MessageListSplitTab() {
  const unreadCount = useUnreadCount();
  const inMatches = unreadCount.messageCountOfMatchHasNoUserMessage ?? 0;
  const inConversations = unreadCount.messageCountOfMatchHasUserMessage ?? 0;
  // State keeps the answer of the first render. If the count is 0 then and 2 a moment later, the
  // matching tab stays the initial one and only the badge changes.
  const [opensOnConversations] = useState(inConversations > 0);

  return (
    <TopTab.Navigator
      initialRouteName={opensOnConversations ? "MessagingTabMessageList" : "MatchingTabMessageList"}
      initialLayout={{ width: viewportWidth }}
      screenOptions={topTabOptions}
      screenLayout={topTabLayout}
    >
      <TopTab.Screen
        name="MatchingTabMessageList"
        component={TimeLimitedMatchingTab}
        options={labelled("マッチング", inMatches)}
      />
      <TopTab.Screen
        name="MessagingTabMessageList"
        component={MessagingTabMessageList}
        options={labelled("メッセージ", inConversations)}
      />
    </TopTab.Navigator>
  );
}
