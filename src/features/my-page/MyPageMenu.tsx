/*
 * Draws the menu of the member's page from a list of entries, in the order given. An entry is a
 * divider, the banner area or a row, and a pressed row hands its route to `onOpen`, so no
 * navigation happens here. `Row` shows only the parts for which its entry has something to say.
 */
import type { ComponentType } from "react";
import Svg, { Circle, G, Path, Rect } from "react-native-svg";
import type { Destination } from "~/core/navigation/useOpenRoute";
import { AppIcon } from "~/ui/icons/AppIcon";
import { SkippedUsersIcon } from "~/ui/icons/drawn/likes";
import { decorative, type IconProps } from "~/ui/icons/iconProps";
import * as plain from "~/ui/icons/plain";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Badge } from "~/ui/notices/Badge";
import { ListItem } from "~/ui/press/ListItem";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { BannerArea } from "./banners/BannerArea";
import type { MenuEntry, MenuIcon, MenuRow } from "./menuEntries";

const { colors } = theme;

/**
 * Drawn on a 20 by 20 grid and scaled to `size`, strokes included: a line of 1.25 at size 20
 * becomes 2.5 at size 40.
 */
function ProfileAboutIcon({ size = 20, color = colors.icon.active }: IconProps) {
  return (
    <Svg {...decorative} width={size} height={size} viewBox="0 0 20 20">
      <G fill="none" stroke={color} strokeWidth={1.25} strokeLinecap="round">
        <Rect x={3.5} y={1.75} width={13} height={16.5} rx={2} />
        <Circle cx={10} cy={7} r={2} />
        <Path d="M6.75 12a3.6 3.6 0 0 1 6.5 0M7 15h6" />
      </G>
    </Svg>
  );
}

/**
 * Entries name their icon by key and need no component. The `Record` type makes the compiler
 * demand a drawing for each name in `MenuIcon`.
 */
const icons: Record<MenuIcon, ComponentType<IconProps>> = {
  plan: plain.MemberStatusIcon,
  certification: plain.CertificationIcon,
  celebrity: plain.CelebrityIcon,
  friend: plain.FriendIcon,
  footprints: plain.FootprintsIcon,
  myLikes: plain.MyIineIcon,
  skipped: SkippedUsersIcon,
  aboutProfile: ProfileAboutIcon,
  sticker: plain.StickerIcon,
  story: plain.VLStoryIcon,
  help: plain.QuestionIcon,
  safety: plain.SafetyCenterIcon,
};

export function MyPageMenu({ entries, onOpen }: { entries: MenuEntry[]; onOpen(route: Destination): void }) {
  return entries.map((entry, place) => {
    // A divider has nothing of its own to be known by and may occur repeatedly, so its place
    // serves as the key.
    if (entry === "separator") return <Divider key={place} />;
    // The key is the word itself, so the list can hold this entry only once.
    if (entry === "banners") return <BannerArea key={entry} />;
    // Names must differ within a list, as they are the keys. In return a row keeps its identity
    // when entries above it come or go.
    return <Row key={entry.name} {...entry} onPress={() => onOpen(entry.route)} />;
  });
}

/**
 * The `!!` before `value` and `chip` matters: with an empty string, a bare `&&` would give that
 * string itself, and React Native does not allow strings outside a `Text`. `unread > 0` likewise
 * keeps a bare 0 from being drawn.
 */
function Row({ name, icon, value, unread = 0, isNew, chip, bottomText, onPress }: MenuRow & { onPress(): void }) {
  // Without an icon the whole left side is left out, and with it the mark for `isNew`.
  const Icon = icon && icons[icon];
  return (
    <ListItem
      height={54}
      px={SCREEN_PADDING_PX}
      subText={name}
      bottomText={bottomText}
      onPress={onPress}
      renderLeftSide={
        Icon &&
        (() => (
          <Layout flexDirection="row" alignItems="center" gap={4}>
            <Icon size={20} color={colors.icon.active} />
            {isNew && <AppIcon icon="newBubble" color={colors.icon.primary} />}
          </Layout>
        ))
      }
      renderAfterSubText={() => !!chip && <Chip text={chip} />}
      renderRightSide={() => (
        <Layout ml={5} flexDirection="row" alignItems="center" gap={8}>
          {!!value && (
            <Text fontSize={14} color={colors.text.secondary}>
              {value}
            </Text>
          )}
          {unread > 0 && <Badge count={unread} />}
          <plain.RightIcon size={16} color={colors.icon.active} />
        </Layout>
      )}
    />
  );
}

/**
 * The line height of 14 and twice 2 of padding make a height of 18, so a radius of 10 rounds the
 * ends completely.
 */
function Chip({ text }: { text: string }) {
  return (
    <Layout
      ml={8}
      px={6}
      py={2}
      gap={2}
      flexDirection="row"
      alignItems="center"
      borderRadius={10}
      backgroundColor={colors.background.error}
    >
      <plain.HeartIcon size={10} color={colors.icon.error} fillColor={colors.icon.error} />
      <Text bold fontSize={10} lineHeight={14} color={colors.text.error}>
        {text}
      </Text>
    </Layout>
  );
}
