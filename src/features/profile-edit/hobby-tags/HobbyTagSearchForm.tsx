/*
 * Draws the search field, the attached tags and the answer to the search. It keeps no state: the
 * word and the outcome come in as props from useHobbyTagSearch, and typing goes back through
 * changeSearchWord. Suggestions then turns the outcome into an error line, an offer to create the
 * tag, or chips.
 */
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { VLTextInput } from "~/ui/forms/VLTextInput";
import { SearchIcon } from "~/ui/icons/plain";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { AttachableCountArea, AttachedTagsArea } from "./AttachedTagsArea";
import { CreateTagOffer, NO_TAGS_FOUND } from "./CreateTagOffer";
import { HobbyTagAttachers } from "./HobbyTagAttacher";
import type { SearchOutcome, useHobbyTagSearch } from "./useHobbyTagSearch";

const { border, text } = theme.colors;

export function HobbyTagSearchForm({ searchWord, changeSearchWord, outcome }: ReturnType<typeof useHobbyTagSearch>) {
  const { attachedHobbyTagList } = useCurrentUser().hobbyTag;
  return (
    <Layout gap={16}>
      <Layout gap={8}>
        <AttachableCountArea hobbyTags={attachedHobbyTagList} />
        <Layout flexDirection="row" alignItems="center" gap={8} borderBottomWidth={1} borderColor={border.primary}>
          <SearchIcon size={20} />
          <VLTextInput
            aria-label="趣味・興味を検索"
            placeholder="趣味・興味を検索、または新規作成"
            returnKeyType="search"
            autoCapitalize="none"
            value={searchWord}
            onChangeText={changeSearchWord}
            style={{ flex: 1, height: 48 }}
          />
        </Layout>
      </Layout>
      {attachedHobbyTagList.length > 0 && <AttachedTagsArea hobbyTags={attachedHobbyTagList} />}
      {outcome && <Suggestions searchWord={searchWord} outcome={outcome} />}
    </Layout>
  );
}

/**
 * The outcome stays until the next answer, so just after a keystroke the word can already be newer
 * than the list beside it.
 */
function Suggestions({ searchWord, outcome }: { searchWord: string; outcome: SearchOutcome }) {
  if (outcome === "failed") {
    return (
      <Text role="alert" fontSize={14} lineHeight={21} color={text.error}>
        通信に失敗しました。
      </Text>
    );
  }
  // The word goes along with the offer, so the form for a new tag opens with it filled in.
  if (outcome.length === 0) {
    return <CreateTagOffer text={NO_TAGS_FOUND} hobbyTagName={searchWord} />;
  }
  // The names must be equal to the letter, case and spaces included. With "Cafe" in the list, the
  // word "cafe" still gets the offer above the chips, while "Cafe" gets the chips alone.
  const hasExactMatchHobbyTag = outcome.some(({ name }) => name === searchWord);
  return (
    <Layout gap={16}>
      {!hasExactMatchHobbyTag && (
        <>
          <CreateTagOffer text={`「${searchWord}」で 新しいタグを作成しますか？`} hobbyTagName={searchWord} />
          <Divider />
        </>
      )}
      <HobbyTagAttachers hobbyTags={outcome} />
    </Layout>
  );
}
