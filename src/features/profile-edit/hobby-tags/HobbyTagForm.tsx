/*
 * Draws the tags in the profile editor in one of two shapes. Without tags it is a single row with
 * a placeholder; with tags it is their chips and a link below them. Both shapes lead to the
 * HobbyTagInput screen. The chips change the current user's list directly, so taking off the last
 * one here brings back the single row.
 */
import { useNavigation } from "@react-navigation/native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { MAX_ATTACHABLE_TAG_COUNT } from "~/member/current/useAttachedHobbyTagList";
import { NOT_SET } from "~/member/labels/labels";
import { MoreIcon } from "~/ui/icons/drawn/hobbies";
import { RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { RowChevron, RowValue } from "../rows/PressableRow";
import { ProfileItemBoxContainer, ruledBelow } from "../rows/ProfileItemBoxContainer";
import { ProfileSectionLabel, SectionHint, SectionTitle } from "../rows/ProfileSectionLabel";
import { HobbyTagAttachers } from "./HobbyTagAttacher";

/** The editor's section of the tags. They are saved tap by tap, not with the form. */
export function HobbyTagForm() {
  const navigation = useNavigation();
  // The chips and the number in the link come from the same list. At the limit the link leaves the
  // number out, since it would offer 0 more, but it still opens the screen.
  const { attachedHobbyTagList: tags, isMaxHobbyTagAttached } = useCurrentUser().hobbyTag;
  const openInput = () => navigation.navigate("HobbyTagInput");

  return (
    <Layout>
      <ProfileSectionLabel isTextOnly={false}>
        <SectionTitle>趣味・興味</SectionTitle>
        <SectionHint>大好きな趣味や興味のあることを共有しましょう</SectionHint>
      </ProfileSectionLabel>
      {tags.length === 0 ? (
        <FirstTagRow onPress={openInput} />
      ) : (
        <Layout pt={8} style={ruledBelow}>
          <HobbyTagAttachers hobbyTags={tags} />
          <MoreTagsLink
            text={isMaxHobbyTagAttached ? "追加する" : `あと${MAX_ATTACHABLE_TAG_COUNT - tags.length}個追加する`}
            onPress={openInput}
          />
        </Layout>
      )}
    </Layout>
  );
}

/**
 * Stands only while no tag is attached, so RowValue gets a placeholder and no value.
 */
function FirstTagRow({ onPress }: { onPress(): void }) {
  return (
    <Touchable onPress={onPress}>
      <ProfileItemBoxContainer style={[ruledBelow, { gap: 4 }]}>
        <MoreIcon size={18} />
        <Text style={{ flex: 1 }}>趣味・興味タグを追加</Text>
        <RowValue placeholder={NOT_SET} />
        <RowChevron />
      </ProfileItemBoxContainer>
    </Touchable>
  );
}

/**
 * The height of 44 and the left padding of 16 lie inside the Touchable, so they widen the area
 * that takes a press beyond the small text.
 */
function MoreTagsLink({ text, onPress }: { text: string; onPress(): void }) {
  return (
    <Touchable role="link" onPress={onPress} style={{ alignSelf: "flex-end" }}>
      <Layout h={44} pl={16} flexDirection="row" alignItems="center" gap={4}>
        <Text fontSize={14}>{text}</Text>
        <RightIcon size={12} color={theme.colors.icon.active} />
      </Layout>
    </Touchable>
  );
}
