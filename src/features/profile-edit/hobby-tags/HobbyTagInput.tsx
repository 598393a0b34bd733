/*
 * Puts the tag search at the top of a screen and fills the rest with starting content until there
 * is an outcome. The state of useHobbyTagSearch is held here and spread into the form, so both go
 * by the same outcome. Chips, offers and failures are drawn by the form; EntryContent covers the
 * time without a search.
 */
import type { Gender } from "~/api/generated";
import { HobbyTagList } from "~/features/profile/body/HobbyTags";
import { WithOwnRecord } from "~/member/current/WithOwnRecord";
import { WithMasterData } from "~/member/master/WithMasterData";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { SectionHint } from "../rows/ProfileSectionLabel";
import { bordered } from "./AttachedTagsArea";
import { CreateTagOffer } from "./CreateTagOffer";
import { HobbyTagCategoryList } from "./HobbyTagCategoryList";
import { HobbyTagSearchForm } from "./HobbyTagSearchForm";
import { sampleTagsFor } from "./sampleTags";
import { TagPage } from "./TagPage";
import { useHobbyTagSearch } from "./useHobbyTagSearch";

export function HobbyTagInput() {
  // An empty list and "failed" both count as an outcome and hide EntryContent. Only undefined, as
  // after the field is emptied, brings it back.
  const search = useHobbyTagSearch();
  return (
    <WithOwnRecord>
      {({ gender }) => (
        <TagPage gap={40}>
          <HobbyTagSearchForm {...search} />
          {!search.outcome && <EntryContent gender={gender} />}
        </TagPage>
      )}
    </WithOwnRecord>
  );
}

/**
 * The gender does no more than pick the sample tags.
 */
function EntryContent({ gender }: { gender: Gender }) {
  return (
    <>
      <CreateTagOffer text="新しいタグを追加する" />
      <Layout gap={16}>
        <Text role="heading" aria-level={2} bold>
          カテゴリーから探す
        </Text>
        <WithMasterData>
          <HobbyTagCategoryList />
        </WithMasterData>
      </Layout>
      <Layout gap={4}>
        <Text role="heading" aria-level={2} bold>
          入力例
        </Text>
        <SectionHint>できるだけ具体的に記載しましょう</SectionHint>
        <Layout mt={8} p={12} {...bordered}>
          <HobbyTagList hobbyTags={sampleTagsFor(gender)} />
        </Layout>
      </Layout>
    </>
  );
}
