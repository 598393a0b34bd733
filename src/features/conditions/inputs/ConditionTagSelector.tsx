/*
 * Shows options as tags that wrap over several lines, each of which is switched on or off by a
 * press. `Tags` is the bare list and computes the new values with `toggled`;
 * `ConditionTagSelector` adds the title row and can shorten the list. Neither keeps state: a tag
 * looks chosen only once the caller passes the new `values` back.
 */
import type { ReactNode } from "react";
import { toggled } from "~/core/toggled";
import type { Option } from "~/ui/forms/option";
import { PressableTag } from "~/ui/forms/PressableTag";
import { RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { ChoiceText, type Heading, TitleRow } from "./TitleRow";

const { text } = theme.colors;

/**
 * `onChange` gets the complete new list. Values are compared with `includes`, so they should be
 * strings or numbers; an equal but separate object would not count as chosen.
 */
type TagsProps<Value> = {
  options: readonly Option<Value>[];
  values: readonly Value[];
  disabled?: boolean;
  onChange(values: Value[]): void;
};

/** The children follow the last tag. */
export function Tags<Value>(props: TagsProps<Value> & { children?: ReactNode }) {
  // `values` may hold entries that have no tag among `options`. They stay in the list that
  // `toggled` starts from, so a shortened list does not drop what was chosen on the full page.
  const { options, values, disabled, onChange, children } = props;
  return (
    <Layout flexDirection="row" alignItems="center" gap={8} style={{ flexWrap: "wrap" }}>
      {options.map((option) => (
        <PressableTag
          key={String(option.value)}
          {...option}
          active={values.includes(option.value)}
          disabled={disabled}
          labelStyle={{ color: text.primary }}
          onPress={(value) => onChange(toggled(values, value))}
        />
      ))}
      {children}
    </Layout>
  );
}

/**
 * `maxShowCount` and `onPressMore` belong together: the pill appears as soon as options are cut
 * off, and without the callback a press on it does nothing.
 */
type Props<Value> = Heading & TagsProps<Value> & { maxShowCount?: number; onPressMore?(): void };

export function ConditionTagSelector<Value>({ title, iconName, maxShowCount, onPressMore, ...tags }: Props<Value>) {
  // Without a `maxShowCount`, `slice` returns everything and no pill follows. With 7 and 20
  // options, 7 tags and the pill are shown; with exactly 7 options there is no pill. The grey text
  // for nothing chosen depends on `values`, not on the tags that are in view.
  const shown = tags.options.slice(0, maxShowCount);
  return (
    <Layout role="group" aria-label={title} gap={16}>
      <TitleRow title={title} iconName={iconName}>
        {tags.values.length === 0 && <ChoiceText />}
      </TitleRow>
      <Tags {...tags} options={shown}>
        {shown.length < tags.options.length && <MorePill disabled={tags.disabled} onPress={onPressMore} />}
      </Tags>
    </Layout>
  );
}

/**
 * Text and icon share one colour, so both turn grey together when the input is disabled.
 */
export function MorePill({ disabled, onPress }: { disabled?: boolean; onPress?(): void }) {
  const color = disabled ? text.disable : text.primary;
  return (
    <Touchable disabled={disabled} hitSlop={4} onPress={onPress}>
      <Layout
        flexDirection="row"
        alignItems="center"
        gap={2}
        py={5}
        pl={12}
        pr={8}
        borderRadius={20}
        backgroundColor={theme.colors.background.secondary}
      >
        <Text color={color} style={{ includeFontPadding: false }}>
          さらに見る
        </Text>
        <RightIcon size={14} color={color} />
      </Layout>
    </Touchable>
  );
}
