/*
 * Keeps the search word and asks the server for matching tags once typing has paused for 200 ms.
 * Each new word cancels the wait of the one before.
 */
import { useApolloClient } from "@apollo/client";
import { useEffect, useState } from "react";
import { SearchHobbyTagsDocument, type SearchHobbyTagsQuery } from "~/api/generated";
import type { HobbyTag } from "~/api/records";
import type { Client } from "~/member/current/serverReads";

const TYPING_PAUSE_MS = 200;

export type SearchOutcome = readonly HobbyTag[] | "failed";

/**
 * A failed query becomes a value instead of an exception, so the effect can store it like an
 * answer.
 */
async function search(client: Client, keyword: string): Promise<SearchOutcome> {
  try {
    const { data } = await client.query<SearchHobbyTagsQuery>({
      query: SearchHobbyTagsDocument,
      variables: { input: { keyword } },
      fetchPolicy: "no-cache",
    });
    return data.searchHobbyTags;
  } catch {
    return "failed";
  }
}

/** `outcome` is that of the last word that was answered, and nothing from an empty field until the next answer. */
export function useHobbyTagSearch() {
  const client = useApolloClient();
  const [searchWord, setSearchWord] = useState("");
  const [outcome, setOutcome] = useState<SearchOutcome>();

  useEffect(() => {
    if (!searchWord) return;
    // Clearing the timer only stops a request that has not been sent; this flag drops the answer
    // of one that has. If "cat" follows "ca" after 100 ms, only "cat" is asked.
    let isStillInField = true;
    const timer = setTimeout(async () => {
      const answer = await search(client, searchWord);
      if (isStillInField) setOutcome(answer);
    }, TYPING_PAUSE_MS);
    return () => {
      isStillInField = false;
      clearTimeout(timer);
    };
  }, [client, searchWord]);

  function changeSearchWord(word: string) {
    setSearchWord(word);
    // Done here because the effect returns early on an empty word.
    if (!word) setOutcome(undefined);
  }

  return { searchWord, changeSearchWord, outcome };
}
