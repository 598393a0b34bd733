/*
 * Draws hobby tags as rounded chips with an icon for their category. A single chip is either plain
 * or, when given an `onPress`, a button. The list lays plain chips out in wrapping rows and marks
 * those whose ids it is told are shared; the last component takes these ids from the signed-in
 * member's own tags.
 */
import type { ComponentType, ReactNode } from "react";
import { StyleSheet, type TextProps, View, type ViewProps } from "react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import {
  ActorIcon,
  AnimalIcon,
  ArtIcon,
  FashionIcon,
  LifeStyleIcon,
  MoreIcon,
  MovieIcon,
  SportIcon,
} from "~/ui/icons/drawn/hobbies";
import type { IconProps } from "~/ui/icons/iconProps";
import { BookIcon, CarIcon, EarthIcon, FoodIcon, LeisureIcon, MusicIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

/** By the server's category id. */
export const HobbyTagIconMap: Partial<Record<number, ComponentType<IconProps>>> = {
  1: FoodIcon,
  2: LifeStyleIcon,
  3: LeisureIcon,
  4: EarthIcon,
  5: SportIcon,
  6: MusicIcon,
  7: MovieIcon,
  8: BookIcon,
  9: ArtIcon,
  10: FashionIcon,
  11: CarIcon,
  12: ActorIcon,
  13: AnimalIcon,
  14: MoreIcon,
};

/**
 * `style` and `labelStyle` are applied after the chip's own styles and so win over them.
 */
type HobbyTagProps = {
  hobbyTagCategoryId: number;
  label: string;
  renderRight?(): ReactNode;
  accessibilityLabel?: string;
  onPress?(): void;
  /** Concerns a chip that has an `onPress`. */
  disabled?: boolean;
  style?: ViewProps["style"];
  labelStyle?: TextProps["style"];
};

/**
 * `press` gathers what is left: `accessibilityLabel`, `disabled` and `onPress`. They go to the
 * touchable together.
 */
export function HobbyTag({ hobbyTagCategoryId, label, renderRight, style, labelStyle, ...press }: HobbyTagProps) {
  // A category without an entry in the map gets the same icon as category 14, so an unknown id
  // still draws a chip.
  const Icon = HobbyTagIconMap[hobbyTagCategoryId] ?? MoreIcon;
  const content = (
    <>
      <Icon size={20} />
      <Text style={[{ flexShrink: 1 }, labelStyle]}>{label}</Text>
      {renderRight?.()}
    </>
  );
  if (!press.onPress) {
    // With a label the whole chip becomes one element that is read out by it. Without one nothing
    // is spread, and the text inside speaks for itself.
    const spoken = press.accessibilityLabel;
    return (
      <View {...(spoken && { accessible: true, role: "img", "aria-label": spoken })} style={[styles.pill, style]}>
        {content}
      </View>
    );
  }
  return (
    <Touchable {...press} activeOpacity={0.9} hitSlop={4} style={[styles.pill, style]}>
      {content}
    </Touchable>
  );
}

/** The tutorial's sample members have tags without an id. */
type ListProps = { hobbyTags: readonly { id?: number; hobbyTagCategoryId: number; name: string }[] };

export function HobbyTagList({ hobbyTags, commonIds = [] }: ListProps & { commonIds?: readonly number[] }) {
  return (
    <Layout flexDirection="row" gap={8} style={{ flexWrap: "wrap" }}>
      {hobbyTags.map(({ id, hobbyTagCategoryId, name }) => {
        // A tag without an id is never marked as common. Its name becomes its key below, so such
        // tags need different names within one list.
        const isCommon = id !== undefined && commonIds.includes(id);
        return (
          <HobbyTag
            key={id ?? name}
            hobbyTagCategoryId={hobbyTagCategoryId}
            label={name}
            accessibilityLabel={isCommon ? `${name}、あなたと共通` : undefined}
            style={isCommon && styles.commonPill}
            labelStyle={isCommon && styles.commonLabel}
          />
        );
      })}
    </Layout>
  );
}

/** Brings out the tags that the viewer has too. */
export function HobbyTagListWithCommonHighlight({ hobbyTags }: ListProps) {
  // Until there is a current user, or when there are no tags, the ids are undefined; the list then
  // falls back to an empty array and marks nothing.
  const { currentUser } = useCurrentUser();
  return (
    <HobbyTagList hobbyTags={hobbyTags} commonIds={currentUser?.userHobbyTags?.map(({ hobbyTag }) => hobbyTag.id)} />
  );
}

/**
 * Every chip has a border of 1 in the colour of its ground. A common one only changes that colour,
 * so the border does not alter its size.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    maxWidth: "100%",
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: theme.colors.background.light,
    backgroundColor: theme.colors.background.light,
  },
  commonPill: { borderColor: theme.colors.primary },
  commonLabel: { fontWeight: "600" },
});
