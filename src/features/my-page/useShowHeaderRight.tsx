/*
 * Puts a settings button and a news bell into the right side of the navigation header. The hook
 * hands the header a component and not a finished picture, so the buttons read the unread count
 * themselves. A new count therefore redraws the bell without the options being set again.
 */
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { useUnreadCount } from "~/member/current/unreadCounters";
import { ActiveBellIcon, GearIcon, InactiveBellIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

const { colors } = theme;

/**
 * Must be called inside a screen, since the options are set on the navigation object of the place
 * where the hook runs.
 */
export function useShowHeaderRight() {
  const navigation = useNavigation();
  // In a plain effect the header would first be drawn empty.
  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <HeaderRightButtons /> }), [navigation]);
}

/**
 * Drawn by the header and not by the screen, so it takes its own navigation object and unread
 * count from the hooks and needs no props.
 */
function HeaderRightButtons() {
  const navigation = useNavigation();
  const { normalNewsCount } = useUnreadCount();
  return (
    <Layout flexDirection="row" alignItems="center" gap={8}>
      <Touchable aria-label="設定" hitSlop={8} onPress={() => navigation.navigate("Setting")}>
        <GearIcon size={24} />
      </Touchable>
      <NewsBellButton unreadCount={normalNewsCount} onPress={() => navigation.navigate("NewsList")} />
    </Layout>
  );
}

function NewsBellButton({ unreadCount, onPress }: { unreadCount: number; onPress(): void }) {
  // One test drives the icon, the badge and the spoken label, so they cannot disagree. With 3
  // unread the label reads "お知らせ 未読3件"; with 0 it is just "お知らせ" and no badge is drawn. The badge
  // is at least 16 wide with a radius of 8, a circle for a short number that widens for a longer
  // one.
  const hasNews = unreadCount > 0;
  return (
    // Android's header cuts off what stands out of its buttons, so the badge lies within this one.
    <Touchable
      aria-label={hasNews ? `お知らせ 未読${unreadCount}件` : "お知らせ"}
      onPress={onPress}
      style={{ width: 40, height: 40, marginLeft: 4, alignItems: "center", justifyContent: "center" }}
    >
      {hasNews ? <ActiveBellIcon size={24} /> : <InactiveBellIcon size={24} />}
      {hasNews && (
        <Layout
          position="absolute"
          top={1}
          right={0}
          px={4}
          borderRadius={8}
          backgroundColor={colors.icon.primary}
          style={{ minWidth: 16 }}
        >
          <Text bold align="center" fontSize={9} lineHeight={16} color={colors.white} numberOfLines={1}>
            {unreadCount}
          </Text>
        </Layout>
      )}
    </Touchable>
  );
}
