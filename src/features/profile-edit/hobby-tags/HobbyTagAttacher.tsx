/*
 * Draws tags as chips that switch between attached and not attached. No chip holds that state
 * itself: each looks its tag up in the current user's list, so chips of one tag in different
 * places on a screen agree. A press goes to attachHobbyTag or detachHobbyTag of that same source.
 */
import type { HobbyTag as Tag } from "~/api/records";
import { HobbyTag } from "~/features/profile/body/HobbyTags";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { PlusIcon } from "~/ui/icons/drawn/marks";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";
import { RemoveIcon } from "../photos/photoIcons";

const { background, border, text } = theme.colors;

/** A chip that attaches its tag to the member's profile, or takes it off again. */
export function HobbyTagAttacher({ hobbyTag, disabledAttach }: { hobbyTag: Tag; disabledAttach?: boolean }) {
  const { attachedHobbyTagList, attachHobbyTag, detachHobbyTag } = useCurrentUser().hobbyTag;
  const chip = { hobbyTagCategoryId: hobbyTag.hobbyTagCategoryId, label: hobbyTag.name };

  // Compared by id, so a tag that came from a search or a category query is recognised as well.
  // This branch does not look at disabledAttach: at the limit a member can still take tags off,
  // which is the way to make room again.
  if (attachedHobbyTagList.some(({ id }) => id === hobbyTag.id)) {
    return (
      <HobbyTag
        {...chip}
        accessibilityLabel={`${hobbyTag.name}を削除`}
        renderRight={() => <RemoveIcon size={16} />}
        onPress={() => detachHobbyTag(hobbyTag)}
      />
    );
  }
  return (
    <HobbyTag
      {...chip}
      accessibilityLabel={`${hobbyTag.name}を追加`}
      disabled={disabledAttach}
      style={{ backgroundColor: background.base, borderColor: border.secondary }}
      labelStyle={disabledAttach && { color: text.disable }}
      renderRight={() => <PlusIcon size={16} fillColor={disabledAttach ? background.disabled : undefined} />}
      onPress={() => attachHobbyTag(hobbyTag)}
    />
  );
}

/** Those that are not attached are greyed while the member has no room for another. */
export function HobbyTagAttachers({ hobbyTags }: { hobbyTags: readonly Tag[] }) {
  const { isMaxHobbyTagAttached } = useCurrentUser().hobbyTag;
  return (
    <Layout flexDirection="row" gap={8} style={{ flexWrap: "wrap" }}>
      {hobbyTags.map((hobbyTag) => (
        <HobbyTagAttacher key={hobbyTag.id} hobbyTag={hobbyTag} disabledAttach={isMaxHobbyTagAttached} />
      ))}
    </Layout>
  );
}
