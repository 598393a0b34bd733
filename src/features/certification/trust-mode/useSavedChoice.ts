import {
  SelectedJobCategoryIdsForTrustModeDocument as SavedChoice,
  type SelectedJobCategoryIdsForTrustModeQuery as Answer,
  UpdateTrustModeSelectedJobCategoriesDocument,
  useSelectedJobCategoryIdsForTrustModeQuery,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { type Client, readAfterChange, readAgain } from "~/member/current/serverReads";
import { useMasterData } from "~/member/master/useMasterData";
import { requestPickupRefetch } from "~/member/pickup/pickupStore";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

const heldIds = (client: Client) =>
  client.readQuery<Answer>({ query: SavedChoice })?.selectedJobCategoryIdsForTrustMode;

/** Tells a failure, and says whether the server has the choice. It needs no screen. */
async function saveChoice(client: Client, jobCategoryIds: number[]) {
  const wasEmpty = !heldIds(client)?.length;
  function followFirstChoice() {
    if (wasEmpty && heldIds(client)?.length) requestPickupRefetch();
  }

  try {
    await withLoadingAndBackIgnored(() =>
      client.mutate({
        mutation: UpdateTrustModeSelectedJobCategoriesDocument,
        variables: { input: { jobCategoryIds } },
      }),
    );
  } catch (error) {
    showFailureAlert(error, "エラー", "更新に失敗しました");
    // It may be only the answer that was lost.
    readAfterChange(client, SavedChoice).then(followFirstChoice, reportError);
    return false;
  }

  client.writeQuery<Answer>({ query: SavedChoice, data: { selectedJobCategoryIdsForTrustMode: jobCategoryIds } });
  followFirstChoice();
  readAfterChange(client, SavedChoice).catch(reportError);
  return true;
}

/** The job categories that the member has asked to be introduced to, and those on offer. */
export function useSavedChoice() {
  const { isJobCertified, isIncomeConfirmed } = useCurrentUser();
  const { jobCategory } = useMasterData();
  const { data, loading, client, refetch } = useSelectedJobCategoryIdsForTrustModeQuery({
    notifyOnNetworkStatusChange: true,
  });

  const options = jobCategory.getJobCategories().map(({ id, name }) => ({ label: name, value: id }));
  // A category that has been retired since would take up a place, and no tag could remove it.
  const isOffered = (id: number) => options.length === 0 || options.some(({ value }) => value === id);

  return {
    isAvailable: isJobCertified || isIncomeConfirmed,
    options,
    /** Nothing until it has been read. A save replaces the whole list, so no tag may be pressed before. */
    savedIds: data && (data.selectedJobCategoryIdsForTrustMode ?? []).filter(isOffered),
    hasFailed: !data && !loading,
    retry: () => void refetch().catch(reportError),
    refresh: () => void readAgain(client, SavedChoice).catch(() => {}), // What is held stays on screen.
    save: (ids: number[]) => saveChoice(client, ids),
  };
}
