import { useApolloClient } from "@apollo/client";
import { BlockUserDocument } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { serverMessage } from "~/core/serverErrors";
import { showConfirm, showFailureAlert, tellUntilRead } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { type Client, refreshMatchLists } from "../current/serverReads";
import { noteBlocked } from "./blockedIds";

type Block = {
  targetUserId: number;
  /** Runs after the last notice, when another screen may be in front: leave with `useLeaveWhen`. */
  onBlocked(): void;
};

async function sendBlock(client: Client, targetUserId: number) {
  try {
    await client.mutate({ mutation: BlockUserDocument, variables: { targetUserId } });
  } catch (error) {
    // An earlier try went through, and its answer was lost.
    if (serverMessage(error) !== "すでにブロックされています") throw error;
  }
}

export function useBlockUsecase() {
  const client = useApolloClient();

  const block = useOneAtATime(async ({ targetUserId, onBlocked }: Block) => {
    try {
      // Every card of a deck holds this hook: with `useAppLoading`, each new card would lower somebody else's overlay.
      await withLoadingAndBackIgnored(() => sendBlock(client, targetUserId));
    } catch (error) {
      reportError(error);
      return showFailureAlert(error, "ブロックに失敗しました");
    }
    noteBlocked(targetUserId);
    refreshMatchLists(client);
    void tellUntilRead({ title: "ブロックしました" }).then(onBlocked);
  });

  function blockUser(request: Block) {
    showConfirm({
      title: "ブロックしますか？",
      message: "お互いの画面に表示されなくなります。\n一度ブロックすると解除できません",
      onOk: () => void block.run(request),
    });
  }

  return { blockUser, loading: block.busy };
}
