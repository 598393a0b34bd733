/*
 * Shows a title with the current choice as text, and opens the tag page when pressed. The list
 * itself is not drawn here: its options, values and callback only pass through to `useTagPage`.
 */
import { RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { ChoiceText, type Heading, TitleRow } from "./TitleRow";
import { type TagPage, useTagPage } from "./useTagPage";

/**
 * `choice` is the ready text for `values`. The caller makes both from the same field, so they
 * cannot drift apart.
 */
type Props<Value> = Heading & TagPage<Value> & { choice: string; disabled?: boolean };

/** For a list that is too long for tags: it is chosen on a page of its own. */
export function SelectionRow<Value extends string>({ title, iconName, choice, disabled, ...page }: Props<Value>) {
  const openPage = useTagPage(page);
  return (
    <Touchable disabled={disabled} hitSlop={8} activeOpacity={0.8} onPress={openPage}>
      <TitleRow title={title} iconName={iconName}>
        <Layout flex={1} flexDirection="row" alignItems="center" gap={4}>
          <ChoiceText choice={choice} />
          <RightIcon size={14} color={theme.colors.icon.secondary} />
        </Layout>
      </TitleRow>
    </Touchable>
  );
}
