/*
 * Draws the member's chosen tags in a framed box and, apart from it, a line that tells how many
 * more fit. Both read the list that the caller hands in, so they agree as long as they get the
 * same one. The box passes its tags on to HobbyTagAttachers, whose chips do the attaching and
 * detaching; the only state held here is whether the box is open.
 */
import { useState } from "react";
import type { HobbyTag } from "~/api/records";
import { MAX_ATTACHABLE_TAG_COUNT } from "~/member/current/useAttachedHobbyTagList";
import { UpIcon } from "~/ui/icons/drawn/marks";
import { DownIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { HobbyTagAttachers } from "./HobbyTagAttacher";

const { border, text } = theme.colors;

const SHOWN_WHILE_COLLAPSED = 2;

/** The frame of the boxes on the tag screens. */
export const bordered = { borderWidth: 1, borderRadius: 8, borderColor: border.secondary } as const;

type Props = { hobbyTags: readonly HobbyTag[] };

export function AttachableCountArea({ hobbyTags }: Props) {
  // At zero or below, the line changes to the error colour and asks the member to remove a tag
  // first.
  const room = MAX_ATTACHABLE_TAG_COUNT - hobbyTags.length;
  return (
    <Text fontSize={14} lineHeight={21} color={room > 0 ? text.primary : text.error}>
      {room > 0
        ? `趣味・興味タグをあと${room}個まで選択できます`
        : "趣味・興味タグが上限に達しました。\n追加するには選択中のものを削除しましょう"}
    </Text>
  );
}

export function AttachedTagsArea({ hobbyTags }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  // With 2 tags there is no toggle and the bottom padding stays 12. With 3, the third is hidden
  // until the toggle is pressed, and the 44-high toggle takes the place of that padding.
  const hasMore = hobbyTags.length > SHOWN_WHILE_COLLAPSED;
  return (
    <Layout role="group" aria-label="選択中のタグ" p={12} pb={hasMore ? 0 : 12} {...bordered}>
      <HobbyTagAttachers hobbyTags={isExpanded ? hobbyTags : hobbyTags.slice(0, SHOWN_WHILE_COLLAPSED)} />
      {hasMore && (
        <Touchable aria-expanded={isExpanded} onPress={() => setExpanded(!isExpanded)}>
          <Layout h={44} flexDirection="row" alignItems="center" justifyContent="center" gap={4}>
            <Text fontSize={14}>{isExpanded ? "閉じる" : "選択中をもっと見る"}</Text>
            {isExpanded ? <UpIcon size={10} /> : <DownIcon size={16} />}
          </Layout>
        </Touchable>
      )}
    </Layout>
  );
}
